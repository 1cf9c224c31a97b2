// The animals that players choose as their totem, in the order of their pictures.
import type { Animal } from './avatars';

const [cream, brown, black] = ['#FFF3E2', '#A9714C', '#574A5C'];

export const totems: Animal[] = [
  { coat: '#9A7BC0', ears: 'tufts', muzzle: 'beak', pale: '#F7B23C', marks: 'goggles', mark: '#F6EAD6' }, // owl
  {
    coat: '#C98F5C',
    head: 'long',
    ears: 'leaf',
    horns: 'antlers',
    muzzle: 'nose',
    pale: '#F6DDB8',
    marks: 'blaze',
    mark: '#F6DDB8',
  }, // stag
  { coat: brown, ears: 'round', muzzle: 'snout', pale: '#F0D2AC' }, // bear
  { coat: '#F6BE5A', ears: 'round', mane: true, muzzle: 'snout', pale: '#FFF0CC' }, // lion
  { coat: '#F4E8D6', head: 'long', ears: 'leaf', horns: 'ram', muzzle: 'nose', pale: '#E9C7B4' }, // ram
  { coat: '#F7A548', ears: 'round', muzzle: 'snout', pale: '#FFF6E6', marks: 'stripes' }, // tiger
  { coat: '#8E97AB', head: 'wedge', ears: 'sharp', muzzle: 'cheeks', pale: '#F2F4F8' }, // wolf
  { coat: '#F08A45', head: 'wedge', ears: 'sharp', muzzle: 'cheeks', pale: cream }, // fox
  { coat: '#E9D3B8', ears: 'hare', muzzle: 'cat', pale: '#FFFFFF' }, // hare
  { coat: '#F4F0F2', ears: 'round', muzzle: 'snout', pale: '#FFFFFF', marks: 'goggles', mark: black }, // panda
  { coat: '#A9A3B8', head: 'wide', ears: 'sail', muzzle: 'trunk', pale: '#B9B3C6' }, // elephant
  { coat: '#F7A9B8', head: 'wide', ears: 'leaf', muzzle: 'nose', pale: '#F58FA5' }, // pig
  { coat: '#8A5640', head: 'wide', ears: 'leaf', horns: 'bull', muzzle: 'nose', pale: '#E9C7A8' }, // bull
  { coat: '#7CC24B', head: 'wide', ears: 'knobs', muzzle: 'smile', pale: '#CDEB9A' }, // frog
  {
    coat: '#FFF8EA',
    head: 'drop',
    ears: 'none',
    horns: 'crest',
    muzzle: 'beak',
    pale: '#F7B23C',
    marks: 'cheeks',
    mark: '#F0644E',
  }, // rooster
  { coat: '#6B4E42', head: 'drop', ears: 'none', muzzle: 'hook', pale: '#F7C23C', marks: 'hood', mark: '#FFF8EA' }, // eagle
  { coat: '#F2C27A', ears: 'sharp', muzzle: 'cat', pale: cream, marks: 'stripes', mark: '#C9803C' }, // cat
  { coat: '#D9A06A', ears: 'flop', muzzle: 'snout', pale: cream, marks: 'patch', mark: '#8A5640' }, // dog
  { coat: '#A99DB4', ears: 'round', muzzle: 'cheeks', pale: '#E9E2F0', marks: 'mask', mark: black }, // raccoon
  { coat: '#5A4F68', head: 'wedge', ears: 'round', muzzle: 'cheeks', pale: '#F4F0F2', marks: 'blaze', mark: '#F4F0F2' }, // badger
  { coat: '#B98A62', head: 'drop', ears: 'none', horns: 'spikes', muzzle: 'cat', pale: '#F6DDB8' }, // hedgehog
  { coat: '#8E97AB', head: 'wide', ears: 'leaf', horns: 'horn', muzzle: 'nose', pale: '#A9B3C6' }, // rhinoceros
  { coat: '#9A86A8', head: 'wide', ears: 'knobs', muzzle: 'tusks', pale: '#D9B5C2' }, // hippopotamus
  {
    coat: '#F6CE7A',
    head: 'long',
    ears: 'leaf',
    horns: 'goat',
    muzzle: 'nose',
    pale: cream,
    marks: 'spots',
    mark: '#C9803C',
  }, // giraffe
  { coat: '#F4F0F2', head: 'long', ears: 'leaf', muzzle: 'nose', pale: '#8E8299', marks: 'stripes', mark: black }, // zebra
  {
    coat: '#A9653F',
    head: 'long',
    ears: 'sharp',
    horns: 'moss',
    muzzle: 'nose',
    pale: '#E2B98A',
    marks: 'blaze',
    mark: cream,
  }, // horse
  { coat: '#E2BC7C', head: 'long', ears: 'leaf', horns: 'moss', muzzle: 'nose', pale: '#F4E1BC' }, // camel
  { coat: '#F4EBDD', head: 'long', ears: 'hare', horns: 'moss', muzzle: 'nose', pale: '#FFFFFF' }, // llama
  { coat: '#FFF6E6', head: 'drop', ears: 'flop', muzzle: 'cat', pale: '#F4D9C4' }, // sheep
  { coat: '#D9D2CC', head: 'long', ears: 'leaf', horns: 'goat', muzzle: 'nose', pale: '#F4EEE8' }, // goat
  { coat: '#B5764C', ears: 'round', muzzle: 'smile', pale: '#F6D9B8', marks: 'cheeks', mark: '#F2A98A' }, // monkey
  { coat: '#5F5468', head: 'wide', ears: 'round', muzzle: 'smile', pale: '#8E8299' }, // gorilla
  { coat: '#9FB0C0', ears: 'round', muzzle: 'snout', pale: '#5A6478' }, // koala
  { coat: '#C9784A', ears: 'tufts', muzzle: 'cheeks', pale: cream, marks: 'cheeks', mark: '#FFE9D2' }, // squirrel
  { coat: '#A9876E', ears: 'round', muzzle: 'cat', pale: '#FFFFFF', marks: 'cheeks', mark: '#F2A98A' }, // mouse
  { coat: '#8A5F4C', head: 'wide', ears: 'knobs', muzzle: 'tusks', pale: '#C99A78' }, // beaver
  { coat: '#7F5A4A', head: 'wide', ears: 'knobs', muzzle: 'cat', pale: '#E9CDAE' }, // otter
  { coat: '#9CA8BC', head: 'drop', ears: 'none', muzzle: 'cat', pale: '#E6ECF4' }, // seal
  { coat: '#A9785C', head: 'wide', ears: 'none', muzzle: 'tusks', pale: '#D9B08E' }, // walrus
  { coat: black, head: 'drop', ears: 'none', muzzle: 'beak', pale: '#F7A53C', marks: 'goggles', mark: '#FFFFFF' }, // penguin
  { coat: '#5DB7F2', head: 'wide', ears: 'fins', muzzle: 'smile', pale: '#DDF2FC' }, // whale
  { coat: '#7FA3BC', head: 'wedge', ears: 'fins', muzzle: 'smile', pale: '#F2F6FA' }, // shark
  { coat: '#4FA667', head: 'long', ears: 'knobs', muzzle: 'smile', pale: '#A9D98A', marks: 'spots', mark: '#3C8A52' }, // crocodile
  { coat: '#8FC05A', head: 'drop', ears: 'none', muzzle: 'smile', pale: '#CFE9A0', marks: 'spots', mark: '#6F9A3C' }, // turtle
  { coat: '#E9703F', head: 'wedge', ears: 'fins', horns: 'goat', muzzle: 'smile', pale: '#FFD08A' }, // dragon
  { coat: '#43B9AE', head: 'wedge', ears: 'fins', horns: 'antlers', muzzle: 'smile', pale: '#D6F4EC' }, // river dragon
  { coat: '#F7F2FA', head: 'long', ears: 'sharp', horns: 'horn', muzzle: 'nose', pale: '#F7C9D6' }, // unicorn
  { coat: '#E9B04A', head: 'drop', ears: 'tufts', muzzle: 'hook', pale: '#6B5A60', marks: 'hood', mark: '#FFF3D0' }, // griffin
  { coat: '#FFCB45', head: 'drop', ears: 'none', muzzle: 'bill', pale: '#F58A3C' }, // duckling
  { coat: '#4FA38A', head: 'drop', ears: 'none', muzzle: 'bill', pale: '#F7C23C', marks: 'cheeks', mark: '#8FD6BE' }, // duck
  { coat: '#FFFFFF', head: 'drop', ears: 'none', muzzle: 'bill', pale: '#F08A45', marks: 'mask', mark: '#E4E8F0' }, // swan
  { coat: '#F58FA5', head: 'drop', ears: 'none', muzzle: 'hook', pale: black }, // flamingo
  {
    coat: '#E0503F',
    head: 'drop',
    ears: 'none',
    horns: 'crest',
    muzzle: 'hook',
    pale: '#F4EEE8',
    marks: 'mask',
    mark: '#FFF3E2',
  }, // parrot
  {
    coat: '#3F8FD0',
    head: 'drop',
    ears: 'none',
    horns: 'crown',
    muzzle: 'beak',
    pale: '#D9E2F0',
    marks: 'goggles',
    mark: '#8FE0C2',
  }, // peacock
  { coat: '#4A4458', head: 'drop', ears: 'none', muzzle: 'beak', pale: '#8E8AA0' }, // raven
  { coat: '#C9B8A6', head: 'drop', ears: 'none', muzzle: 'beak', pale: '#F0A04A', marks: 'hood', mark: '#A98F7A' }, // sparrow
  { coat: '#A9C4D9', head: 'drop', ears: 'none', muzzle: 'beak', pale: '#F4D9A8', marks: 'cheeks', mark: '#F7C9D0' }, // dove
  { coat: '#F4F8FC', ears: 'round', muzzle: 'snout', pale: '#DCE8F4' }, // ice bear
  { coat: '#F4F6FA', head: 'wedge', ears: 'sharp', muzzle: 'cheeks', pale: '#CFE0F2' }, // snow fox
  { coat: '#E9EEF4', ears: 'round', muzzle: 'cat', pale: '#FFFFFF', marks: 'spots', mark: '#9CA8BC' }, // snow leopard
  { coat: '#F2B24A', ears: 'round', muzzle: 'cat', pale: cream, marks: 'spots', mark: '#8A5640' }, // leopard
  { coat: '#4E465E', ears: 'round', muzzle: 'cat', pale: '#7A7090' }, // panther
  { coat: '#E2A86A', head: 'wedge', ears: 'tufts', muzzle: 'cat', pale: cream, marks: 'cheeks', mark: '#FFF3E2' }, // lynx
  { coat: '#C9A27A', head: 'wedge', ears: 'sail', muzzle: 'cat', pale: '#FFF3E2' }, // desert fox
  { coat: '#D9714A', ears: 'round', muzzle: 'cheeks', pale: cream, marks: 'goggles', mark: '#FFE9D2' }, // red panda
  { coat: '#8E7A6A', head: 'wide', ears: 'leaf', muzzle: 'tusks', pale: '#B59C88', horns: 'moss' }, // boar
  {
    coat: '#7A5A4A',
    head: 'wide',
    ears: 'leaf',
    horns: 'bull',
    muzzle: 'nose',
    pale: '#A9826A',
    marks: 'hood',
    mark: '#5A4036',
  }, // bison
  {
    coat: '#FFF8EA',
    head: 'wide',
    ears: 'leaf',
    horns: 'bull',
    muzzle: 'nose',
    pale: '#F7B8B0',
    marks: 'patch',
    mark: '#6B5060',
  }, // cow
  { coat: '#D9B08A', head: 'long', ears: 'leaf', muzzle: 'nose', pale: cream, marks: 'spots', mark: '#FFF3E2' }, // fawn
  { coat: '#9C8FA0', head: 'long', ears: 'hare', muzzle: 'nose', pale: '#F1E4D8' }, // donkey
  { coat: '#7C5AA8', ears: 'sail', muzzle: 'cat', pale: '#D9C2F0' }, // bat
  {
    coat: '#F7C23C',
    head: 'round',
    ears: 'knobs',
    muzzle: 'smile',
    pale: '#FFF0B8',
    marks: 'stripes',
    mark: '#6B4E42',
  }, // bee
  { coat: '#E0503F', head: 'round', ears: 'knobs', muzzle: 'smile', pale: '#FFD6C2', marks: 'spots', mark: '#4A3544' }, // ladybird
  { coat: '#FFD45E', ears: 'round', horns: 'crown', mane: true, muzzle: 'snout', pale: '#FFF6DC' }, // lion king
];

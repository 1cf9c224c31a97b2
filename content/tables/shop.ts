/** What is sold for money, by edition. */
import { type Amount, amounts, avatar, chest, gems, material, pack } from './amounts';
import { table } from './table';

const GEM_PACK = '1';
const FIRST_PURCHASE = '2';
const STARTER_GIFT = '3';
const STAGE_GIFT = '4';

interface Product {
  id: string;
  type: string;
  /** End of the product id in the stores; without one it is not sold. */
  product?: string;
  icon?: string;
  gives: readonly Amount[];
}
const materials = ['1001', '1002', '1003', '1004', '1005'].map((raw) => material(raw, 50));
const products: Product[] = [
  { id: '1001', type: GEM_PACK, product: 'gems60', gives: [gems(60)] },
  { id: '1002', type: GEM_PACK, product: 'gems300', gives: [gems(300)] },
  { id: '1003', type: GEM_PACK, product: 'gems680', gives: [gems(680)] },
  { id: '1004', type: GEM_PACK, product: 'gems1280', gives: [gems(1280)] },
  { id: '1005', type: GEM_PACK, product: 'gems3280', gives: [gems(3280)] },
  { id: '1006', type: GEM_PACK, product: 'gems6480', gives: [gems(6480)] },
  {
    id: '2001',
    type: FIRST_PURCHASE,
    gives: [gems(100), avatar('3102'), avatar('2104'), pack('20001'), pack('20002'), pack('30101')],
  },
  {
    id: '3001',
    type: STARTER_GIFT,
    product: 'starter',
    icon: 'Icon_Package_Gift_01-2x',
    gives: [gems(300), pack('30101'), pack('30102'), pack('30103'), chest('122006'), chest('122008'), chest('122010')],
  },
  { id: '4001', type: STAGE_GIFT, product: 'stage', gives: [gems(60), ...materials] },
  { id: '4002', type: STAGE_GIFT, gives: [gems(60), ...materials] },
  { id: '4003', type: STAGE_GIFT, gives: [gems(60), ...materials] },
];

/** Names of the app in the stores; a product id is one of them and the product's own end. */
const APPS = {
  game: { ios: 'app.quillmoor.game', iosChina: 'app.quillmoor.game.cn', android: 'app.quillmoor.game' },
  focus: { ios: 'app.quillmoor.focus', iosChina: 'app.quillmoor.focus.cn', android: 'app.quillmoor.focus' },
};

const rows = (app: typeof APPS.game) =>
  products.map(({ id, type, product, icon, gives }) => {
    const productId = (name: string) => (product ? `${name}.${product}` : '');
    return {
      PurchaseItemId: id,
      Type: type,
      IconName: icon,
      /** 0: as often as one likes. */
      PurchaseLimit: type === GEM_PACK ? 0 : 1,
      ...amounts('Reward', ...gives),
      ProductIdIOS: productId(app.ios),
      ProductIdIOSChina: productId(app.iosChina),
      ProductIdAndroid: productId(app.android),
      Name: id,
      Desc: id,
    };
  });

export const tables = [
  table('PurchaseConfig', 'PurchaseItemId', rows(APPS.game)),
  table('PurchaseConfig_F', 'PurchaseItemId', rows(APPS.focus)),
  // Nothing reads this one; the app loads it all the same.
  table('ShopCommodity', 'CommodityPackID', [{ CommodityPackID: '101' }, { CommodityPackID: '102' }]),
];

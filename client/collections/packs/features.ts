import { CardPackController } from './CardPackController';

export const cardPacks = { CardPackController };

type CardPacks = typeof cardPacks;

declare module '../../core/Features' {
  interface Features extends CardPacks {}
}

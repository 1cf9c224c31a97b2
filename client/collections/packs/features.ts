import { CardPackController } from './CardPackController';

/** For `provide`. */
export const cardPacks = { CardPackController };

import { CurrencyController } from './CurrencyController';
import { EffectController } from './effects/EffectController';

export const toolkit = { CurrencyController, EffectController };

type Toolkit = typeof toolkit;

declare module '../core/Features' {
  interface Features extends Toolkit {}
}

import { BottomMenuController } from './menu/BottomMenuController';
import { TutorialController } from './tutorial/TutorialController';

export const home = { BottomMenuController, TutorialController };

type Home = typeof home;

declare module '../core/Features' {
  interface Features extends Home {}
}

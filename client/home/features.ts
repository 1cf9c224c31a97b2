import { BottomMenuController } from './menu/BottomMenuController';
import { PlayerAvatarView } from './overlay/PlayerAvatarView';
import { TutorialController } from './tutorial/TutorialController';

/** For `provide`. */
export const home = { BottomMenuController, PlayerAvatarView, TutorialController };

import { FocusController } from './FocusController';
import { TagController } from './TagController';

/** For `provide`. */
export const focus = { FocusController, TagController };

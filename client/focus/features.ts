import { FocusController } from './FocusController';
import { TagController } from './TagController';

export const focus = { FocusController, TagController };

type Focus = typeof focus;

declare module '../core/Features' {
  interface Features extends Focus {}
}

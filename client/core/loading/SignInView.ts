import { column, row } from '../../engine/box';
import { TextField } from '../../engine/field';
import { toggleFrameRate } from '../../engine/frameRate';
import { label } from '../../engine/label';
import { button } from '../../framework/look/buttons';
import { equal } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { AppContext } from '../AppContext';
import { EventName } from '../EventName';
import { clearUserData } from '../LocalData';
import { StorageItemKey } from '../StorageItemKey';

/** Where developers choose whose account they open. */
export function signInView() {
  const shownId = vlt.storage.get(StorageItemKey.CURRENT_DEVICE_ID, AppContext.getDeviceId());
  const field = new TextField({ name: 'deviceId' });
  field.string = shownId;

  const signIn = button('Sign in', 'green', { name: 'signIn', ...equal });
  const frames = button('Frame rate', 'sand', { name: 'frames', ...equal });
  const box = column(
    { name: 'signInView', width: 640, padding: 44, gap: 20, marginBottom: 60, back: 'ui/board' },
    label('Device id'),
    field,
    row({ gap: 16 }, frames, signIn),
  );
  frames.addClickListener(toggleFrameRate);
  signIn.addClickListener(() => {
    const id = field.string.trim();
    if (!id) return;
    AppContext.setTestDeviceId(id);
    if (id !== shownId) {
      clearUserData();
      vlt.storage.set(StorageItemKey.CURRENT_DEVICE_ID, id);
    }
    box.active = false;
    vlt.event.emit(EventName.MEMBER_CUSTOM_LOGIN_COMPLETE);
  });
  return box;
}

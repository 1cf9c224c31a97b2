import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { TagController } from '../../focus/TagController';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import { getFormatDurationStr, toMinutes } from '../figures';
import type { Slice } from './slices';

/** The mark of a tag, in its colour. */
export const getTagMark = (tagId: string) =>
  ResPath.AtlasRecord + TagController.getTagIconNameByColor(TagController.getTagColorStr(tagId), 'TipsColor');

/** A slice of the pie by name: its tag, its time, its share. */
export class RecordPieTagItemView extends ListViewItemView<Slice> {
  private readonly tagIcon = sign('', 44);
  private readonly tagNameLabel = label('', rest);
  private readonly durationLabel = label('', { size: 'note' });
  private readonly ratioLabel = label('', { flexShrink: 0 });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', height: 66, gap: 12 });
    const title = row({ gap: 12, marginBottom: -4 }, this.tagNameLabel, this.ratioLabel);
    this.add(this.tagIcon, column(rest, title, this.durationLabel)); // a long time has the whole width
  }

  protected override showItem({ tagId, duration, percent }: Slice) {
    this.tagIcon.path = getTagMark(tagId);
    this.tagNameLabel.string = TagController.getTagName(tagId);
    this.durationLabel.string = getFormatDurationStr(toMinutes(duration));
    this.ratioLabel.string = `${percent}%`;
  }
}

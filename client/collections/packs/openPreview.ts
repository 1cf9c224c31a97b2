import type { BuildingItemViewModel } from '../../buildings/BuildingItemView';
import { PageID } from '../../core/PageID';
import { PageLayer } from '../../core/PageLayer';
import { vlt } from '../../framework/vlt';

/** Shows a card that the player does not own. */
export const openPreview = ({ building }: BuildingItemViewModel) =>
  vlt.ui.open(PageID.BuildingDetailPage, { building, preview: true }, PageLayer.ALERT);

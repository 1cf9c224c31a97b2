/*
 * Tells the player in a still popup which level has been reached and what it opens, both read from
 * the milestones reached at the moment of entry. From there the player either closes it or goes on
 * to the milestone page through the button.
 */
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { raisedField } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { MilestoneController } from './MilestoneController';

/** A short notice: the level of culture has risen. */
export class MilestoneUpgradeView extends AlertPage {
  readonly pageId = PageID.MilestoneUpgradeView;
  private readonly level = label('', { size: 'title' });
  private readonly opens = label('', { lines: 6, align: 'center' });
  private readonly okBtn = mainButton('MilestoneUpgradeView.btn.ok').addClickListener(this.lookAtPath, this);
  protected override readonly board = popup(
    { title: 'MilestoneUpgradeView.title' },
    text('MilestoneUpgradeView.desc', { lines: 3, align: 'center' }),
    raisedField(
      {},
      row({ gap: 12, justifyContent: 'center' }, sign('trophy'), text('MilestoneUpgradeView.tip.level'), this.level),
      this.opens,
    ),
    actions(this.closeBtn, this.okBtn),
  );

  override onEnter() {
    const reached = MilestoneController.getReached();
    const last = reached.at(-1);
    // Before the first milestone there is no level to tell of.
    if (!last) return this.closePage();
    const codes = MilestoneController.getAttributeTypes(last) ?? [];
    // Levels count from 1, as on the stops of the path, so the number of milestones reached is the
    // level.
    this.level.string = MilestoneController.getLevelName(reached.length);
    this.opens.string = MilestoneController.getMilestoneAttributeDesc(codes);
    // A milestone may bring rewards alone; then the text is empty and its line is taken out.
    this.opens.active = codes.length > 0;
  }

  private lookAtPath() {
    this.closePage();
    // No callback goes along, so nothing further happens when the path is left.
    vlt.ui.open(PageID.MilestonePage);
  }
}

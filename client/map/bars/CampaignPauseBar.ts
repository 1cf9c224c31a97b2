import type { IMaterialEarnRate } from '../../../rules/campaign';
import { ConfigName } from '../../core/ConfigName';
import { Node } from '../../engine/node';
import { FreePicture, Panel } from '../../engine/picture';
import { vlt } from '../../framework/vlt';
import { MaterialController } from '../../toolkit/MaterialController';
import { ResPath } from '../../toolkit/ResPath';

/** Out of sight, and yet there. */
const HIDDEN = 1;

/** Which material a building has stopped to make. */
export class CampaignPauseBar extends Node {
  private readonly icon = new FreePicture();

  constructor() {
    super('pause');
    const board = new Panel('ui/plank');
    board.resize(92, 56);
    const sign = new FreePicture('icon/pause');
    sign.uniformScale = 0.34;
    sign.posX = -20;
    this.icon.posX = 18;
    this.icon.uniformScale = 0.5;
    this.addChild(board, sign, this.icon);
  }

  reset() {
    this.setVisible(true);
  }

  initBar({ attributeId }: IMaterialEarnRate) {
    const material = vlt.config.get(ConfigName.Attribute, attributeId)?.ParameterA?.[0];
    const icon = material && MaterialController.getMaterialIcon(material);
    this.icon.path = icon ? ResPath.AtlasMaterial + icon : '';
  }

  setVisible(on: boolean) {
    this.opacity = on ? 255 : HIDDEN;
  }
}

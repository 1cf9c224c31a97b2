import { box } from '../../engine/box';
import { label } from '../../engine/label';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { equal } from '../../framework/look/shapes';
import { chosenMark } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';

export interface SettingOption {
  id: string;
  name: string;
  /** Its place among the sizes. */
  size: number;
  isChosen: boolean;
  onChoose(id: string): void;
}

/** Two, three or seven cells stand for the sizes. */
const PATCHES = [
  [
    [-22, 0],
    [22, 0],
  ],
  [
    [0, 14],
    [-22, -16],
    [22, -16],
  ],
  [
    [-22, 28],
    [22, 28],
    [-44, -1],
    [0, -1],
    [44, -1],
    [-22, -30],
    [22, -30],
  ],
] as const;

/** One size of the map. */
export class CampaignSettingItemView extends ListViewItemView<SettingOption> {
  private readonly light = chosenMark();
  private readonly cells = new Node('cells');
  private readonly words = label('', { size: 'note', align: 'center' });

  constructor() {
    super({ ...equal });
    const room = box({ height: 86 });
    room.addChild(this.cells);
    const btn = new BaseButton({ height: 136, paddingBottom: 10, gap: 4, back: 'ui/inset-raised' }, room, this.words);
    this.add(
      btn.addClickListener(() => this.vm?.onChoose(this.vm.id)),
      this.light,
    );
  }

  protected override showItem({ name, size, isChosen }: SettingOption) {
    this.words.string = name;
    this.light.active = isChosen;
    if (this.cells.children.length) return;
    for (const [posX, posY] of PATCHES[size] ?? []) {
      const cell = this.cells.addChild(new FreePicture(`${ResPath.TexTerrain}Meadow_01-2x`));
      Object.assign(cell, { posX, posY, uniformScale: 0.11 });
    }
  }
}

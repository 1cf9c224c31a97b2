import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { LocalizedLabel } from '../../framework/LocalizedLabel';
import { equal } from '../../framework/look/shapes';
import { chosenMark, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';

/** A look that villagers may have, or not. */
export interface Choice {
  id: string;
  icon: string;
  selected: boolean;
  /** Not owned yet. */
  locked?: boolean;
  /** A key of the texts. */
  name?: string;
  onSelect(choice: Choice): void;
  onInfo?(choice: Choice, view: BaseButton): void;
}

const FAINT = 0.62;

/** A skin. */
export class SkinView extends ListViewItemView<Choice> {
  private readonly light = chosenMark();
  private readonly face = picture('', { width: 124, height: 124 });
  private readonly btn = new BaseButton({ height: 136, back: 'ui/inset-raised' }, this.face);

  constructor() {
    super({ ...equal });
    this.add(this.btn, this.light);
    this.btn.addClickListener(() => this.vm?.onSelect(this.vm));
  }

  protected override showItem({ icon, selected }: Choice) {
    this.light.active = selected;
    this.face.path = ResPath.AtlasNpc + icon;
    this.face.alpha = selected ? 1 : FAINT;
  }
}

/** An outfit with its name. */
export class CampaignNpcSuitItemView extends ListViewItemView<Choice> {
  private readonly light = chosenMark('top');
  private readonly figure = picture('', { width: 104, height: 130, flexShrink: 1, marginBottom: -2 });
  private readonly title = new LocalizedLabel('', { size: 'note', align: 'center', lines: 3 });
  private readonly lock = sign('lock', 44, { right: 6, top: 6 });
  private readonly infoBtn = new BaseButton({ left: 4, top: 4, width: 44, height: 44 }, sign('info', 40));
  private readonly btn = new BaseButton(
    {
      flexGrow: 1,
      flexShrink: 1,
      padding: 8,
      paddingHorizontal: 4,
      paddingBottom: 10,
      justifyContent: 'flex-end',
      back: 'ui/inset-raised',
    },
    ...[this.figure, this.title, this.lock, this.infoBtn],
  );

  constructor() {
    super();
    this.add(this.btn, this.light);
    this.btn.addClickListener(() => this.vm?.onSelect(this.vm));
    this.infoBtn.addClickListener(() => this.vm?.onInfo?.(this.vm, this.infoBtn));
  }

  protected override showItem({ icon, name = '', selected, locked = false }: Choice) {
    this.light.active = selected;
    this.figure.path = ResPath.AtlasNpc + icon;
    this.figure.isGrey = locked;
    this.figure.alpha = locked ? FAINT : 1;
    this.title.key = name;
    this.lock.active = locked;
  }
}

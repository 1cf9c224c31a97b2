import type { Row } from '../../../content/tables/read';
import { ItemType } from '../../../rules/items';
import type { IFaction } from '../../../rules/member';
import { ConfigName } from '../../core/ConfigName';
import { ProgressBar } from '../../engine/bar';
import { Box, row } from '../../engine/box';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { i18n } from '../../framework/LanguageData';
import { Token } from '../../framework/look/buttons';
import { GAP, rest } from '../../framework/look/shapes';
import { StarListView, VTProgressBar } from '../../framework/look/signs';
import { Valley } from '../../framework/look/Valley';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { landOf } from '../../trade_shop/trade/CityView';
import { FavorFill } from './FavorFill';
import { favorPlate } from './FavorPlate';

const BAR = 44;
const STAR = 46;
/** So high is the picture of a land; below it lies the player's own valley. */
const LAND = 420;
const inside = { left: 0, top: 0, right: 0, height: BAR, back: undefined } as const;

/** A people and the ties with it: what has been won in green, what a gift would add in gold. */
export class FactionTiesView extends Box {
  readonly infoBtn = new Token('icon/book', { name: 'infoBtn' });
  private readonly favor = favorPlate();
  private readonly banner = picture('', { width: 150, height: 174, left: 22, top: -4 });
  private readonly town = new Valley(
    {
      ...rest,
      padding: 14,
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      from: 800,
      ground: 48,
      zoom: 0.7,
      most: LAND,
    },
    this.banner,
    this.infoBtn,
    this.favor.plate,
  );
  private readonly stars = new StarListView(STAR);
  private readonly newStar = picture('ui/star', { width: STAR, height: STAR, left: 0, top: 0 });
  private readonly preview = new ProgressBar({ ...inside, filling: 'ui/bar-gold' });
  private readonly bar = new VTProgressBar(inside);
  private readonly groove = row({ ...rest, height: BAR, back: 'ui/bar' }, this.preview, this.bar);

  private ties: Pick<IFaction, 'favor' | 'favorLevel'> = { favor: 0, favorLevel: 0 };
  private steps: readonly number[] = [];
  private filling?: FavorFill;
  /** What the chosen gifts would add. */
  private gain = 0;
  private isCelebrating = false;

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(this.town, row({ gap: GAP, flexShrink: 0 }, row({}, this.stars, this.newStar), this.groove));
  }

  /** A new level is being celebrated: nobody leaves now. */
  get isBusy() {
    return this.isCelebrating;
  }

  /** As it stands, whatever was on its way. */
  show(faction: Row<'Faction'>, ties: IFaction) {
    const { FactionID, IconName, DiplomaticFavor } = faction;
    this.banner.path = ResPath.TexFaction + IconName;
    this.town.clear();
    this.town.place(landOf(FactionID), 0, 1005, 2.3);
    this.town.place(`${ResPath.TexSettlement}Icon_City_02-2x`, 140, 1170, 1.15, 78);
    for (const x of [-145, -50]) this.town.place(ResPath.AtlasNpc + getDress(faction), x, 1170, 0.9, 100);
    this.ties = { ...ties }; // answers change the member's own record
    this.steps = DiplomaticFavor;
    this.gain = 0;
    this.settle();
  }

  /** Ends what runs, with what is true now. */
  private settle() {
    this.filling = undefined;
    this.isCelebrating = false;
    for (const one of [this.favor.plate, this.newStar, this.groove]) {
      stopTweens(one);
      one.uniformScale = 1;
    }
    this.newStar.active = false;
    this.showLevel();
    this.showPreview(this.gain);
  }

  /** What a gift of so much favor would do; the last one is counted up first. */
  showPreview(gain: number) {
    this.gain = gain;
    if (this.filling) return;
    const goal = this.steps[this.ties.favorLevel];
    const isShown = gain > 0 && goal !== undefined;
    this.preview.progress = isShown ? (this.ties.favor + gain) / goal : 0;
    this.showFavor(gain);
    if (isShown && this.preview.visible) return;
    this.preview.visible = isShown;
    stopTweens(this.preview);
    this.preview.opacity = 255;
    if (!isShown) return;
    const blink = tween(this.preview).to(0.25, { opacity: 60 }).to(0.25, { opacity: 255 });
    tween(this.preview).repeatForever(blink).start();
  }

  /** Runs from the old ties to the new ones. */
  play(ties: IFaction) {
    const before = this.ties;
    this.filling = undefined;
    this.showPreview(0);
    this.ties = { ...ties };
    this.filling = new FavorFill(before, ties, this.steps);
    this.showFilling();
  }

  override update(dt: number) {
    if (!this.filling || this.isCelebrating) return;
    const news = this.filling.advance(dt);
    this.showFilling();
    if (news === 'end') this.settle();
    if (news === 'level') this.celebrate();
  }

  private celebrate() {
    this.isCelebrating = true;
    const { favorLevel } = this.ties;
    this.favor.show(favorLevel);
    this.favor.plate.scaleX = 0;
    tween(this.favor.plate).to(0.4, { scaleX: 1 }, { easing: 'backOut' }).start();
    this.newStar.active = true;
    this.newStar.flex?.set({ left: (favorLevel - 1) * STAR });
    this.newStar.opacity = 0;
    tween(this.newStar).to(0.4, { opacity: 255 }, { easing: 'sineOut' }).start();
    tween(this.groove)
      .to(0.2, { uniformScale: 1.06 }, { easing: 'sineIn' })
      .to(0.2, { uniformScale: 1 }, { easing: 'sineOut' })
      .call(() => this.goOn())
      .start();
  }
  private goOn() {
    this.isCelebrating = false;
    this.newStar.active = false;
    this.showLevel();
    if (!this.filling?.goOn()) this.settle();
  }

  private showLevel() {
    this.favor.show(this.ties.favorLevel);
    this.stars.showStar(this.ties.favorLevel, this.steps.length);
  }
  private showFavor(gain: number) {
    const goal = this.steps[this.ties.favorLevel];
    this.bar.colour = goal ? 'green' : 'gold';
    this.bar.progress = goal ? this.ties.favor / goal : 1;
    this.bar.words.string = goal ? tell(this.ties.favor, goal, gain) : i18n.t('BookFactionView.label.max');
  }
  private showFilling() {
    if (!this.filling) return;
    const { progress, favor, goal, left } = this.filling;
    this.bar.colour = 'green';
    this.bar.progress = progress;
    this.bar.words.string = tell(favor, goal, left);
  }
}

/** What its people wear: a friend can buy it from them. */
function getDress({ FactionShopCommodityID }: Row<'Faction'>) {
  const goods = FactionShopCommodityID.map((id) => vlt.config.get(ConfigName.FactionShopCommodity, id));
  const dress = goods.find((one) => one?.RewardType === ItemType.NPC_Outfit);
  return vlt.config.get(ConfigName.NPCOutfit, dress?.RewardID)?.ThumbnailName[0] ?? '';
}

const tell = (favor: number, goal: number, more: number) => `${favor}/${goal}${more ? ` (+${more})` : ''}`;

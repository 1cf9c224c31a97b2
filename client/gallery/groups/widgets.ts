/*
 * Shows the widgets that lean on game data: tabs, a badge, countdowns and filters, then buttons
 * that open real pages with sample arguments. The configs must be loaded when the group is built,
 * because the material filter reads them at once. vlt.ui is needed only when a page button is
 * clicked.
 */
import { BadgeType } from '../../core/BadgeType';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import type { PageArgs } from '../../core/PageRegistry';
import { type Piece, row } from '../../engine/box';
import { label } from '../../engine/label';
import { type Place, worldPos } from '../../engine/space';
import { button, Token } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { vlt } from '../../framework/vlt';
import { testDialogs } from '../../host/dialogs';
import { BadgeView } from '../../toolkit/BadgeView';
import { CountdownText } from '../../toolkit/CountdownText';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { buildingTypeOptions, FilterType, materialOptions, qualityOptions } from '../../toolkit/filter/options';
import { type TabModel, TabView } from '../../toolkit/TabView';
import { named } from '../named';
import { sample } from '../samples';

/**
 * Returns the bar and the field below it as two pieces, which callers spread into their list.
 */
function tabs(...models: TabModel[]) {
  const chosen = label('', { align: 'center', lines: 2 });
  // Attached before init, so that a choice reported during init would not be missed. The index
  // counts from 0, so the second of three tabs reads 2 / 3.
  const bar = new TabView().addClickListener((index) => {
    chosen.string = `${index + 1} / ${models.length}`;
  });
  bar.init(models);
  return [bar, section({ height: 110, justifyContent: 'center' }, chosen)];
}

function countdown(seconds: number, hasDays = false) {
  const one = new CountdownText();
  // The timer takes the moment of its end, not a length. The clock is read inside start, so the
  // seconds count from when the timer starts.
  const start = () => one.refreshTimer(GameContext.getUtcNowTime(true) + seconds);
  one.setTimeFormat(hasDays);
  one.addEndEvent(() => one.setText('0'));
  // Waits until the present code is done. By then the format and the end event are set, and the
  // piece has been returned to its caller.
  setTimeout(start);
  return one;
}

/**
 * The type parameter ties the arguments to the page, so a wrong field for an id fails at compile
 * time.
 */
const open = <Id extends PageID>(id: Id, args: (from: Place) => PageArgs<Id>) => {
  const one = button(PageID[id] ?? '', 'sand', { small: true });
  // args runs at each click, not when the button is made. The position it gets is therefore where
  // the button is at that moment, even after scrolling.
  return one.addClickListener(() => vlt.ui.openAny(id, args(worldPos(one))));
};

/**
 * The ids run from 1 to 7 and start over for the last two. The values run 1, 10, 100, 1000, 10000
 * and start over at the sixth, which gives numbers of different lengths.
 */
const rewards = Array.from({ length: 9 }, (_, i) => ({ type: '1', id: String((i % 7) + 1), value: 10 ** (i % 5) }));

export const widgets = (): Piece[] => {
  // tabs and rewards are renamed because the function and the list of the same names are used
  // below and would otherwise be hidden.
  const { tabs: words, question, title, cancel, next, rewards: received, received: desc, note } = sample();
  // The two reward pages differ in load: one gets the first three rewards, the other all nine with
  // showEffect.
  return [
    named('new TabView().addClickListener(…).init([{ text, icon }], chosen)'),
    ...tabs(...words.map((text) => ({ text }))),
    ...tabs({ icon: 'gift' }, { icon: 'star', text: next }, { icon: 'lock', inactive: true }),
    named('new BadgeView(type), lit', new Token('gear', {}).add(new BadgeView(BadgeType.MainUI_Setting))),
    named('new CountdownText().refreshTimer(end)', countdown(8), countdown(4000), countdown(200_000, true)),
    named('new FilterMenuView(FilterType.Quality).init(qualityOptions(), chosen)'),
    row(
      { gap: 10 },
      new FilterMenuView(FilterType.BuildingType).init(buildingTypeOptions()),
      new FilterMenuView(FilterType.Quality).init(qualityOptions(), '4'),
      new FilterMenuView(FilterType.Material).init(
        materialOptions([...vlt.config.getAll(ConfigName.Material).values()]),
      ),
    ),
    named('pages'),
    row(
      { gap: 12, flexWrap: 'wrap' },
      open(PageID.ClaimRewardViewLite, () => ({ rewards: rewards.slice(0, 3), title: received, desc })),
      open(PageID.ClaimRewardViewLite, () => ({ rewards, title: received, desc, showEffect: true })),
      open(PageID.CommonAlert, () => ({
        title,
        desc: question,
        leftBtnLabel: cancel,
        rightBtnLabel: title,
        isLoss: true,
      })),
      open(PageID.CommonAlert, () => ({
        title,
        desc: question,
        leftBtnLabel: cancel,
        rightBtnLabel: next,
        // The left button gets a handler of its own here, which closes the alert by its id. The
        // alert before it passes none.
        onLeftBtnClick: () => vlt.ui.close(PageID.CommonAlert),
      })),
      open(PageID.PressTipsPage, (worldPos) => ({
        name: note,
        durationStr: '1 h 25 min',
        tagId: '1',
        presPos: worldPos,
      })),
      open(PageID.StickerTipPage, (worldPos) => ({ title: note, descList: [desc, '+10 %'], worldPos })),
      open(PageID.TinyTipsPage, () => ({ text: desc })),
      open(PageID.WaitingAlert, () => undefined),
      button('testDialogs.buy', 'sand', { small: true }).addClickListener(() => void testDialogs.buy('gems60', '$1')),
      button('.playClip', 'sand', { small: true }).addClickListener(() => void testDialogs.playClip(3)),
    ),
  ];
};

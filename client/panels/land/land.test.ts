/*
 * Drives the two land pages through a test screen as a player would: start a client, show a page,
 * tap, then compare the state of the map and the last message. Covered are the first home,
 * clearing with and without enough development, marking in the focus edition, and the card list
 * with its menus and their stored choices.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { CampaignCellState, CellCategory } from '../../../rules/cell';
import { REFUSALS } from '../../../rules/refusals';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { StorageItemKey } from '../../core/StorageItemKey';
import { vlt } from '../../framework/vlt';
import { TestScreen } from '../../testing/screen';
import { ALL, buildingTypeOptions, FilterType } from '../../toolkit/filter/options';
import { CampaignConstructView } from './CampaignConstructView';
import { CampaignReclaimView } from './CampaignReclaimView';

let screen: TestScreen;
// Each test must put its own screen into the variable, or the one before would be stopped a second
// time.
afterEach(() => screen.stop());

/**
 * A function, as the map belongs to the client of the running test.
 */
const cells = () => Object.values(screen.client.campaign.map);
const wild = () => cells().filter((cell) => !cell.fog && !cell.ownerId && cell.isOperateCell());
const plot = () => cells().find((cell) => cell.cellCategory === CellCategory.None && !cell.fog && !cell.building);
/**
 * The paths follow the names of the boxes in the pages; a renamed box breaks them.
 */
const clearBtn = 'root/board/btns/btn';
const buildBtn = 'root/content/board/buildBtn';
const stateOf = (id = '') => screen.client.campaign.getCellModel(id)?.state;

describe('a new player', () => {
  it('builds his first home with the card that he chooses', async () => {
    screen = await TestScreen.start({ isVeteran: false });
    const land = plot();
    const page = screen.show(new CampaignConstructView(), land);
    // Nothing is chosen yet, so the tap has to end in the hint and not in a building.
    await screen.tap(page, buildBtn);
    expect([screen.said, page.hasBuildingToSelect, page.hasBuildingSelected]).toEqual([
      'CampaignConstructView.tip.noSelect',
      true,
      false,
    ]);
    await screen.tap(page.getFirstBuilding());
    expect(page.hasBuildingSelected).toBe(true);
    await screen.tap(page, buildBtn);
    expect(stateOf(land?.id)).toBe(CampaignCellState.BUILT);
    page.onExit();
    // A newcomer has no menu choices, so leaving the page must not write an entry.
    expect(vlt.storage.has(StorageItemKey.CONSTRUCT_FILTER_CACHE)).toBe(false);
  }, 30_000);
});

describe('wild land', () => {
  it('is cleared for development, if there is enough', async () => {
    screen = await TestScreen.start();
    const [land] = wild();
    let claims = 0;
    vlt.event.on(EventName.CAMPAIGN_SELF_LAND_CLAIMED, () => claims++, 'test');
    await screen.client.change(({ own }) => {
      Object.assign(own, { landProgress: 12, development: { gained: 0, lost: 0 } });
    });
    await CampaignManager.refresh();
    const page = screen.show(new CampaignReclaimView(), land);
    // With no development gained the price is not covered: the hint comes and the land stays raw.
    await screen.tap(page, clearBtn);
    expect([screen.said, stateOf(land?.id)]).toEqual(['CampaignRes.tip.notEnough.development', CampaignCellState.RAW]);
    await screen.client.change(({ own }) => {
      own.development.gained = 1e6;
    });
    await CampaignManager.refresh();
    // The same page is still open and is not entered again; the refresh alone must have made the
    // button usable.
    await screen.tap(page, clearBtn);
    expect([claims, stateOf(land?.id)]).toEqual([1, CampaignCellState.IN_CLAIM]);
    vlt.event.offs('test');
  }, 30_000);

  it('is only marked in the focus edition, five plots at a time', async () => {
    screen = await TestScreen.start({ edition: 'focus' });
    // One page is shown again for each of these. The first five taps mark a plot and the later
    // ones are refused, so at least six lands are needed for the last message to be the refusal.
    const lands = wild().slice(0, 8);
    const page = new CampaignReclaimView();
    for (const land of lands) {
      screen.show(page, land);
      await screen.tap(page, clearBtn);
    }
    expect(screen.said).toBe(`Error.${REFUSALS.tooManyLandsMarked}`);
    const marked = lands.filter(({ id }) => stateOf(id) === CampaignCellState.PRE_CLAIM);
    expect(marked.length).toBe(5);
  }, 30_000);
});

describe('the cards on offer', () => {
  it('are moved for a newcomer until he sees the one that the guide means', async () => {
    screen = await TestScreen.start({ isVeteran: false });
    const { building = {} } = GameContext.getMember() ?? {};
    const [home] = Object.values(building);
    // Forty copies beside the newcomer's one card make 41, or eleven rows of four, which pushes
    // the home card out of sight.
    const others = Array.from({ length: 40 }, (_, i) => ({ ...home, id: `other ${i}`, configId: '100002', level: 9 }));
    for (const one of others) Object.assign(building, { [one.id]: one });
    const page = screen.show(new CampaignConstructView(), plot());
    const isHome = ({ id }: { id?: string }) => id === home?.id;
    expect(page.offer).toHaveLength(41);
    expect(page.getFirstBuilding(isHome)).toBeUndefined();
    // The list has not been scrolled yet, so it may be moved to the card, which is then found
    // among the visible cells.
    expect(page.revealFirstBuilding(isHome)?.vm?.building.id).toBe(home?.id);
  });

  it('are those that the menus let through; the choice is kept for the next plot', async () => {
    screen = await TestScreen.start();
    const page = screen.show(new CampaignConstructView(), wild()[0]);
    const shown = () => [...new Set([...page.offer].map(({ building }) => building.type))];
    const all = Object.values(GameContext.getMember()?.building ?? {}).filter(({ cellId }) => !cellId);
    expect(page.offer).toHaveLength(all.length);
    const types = shown();
    await screen.tap(page.getFirstBuilding());
    // Sent as an event, the way in which the page hears of a menu choice.
    vlt.event.emit(EventName.FILTER_SELECT_CHANGED, { type: FilterType.BuildingType, selectId: '1' });
    expect([page.hasBuildingSelected, page.hasBuildingTypeSelected('1'), shown()]).toEqual([false, true, ['1']]);
    // Leaving stores the choice, which the next page reads when it is entered.
    page.onExit();
    const next = screen.show(new CampaignConstructView(), wild()[0]);
    expect(next.hasBuildingTypeSelected('1')).toBe(true);
    // A type of which the player has no card on offer, so that an empty list is what the stored
    // choice leads to.
    const selectId = buildingTypeOptions().find(({ id }) => id !== ALL && !types.includes(id))?.id ?? '';
    vlt.event.emit(EventName.FILTER_SELECT_CHANGED, { type: FilterType.BuildingType, selectId });
    expect(next.offer).toHaveLength(0);
    next.onExit();
    // Entering with that stored type finds no card, so the page drops its filters and the full
    // list is back.
    expect(screen.show(new CampaignConstructView(), wild()[0]).offer).toHaveLength(all.length);
  }, 30_000);
});

import { afterEach, beforeEach, expect, it } from 'vitest';
import { MemoryStore, StorageManager } from '../framework/StorageManager';
import { vlt } from '../framework/vlt';
import { BadgeContext } from './BadgeContext';
import { BadgeType } from './BadgeType';
import { EventName } from './EventName';
import { forgetFeatures, pretend } from './quietFeatures';

const lit: BadgeType[] = [];

beforeEach(() => {
  vlt.storage = new StorageManager(new MemoryStore());
  vlt.event.on(EventName.BADGE_UPDATE, (_, type) => BadgeContext.getBadgeState(type) && lit.push(type), 'test');
  lit.length = 0;
});
afterEach(() => {
  vlt.event.offs('test');
  vlt.event.offs(BadgeContext);
  forgetFeatures();
});

it('lights what a new player has not seen, and remembers across a restart what they have', () => {
  BadgeContext.init();
  expect(lit).toEqual(
    expect.arrayContaining([BadgeType.MainUI_Setting, BadgeType.MainUI_TimeJump, BadgeType.MainUI_Trade]),
  );

  BadgeContext.updateBadgeState(BadgeType.MainUI_Setting, false);
  BadgeContext.updateBadgeState(BadgeType.MainUI_TimeJump, false);
  BadgeContext.updateBadgeState(BadgeType.Camp_Task, true);
  for (const type of [BadgeType.MainUI_TimeJump, BadgeType.MainUI_Trade, BadgeType.MainUI_Book]) {
    BadgeContext.saveBadgeTimestamp(type);
  }
  lit.length = 0;
  BadgeContext.init();
  expect(lit).toContain(BadgeType.Camp_Task);
  for (const type of [BadgeType.MainUI_Setting, BadgeType.MainUI_TimeJump, BadgeType.MainUI_Trade]) {
    expect(BadgeContext.getBadgeState(type)).toBe(false);
  }

  vlt.event.emit(EventName.DAY_CHANGE);
  expect(BadgeContext.getBadgeState(BadgeType.MainUI_TimeJump)).toBe(true);
});

it('asks the features that are there', () => {
  pretend({
    PassController: { isPassAvailable: () => true, canClaimRewards: () => false, canClaimQuests: () => true },
    CampaignCampController: { taskBadge: true },
  });
  BadgeContext.init();
  expect(BadgeContext.getBadgeState(BadgeType.Camp_Task)).toBe(true);
  expect(BadgeContext.getBadgeState(BadgeType.MainUI_Pass)).toBe(true);
  pretend({ PassController: { isPassAvailable: () => false } });
  BadgeContext.updatePassBadge();
  expect(BadgeContext.getBadgeState(BadgeType.MainUI_Pass)).toBe(false);
});

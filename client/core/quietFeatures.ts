/**
 * Tests and the gallery run without most rooms. Whoever asks one that is not provided is heard by nobody: calls lead
 * nowhere, and nothing is under way there. In the app all are there, and one that is missing is an error.
 */
import { type Features, features } from './Features';

/** Only what is used: its other calls lead nowhere, too. */
type Parts = { [Name in keyof Features]?: Partial<Features[Name]> };

/** Where no answer would be none that the caller knows. */
const answers: Parts = {
  CampaignCampController: { taskBadge: false },
  CampaignWonderController: { isAllRewardsClaimed: () => true },
  CardPackController: { getCacheNewList: () => [] },
  DenyWords: { china: [], worldwide: [] },
  MilestoneController: { getCultureLevel: () => 0 },
  NotificationController: { getNotificationIdList: () => [], getSwitchStatusByType: () => true },
  SettingController: { getDisplaySetting: () => ({ weather: 1, light: 1, resources: 0, npc: 0 }) },
  TutorialController: {
    playingTutorial: false,
    isLeadingNewcomer: false,
    isTutorialQuestComplete: true,
    needCheckQuestGroupClear: false,
    needCheckResourcesCollect: false,
    needCheckSeriesDrawTimes: false,
    needCheckStartBuildCameraAdjust: false,
    needCheckWaitingBuildAnim: false,
    needCheckWaitingClaimAnim: false,
  },
};

function quiet(parts: object = {}): object {
  return new Proxy(Object.assign(class {}, parts), {
    get: (known, name) => (name in known || name === 'then' ? Reflect.get(known, name) : () => undefined),
    construct: () => quiet(),
  });
}

Object.setPrototypeOf(
  features,
  new Proxy({}, { get: (_, name) => (/^[A-Z]/.test(String(name)) ? quiet(Reflect.get(answers, name)) : undefined) }),
);

/** Stand-ins of which only these parts are asked. */
export function pretend(those: Parts) {
  for (const [name, parts] of Object.entries(those)) Reflect.set(features, name, quiet(parts));
}

/** From now on only what is provided anew is there. */
export function forgetFeatures() {
  for (const name of Object.keys(features)) Reflect.deleteProperty(features, name);
}

/** Who is to draw cards and has no room for them is first shown where he gets more. */
import { STEPS } from '../../../../rules/guide';
import { BuildingController } from '../../../buildings/BuildingController';
import { SERIES } from '../../../collections/packs/CardPackController';
import { BottomMenuType } from '../../menu/BottomMenuController';
import { findPacks } from './help';
import { menuItem } from './menuItem';
import { findNode, isMapInFront, isUncovered, type StepKind, type StepRow, type StepScene } from './StepKind';

/** To the button that adds places, the last page first. */
const WAY = ['BuildingCapacityView/enlargeBtn', 'BagPage/capacity', 'CardPackPage/close'];
const FOR_TEN: readonly string[] = [STEPS.openPacksForTen, STEPS.drawTenCards];

/** The packs that a step can mean. */
export const packsFor = ({ row }: Pick<StepScene, 'row'>) => findPacks(cardsOf(row));
const cardsOf = ({ TutorialID }: StepRow) => (FOR_TEN.includes(TutorialID) ? SERIES : 1);

const isRoomMissing = ({ row }: StepScene) =>
  BuildingController.isBuildingBagFull(cardsOf(row)) && packsFor({ row }).length > 0;
function findRoom() {
  if (isMapInFront()) return menuItem(BottomMenuType.Bag);
  return WAY.map(findNode).find((node) => node && isUncovered(node));
}

/** For a step that leads to cards. */
export const withRoom = (kind: StepKind): StepKind => ({
  ...kind,
  isDetour: isRoomMissing,
  isDue: (scene) => isRoomMissing(scene) || (kind.isDue?.(scene) ?? true),
  find(scene) {
    if (isRoomMissing(scene)) return findRoom();
    return kind.find ? kind.find(scene) : findNode(scene.row.TargetPath);
  },
  getTextKey: (scene) => (isRoomMissing(scene) ? 'Tutorial.desc.room' : undefined),
});

import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { SkeletonData } from '../../engine/skeletonData';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { MathUtil } from '../../toolkit/MathUtil';
import { AnimDirection, getSkeletonPathByAnimDirection } from './AnimDefines';
import { NPCConst, NPCGender, NPCSkin, NPCSlot } from './NPCDefines';

/** How one villager looks, for life. */
export interface NPCLook {
  skin: string;
  gender: NPCGender;
  old: boolean;
  /** Picture number of the outfit. */
  suitId: string;
  /** "1": its body picture also depends on the skin. */
  bodyNameType: string;
}

const icons: Readonly<Record<string, string>> = {
  [NPCSkin.A]: 'Icon_SkinYellow-2x',
  [NPCSkin.B]: 'Icon_SkinBlack-2x',
  [NPCSkin.C]: 'Icon_SkinWhite-2x',
};

/** The looks that the player allows, and the skeletons that all villagers share. */
export class NPCController {
  /** The loading sequence sets it; before that nobody walks. */
  static npcResLoaded = false;
  private static skinList: readonly string[] = [];
  private static suitList: readonly string[] = [];
  private static readonly npcSkeletonRes = new Map<AnimDirection, SkeletonData>();

  static init() {
    NPCController.refreshNpcSkinAndSuit();
  }

  /** Villagers who are there already keep their looks. */
  static refreshNpcSkinAndSuit() {
    const member = GameContext.getMember();
    NPCController.skinList = member?.getNpcEnableSkin() ?? [];
    NPCController.suitList = member?.getNpcEnableSuit() ?? [];
  }

  /** `starter`: one of the first at a camp. */
  static generateNPC(ageId: string, starter = false, gender?: NPCGender): NPCLook {
    const chosen = gender ?? ArrayUtil.randomElement(NPCConst.NPC_GENDER_LIST) ?? NPCGender.Man;
    const old = !starter && MathUtil.probability(Number.parseInt(ageId, 10) > 1 ? 1 / 3 : 1 / 4);
    const skin =
      starter && NPCController.skinList.includes(NPCSkin.B)
        ? NPCSkin.B
        : ArrayUtil.randomElement(NPCController.skinList);
    const outfit = vlt.config.get(ConfigName.NPCOutfit, ArrayUtil.randomElement(NPCController.suitList));
    return {
      gender: chosen,
      old,
      skin: skin ?? NPCSkin.A,
      suitId: outfit?.ImageID ?? '01',
      bodyNameType: outfit?.BodyNameType ?? '1',
    };
  }

  /** The picture for each slot of the skeletons. */
  static getNPCAppearance(look: NPCLook): Record<string, string> {
    return Object.fromEntries(NPCConst.NPC_SLOT_LIST.map((slot) => [slot, getSlotImageName(slot, look)]));
  }

  /** One that can't be had is left out: who is seen from there has no figure. */
  static async loadNpcRes() {
    const load = async (view: AnimDirection) => {
      const data = await vlt.res.loadSpine(getSkeletonPathByAnimDirection(view));
      if (data instanceof SkeletonData) NPCController.npcSkeletonRes.set(view, data);
    };
    await Promise.all(Object.values(AnimDirection).map(load));
  }
  static getNpcRes(view: AnimDirection) {
    return NPCController.npcSkeletonRes.get(view);
  }

  static getNPCSkinIcon(skin: string) {
    return icons[skin] ?? '';
  }
  static getNpcSuitName(name: string) {
    return i18n.t(`NPCOutfit.name.${name}`);
  }
  static getNpcSuitDesc(desc: string) {
    return i18n.t(`NPCOutfit.desc.${desc}`);
  }
}

function getSlotImageName(slot: NPCSlot, { gender, old, skin, suitId, bodyNameType }: NPCLook): string {
  const person = old ? `old${gender}` : gender;
  switch (slot) {
    case NPCSlot.Head:
      return `head_${person}_${skin}_${suitId}`;
    case NPCSlot.HeadSideLeft:
    case NPCSlot.HeadSideRight:
      return `head_${person}_side_${skin}_${suitId}`;
    case NPCSlot.Body:
      return bodyNameType === '1' ? `body_${person}_${skin}_${suitId}` : `body_${person}_${suitId}`;
    case NPCSlot.HandLeft:
    case NPCSlot.HandRight:
      return `hand_left_${person}_${skin}_${suitId}`;
    case NPCSlot.FootLeft:
    case NPCSlot.FootRight:
      return `foot_left_${suitId}`;
  }
}

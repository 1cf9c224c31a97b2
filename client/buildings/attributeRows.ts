/** What a card yields, ready to be shown: one entry for each of its attributes. */
import type { Container } from 'pixi.js';
import type { Row } from '../../content/tables/read';
import { AttributeResource, AttributeType } from '../../rules/attribute';
import { AttributeController, AttributeShowType } from '../campaign/AttributeController';
import type { BaseAttribute, BuildingModel } from '../campaign/BuildingModel';
import { CampaignCampController } from '../campaign/CampaignCampController';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { worldPos } from '../engine/space';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import { MaterialController } from '../toolkit/MaterialController';
import { ResPath } from '../toolkit/ResPath';

/** Something that is used up to make something else. */
export interface FormulaInput {
  icon: string;
  count: number;
}

export interface AttributeItemViewModel {
  id: string;
  type: string;
  /** Folder and name. */
  icon: string;
  building: BuildingModel;
  /** How much. */
  value: string;
  /** How often, or of what. */
  note: string;
  /** The player has stopped this production. */
  paused: boolean;
  formulaVMs: FormulaInput[];
  onClick(vm: AttributeItemViewModel, view: Container): void;
}

/** What a plain number counts; rates tell how often in its place. */
const COUNTED: Readonly<Record<string, string>> = {
  [AttributeType.POPULATION_LIMIT]: 'Building.Sort.populationLimit',
  [AttributeType.HAPPINESS]: 'Building.Sort.happiness',
};

/** An entry without a row of the table shows nothing. */
export const generateAttributeItemVMList = (
  entries: readonly BaseAttribute[] | undefined,
  building: BuildingModel,
): AttributeItemViewModel[] => (entries ?? []).flatMap((entry) => generateAttributeItemVM(entry, building) ?? []);

export function generateAttributeItemVM(entry: BaseAttribute, building: BuildingModel): AttributeItemViewModel | null {
  const row = vlt.config.get(ConfigName.Attribute, entry.id);
  if (!row) return null;
  return {
    id: entry.id,
    type: row.Type,
    icon: getAttributeIcon(row),
    building,
    ...amountOf(row, entry, building),
    onClick: handleAttributeItemClick,
  };
}

/** Its folder and name. */
export function getAttributeIcon({ Type, IconName }: Row<'Attribute'>): string {
  const isMaterial = AttributeController.getAttributeResource(Type) === AttributeResource.MATERIAL;
  return IconName ? (isMaterial ? ResPath.AtlasMaterial : ResPath.AtlasCommon) + IconName : '';
}

function amountOf(
  row: Row<'Attribute'>,
  entry: BaseAttribute,
  building: BuildingModel,
): Pick<AttributeItemViewModel, 'value' | 'note' | 'paused' | 'formulaVMs'> {
  const amount = AttributeController.getAttributeValue(row, entry, building);
  const none = { value: '', note: '', paused: false, formulaVMs: [] };
  if (typeof amount === 'number') {
    if (row.ShowType !== AttributeShowType.VALUE) return none;
    const counted = COUNTED[row.Type];
    return { ...none, value: GameUtil.signValue(amount), note: counted ? i18n.t(counted) : '' };
  }
  const note = AttributeController.formatInterval(amount.interval);
  const paused = amount.pauseTime !== undefined;
  const isTaken = row.ShowType === AttributeShowType.RATE_DEC;
  const value = isTaken ? `-${amount.valuePerTick}` : GameUtil.signValue(amount.valuePerTick);
  return { value, note, paused, formulaVMs: getFormula(row) };
}

const getFormula = ({ ParameterB: materials = [], ParameterC: counts = [] }: Row<'Attribute'>): FormulaInput[] =>
  materials.map((id, i) => ({ icon: MaterialController.getMaterialIcon(id) ?? '', count: Number(counts[i] ?? 0) }));

/** A production that stands still can go on; anything else explains itself. */
export function handleAttributeItemClick(vm: AttributeItemViewModel, view: Container) {
  const row = vlt.config.get(ConfigName.Attribute, vm.id);
  if (!row) return;
  if (vm.paused) handleResumeMaterialOutput(vm);
  else showTip(view, AttributeController.getAttributeDesc(row, vm.building));
}

export function handleResumeMaterialOutput({ id, building }: Pick<AttributeItemViewModel, 'id' | 'building'>) {
  const material = vlt.config.get(ConfigName.Attribute, id)?.ParameterA?.[0];
  if (!material || vlt.ui.isPageOpen(PageID.CampaignIndustrialDetailView)) return; // there, production has its own switch
  const [title, desc] = ['title', 'desc'].map((part) => i18n.t(`BuildingResumeMaterial.confirm.${part}`));
  GameContext.showConfirmAlert(title ?? '', desc ?? '', async () => {
    await CampaignCampController.resumeMaterialOutput(material, building.cellId);
    vlt.event.emit(EventName.CAMPAIGN_INDUSTRIAL_UPDATE);
  });
}

/** A small board that points at what was tapped. */
export function showTip(view: Container, desc: string, title?: string) {
  vlt.ui.open(PageID.StickerTipPage, { title, desc, worldPos: worldPos(view) });
}

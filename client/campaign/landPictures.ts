/** The pictures that a map needs before it is first drawn. */
import { CellType } from '../../rules/cell';
import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { vlt } from '../framework/vlt';
import { ResPath } from '../toolkit/ResPath';
import type { CampaignCellModel } from './CampaignCellModel';

const BARE_GROUNDS = ['Soil_01-2x', 'BlackSoil_01-2x', 'Mist_01-2x'];

/** Four steps of a land being cleared. Forests have pictures for each of their looks, other land for each kind. */
export function getReclaimTextureNameList(resourceName: string): string[] {
  const [base] = resourceName.split(resourceName.includes('Forest') ? '-' : '_');
  return [1, 2, 3, 4].map((step) => `Reclamation_${base}_0${step}-2x`);
}

export async function preloadCampaignCellTextures() {
  const cells = Object.values(GameContext.getCampaign()?.map ?? {});
  const paths = new Set([...BARE_GROUNDS.map((name) => ResPath.TexTerrain + name), ...cells.flatMap(picturesOf)]);
  await Promise.allSettled([...paths].map((path) => vlt.res.loadSpriteFrame(path)));
}

function picturesOf({ ground, content, contentResPath, cellConfig }: CampaignCellModel): string[] {
  const paths = ground ? [ResPath.TexTerrain + ground] : [];
  if (content) paths.push(contentResPath + content);
  const isCleared = cellConfig?.Type === CellType.Plant || cellConfig?.Type === CellType.Mineral;
  if (!AppContext.IS_FOCUS_EDITION || !isCleared || !cellConfig.CellResourceName) return paths;
  const steps = getReclaimTextureNameList(cellConfig.CellResourceName); // the clearing is replayed on the way back
  return [...paths, ResPath.TexEnv + cellConfig.CellResourceName, ...steps.map((name) => ResPath.TexReclaim + name)];
}

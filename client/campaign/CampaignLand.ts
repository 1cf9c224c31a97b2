import { thousandths } from '../../rules/amount';
import type { ICampaign, ICampaignMapCell } from '../../rules/campaign';
import { BuildingType } from '../../rules/card';
import { CellCategory, CellType } from '../../rules/cell';
import {
  CELL_DIRS,
  CellDir,
  getGridPosition,
  getMapColCount,
  getMapRowCount,
  getSurroundCell,
  parseMapCellId,
  stringifyMapCellId,
} from '../../rules/hex';
import { CampaignResource, ItemType } from '../../rules/items';
import { findPath, type Point } from '../../rules/path';
import type { BuildingModel } from './BuildingModel';
import { CampaignCellModel } from './CampaignCellModel';
import { CampaignStocks } from './CampaignStocks';
import { CellDirFlag } from './cellShape';

/** Nobody walks over mountains, through water or through a wonder. */
const CLOSED: readonly CellCategory[] = [CellCategory.Terrain, CellCategory.Wonder];

/** The campaign's map. */
export class CampaignLand extends CampaignStocks {
  readonly map: Record<string, CampaignCellModel>;
  /** There are ruins. */
  readonly isRemainsAvailable: boolean;

  constructor(record: ICampaign, selfShortId: string) {
    super(record, selfShortId);
    const cells = Object.values(record.map).map((cell) => new CampaignCellModel(cell));
    this.map = Object.fromEntries(cells.map((cell) => [cell.id, cell]));
    this.isRemainsAvailable = cells.some(({ cellConfig }) => cellConfig?.Type === CellType.Remains);
  }

  isRemainsEnable() {
    return this.isRemainsAvailable;
  }

  getCellModel(cellId: string): CampaignCellModel | undefined {
    return this.map[cellId];
  }
  getCellBuilding(cellId: string): BuildingModel | null {
    return this.map[cellId]?.building ?? null;
  }
  /** Finished ones only, or any. */
  hasBuilding(isFinished = true) {
    return Object.values(this.map).some((cell) => (isFinished ? cell.hasBuilding : cell.building));
  }
  /** Finished buildings of the player by their type. */
  getAllBuildingTypeCount(): Record<string, number> {
    const counts: Record<string, number> = {};
    for (const cell of Object.values(this.map)) {
      const type = cell.hasBuilding && cell.ownerId === this.selfShortId && cell.building?.type;
      if (type) counts[type] = (counts[type] ?? 0) + 1;
    }
    return counts;
  }
  containsBuilding(houseId: string, shortId?: string) {
    return Object.values(this.map).some(
      ({ building, ownerId }) => building?.configId === houseId && (!shortId || ownerId === shortId),
    );
  }

  /** The cell of the player's camp. */
  getBaseCamp(): CampaignCellModel | undefined {
    return Object.values(this.map).find(
      (cell) => cell.cellType === CellType.Birthplace && cell.ownerId === this.selfShortId,
    );
  }
  getCampaignSurroundCell(): (string | null)[] {
    const camp = this.getBaseCamp();
    return camp ? this.getSurroundCell(camp.id) : [];
  }
  /** The first home, to which the guide points. */
  getTutorialBornCell(): CampaignCellModel | undefined {
    const cell = this.map['2-2'];
    return cell?.building?.type === BuildingType.Residential ? cell : undefined;
  }

  getGridPosition(cellId: string) {
    return getGridPosition(...parseMapCellId(cellId), this.mapRadius);
  }
  /** In the order of `CellDir`, null outside the map. */
  getSurroundCell(cellId: string): (string | null)[] {
    return getSurroundCell(cellId, this.mapRadius);
  }
  /** The neighbours in these directions, null where nobody can walk. */
  getAdjacentReachableCell(cellId: string, dirs: readonly CellDir[]): (string | null)[] {
    const around = this.getSurroundCell(cellId);
    return dirs.map((dir) => {
      const id = around[CELL_DIRS.indexOf(dir)] ?? null;
      const cell = id && this.map[id];
      const isOpen =
        cell &&
        !cell.fog &&
        !CLOSED.includes(cell.cellCategory) &&
        !(this.isTutorial() && cell.cellCategory === CellCategory.Resource);
      return isOpen ? id : null;
    });
  }

  /** The sides on which a member's land ends, and that member's colour. */
  getCellBorderInfo(cellId: string, around = this.getSurroundCell(cellId)): [flags: number, color: number | undefined] {
    const cell = this.map[cellId];
    if (!cell?.ownerId && !cell?.building) return [0, undefined];
    const isSameLand = (id: string | null | undefined) => {
      const other = id ? this.map[id] : undefined;
      return other?.ownerId === cell.ownerId && Boolean(other?.ownerId || other?.building);
    };
    const flags = CELL_DIRS.reduce((sum, dir, i) => (isSameLand(around[i]) ? sum : sum | CellDirFlag.getFlag(dir)), 0);
    return [flags, this.member[cell.ownerId ?? '']?.color ?? 0];
  }

  /** Nothing stands before its lower sides: their faces are seen. */
  isBottomBorder(cellId: string): boolean {
    const [row, col] = parseMapCellId(cellId);
    const radius = this.mapRadius;
    const isLowerHalf = row >= radius;
    if (isLowerHalf && (col === 1 || row === getMapRowCount(radius) || col === getMapColCount(row, radius)))
      return true;
    const around = this.getSurroundCell(cellId);
    const below = [around[CELL_DIRS.indexOf(CellDir.LEFT_DOWN)], around[CELL_DIRS.indexOf(CellDir.DOWN)]];
    return below.some((id) => id && (this.map[id]?.height ?? 0) < 0);
  }

  findPath(from: string, to: string): Point[] | null {
    const point = (id: string): Point => {
      const [x, y] = parseMapCellId(id);
      return { x, y };
    };
    return findPath(point(from), point(to), this.mapRadius, ({ x, y }) => {
      const cell = this.map[stringifyMapCellId(x, y)];
      return cell !== undefined && !CLOSED.includes(cell.cellCategory);
    });
  }

  /** Output that waits on its cell until it is collected by hand. */
  cacheResource(cellId: string, type: string, id: string, amount: number) {
    const cell = this.map[cellId];
    if (!cell) return;
    if (type === ItemType.Material) {
      cell.cacheMaterial = { ...cell.cacheMaterial, [id]: thousandths((cell.cacheMaterial[id] ?? 0) + amount) };
    } else if (type === ItemType.CampaignRes && id === CampaignResource.Development) {
      cell.cacheDevelopment = thousandths(cell.cacheDevelopment + amount);
    } else if (type === ItemType.CampaignRes && id === CampaignResource.Population) {
      cell.cachePopulation = thousandths(cell.cachePopulation + amount);
    }
  }
  /** It has been collected, but for what the answer tells of it. What came and went between two answers is in neither. */
  emptyCache(cellId: string, left: Partial<ICampaignMapCell> = {}) {
    const { cacheDevelopment = 0, cachePopulation = 0, cacheMaterial = {} } = left;
    const cell = this.map[cellId];
    if (cell) Object.assign(cell, { cacheDevelopment, cachePopulation, cacheMaterial });
  }
}

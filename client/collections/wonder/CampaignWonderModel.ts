import type { Row } from '../../../content/tables/read';
import type { IWonder } from '../../../rules/campaign';
import { getAltarStageId, isWonderComplete } from '../../../rules/wonder';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { vlt } from '../../framework/vlt';

const STAGES = 4;

/** The wonder that the members of a campaign build together. Answers keep it up to date. */
export class CampaignWonderModel implements IWonder {
  readonly wonderId: string;
  readonly cellId: string;
  stageId: string;
  point: number;
  stageStartTime: number;
  exchange: IWonder['exchange'];
  rank: IWonder['rank'];
  altar: IWonder['altar'];
  readonly wonderConfig?: Row<'Wonder'>;
  /** None once it is complete. */
  stageConfig?: Row<'WonderStage'>;

  constructor({ wonderId, cellId, stageId, point, stageStartTime, exchange, rank, altar }: IWonder) {
    this.wonderId = wonderId;
    this.cellId = cellId;
    this.stageId = stageId;
    this.point = point;
    this.stageStartTime = stageStartTime;
    this.exchange = exchange;
    this.rank = rank;
    this.altar = altar;
    this.wonderConfig = vlt.config.get(ConfigName.Wonder, wonderId);
    this.stageConfig = vlt.config.get(ConfigName.WonderStage, stageId);
  }

  /** Tells whether another stage has begun. What the patch holds replaces the old value whole. */
  updateModel({
    stageId = this.stageId,
    point = this.point,
    stageStartTime = this.stageStartTime,
    exchange = this.exchange,
    rank = this.rank,
    altar = this.altar,
  }: Partial<IWonder>): boolean {
    const isNewStage = stageId !== this.stageId;
    Object.assign(this, { stageId, point, stageStartTime, exchange, rank, altar });
    if (isNewStage) this.stageConfig = vlt.config.get(ConfigName.WonderStage, stageId);
    return isNewStage;
  }

  get isComplete() {
    return isWonderComplete(this);
  }
  get pointCondition() {
    return this.stageConfig?.EvolveCondition[0] ?? 0;
  }
  /** Seconds. */
  get timeCondition() {
    return this.stageConfig?.EvolveCondition[1] ?? 0;
  }

  /** From 0; past the last one when all is done. */
  getCurrentStageIndex(): number {
    return this.isComplete ? STAGES : (Number(this.stageId) % 100) - 1;
  }
  /** How far all four stages are, from 0 to 1. */
  getTotalProgress(): number {
    if (this.isComplete) return 1;
    const share = this.pointCondition ? Math.min(1, this.point / this.pointCondition) : 1;
    return (this.getCurrentStageIndex() + share) / STAGES;
  }
  /** Of the stage reached; there is nothing to see before the first. */
  getWonderImage(index = this.getCurrentStageIndex()): string | undefined {
    return index < 1 || !this.wonderConfig ? undefined : `${this.wonderConfig.ResourceName}_0${index}-2X`;
  }

  /** Milliseconds. */
  getWaitLeftTime(): number {
    const now = GameContext.getCampaign()?.getNowTime() ?? 0;
    return this.stageStartTime + this.timeCondition * 1000 - now;
  }
  isWaitTimeEnd(): boolean {
    return this.getWaitLeftTime() <= 0;
  }
  isPointFull(): boolean {
    return this.point >= this.pointCondition;
  }

  getStageIdByIndex(index: number): string | undefined {
    return Object.keys(this.rank)[index];
  }
  getWonderRank(index = this.getCurrentStageIndex()) {
    return this.rank[this.getStageIdByIndex(index) ?? ''];
  }
  canClaimRankRewards(index: number): boolean {
    const entry = this.getWonderRank(index)?.member[ownId()];
    return entry?.rewards !== undefined && !entry.claimed;
  }
  canClaimAnyRankRewards(): boolean {
    return Object.keys(this.rank).some((_, index) => this.canClaimRankRewards(index));
  }

  getMemberAltar() {
    return this.altar?.[ownId()];
  }
  /** The stage that says what an offering may bring; none before the second stage. */
  getAltarStageConfig(): Row<'WonderStage'> | undefined {
    return vlt.config.get(ConfigName.WonderStage, getAltarStageId(this));
  }
}

const ownId = () => GameContext.getMember()?.shortId ?? '';

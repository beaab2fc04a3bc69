import { GameDef } from '../../shell/game-def';
import { RandomBetweenInt } from '../../shell/math-utils';
import { ReportDef } from '../../shell/report-def';
import { TreeConfig } from '../../tables/records';
import type { Household } from '../household';

/** Fairies look like the finest plants. */
export const FLORAL_SKES = [42, 64, 39, 36, 35] as const;

/** The tree has grown so far before the first merge of fairies, in per cent. */
const START = 30;

/** Rare guests of the highest merges. Five of them let the tree grow. */
export class Fairies {
  constructor(private readonly parts: Household) {}

  init(): void {
    this.parts.events.on('MERGE_PLANTS', this, ({ level }) => void this.checkMixSprite(level - 1));
  }

  get count(): number {
    return this.parts.own.welfare.count;
  }

  /** What the best plant has brought, in per cent. */
  get progress(): number {
    return this.parts.own.welfare.progress;
  }

  /** What the merges of fairies have brought, in per cent. */
  get welfareSprite(): number {
    const done = this.parts.own.welfare_sprite;
    return this.steps.reduce(
      (sum, { id, addProgressValue = 0 }) => (id && id <= done ? sum + addProgressValue : sum),
      0,
    );
  }

  /** The tree, in per cent. */
  get tree(): number {
    return START + this.welfareSprite;
  }

  /** Two plants of this level have merged. One merge in a hundred brings a fairy. */
  checkMixSprite(level: number): boolean {
    const draw = RandomBetweenInt(this.parts.engine.random, 100);
    const comes = this.count < GameDef.Welfare_Sprite_Max && level >= GameDef.Welfare_Sprite_Level && draw < 1;
    if (comes) this.come();
    return comes;
  }

  /** One more has come, and shows itself. */
  come(): void {
    const { gameMgr, windows } = this.parts;
    const { welfare } = this.parts.own;
    welfare.count = Math.min(GameDef.Welfare_Sprite_Max, welfare.count + 1);
    gameMgr.SaveData();
    windows.showWhenCalm('WinGetNewPlant', { level: welfare.count, type: 1, isFloral: true });
  }

  /** False while there are too few. */
  mixSprite(): boolean {
    const { common, gameMgr } = this.parts;
    if (this.count < GameDef.Welfare_Sprite_Max) return false;
    common.mpsdk.reportEvent(ReportDef.MIX_SPRITE);
    this.parts.own.welfare.count = 0;
    this.parts.own.welfare_sprite = Math.min(this.steps.length, this.parts.own.welfare_sprite + 1);
    gameMgr.SaveData();
    return true;
  }

  addProgress(level: number): void {
    this.parts.own.welfare.progress = Math.min(100, 2 * level);
    this.parts.gameMgr.SaveData();
  }

  private get steps() {
    return this.parts.config.GetDataList(TreeConfig);
  }
}

import { Amount } from '../core/amount';
import { decimalFormat } from '../core/decimal-format';
import { GameConfig } from '../places';
import type { PlantMerge } from '../plant-merge';

const TIP_AFTER_MS = 700;

/** Books gold, lets coins fly from the middle of the stage, and says how much it was. */
export function payGold({ core, engine, gameData }: PlantMerge, gold: Amount | number): void {
  gameData.addGold(gold);
  core.showFlyGold({ x: GameConfig.width / 2, y: GameConfig.height / 2 }, 12, 13);
  engine.timers.after(core, TIP_AFTER_MS, () => core.tipMsg(`恭喜获得金币${decimalFormat(new Amount(gold))}`));
}

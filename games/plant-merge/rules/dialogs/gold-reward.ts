import type { GameData } from '../../player/game-data';
import { Amount } from '../../shell/amount';
import { decimalFormat } from '../../shell/decimal-format';
import { GameConfig } from '../../shell/places';

const TIP_AFTER_MS = 700;

/** Books gold, lets coins fly from the middle of the stage, and says how much it was. */
export function payGold(data: GameData, gold: Amount | number): void {
  const { core, engine } = data.game;
  data.addGold(gold);
  core.showFlyGold({ x: GameConfig.width / 2, y: GameConfig.height / 2 }, 12, 13);
  engine.timers.after(core, TIP_AFTER_MS, () => core.tipMsg(`恭喜获得金币${decimalFormat(new Amount(gold))}`));
}

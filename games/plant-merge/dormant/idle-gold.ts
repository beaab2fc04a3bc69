import type { Engine } from '#engine/engine';
import { build } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import type { PlantMerge } from '../plant-merge';
import { Amount } from '../shell/amount';
import { decimalFormat } from '../shell/decimal-format';
import { openAny } from './dialogs/all-dialogs';

/** More than this doesn't gather. */
const MOST_MS = 30 * 60_000;

const counter = layout({
  size: [110, 110],
  root: [
    {
      k: 'btn',
      id: 'awardBtn',
      box: { l: 0, r: 0, t: 0, b: 0 },
      kids: [
        { k: 'img', id: 'guangImg', src: 'ui/rays', ghost: true, box: { cx: 0, cy: 0, w: 150, h: 150 } },
        { k: 'img', src: 'icon/coin', ghost: true, box: { cx: 0, t: 0, w: 70, h: 70 } },
        { k: 'bar', id: 'bar', src: 'ui/fill-red', box: { l: 10, r: 10, b: 26, h: 12 } },
        { k: 'num', id: 'goldTxt', size: 24, align: 'center', box: { l: 0, r: 0, b: 0 } },
      ],
    },
  ],
});

/** Gold that gathers while the game is open, and opens its dialog when it is tapped. Hidden: nothing drives it yet. */
export class AwardView {
  visible = false;
  gold = 0;

  constructor(private readonly game: PlantMerge) {
    game.messages.addListener('award_get_succ', this.clear, this);
  }

  /** Half of what the level is worth, each second. */
  updateLogic(dt: number): void {
    const { gameData, levels } = this.game;
    gameData.userData.lastAwardTime += dt;
    const { timeMoney = 0 } = levels.guankaCfgs[0] ?? {};
    this.gold = Math.floor((Math.min(MOST_MS, gameData.userData.lastAwardTime) / 1000) * (timeMoney / 2));
  }

  onTap(): void {
    if (this.visible) openAny(this.game, 'dialog/Award.scene', [this.gold]);
  }

  /** The counter on the main screen. It follows from step to step, and each level hides it again. */
  draw(engine: Engine): void {
    const { parts, root } = build(engine, counter);
    root.label = 'awardCon';
    root.position.set(10, 270);
    root.visible = false;
    parts.awardBtn.onTap(() => this.onTap());
    engine.stage.root.addChild(root);
    this.game.banners.shown.on(this, (banner) => {
      if (banner === 'level') this.visible = false;
    });
    engine.timers.everySteps(this, 1, () => {
      const share = this.game.gameData.userData.lastAwardTime / MOST_MS;
      root.visible = this.visible;
      parts['awardBtn/goldTxt'].text = decimalFormat(new Amount(this.gold));
      parts['awardBtn/bar'].value = Math.min(1, share);
      parts['awardBtn/guangImg'].visible = share >= 1;
    });
  }

  private clear(): void {
    this.gold = 0;
    this.game.gameData.userData.lastAwardTime = 0;
  }
}

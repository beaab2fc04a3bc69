/*
 * Celebrates a won level with its number, the highest plants of the garden and the gold earned.
 * The constructor chooses the plants and fills their places; opened then counts the gold up and
 * sets the plants hopping. MomentPage supplies the word, the flying paper and the two ways to
 * collect.
 */
import type { Engine } from '#engine/engine';
import { countUp } from '#kit/gains/count-up';
import type { GuankaWinDialog } from '../rules/dialogs/guanka-win-dialog';
import { Amount } from '../shell/amount';
import { decimalFormat } from '../shell/decimal-format';
import { MomentPage, things } from './moment-page';
import { amount, badges, gold, planted } from './pieces';

const won = things([
  {
    k: 'img',
    src: 'ui/ribbon-green',
    box: { cx: 0, cy: -206, w: 300, h: 76 },
    kids: [{ k: 'txt', id: 'guankaTxt', size: 34, box: { cx: 0, cy: -6, w: 220 } }],
  },
  planted('left', 160, { cx: -200, cy: 40 }),
  planted('right', 160, { cx: 200, cy: 40 }),
  planted('best', 226, { cx: 0, cy: 24 }),
  amount('goldTxt', 250),
]);

/** The great word comes first. */
const COUNTS_AFTER_MS = 250;

const places = ['best', 'left', 'right'] as const;

/** A level is won: the three best plants celebrate it. */
export class GuankaWinPage extends MomentPage<GuankaWinDialog, typeof won> {
  constructor(engine: Engine, dialog: GuankaWinDialog) {
    super(engine, dialog, won, { word: '通关成功', shine: gold, isFeast: true, video: '三倍领取', plain: '单倍领取' });
    const { gameControl, gameData } = dialog.game;
    this.parts.guankaTxt.text = `关卡 ${gameData.guanka}`;
    // Sorting works in place, so a copy is sorted and the game's own plantList keeps its order.
    // Plants of equal level stay in the order of that list.
    const best = [...gameControl.plantList].sort((a, b) => b.data.level - a.data.level);
    // With fewer than three plants the places left over are hidden: a single plant stands alone in
    // the middle.
    places.forEach((place, index) => {
      const cfg = best[index]?.data;
      this.parts[place].visible = cfg !== undefined;
      if (!cfg) return;
      this.parts[`${place}/plant`].src = `plant/${cfg.pic}`;
      this.parts[`${place}/badge`].src = badges[cfg.type];
      this.parts[`${place}/badge/level`].text = `${cfg.level}`;
    });
  }

  override opened(): void {
    super.opened();
    const gain = new Amount(this.dialog.gold);
    // Every text is worked out from the full gain, so no rounding adds up along the way.
    countUp(this.engine, this.parts.goldTxt, (way) => `+${decimalFormat(gain.times(way))}`, { delay: COUNTS_AFTER_MS });
    // The plants start 0, 160 and 320 ms late, so the hops run from the middle one to the left and
    // then the right.
    for (const [index, place] of places.entries()) this.cheer(place, 160 * index);
  }

  private cheer(place: (typeof places)[number], delay: number): void {
    const plant = this.parts[`${place}/plant`];
    const { y } = plant;
    // One round takes 780 ms: 190 up, 170 down, and 420 in which the plant goes nowhere, which is
    // the rest between hops.
    const hop = [
      { to: { y: y - 34 }, ms: 190, ease: 'quadOut' },
      { to: { y }, ms: 170, ease: 'quadIn' },
      { to: { y }, ms: 420 },
    ] as const;
    this.engine.tweens.line(plant, hop, { loop: true, delay });
  }
}

import type { Picture } from '#engine/controls/picture';
import type { Home } from './main-layout';
import type { Park, Slot } from './park';
import type { RedPoints } from './red-points';

/** Slots in a row. */
const ROW = 5;
/** The two guns of a merge swing so far to their sides, and lean into their way. */
const SWING = 100;
const LEAN = 16;

/** How two guns become one, and what follows when the player never had one like it. */
export class Merging {
  /** A new top gun has just been made; its popup comes within the second. */
  waitShowNewMaxLvlPageTip = false;

  constructor(private readonly page: Home & { readonly park: Park; readonly redPoints: RedPoints }) {}

  close(): void {
    this.waitShowNewMaxLvlPageTip = false;
  }

  /** Two guns have become one: they part, clash, and the new one stands there. */
  onGetNewCar(index: number, level: number, isNewTop: boolean): void {
    if (!this.page.visible) return;
    const { game, park } = this.page;
    const slot = park.slots[index]!;
    const { res } = game.tables.gun.getConfig(level - 1)!;
    game.playerData.playSound('merge', true);
    slot.car.alpha = slot.badge.alpha = 0;
    this.clash(slot, res, -1);
    this.clash(slot, res, 1, () => this.appear(slot));
    if (isNewTop) this.announceTop(level);
  }

  /** One of the old guns swings to its side and back against the other one. */
  private clash(slot: Slot, picture: string, side: -1 | 1, met: () => void = () => {}): void {
    const { engine, root, park } = this.page;
    const half = park.float(picture, slot.car, park.carOf(slot));
    const { x } = half;
    // At the edge of the screen it has less room.
    const [least, most] = [slot.car.wide / 2, root.wide - slot.car.wide / 2];
    const out = Math.max(least, Math.min(most, x + side * SWING));
    engine.tweens.line(
      half,
      [
        { to: { x: out, angle: side * LEAN }, ms: 300, ease: 'cubicOut' },
        { to: { x, angle: -side * LEAN }, ms: 300, ease: 'cubicIn' },
      ],
      {
        done: () => {
          half.destroy({ children: true });
          met();
        },
      },
    );
  }

  /** The new gun springs up and gives its neighbours a push. */
  private appear(slot: Slot): void {
    const { engine, park } = this.page;
    const { car, badge, index } = slot;
    car.alpha = badge.alpha = 1;
    park.playMegreEffect(index, 700);
    const [left, right] = [this.beside(slot, -1), this.beside(slot, 1)];
    engine.motion.play('born', { thing: car, badge, left, right });
  }

  private announceTop(level: number): void {
    const { engine, game, redPoints } = this.page;
    this.waitShowNewMaxLvlPageTip = true;
    game.block.showBlock(99999);
    redPoints.showFreeGun();
    game.playerData.curFreeCarId = game.tables.gun.RandomOneFreeCar();
    game.pages.page('PageLvUp').oweReward(level);
    // The game owns this timer: it must open the popup and with it the blocker, whatever becomes of the page.
    engine.timers.after(game, 1000, () => {
      this.waitShowNewMaxLvlPageTip = false;
      game.pages.page('PageLvUp').showWith(level);
    });
  }

  /** The neighbours of a slot, in the same row. */
  private beside({ index }: Slot, side: -1 | 1): Picture | undefined {
    const other = this.page.park.slots[index + side];
    const isInRow = other && Math.floor(other.index / ROW) === Math.floor(index / ROW);
    return isInRow ? other.car : undefined;
  }
}

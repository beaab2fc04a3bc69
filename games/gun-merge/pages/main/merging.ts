import { Picture } from '#engine/controls/picture';
import { letThrough } from '#engine/touch/touch';
import type { PageMain } from './page-main';
import type { Slot } from './park';

/** Slots in a row. */
const ROW = 5;
/** The two guns of a merge lean so far into their way. */
const LEAN = 16;

/** How two guns become one, and what follows when the player never had one like it. */
export class Merging {
  /** A new top gun has just been made; its popup comes within the second. */
  waitShowNewMaxLvlPageTip = false;

  constructor(private readonly page: PageMain) {}

  close(): void {
    this.waitShowNewMaxLvlPageTip = false;
  }

  /** Two guns have become one: they part, clash, and the new one stands there. */
  onGetNewCar(index: number, level: number, isNewTop: boolean): void {
    if (!this.page.visible) return;
    const { engine, game, root, park } = this.page;
    const slot = park.slots[index]!;
    const old = game.tables.gun.getConfig(level - 1)!;
    game.playerData.playSound('merge', true);
    slot.car.alpha = slot.badge.alpha = 0;
    const middle = park.carOf(slot);
    // At the edge of the screen they have less room.
    const [least, most] = [slot.car.wide / 2, root.wide - slot.car.wide / 2];
    for (const side of [-1, 1]) {
      const half = letThrough(new Picture(engine.files, old.res));
      root.addChild(half);
      half.fit(slot.car.wide, slot.car.high);
      half.position.copyFrom(middle);
      engine.tweens.line(
        half,
        [
          {
            to: { x: Math.max(least, Math.min(most, middle.x + side * 100)), angle: side * LEAN },
            ms: 300,
            ease: 'cubicOut',
          },
          { to: { x: middle.x, angle: -side * LEAN }, ms: 300, ease: 'cubicIn' },
        ],
        {
          done: () => {
            half.destroy({ children: true });
            if (side < 0) return;
            slot.car.alpha = slot.badge.alpha = 1;
            park.playMegreEffect(index, 700);
            engine.motion.play('born', {
              thing: slot.car,
              badge: slot.badge,
              left: this.beside(slot, -1),
              right: this.beside(slot, 1),
            });
          },
        },
      );
    }
    if (isNewTop) this.announceTop(level);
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

  /** Who stands beside a slot, in the same row. */
  private beside({ index }: Slot, side: -1 | 1): Picture | undefined {
    const other = this.page.park.slots[index + side];
    const isInRow = other && Math.floor(other.index / ROW) === Math.floor(index / ROW);
    return isInRow ? other.car : undefined;
  }
}

import type { Picture } from '#engine/controls/picture';
import { addWaitingGuns, landWaitingGuns, waitingGuns } from '../../player/pay-reward';
import type { Home } from './main-layout';
import type { MergeTip } from './merge-tip';
import type { Park, Slot } from './park';

const EVERY_MS = 20000;
const MOST_BOXES = 3;
const FALL = { height: 300, ms: 600 };
/** The player is busy on these pages: no box falls meanwhile. */
const busyPages = ['PageSkill', 'PageCharacter', 'PagePet', 'PageShop'] as const;

/** Boxes that drop into free slots now and then, and guns that wait for one. */
export class GiftBoxes {
  private readonly fallingCarSprites = new Set<Picture>();

  constructor(private readonly page: Home & { readonly park: Park; readonly mergeTip: MergeTip }) {}

  open(): void {
    this.page.engine.timers.every(this.page, EVERY_MS, () => this.checkAndGiveCar());
    for (const slot of this.page.park.slots) if (this.page.game.playerData.isBonusPark(slot.index)) this.bounce(slot);
  }

  close(): void {
    for (const sprite of this.fallingCarSprites) sprite.destroy({ children: true });
    this.fallingCarSprites.clear();
  }

  checkAndGiveCar(): void {
    const { game, park } = this.page;
    const { playerData, pages } = game;
    const step = playerData.newbieGuideStep;
    const busy = busyPages.some((name) => pages.isPageVisible(name));
    if ((step >= 1 && step <= 9) || busy || playerData.getBonusParkCount() >= MOST_BOXES) return;
    const index = playerData.getEmptyParkIdx();
    if (index < 0) return;
    const slot = park.slots[index]!;
    playerData.giveParkBonus(index);
    park.refreshParkUI(index);
    this.fall(slot, 's2/lb2', 0.8, () => this.bounce(slot));
  }

  /** A slot was tapped. A box opens; guns only move by dragging. */
  onClickPark({ index }: Slot): void {
    const { game } = this.page;
    const { playerData, tables, pages } = game;
    if (!playerData.isBonusPark(index)) return;
    this.page.mergeTip.clearParkTipShadow();
    pages.page('PageParkBonus').showWith({
      onFinish: () => {
        this.page.park.refreshParkUI(index);
        this.onEmptyPark();
      },
      coins: Math.max(1000, tables.gun.GetFreeCoinByCarLvMax()),
      diamonds: tables.gun.GetFreeDiamondByCarLvMax(),
      gunId: Math.max(1, playerData.carMaxLvl - 3),
      slot: index,
    });
  }

  /** Guns rain into free slots; those that find none wait. Tells how many landed. */
  giveCarsFromAirGift(guns: readonly number[]): number {
    addWaitingGuns(this.page.game.playerData, guns);
    return this.land();
  }

  /** A slot has become free: a gun that waits for one drops in. */
  onEmptyPark(): void {
    const { tip, playerData } = this.page.game;
    const landed = this.land();
    const left = waitingGuns(playerData).length;
    if (landed > 0) tip.showTip(`获得空投礼包枪x${landed}`);
    if (landed > 0 && left > 0) tip.showTip(`剩余空投礼包枪x${left}`);
  }

  private land(): number {
    const { game, park } = this.page;
    const filled = landWaitingGuns(game.playerData);
    for (const index of filled) {
      const slot = park.slots[index]!;
      this.fall(slot, slot.car.src, 0.5);
    }
    return filled.length;
  }

  /** The slot already holds what falls; it only shows it on arrival. */
  private fall(slot: Slot, picture: string, flash: number, arrived: () => void = () => {}): void {
    const { engine, park, visible } = this.page;
    if (!visible) return;
    const { x, y } = park.middleOf(slot);
    const sprite = park.float(picture, slot.car, { x, y: y - FALL.height });
    this.fallingCarSprites.add(sprite);
    slot.car.alpha = slot.badge.alpha = 0;
    const land = (): void => {
      slot.car.alpha = slot.badge.alpha = 1;
      this.fallingCarSprites.delete(sprite);
      sprite.destroy({ children: true });
      park.playMegreEffect(slot.index, 700, flash);
      engine.motion.play('squash', { thing: slot.car });
      arrived();
    };
    engine.tweens.to(sprite, { y }, FALL.ms, { ease: 'cubicIn', done: land });
  }

  /** A box hops until it is opened. */
  private bounce(slot: Slot): void {
    const { tweens } = this.page.engine;
    const { car, index } = slot;
    const rest = car.rest.y;
    // Only the hops belong to the slot: when they end, the gun from the box springs up on.
    tweens.clear(slot);
    car.y = rest;
    tweens.line(
      car,
      [
        { to: { y: rest - 12 }, ms: 300 },
        { to: { y: rest }, ms: 600 },
        { to: { y: rest }, ms: 1200 },
      ],
      {
        loop: true,
        owner: slot,
        each: () => {
          if (this.page.game.playerData.isBonusPark(index)) return;
          tweens.clear(slot);
          car.y = rest;
        },
      },
    );
  }
}

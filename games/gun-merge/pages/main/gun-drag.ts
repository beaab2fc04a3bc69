/*
 * Turns touches on the park's slots into the drag of one gun at a time. A press picks the gun up
 * and shows its picture in ImgDrag, moves carry that picture along, and the release looks at what
 * lies under the finger and sells, moves, merges, equips or sends the gun back. The slot and the
 * finger are remembered together from press to end. The drag is wound up before the drop is
 * carried out, so the outcomes get the slot and the starting point as arguments.
 */
import type { Container, PointData } from 'pixi.js';
import { onTouch, type Touch } from '#engine/touch/touch';
import type { MergeCallback } from '../../player/player-data';
import type { Counters } from './counters';
import type { GiftBoxes } from './gift-boxes';
import type { Home } from './main-layout';
import type { MergeTip } from './merge-tip';
import type { Merging } from './merging';
import type { Park, Slot } from './park';

/** Where the hero holds his gun, from his feet. */
const HANDS = { x: 0, y: -70 };
/** A gun that was let go is still seen on its way for so long. */
const LEAVING_MS = 140;

/** What a drag sets going. */
interface Surroundings {
  readonly counters: Counters;
  readonly giftBoxes: GiftBoxes;
  readonly mergeTip: MergeTip;
  readonly merging: Merging;
  readonly park: Park;
}

/** Guns follow the finger: to another slot, into the bin or into the hero's hands. */
export class GunDrag {
  /** The slot that a gun is being dragged from. */
  dragged: Slot | null = null;
  /** The finger that holds it. Others neither move nor drop it. */
  private finger: Touch | null = null;
  /**
   * Last state given to the bin, so that a stream of moves starts a motion only when the finger
   * enters or leaves it.
   */
  private binIsOpen = false;

  constructor(private readonly page: Home & Surroundings) {
    // The slots are read here, so the page must have built its park before this object.
    for (const slot of page.park.slots) {
      onTouch(slot.car, {
        press: (touch) => this.onDown(slot, touch),
        move: (touch) => touch === this.finger && this.follow(touch),
        release: (touch) => touch === this.finger && this.onUp(touch.over()),
        cancel: (touch) => touch === this.finger && this.endDrag(),
        tap: () => page.giftBoxes.onClickPark(slot),
      });
    }
    onTouch(page.parts.ImgDelete, {
      tap: () => page.game.tip.showTipAndClearOtherTips('拖动枪支到垃圾桶可兑换金币'),
    });
  }

  /** Ends a drag without a drop. */
  endDrag(): void {
    if (this.dragged) this.dragged.car.alpha = 1;
    // With no finger remembered, a late move or release of the same touch no longer matches and
    // does nothing.
    this.dragged = this.finger = null;
    this.page.parts.ImgDrag.visible = false;
    this.openBin(false);
    this.page.mergeTip.clearParkTipShadow();
  }

  private onDown(slot: Slot, touch: Touch): void {
    touch.stop();
    const { game, park, parts, merging, mergeTip, engine } = this.page;
    const { playerData, tables } = game;
    const gun = playerData.getCarIdByIdx(slot.index);
    // Id 0 is an empty slot. A second finger is turned away while a gun is held, and so is any
    // press while the popup for a new top gun is due.
    if (merging.waitShowNewMaxLvlPageTip || this.dragged || gun === 0) return;
    // Old lights go out before the matching guns are lit below; the other way round, the new
    // lights would vanish too.
    mergeTip.clearParkTipShadow();
    this.dragged = slot;
    this.finger = touch;
    slot.car.alpha = 0.5;
    const { ImgDrag } = parts;
    ImgDrag.src = slot.car.src;
    ImgDrag.visible = true;
    engine.motion.play('lift', { thing: ImgDrag });
    // Places the picture at once, or it would show where the last drag left it until the finger
    // moves.
    this.follow(touch);
    // A gun of the highest level has no partner to merge with, so no slot is lit for it.
    if (gun >= tables.gun.MAX_GUN_LVL) return;
    for (const other of park.slots) {
      if (other !== slot && playerData.getCarIdByIdx(other.index) === gun) park.light(other);
    }
  }

  private follow(touch: Touch): void {
    const { ImgDrag } = this.page.parts;
    // Above the finger, or the thumb hides the gun.
    const { x, y } = touch.in(ImgDrag.parent!);
    ImgDrag.position.set(x, y - 30);
    // The finger decides, not the picture 30 above it.
    this.openBin(touch.over() === this.page.parts.ImgDelete);
  }

  /** The bin looks forward to what is held over it. */
  private openBin(open: boolean): void {
    if (open === this.binIsOpen) return;
    this.binIsOpen = open;
    this.page.engine.motion.play(open ? 'lift' : 'lower', { thing: this.page.parts.ImgDelete });
  }

  /** Where the finger lifts decides: another slot, the bin, or the bare page. */
  private onUp(target: Container | null): void {
    const slot = this.dragged;
    if (!slot) return;
    const { parts, root, park } = this.page;
    const from = parts.ImgDrag.middleIn(root);
    this.endDrag();
    // A slot can be hit on its stand or on the gun picture that lies on it; both count.
    const onSlot = park.slots.find(({ node, car }) => target === node || target === car);
    // Whatever matches no case, such as the gun's own slot, a button or nothing at all, sends the
    // gun home.
    if (target === parts.ImgDelete) this.sell(slot, from);
    else if (onSlot && onSlot !== slot) this.moveTo(slot, onSlot, from);
    else if (target === root) this.equip(slot, from);
    else this.letFly(slot.car.src, from, park.carOf(slot));
  }

  /** A gun that was let go goes on to where it belongs. */
  private letFly(picture: string, from: PointData, to: PointData, size = 1): void {
    const { engine, parts, park } = this.page;
    const gun = park.float(picture, parts.ImgDrag, from);
    engine.tweens.to(gun.scale, { x: size, y: size }, LEAVING_MS, { owner: gun, ease: 'quadIn' });
    const done = (): void => gun.destroy({ children: true });
    engine.tweens.to(gun, { x: to.x, y: to.y }, LEAVING_MS, { ease: 'quadOut', done });
  }

  private sell(slot: Slot, from: PointData): void {
    const { game, parts, engine, root, park, counters, giftBoxes } = this.page;
    const { playerData, tables } = game;
    const gun = tables.gun.getConfig(playerData.getCarIdByIdx(slot.index))!;
    // With a highest level of 12, a gun of level 12 flies back and one of level 11 can be sold.
    if (gun.level >= playerData.carMaxLvl) {
      game.tip.showTip('不能删除当前最高级枪');
      this.letFly(gun.res, from, park.carOf(slot));
      return;
    }
    if (!playerData.deleteCar(slot.index)) return;
    const { ImgDelete } = parts;
    this.letFly(gun.res, from, ImgDelete.middleIn(root), 0.2);
    engine.motion.play('squash', { thing: ImgDelete });
    if (gun.sellCoin > 0) {
      playerData.addCoinNum(gun.sellCoin, false);
      counters.playCoinFlyEffect(gun.sellCoin, parts.ImgDelete);
    }
    park.refreshParkUI(slot.index);
    giftBoxes.onEmptyPark();
  }

  private moveTo(from: Slot, to: Slot, place: PointData): void {
    const { engine, game, park, merging, giftBoxes } = this.page;
    const { playerData } = game;
    const picture = from.car.src;
    const merged: MergeCallback = (slot, level, isNewTop) => merging.onGetNewCar(slot, level, isNewTop);
    if (!playerData.MoveOrUpgradeCar(from.index, to.index, merged)) {
      this.letFly(picture, place, park.carOf(from));
      return;
    }
    park.refreshParkUI(from.index);
    park.refreshParkUI(to.index);
    // A car at alpha 0 is left out: a merge hides it while the old guns clash, and it gets its own
    // motion afterwards.
    for (const { car } of [from, to]) if (car.alpha > 0) engine.motion.play('squash', { thing: car });
    if (playerData.getEmptyParkCount() > 0) giftBoxes.onEmptyPark();
  }

  private equip(slot: Slot, from: PointData): void {
    const { engine, game, root } = this.page;
    const { playerData, tables, tip, battleView } = game;
    const gun = tables.gun.getConfig(playerData.getCarIdByIdx(slot.index))!;
    playerData.changeUseCar(gun.id);
    // HANDS is measured from the hero, so it is converted to the page's coordinates. Only a
    // picture flies; the gun keeps its slot.
    this.letFly(gun.res, from, root.toLocal(HANDS, battleView.hero), 0.5);
    engine.motion.play('squash', { thing: slot.car });
    tip.showTipAndClearOtherTips(`已装备：${gun.name}`);
  }
}

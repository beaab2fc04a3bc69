import type { Container, PointData } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import { letThrough, onTouch, type Touch } from '#engine/touch/touch';
import type { PageMain } from './page-main';

const slotNames = ['ImgP1', 'ImgP2', 'ImgP3', 'ImgP4', 'ImgP5', 'ImgP6', 'ImgP7', 'ImgP8', 'ImgP9', 'ImgP10'] as const;

/** Slots in a row. */
const ROW = 5;
/** Where the hero holds his gun, from his feet. */
const HANDS = { x: 0, y: -70 };

/** One stand of the park: what it is made of. */
export interface Slot {
  readonly index: number;
  readonly node: Picture;
  readonly car: Picture;
  readonly badge: Picture;
  /** The blinking light behind a gun that the dragged one can merge with. */
  light: Picture | null;
}

/** A gun that was let go is still seen on its way for so long. */
const LEAVING_MS = 140;
/** The two guns of a merge lean so far into their way. */
const LEAN = 16;

/** From these levels on the badge changes its colour: each merge shall be seen. */
const badgeOf = (level: number): string =>
  level < 5 ? 'ui/badge-blue' : level < 10 ? 'ui/badge-violet' : level < 20 ? 'ui/badge-red' : 'ui/badge-gold';

/** The ten slots: what they show, and dragging guns between them, into the bin or into the hero's hands. */
export class Park {
  readonly slots: readonly Slot[];
  /** The slot that a gun is being dragged from. */
  dragged: Slot | null = null;
  /** The finger that holds it. Others neither move nor drop it. */
  private finger: Touch | null = null;
  private binIsOpen = false;
  /** A new top gun has just been made; its popup comes within the second. */
  waitShowNewMaxLvlPageTip = false;

  constructor(private readonly page: PageMain) {
    const { parts, game } = page;
    this.slots = slotNames.map((name, index) => {
      const slot: Slot = {
        index,
        node: parts[name],
        car: parts[`${name}/ImgCar`],
        badge: parts[`${name}/ImgBadge`],
        light: null,
      };
      onTouch(slot.car, {
        press: (touch) => this.onDown(slot, touch),
        move: (touch) => touch === this.finger && this.follow(touch),
        release: (touch) => touch === this.finger && this.onUp(touch.over()),
        cancel: (touch) => touch === this.finger && this.endDrag(),
        tap: () => page.giftBoxes.onClickPark(slot),
      });
      return slot;
    });
    onTouch(parts.ImgDelete, {
      tap: () => game.tip.showTipAndClearOtherTips('拖动枪支到垃圾桶可兑换金币'),
    });
    game.playerData.onAddCar.push((slot) => this.onBuyNewCar(slot));
  }

  open(): void {
    for (const { index, car, badge } of this.slots) {
      // What was still falling when the page closed has landed.
      car.alpha = badge.alpha = 1;
      this.refreshParkUI(index);
    }
  }

  close(): void {
    this.endDrag();
    this.waitShowNewMaxLvlPageTip = false;
  }

  /** Shows what a slot holds: a gun, a gift box or nothing. */
  refreshParkUI(index: number): void {
    const { playerData, tables } = this.page.game;
    const { car, badge, node } = this.slots[index]!;
    const gun = tables.gun.getConfig(playerData.getCarIdByIdx(index));
    const box = playerData.isBonusPark(index);
    car.visible = box || gun !== null;
    badge.visible = !box && gun !== null;
    node.src = gun ? `home/slot-${Math.min(3, Math.floor(gun.level / 5))}` : 'ui/slot';
    if (box) car.src = 's2/lb2';
    else if (gun) {
      car.src = gun.res;
      badge.src = badgeOf(gun.level);
      this.page.parts[`${slotNames[index]!}/ImgBadge/LabelLvl`].text = String(gun.id);
    }
  }

  /** The gun that a slot holds is shown in the middle of the page's own pixels. */
  middleOf(slot: Slot): { x: number; y: number } {
    const { node } = slot;
    return this.page.root.toLocal({ x: node.wide / 2, y: node.high / 2 }, node);
  }

  private carOf({ car }: Slot): PointData {
    return this.page.root.toLocal({ x: car.wide / 2, y: car.high / 2 }, car);
  }

  ShowImgDeleteTween(): void {
    const { ImgDelete } = this.page.parts;
    const { tweens } = this.page.engine;
    tweens.clear(ImgDelete);
    ImgDelete.angle = 0;
    tweens.line(ImgDelete, [
      { to: { angle: -36 }, ms: 150 },
      { to: { angle: 36 }, ms: 300 },
      { to: { angle: 0 }, ms: 150 },
    ]);
  }

  /** Lights up behind a gun, brighter and darker in turn. */
  light(slot: Slot): void {
    if (slot.light) return;
    const light = letThrough(new Picture(this.page.engine.files, 's1/park1'));
    slot.node.addChildAt(light, 1);
    light.fit(slot.node.wide, slot.node.high);
    slot.light = light;
    this.page.engine.tweens.line(
      light,
      [
        { to: { alpha: 0.4 }, ms: 600 },
        { to: { alpha: 1 }, ms: 600 },
      ],
      { loop: true },
    );
  }

  clearLights(): void {
    for (const slot of this.slots) {
      slot.light?.destroy({ children: true });
      slot.light = null;
    }
  }

  /** Ends a drag without a drop. */
  endDrag(): void {
    if (this.dragged) this.dragged.car.alpha = 1;
    this.dragged = this.finger = null;
    this.page.parts.ImgDrag.visible = false;
    this.openBin(false);
    this.page.mergeTip.clearParkTipShadow();
  }

  /** Sparks behind the gun of a slot in which something has happened, and over all other slots. */
  playMegreEffect(index: number, ms: number, alpha = 1): void {
    if (!this.page.visible) return;
    const { animations, timers } = this.page.engine;
    const { node } = this.slots[index]!;
    const place = node.parent!;
    const effect = letThrough(animations.flipBook('ani/m', 12));
    effect.alpha = alpha;
    effect.scale.set(1.6);
    effect.position.set(node.wide / 2, node.high / 2);
    node.addChildAt(effect, 1);
    place.parent!.sortableChildren = true;
    place.zIndex += 1;
    effect.play();
    timers.after(effect, ms, () => {
      place.zIndex -= 1;
      effect.destroy();
    });
  }

  private onDown(slot: Slot, touch: Touch): void {
    touch.stop();
    const { playerData, tables } = this.page.game;
    const gun = playerData.getCarIdByIdx(slot.index);
    if (this.waitShowNewMaxLvlPageTip || this.dragged || gun === 0) return;
    this.page.mergeTip.clearParkTipShadow();
    this.dragged = slot;
    this.finger = touch;
    slot.car.alpha = 0.5;
    const { ImgDrag } = this.page.parts;
    ImgDrag.src = slot.car.src;
    ImgDrag.visible = true;
    this.page.engine.motion.play('lift', { thing: ImgDrag });
    this.follow(touch);
    if (gun >= tables.gun.MAX_GUN_LVL) return;
    for (const other of this.slots) {
      if (other !== slot && playerData.getCarIdByIdx(other.index) === gun) this.light(other);
    }
  }

  private follow(touch: Touch): void {
    const { ImgDrag } = this.page.parts;
    // Above the finger, or the thumb hides the gun.
    const { x, y } = touch.in(ImgDrag.parent!);
    ImgDrag.position.set(x, y - 30);
    this.openBin(touch.over() === this.page.parts.ImgDelete);
  }

  /** The bin looks forward to what is held over it. */
  private openBin(open: boolean): void {
    if (open === this.binIsOpen) return;
    this.binIsOpen = open;
    this.page.engine.motion.play(open ? 'lift' : 'lower', { thing: this.page.parts.ImgDelete });
  }

  /** Where the finger lifts decides: another slot, the bin, or the bare page. */
  onUp(target: Container | null): void {
    const slot = this.dragged;
    if (!slot) return;
    const { parts, root } = this.page;
    const from = root.toLocal({ x: parts.ImgDrag.wide / 2, y: parts.ImgDrag.high / 2 }, parts.ImgDrag);
    this.endDrag();
    const onSlot = this.slots.find(({ node, car }) => target === node || target === car);
    if (target === parts.ImgDelete) this.sell(slot, from);
    else if (onSlot && onSlot !== slot) this.moveTo(slot, onSlot, from);
    else if (target === root) this.equip(slot, from);
    else this.letFly(slot.car.src, from, this.carOf(slot));
  }

  /** A gun that was let go goes on to where it belongs. */
  private letFly(picture: string, from: PointData, to: PointData, size = 1): void {
    const { engine, parts, root } = this.page;
    const gun = letThrough(new Picture(engine.files, picture));
    root.addChild(gun);
    gun.fit(parts.ImgDrag.wide, parts.ImgDrag.high);
    gun.position.copyFrom(from);
    engine.tweens.to(gun.scale, { x: size, y: size }, LEAVING_MS, { owner: gun, ease: 'quadIn' });
    const done = (): void => gun.destroy({ children: true });
    engine.tweens.to(gun, { x: to.x, y: to.y }, LEAVING_MS, { ease: 'quadOut', done });
  }

  private sell(slot: Slot, from: PointData): void {
    const { game, parts, engine, root } = this.page;
    const { playerData, tables } = game;
    const gun = tables.gun.getConfig(playerData.getCarIdByIdx(slot.index))!;
    if (gun.level >= playerData.carMaxLvl) {
      game.tip.showTip('不能删除当前最高级枪');
      this.letFly(gun.res, from, this.carOf(slot));
      return;
    }
    if (!playerData.deleteCar(slot.index)) return;
    const { ImgDelete } = parts;
    this.letFly(gun.res, from, root.toLocal({ x: ImgDelete.wide / 2, y: ImgDelete.high / 2 }, ImgDelete), 0.2);
    engine.motion.play('squash', { thing: ImgDelete });
    if (gun.sellCoin > 0) {
      playerData.addCoinNum(gun.sellCoin, false);
      this.page.counters.playCoinFlyEffect(gun.sellCoin, parts.ImgDelete);
    }
    this.refreshParkUI(slot.index);
    this.page.giftBoxes.onEmptyPark();
  }

  private moveTo(from: Slot, to: Slot, place: PointData): void {
    const { motion } = this.page.engine;
    const { playerData } = this.page.game;
    const picture = from.car.src;
    const merged = (slot: number, level: number, isNewTop: boolean): void => this.onGetNewCar(slot, level, isNewTop);
    if (!playerData.MoveOrUpgradeCar(from.index, to.index, merged)) {
      this.letFly(picture, place, this.carOf(from));
      return;
    }
    this.refreshParkUI(from.index);
    this.refreshParkUI(to.index);
    for (const { car } of [from, to]) if (car.alpha > 0) motion.play('squash', { thing: car });
    if (playerData.getEmptyParkCount() > 0) this.page.giftBoxes.onEmptyPark();
  }

  private equip(slot: Slot, from: PointData): void {
    const { engine, game, root } = this.page;
    const { playerData, tables, tip, gameManager } = game;
    const gun = tables.gun.getConfig(playerData.getCarIdByIdx(slot.index))!;
    playerData.changeUseCar(gun.id);
    this.letFly(gun.res, from, root.toLocal(HANDS, gameManager.hero.role), 0.5);
    engine.motion.play('squash', { thing: slot.car });
    tip.showTipAndClearOtherTips(`已装备：${gun.name}`);
  }

  /** A gun has come into the park: it springs up. */
  private onBuyNewCar(index: number): void {
    if (!this.page.visible) return;
    const { car, badge } = this.slots[index]!;
    const { tweens, motion } = this.page.engine;
    this.refreshParkUI(index);
    motion.play('pop', { thing: badge });
    tweens.clear(car.scale);
    car.scale.set(0);
    tweens.to(car.scale, { x: 1, y: 1 }, 300, { owner: car, ease: 'bounceOut' });
  }

  /** Who stands beside a slot, in the same row. */
  private beside({ index }: Slot, side: -1 | 1): Picture | undefined {
    const other = this.slots[index + side];
    const isInRow = other && Math.floor(other.index / ROW) === Math.floor(index / ROW);
    return isInRow ? other.car : undefined;
  }

  /** Two guns have become one: they part, clash, and the new one stands there. */
  private onGetNewCar(index: number, level: number, isNewTop: boolean): void {
    if (!this.page.visible) return;
    const { engine, game, root } = this.page;
    const slot = this.slots[index]!;
    const old = game.tables.gun.getConfig(level - 1)!;
    game.playerData.playSound('merge', true);
    slot.car.alpha = slot.badge.alpha = 0;
    const middle = this.carOf(slot);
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
            this.playMegreEffect(index, 700);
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
}

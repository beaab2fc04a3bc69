import type { Container, PointData } from 'pixi.js';
import { Picture } from '#engine/controls/picture';
import { letThrough } from '#engine/touch/touch';
import { type Home, slotNames } from './main-layout';

/** One stand of the park: what it is made of. */
export interface Slot {
  readonly index: number;
  readonly node: Picture;
  readonly car: Picture;
  readonly badge: Picture;
  /** The blinking light behind a gun that the dragged one can merge with. */
  light: Picture | null;
}

/** From these levels on the badge changes its colour: each merge shall be seen. */
const badgeOf = (level: number): string =>
  level < 5 ? 'ui/badge-blue' : level < 10 ? 'ui/badge-violet' : level < 20 ? 'ui/badge-red' : 'ui/badge-gold';

/** The ten slots, and what can be seen on them. */
export class Park {
  readonly slots: readonly Slot[];

  constructor(private readonly page: Home) {
    const { parts, game } = page;
    this.slots = slotNames.map((name, index) => {
      const [car, badge] = [parts[`${name}/ImgCar`], parts[`${name}/ImgBadge`]];
      return { index, node: parts[name], car, badge, light: null };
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
    return node.middleIn(this.page.root);
  }

  carOf({ car }: Slot): PointData {
    return car.middleIn(this.page.root);
  }

  /** A picture that will fly over the page: as large as another one, and no finger feels it. */
  float(src: string, like: Picture, { x, y }: PointData): Picture {
    const picture = this.page.root.addChild(letThrough(new Picture(this.page.engine.files, src)));
    picture.fit(like.wide, like.high);
    picture.position.set(x, y);
    return picture;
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
    this.page.engine.tweens.swing(light, [{ alpha: 0.4 }, { alpha: 1 }], 600);
  }

  clearLights(): void {
    for (const slot of this.slots) {
      slot.light?.destroy({ children: true });
      slot.light = null;
    }
  }

  /** Sparks behind the gun of a slot in which something has happened, and over all other slots. */
  playMegreEffect(index: number, ms: number, alpha = 1): void {
    if (!this.page.visible) return;
    const { animations, timers } = this.page.engine;
    const { node } = this.slots[index]!;
    const effect = letThrough(animations.flipBook('ani/m', 12));
    effect.alpha = alpha;
    effect.scale.set(1.6);
    effect.position.set(node.wide / 2, node.high / 2);
    node.addChildAt(effect, 1);
    this.bringForward(node.parent!);
    effect.play();
    timers.after(effect, ms, () => effect.destroy());
  }

  /** Over all other slots, but not over a gun that is dragged across them. */
  private bringForward(place: Container): void {
    const page = place.parent!;
    const places = this.slots.map(({ node }) => page.getChildIndex(node.parent!));
    page.setChildIndex(place, Math.max(...places));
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
}

import { Container, Graphics, Rectangle } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import { Cover } from '#engine/touch/cover';
import { letThrough, onTouch } from '#engine/touch/touch';
import type { GunMerge } from '../../gun-merge';
import { UNTIL_CLEARED } from '../../screens';
import { type GuideStepOptions, type Lesson, lessons } from './lessons';
import { speechBox } from './speech-box';

/** Room for the drag lesson: two neighbouring slots. */
const TWO_SLOTS = { width: 200, height: 100 };
const DIM = 0.2;
/** A ring of light runs outwards from the thing to press, again after so many steps. */
const RING = { every: 54, reach: 22, colour: '#fff3a0' };
/** Steps until the arrow comes, so that what is said is read first. */
const ARROW_AFTER = { speech: 50, silence: 2 };

/** Darkens the stage but for one control, and shows with an arrow or a finger what to do with it. */
export class NewbieGuide {
  private overlay: Container | null = null;
  /** The only place that can be touched while a lesson is shown. */
  private readonly hole = new Rectangle();

  constructor(private readonly game: GunMerge) {}

  get isGuiding(): boolean {
    return this.overlay !== null;
  }

  /** Where the player may touch now; null when no lesson is shown. */
  get way(): Rectangle | null {
    return this.isGuiding ? this.hole : null;
  }

  /** Blocks all touches, lets the page settle, then shows the lesson: it comes even if the page has closed meanwhile. */
  showLater(lesson: Lesson, target: Area, neighbour?: Area): void {
    const { delay = 500 }: GuideStepOptions = lessons[lesson];
    this.game.block.showBlock(UNTIL_CLEARED);
    this.game.engine.timers.after(this, delay, () => this.showNow(lesson, target, neighbour));
  }

  showNow(lesson: Lesson, target: Area, neighbour?: Area): void {
    if (neighbour) this.guideCarUpgradeStep(target, neighbour, lessons[lesson]);
    else this.guideBtnStep(target, lessons[lesson]);
  }

  /** One control to press. */
  guideBtnStep(target: Area, options: GuideStepOptions): void {
    const { engine } = this.game;
    const { overlay, cover, dark } = this.build();
    const speech = options.speakStr === '' ? null : speechBox(this.game, options);
    const arrow = letThrough(new Picture(engine.files, 's1/guide_arrow'));
    if (speech) overlay.addChild(speech);
    overlay.addChild(arrow);
    arrow.fit(90, 100);
    arrow.visible = false;

    const follow = (): void => {
      const hole = this.placeOf(target);
      this.cut(cover, dark, hole);
      if (!speech) return;
      const [x, y] = options.speakOffset;
      speech.position.set(engine.stage.width / 2 + x, hole.y + hole.height / 2 + y);
    };
    follow();
    engine.timers.everySteps(overlay, 2, follow);
    engine.timers.afterSteps(overlay, speech ? ARROW_AFTER.speech : ARROW_AFTER.silence, () => {
      this.bob(arrow, this.placeOf(target), options);
    });
    this.game.block.clearBlock();
  }

  /** One gun to drag onto its neighbour. */
  guideCarUpgradeStep(from: Area, to: Area, options: GuideStepOptions): void {
    const { engine, pages } = this.game;
    const { overlay, cover, dark } = this.build();
    const finger = letThrough(new Picture(engine.files, 'ui/hand'));
    const tip = new Label({ size: 30, face: 'plain' }, options.dragTip);
    overlay.addChild(finger, tip);
    finger.fit(84, 84);

    const place = (): Rectangle => {
      const { x, y } = this.placeOf(from);
      return new Rectangle(x, y, TWO_SLOTS.width, TWO_SLOTS.height);
    };
    const follow = (): void => {
      const hole = place();
      this.cut(cover, dark, hole);
      const room = tip.textWidth / 2 + 16;
      tip.position.set(Math.max(this.placeOf(to).x + 80, room), hole.y + 50 + 120);
    };
    follow();
    engine.timers.everySteps(overlay, 2, follow);
    // A gun that is let go outside the hole goes back to its slot.
    onTouch(cover, { release: () => pages.page('PageMain').drag.endDrag() });

    const { x, y } = place();
    finger.position.set(x + 70, y + 100);
    finger.alpha = 0;
    engine.tweens.line(
      finger,
      [
        { to: { x: x + 70, alpha: 0 }, ms: 200 },
        { to: { alpha: 1 }, ms: 1000 },
        { to: { x: x + 180 }, ms: 1000, ease: 'sineInOut' },
        { to: { alpha: 0 }, ms: 200 },
        { to: { alpha: 0 }, ms: 700 },
      ],
      { loop: true },
    );
    this.game.block.clearBlock();
  }

  /** Ends the lesson that is shown, if any. */
  clearGuideMask(): void {
    if (!this.overlay) return;
    this.game.engine.forget(this.overlay);
    this.overlay.destroy({ children: true });
    this.overlay = null;
  }

  private build(): { overlay: Container; cover: Cover; dark: Graphics } {
    this.clearGuideMask();
    const overlay = new Container({ label: 'NewbieGuide' });
    const dark = letThrough(new Graphics());
    const cover = new Cover();
    overlay.addChild(dark, cover);
    this.game.pages.screens.layers.top.addChild(overlay);
    this.overlay = overlay;
    return { overlay, cover, dark };
  }

  private placeOf(target: Area): Rectangle {
    const { root } = this.game.engine.stage;
    const { x, y } = root.toLocal({ x: 0, y: 0 }, target);
    return new Rectangle(x, y, target.wide, target.high);
  }

  /** Opens the way to the target, for fingers and for the light. */
  private cut(cover: Cover, dark: Graphics, hole: Rectangle): void {
    const { stage, steps } = this.game.engine;
    const { view, root } = stage;
    this.hole.copyFrom(hole);
    cover.open(root, hole);
    dark
      .clear()
      .rect(view.x, view.y, view.width, view.height)
      .fill({ color: '#000000', alpha: DIM })
      .roundRect(hole.x - 4, hole.y - 4, hole.width + 8, hole.height + 8, 20)
      .cut();
    const way = (steps % RING.every) / RING.every;
    this.frame(dark, hole, 4, 1);
    this.frame(dark, hole, 4 + RING.reach * way, 1 - way);
  }

  private frame(dark: Graphics, { x, y, width, height }: Rectangle, gap: number, alpha: number): void {
    dark
      .roundRect(x - gap, y - gap, width + 2 * gap, height + 2 * gap, 16 + gap)
      .stroke({ color: RING.colour, width: 5, alpha });
  }

  /** The arrow points at the middle of the target and knocks there. */
  private bob(arrow: Picture, hole: Rectangle, { arrowOffset, arrowRotation }: GuideStepOptions): void {
    const [dx, dy] = arrowOffset;
    const angle = (arrowRotation - 1) * 45;
    const x = hole.x + hole.width / 2 + dx;
    const y = hole.y + hole.height / 2 + dy;
    const back = { x: x - 30 * Math.sin((angle * Math.PI) / 180), y: y + 30 * Math.cos((angle * Math.PI) / 180) };
    arrow.visible = true;
    arrow.angle = angle;
    arrow.position.set(x, y);
    this.game.engine.tweens.line(
      arrow,
      [
        { to: back, ms: 500 },
        { to: { x, y }, ms: 500 },
      ],
      { loop: true },
    );
  }
}

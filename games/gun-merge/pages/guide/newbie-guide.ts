import { Container, Rectangle } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { letThrough, onTouch } from '#engine/touch/touch';
import { placeOf, Spotlight } from '#kit/lessons/spotlight';
import { type Blocker, UNTIL_CLEARED } from '../../shell/page-calls';
import type { Tables } from '../../tables/tables';
import { type GuideStepOptions, type Lesson, lessons } from './lessons';
import { speechBox } from './speech-box';

/** Room for the drag lesson: two neighbouring slots. */
const TWO_SLOTS = { width: 200, height: 100 };
/** Steps until the arrow comes, so that what is said is read first. */
const ARROW_AFTER = { speech: 50, silence: 2 };

/** Between what is said and what it is about. */
const GAP = 24;

/** Darkens the stage but for one control, and shows with an arrow or a finger what to do with it. */
export class NewbieGuide {
  private readonly light: Spotlight;

  /** `release` ends what a finger does outside the light. */
  constructor(
    private readonly game: { readonly engine: Engine; readonly tables: Tables; readonly block: Blocker },
    layer: Container,
    release: () => void,
  ) {
    this.light = new Spotlight(game.engine, layer, { dark: 0.2 });
    onTouch(this.light.cover, { release });
  }

  get isGuiding(): boolean {
    return this.way !== null;
  }

  /** Where the player may touch now; null when no lesson is shown. */
  get way(): Rectangle | null {
    return this.light.way;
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
    const beside = letThrough(new Container());
    const speech = options.speakStr === '' ? null : beside.addChild(speechBox(engine, this.game.tables, options));
    const middle = beside.addChild(new Container());
    const arrow = middle.addChild(new Picture(engine.files, 's1/guide_arrow'));
    arrow.fit(90, 100);
    arrow.visible = false;
    this.light.show(target, {
      beside,
      each({ x, y, width, height }) {
        middle.position.set(x + width / 2, y + height / 2);
        if (!speech) return;
        const [dx, dy] = options.speakOffset;
        const [top, bottom] = [speech.high / 2, engine.stage.height - speech.high / 2];
        const wanted = y + height / 2 + dy;
        // Below a button at the lower edge it would leave the stage.
        speech.position.set(engine.stage.width / 2 + dx, wanted > bottom ? y - top - GAP : Math.max(top, wanted));
      },
    });
    engine.timers.afterSteps(beside, speech ? ARROW_AFTER.speech : ARROW_AFTER.silence, () => {
      // A fast player has answered by now, and the arrow has gone with the lesson.
      if (!arrow.destroyed) this.bob(arrow, options);
    });
    this.game.block.clearBlock();
  }

  /** One gun to drag onto its neighbour. */
  guideCarUpgradeStep(from: Area, to: Area, options: GuideStepOptions): void {
    const { root } = this.game.engine.stage;
    const tip = letThrough(new Label({ size: 30, face: 'plain' }, options.dragTip));
    const both = (): Rectangle => {
      const { x, y } = placeOf(from, root);
      return new Rectangle(x, y, TWO_SLOTS.width, TWO_SLOTS.height);
    };
    this.light.show(both, {
      hand: [from, to],
      beside: tip,
      each: ({ y }) => tip.position.set(Math.max(placeOf(to, root).x + 80, tip.textWidth / 2 + 16), y + 170),
    });
    this.game.block.clearBlock();
  }

  /** Ends the lesson that is shown, if any. */
  clearGuideMask(): void {
    this.light.hide();
  }

  /** The arrow points at the middle of the target and knocks there. */
  private bob(arrow: Picture, { arrowOffset: [x, y], arrowRotation }: GuideStepOptions): void {
    const angle = (arrowRotation - 1) * 45;
    const back = { x: x - 30 * Math.sin((angle * Math.PI) / 180), y: y + 30 * Math.cos((angle * Math.PI) / 180) };
    arrow.visible = true;
    arrow.angle = angle;
    arrow.position.set(x, y);
    this.game.engine.tweens.swing(arrow, [back, { x, y }], 500);
  }
}

import { type Container, Rectangle } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { Hand } from '#kit/lessons/hand';
import { placeOf, Spotlight } from '#kit/lessons/spotlight';
import type { Lessons } from '../../player/household';
import type { Battle } from '../../rules/battle';
import type { GuidePlace, GuideStep } from '../../shell/events';
import { GuideType } from '../../shell/events';
import { ReportDef } from '../../shell/report-def';
import { pictureAt } from '../../view/addresses';
import { fui_guideTips } from '../components/board';
import { spoken } from '../spoken';

/** What the four lessons say. */
const captions = ['dianjizheli', 'zaidianyici', 'tuodongdaozhli', 'tuodongdao'];

/** Room around two plants, and how far above their feet its middle lies. */
const PLANT = 100;
const ABOVE = 50;
/** A finger means the middle of a plant, not its foot. */
const MIDDLE = 36;
/** The new plant of a merge has the stage for itself: so long nothing is said. */
const MOMENT_MS = 900;

/** Darkens all but what a lesson wants to be touched. */
export class WinGuide {
  private readonly light: Spotlight;
  private readonly finger: Hand;
  private step: GuideStep | null = null;

  constructor(
    private readonly engine: Engine,
    private readonly game: Battle & { readonly guide: Lessons },
    layer: Container,
  ) {
    this.light = new Spotlight(engine, layer, { dark: 0.6, hand: 0.7, speech: (text) => this.speech(text) });
    this.finger = layer.addChild(new Hand(engine));
    const { events } = game;
    events.on('GUIDE_STEP_START', this, this.show);
    events.on('GUIDE_ALL_OVER', this, this.hide);
    events.on('GUIDE_EXTRATYPE_OVER', this, this.hide);
  }

  private show(step: GuideStep): void {
    const isAfterMerge = this.step?.type === GuideType.MOVE;
    this.step = step;
    this.engine.timers.clear(this);
    this.finger.hide();
    this.game.player.reportOnce(ReportDef.EVENT_NEW_PLAYER_STARTGUIDE);
    const say = step.id === 0 ? captions[this.game.guide.curStep] : step.text;
    if (step.type === GuideType.CLICK) {
      this.light.show(step.param, { ...(say && { say }), hand: 'tap' });
      this.awaitTap(step.param, step.callBack);
      return;
    }
    if (step.type === GuideType.FINGER) {
      this.light.hide();
      this.finger.tap(() => placeOf(step.param, this.engine.stage.root));
      return;
    }
    // Where they stand now: the light stays there while one of them is carried.
    const [from, to] = pairOf(step.param).map(({ x, y }) => ({ x, y })) as [GuidePlace, GuidePlace];
    const around = (): Rectangle => this.around(from, to);
    const speak = (): void =>
      this.light.show(around, { round: true, ...(say && { say }), hand: [() => this.on(from), () => this.on(to)] });
    if (!isAfterMerge) speak();
    else {
      this.light.show(around, { round: true });
      this.engine.timers.after(this, MOMENT_MS, speak);
    }
  }

  private hide(): void {
    this.step = null;
    this.engine.timers.clear(this);
    this.finger.hide();
    this.light.hide();
  }

  /** Listens once. */
  private awaitTap(target: Area, heard?: () => void): void {
    if (!heard) return;
    const stop = onTouch(target, {
      tap: () => {
        stop();
        heard();
      },
    });
  }

  /** The lessons speak in pictures, all others in words. */
  private speech(text: string): Area {
    if (!captions.includes(text)) return spoken(text);
    const tips = new fui_guideTips(this.engine);
    tips.tips.src = pictureAt(`ui://game/${text}`);
    tips.fit(tips.natural.wide!, tips.natural.high!);
    return tips;
  }

  private around(from: GuidePlace, to: GuidePlace): Rectangle {
    const [a, b] = [this.on(from), this.on(to)];
    const wide = Math.abs(a.x - b.x) + 2 * PLANT;
    const high = Math.abs(a.y - b.y) + 2 * PLANT;
    return new Rectangle((a.x + b.x - wide) / 2, (a.y + b.y - high) / 2 + MIDDLE - ABOVE, wide, high);
  }

  /** Of the board, on the stage. */
  private on({ x, y }: GuidePlace): Rectangle {
    const { move_x, move_y } = this.game.board;
    return new Rectangle(x + move_x, y + move_y - MIDDLE, 0, 0);
  }
}

/** Of many plants the first two of one level. */
function pairOf(places: readonly GuidePlace[]): readonly [GuidePlace, GuidePlace] {
  const twinOf = (place: GuidePlace, index: number): GuidePlace | undefined =>
    places.slice(index + 1).find(({ level }) => level === place.level);
  const first = places.length > 2 ? places.findIndex((place, index) => twinOf(place, index)) : 0;
  return [places[first]!, places.length > 2 ? twinOf(places[first]!, first)! : places[1]!];
}

import { type Container, Rectangle } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { type Light, placeOf, Spotlight, type Target } from '#kit/lessons/spotlight';
import { PLACE_SIZE, places } from '../../tables/places';
import type { UIBattle } from '../../view/ui-battle';
import type { Pages } from '../ui-base';
import { type Script, Scripts } from './script';
import { speech } from './speech';

/** How far the lessons are: 0 at the first start, 1 once zombies come, 99 when all is learnt or skipped. */
export const GUIDE_DATANAME = 'GameOnEnterGuide_Step';
export const LEARNT = 99;

/** Between two steps nothing can be touched: the player sees what has happened. */
const PAUSE_MS = 700;
const CALM_MS = 1400;
/** With the moment of calm it is as long as the badge and its message take. */
const RANK_MS = 1300;
const GLIDE_MS = 300;
const DAY_MS = 99_999_999;

/** What the plant calls out when it first says what is to be done. */
const CALLS = {
  buy: 'varorerozshort1_m4a',
  take: 'varorerozshort2_m4a',
  merge: 'varorerozlong1_m4a',
  plant: 'varorerozlong2_m4a',
  rise: 'varorerozlong3_m4a',
} as const;

interface Say extends Light {
  readonly call?: keyof typeof CALLS;
  /** The words lie above the deck: its plants are wanted meanwhile. */
  readonly isHigh?: boolean;
}

/** Between the deck and words above it. */
const HIGH_GAP = 70;

/** Where lessons happen: one light, one voice, one lesson at a time. */
export class GuideStage {
  readonly scripts: Scripts;
  /** The first lessons can't be skipped: they are the game. */
  canSkip = false;
  /** A hand waits at the buy button: advice that can wait comes after it. */
  isHinting = false;
  readonly parts: UIBattle['parts'];
  private readonly light: Spotlight;
  /** What the present step points at, and how. */
  private pointed: { readonly target: Target; readonly shine: () => void } | undefined;
  /** For so many steps nothing has lain over it. */
  private clearFor = 0;
  /** Heard with the next words. */
  private call: keyof typeof CALLS | undefined;

  constructor(
    readonly pages: Pages,
    battle: UIBattle,
  ) {
    const { engine, screens } = pages;
    this.parts = battle.parts;
    this.scripts = new Scripts(engine);
    this.light = new Spotlight(engine, screens.layers.top, {
      dark: 0.7,
      speech: (text) => this.speech(text),
    });
    engine.timers.everySteps(this, 1, () => this.giveWay());
  }

  /** Where the player may touch now; null where all can be touched, or nothing. */
  get way(): Rectangle | null {
    return this.light.way;
  }

  /** Something is pointed at, or about to be. */
  get isLit(): boolean {
    return this.pointed !== undefined || this.light.isOn;
  }

  /** No page is open, and the player is at home. */
  get isFieldFree(): boolean {
    const { game, screens } = this.pages;
    return !game.dungeons.fight && screens.in('dialog').length === 0 && screens.in('popup').length === 0;
  }

  /** The same, and nothing is on its way that may open a page. */
  get isCalm(): boolean {
    const { field } = this.pages.game;
    return this.isFieldFree && !field.isMerging && !field.isTouched;
  }

  /** The page of this kind that is open. */
  HasUI<S>(page: abstract new (...args: never[]) => S): S | undefined {
    const found: unknown = this.pages.screens.in('dialog').find((screen) => screen instanceof page);
    return found as S | undefined;
  }

  show(target: Target, { call, isHigh = false, say, ...light }: Say): void {
    const shine = (): void => {
      const words = isHigh && say !== undefined ? { beside: this.highWords(say) } : { say };
      this.light.show(target, { glide: GLIDE_MS, ...light, ...words });
    };
    this.pointed = { target, shine };
    this.call = call;
    if (this.isInFront(target)) shine();
    else this.light.hide();
  }

  hide(): void {
    this.pointed = undefined;
    this.light.hide();
  }

  /** Meanwhile no purchase offers a higher plant. */
  *pause(ms = PAUSE_MS): Script {
    const { data, util } = this.pages.game;
    data.SetCustomData('freeLvTick', util.SystemMillionSecond() + DAY_MS);
    this.pointed = undefined;
    this.light.wait();
    yield this.scripts.after(ms);
  }

  /** Once nothing has happened for so long: a new badge or plant has the stage for itself. */
  *calm(ms = CALM_MS): Script {
    let left = ms;
    yield () => {
      left = this.isCalm ? left - this.pages.engine.lastMs : ms;
      return left <= 0;
    };
  }

  /** A new badge flies home and says what it means: nobody could read that in the dark. */
  *newRank(): Script {
    yield () => this.isFieldFree;
    yield this.scripts.after(RANK_MS);
    yield* this.calm();
  }

  /** One thing, one sentence, one tap. */
  *point(target: Area, say: string, how: Say = {}): Script {
    this.show(target, { say, hand: 'tap', ...how });
    yield this.scripts.tapped(target);
    this.close();
  }

  close(): void {
    this.pages.game.data.SetCustomData('freeLvTick', 0);
    this.scripts.stop();
    this.hide();
    this.letTimeRun();
  }

  holdTime(): void {
    this.pages.game.time.Pause(this);
  }

  letTimeRun(): void {
    this.pages.game.time.Resume(this);
  }

  on(part: Area): Rectangle {
    return placeOf(part, this.pages.engine.stage.root);
  }

  /** Some places of the deck, as they lie on the stage now. */
  places(first: number, last = first): () => Rectangle {
    const { field } = this.pages.game;
    const [a, b] = [places[first]!, places[last]!];
    return () => new Rectangle(a.x, a.y + field.deckY, b.x - a.x + PLACE_SIZE, b.y - a.y + PLACE_SIZE);
  }

  /** A page that opens meanwhile has the stage for itself; the light comes back when that has gone. */
  private giveWay(): void {
    const { light, pointed } = this;
    if (!pointed) return;
    // A boss fight has closed the page whose button the lesson waits for.
    if ('destroyed' in pointed.target && pointed.target.destroyed) {
      this.close();
      return;
    }
    const isInFront = this.isInFront(pointed.target);
    this.clearFor = isInFront ? this.clearFor + 1 : 0;
    // Between a page and the banner that follows it the light would only flash up.
    if (this.clearFor > 1 && !light.isOn) pointed.shine();
    else if (!isInFront && light.isOn) light.hide();
  }

  private isInFront(target: Target): boolean {
    const { game, screens } = this.pages;
    // What it points at stays at home.
    if (game.dungeons.fight) return false;
    const front = [...screens.in('dialog'), ...screens.in('popup')].at(-1);
    if (typeof target === 'function') return !front;
    const ground = front?.root ?? screens.layers.view;
    for (let node: Container | null = target; node; node = node.parent) if (node === ground) return true;
    return false;
  }

  private speech(text: string): Area {
    const { engine, game } = this.pages;
    if (this.call) game.audio.PlaySoundByName(CALLS[this.call], 1);
    this.call = undefined;
    return speech(engine, text, this.canSkip ? () => this.skip() : undefined);
  }

  private highWords(text: string): Container {
    const { engine, game } = this.pages;
    const words = this.speech(text);
    words.position.set(engine.stage.width / 2, game.field.deckY - HIGH_GAP - words.high / 2);
    return words;
  }

  /** Ends all lessons for good. */
  private skip(): void {
    const { audio, data } = this.pages.game;
    this.close();
    data.SetCustomData(GUIDE_DATANAME, LEARNT);
    data.SaveGame();
    audio.PlayBGM('Battle_mp3');
  }
}

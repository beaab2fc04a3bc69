import type { Game } from '#engine/game';
import type { Headless } from '#engine/headless';
import { RandomTaps } from '#engine/headless/random-taps';
import type { Random } from '#engine/seams/random';
import { coveredByHost } from './host-corner';
import { type Money, Shown } from './shown';
import type { EndOfVideo } from './test-host';
import { Watch } from './watch';

const WATCH_EVERY = 90;
const LOOK_EVERY = 60;
/** Now and then the window has another size: from the smallest phone to a tablet and a desk. */
const WINDOWS = [
  [320, 568],
  [390, 844],
  [768, 1024],
  [1280, 800],
] as const;
const RESIZE_EVERY = 900;
/** So many steps pass on average until the child puts the phone away, the page might close for good, an adult comes. */
const LEAVE_EVERY = 3600;
const CLOSE_EVERY = 600;
const TAKE_OVER_EVERY = 3600;
const DAYS_MS = 48 * 3_600_000;

export interface Playground {
  readonly engine: Headless;
  readonly page: Pick<Game, 'hide' | 'comeBack'>;
  readonly random: Random;
  /** The host's videos: they end late, twice or never. */
  readonly videos?: { answerSome(random: Random, end: EndOfVideo): void };
  /** What the child pays with: every price and every gain has to be what is shown. */
  readonly moneys: readonly Money[];
  /** Now and then the child knows what it wants: true if it has done that. */
  readonly act?: () => boolean;
  /** Once a second: whether everything is where it may be, and goes on. */
  readonly look?: (watch: Watch) => void;
  /** An adult takes the phone, closes what is open and plays on, step by step: whether the game still lets him. */
  readonly takeOver?: () => void;
  /** The page has just hidden, and might never come back: whether another start finds all that the player owns. */
  readonly close?: () => void;
}

/** A small child taps and drags everywhere, watches videos or leaves them, and puts the phone away at any moment. */
export function letChildPlay(steps: number, playground: Playground): void {
  const { engine, page, random, videos, act, look, takeOver, close, moneys } = playground;
  const shown = new Shown(engine, moneys);
  const taps = new RandomTaps(engine, random);
  const watch = new Watch();
  const leaveFor = (ms: number): void => {
    engine.touches.cancelAll();
    page.hide?.();
    engine.clock.pass(ms);
    page.comeBack?.(ms);
  };
  for (let step = 1; step <= steps; step++) {
    if (step % RESIZE_EVERY === 0) {
      const [width, height] = WINDOWS[(step / RESIZE_EVERY) % WINDOWS.length]!;
      engine.stage.fit(width, height);
    }
    if (!act?.()) taps.play();
    if (step % WATCH_EVERY === 0) videos?.answerSome(random, (close) => shown.videoEnds(close));
    if (random() < 1 / LEAVE_EVERY) leaveFor(random() ** 4 * DAYS_MS);
    engine.step();
    try {
      shown.check();
      if (step % LOOK_EVERY === 0) {
        look?.(watch);
        const covered = coveredByHost(engine);
        watch.never("The host's way out lies on a control", covered.length > 0, 0, () => covered);
      }
      if (takeOver && random() < 1 / TAKE_OVER_EVERY) {
        engine.touches.cancelAll();
        takeOver();
      }
      if (!close || random() > 1 / CLOSE_EVERY) continue;
      page.hide?.();
      close();
    } catch (error) {
      if (error instanceof Error) error.message = `After ${step} steps: ${error.message}`;
      throw error;
    }
  }
}

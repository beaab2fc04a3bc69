import { Headless, type HeadlessOptions } from '#engine/headless';
import { EnumLvModel } from '../config/enums';
import { BallRunner, design } from '../game';
import { StateName, startStates } from '../start/states';

/** A game without a screen, for tests and for players made of code. */
export function newGame({ steps = 1, ...options }: Partial<HeadlessOptions> & { steps?: number } = {}) {
  const notes: string[] = [];
  const log = { note: (text: string) => notes.push(text), error: (text: string) => notes.push(text) };
  const engine = new Headless({ design, log, ...options });
  const game = new BallRunner(engine);
  // Without pictures there is nothing to wait for.
  startStates(
    game,
    () => {},
    () => {},
  ).changeState(StateName.Login);
  const step = (count = 1): void => {
    for (let i = 0; i < count; i++) engine.step();
  };
  step(steps);
  return { engine, game, notes, step };
}

/** A game whose race has begun. */
export function newRace(options: Partial<HeadlessOptions> & { mode?: EnumLvModel } = {}) {
  const made = newGame(options);
  made.game.gameModule.lvModel = options.mode ?? EnumLvModel.Normal;
  made.game.gameModule.event('start');
  return { ...made, scene: made.game.gameScene };
}

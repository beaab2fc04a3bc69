import { Headless, type HeadlessOptions } from '#engine/headless';
import { BallRunner, design } from '../ball-runner';
import { addScreens } from '../pages/screen-plans';
import { EnumLvModel } from '../shell/enums';
import { StateName, startStates } from '../shell/states';
import { UIID } from '../shell/uiid';

export interface NewGame extends Partial<HeadlessOptions> {
  readonly steps?: number;
  /** Without one no video can play. */
  readonly portal?: PortalApi;
  /** Leaves the day's reward open over home, as a player finds it. */
  readonly signIn?: boolean;
}

/** A game without a screen, for tests and for players made of code. */
export function newGame({ steps = 1, portal, signIn = false, ...options }: NewGame = {}) {
  const notes: string[] = [];
  const log = { note: (text: string) => notes.push(text), error: (text: string) => notes.push(text) };
  const engine = new Headless({ design, log, ...options });
  const game = new BallRunner(engine, () => portal);
  addScreens(game);
  // Without pictures there is nothing to wait for.
  startStates(
    game,
    () => {},
    () => {},
  ).changeState(StateName.Login);
  if (!signIn) game.uiCenter.closeUI(UIID.Sign);
  const step = (count = 1): void => {
    for (let i = 0; i < count; i++) engine.step();
  };
  step(steps);
  return { engine, game, notes, step };
}

/** A game whose race has begun. */
export function newRace(options: NewGame & { mode?: EnumLvModel } = {}) {
  const made = newGame(options);
  made.game.gameModule.lvModel = options.mode ?? EnumLvModel.Normal;
  made.game.gameModule.event('start');
  return { ...made, scene: made.game.gameScene };
}

import { Headless } from '#engine/headless';
import type { Log } from '#engine/seams/log';
import { MemoryStorage } from '#engine/seams/storage';
import { PlayerData } from '../player/player-data';
import { GameManager } from '../rules/game-manager';
import { ENDLESS, OutUnit } from '../rules/waves/out-unit';
import type { PageCalls } from '../shell/page-calls';
import { tableTexts } from '../tables/rows/texts';
import { type Tables, tablesOf } from '../tables/tables';
import { strictLog } from './new-player';
import { noPages } from './no-pages';

/** Only pictures and figures may be missing here: nothing is drawn. */
const log: Log = {
  note: () => {},
  error: (text, cause) => {
    if (!/is missing$|could not be loaded$/.test(text)) strictLog.error(text, cause);
  },
};

export interface NewBattleOptions {
  seed?: number;
  /** What the player has saved. */
  saved?: Record<string, string>;
  screens?: Partial<PageCalls>;
}

/** It is stepped by hand. */
export type TestBattle = GameManager & { readonly engine: Headless };

/** The fight without a page: the demonstration runs, and time passes with `engine.step()`. */
export function newBattle({ seed = 1, saved = {}, screens = {} }: NewBattleOptions = {}): TestBattle {
  const design = { width: 562, height: 1218, fit: 'width' } as const;
  const engine = new Headless({ design, seed, storage: new MemoryStorage(saved), log });
  const tables: Tables = tablesOf(tableTexts, engine.random, () => player);
  const player = new PlayerData(engine, tables, { ...noPages, ...screens });
  player.initLocalData();
  const battle = new GameManager(engine, player, tables, player.screens);
  battle.start();
  return battle as TestBattle;
}

/** Lets so many seconds of the game pass. */
export function pass({ engine }: Pick<TestBattle, 'engine'>, seconds: number): void {
  for (let steps = Math.round(seconds * 60); steps > 0; steps--) engine.step();
}

/** A battle without waves, on open ground. The hero doesn't fire unless told to. */
export function emptyField(options?: NewBattleOptions): TestBattle {
  const game = newBattle(options);
  game.startBattle();
  game.enemyOutManager.enemyOutList = [new OutUnit(0, { enemyNum: ENDLESS, enemyMaxActiveNum: 0 })];
  game.ground.blockInfoArray = [];
  game.player.autoShoot = false;
  game.player.newbieGuideStep = 0;
  return game;
}

import { Headless } from '#engine/headless';
import { MemoryStorage } from '#engine/seams/storage';
import { flowerDefenceFiles } from '#tools/tables/flower-defence/write';
import { FlowerDefence, type Surroundings } from '../flower-defence';
import type { Point } from '../shell/game-def';
import type { WindowName } from '../shell/windows';
import { ConfigUrl } from '../tables/sheets';

export interface Given extends Surroundings {
  readonly seed?: number;
  /** The device's clock. */
  readonly now?: number;
  readonly storage?: MemoryStorage;
  /** Plants by their plots. */
  readonly plants?: Readonly<Record<number, number>>;
  readonly player?: object;
  readonly level?: number;
}

export const archive = flowerDefenceFiles().get(ConfigUrl)!;

/** A player who has passed the first lessons and signed in on the day on which tests begin: no window greets them. */
const taught = { guide: 5, lastAwardTime: Date.UTC(2026, 0, 5, 4), hasCaughtUp: true };

/** What is stored for a player who has got this far. */
export function saved({ plants = {}, player = {}, level = 1 }: Given): Record<string, string> {
  const plantMapData = Array.from({ length: 14 }, (_, index) => ({
    index,
    isLock: false,
    level: plants[index] ?? 0,
    type: 0,
  }));
  return { GAMEDATA: JSON.stringify({ levelData: { level, plantMapData }, playerData: { ...taught, ...player } }) };
}

/** The rules alone, stepped by hand: the save is loaded, and the board is set. */
export class SteppedGame {
  readonly engine: Headless;
  readonly game: FlowerDefence;
  readonly told: string[] = [];
  readonly opened: WindowName[] = [];
  readonly errors: unknown[] = [];

  constructor(given: Given = {}) {
    const { seed, now, ...surroundings } = given;
    const storage = given.storage ?? new MemoryStorage(saved(given));
    const log = { note() {}, error: (text: string, cause?: unknown) => void this.errors.push(cause ?? text) };
    this.engine = new Headless({ design: { width: 720, height: 1280, fit: 'width' }, seed, now, storage, log });
    this.game = new FlowerDefence(this.engine, surroundings);
    this.game.notice.shown.on(this, (text) => this.told.push(text));
    const open = (name: WindowName, ..._: unknown[]): void => void this.opened.push(name);
    this.game.windows = {
      isCovered: false,
      knows: () => false,
      showWindow: open,
      showWindowByQueue: open,
      showWhenCalm: open,
    };
    this.game.config.init(archive);
    this.game.gameMgr.init();
    this.game.enter();
    this.game.play();
    // The level that begins has been announced.
    this.told.length = 0;
  }

  step(count = 1): void {
    for (let i = 0; i < count; i++) this.engine.step();
  }

  wait(ms: number): void {
    this.step(Math.round((ms * 60) / 1000));
  }

  /** Carries the plant of a plot somewhere and lets it go, by the place of the pointer. */
  drag(from: number, to: Point): void {
    const { board } = this.game;
    board.press(board.plantMap[from]!.plant!);
    board.carry(to);
    board.drop(to);
  }

  /** Where a finger points at a plot. */
  at(plot: number, below = 0): Point {
    const { pos } = this.game.board.plantMap[plot]!;
    return { x: pos.x, y: pos.y - 40 + below };
  }

  /** The levels of the plants by their plots, as they are stored. */
  get stored(): number[] {
    const { levelData } = JSON.parse(this.engine.storage.get('GAMEDATA')!);
    return levelData.plantMapData.map(({ level }: { level: number }) => level);
  }

  get levels(): number[] {
    return this.game.board.plantMap.map(({ plant }) => plant?.level ?? 0);
  }
}

import type { Container, PointData } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Label } from '#engine/controls/label';
import type { Headless } from '#engine/headless';
import { MemoryStorage } from '#engine/seams/storage';
import { TestHost } from '#kit/testing/test-host';
import type { GunMerge } from '../gun-merge';
import { playedGame } from './played-game';

/** A player with a little progress: no lesson, check-in or popup comes by itself. */
const settled = { gunMaxLvl: '4', gunId: '4', gunList: '4,0|', stageId: '4', petList: '1,1', skillList: '1,1' };

export interface AtHome {
  readonly engine: Headless;
  readonly game: GunMerge;
  readonly host: TestHost;
  /** Lets so many seconds of the game pass. */
  pass(seconds: number): void;
  /** Taps a part by its name, as a finger would, and waits until a new page stands still. */
  tap(name: string): void;
  /** One finger from the middle of a part to another, or to a place on the stage. */
  drag(from: Area | PointData, to: Area | PointData): void;
  /** What the toasts say, oldest first. */
  toasts(): string[];
  /** What a start after a crash would find now. */
  saved(): MemoryStorage;
}

const labelsIn = (node: Container): Label[] => (node instanceof Label ? [node] : node.children.flatMap(labelsIn));

/** The whole game with the home page open and nothing over it. */
export async function atHome(
  saved: Readonly<Record<string, string>> = {},
  seed = 1,
  start?: (game: GunMerge) => Promise<unknown>,
): Promise<AtHome> {
  const host = new TestHost();
  const storage = new MemoryStorage({ ...settled, ...saved });
  const { engine, game } = await playedGame({ storage, seed }, host, start);
  for (const page of game.pages.openPages()) if (page.pageName !== 'PageMain') page.hide();
  const pass = (seconds: number): void => {
    for (let steps = Math.round(seconds * 60); steps > 0; steps--) engine.step();
  };
  const middle = (part: Area | PointData): PointData => {
    if (!('wide' in part)) return part;
    const { x, y } = engine.stage.root.toLocal({ x: part.wide / 2, y: part.high / 2 }, part);
    return { x, y };
  };
  pass(1.1);
  return {
    engine,
    game,
    host,
    pass,
    tap(name) {
      if (!engine.drive.tap(name)) throw new Error(`${name} isn't there`);
      pass(0.5);
    },
    drag(from, to) {
      const end = middle(to);
      engine.touches.report({ kind: 'down', id: 1, ...middle(from) });
      engine.touches.report({ kind: 'move', id: 1, ...end });
      engine.touches.report({ kind: 'up', id: 1, ...end });
      engine.step();
    },
    saved: () => storage.copy(),
    toasts: () => labelsIn(game.tip.root).map(({ text }) => text),
  };
}

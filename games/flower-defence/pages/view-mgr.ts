import type { Engine } from '#engine/engine';
import { Screens } from '#engine/screens/screens';
import type { FlowerDefence } from '../flower-defence';
import type { CalmWindow, Param, WindowName, WindowOpener, Windows } from '../shell/windows';
import { CalmWindows } from './calm-windows';
import { fetchModule, type RoomsHost, type RoomsPage } from './rooms-module';
import type { SceneBase } from './scene-base';
import type { Around, WindowBase } from './window-base';

/** Classes of windows by their names. */
export type WindowTypes = {
  readonly [N in WindowName]?: new (
    around: Around,
  ) => WindowBase<Windows[N]>;
};

/** What stands under a name that no window has is an error. */
export const named = <T extends WindowTypes>(types: T & Record<Exclude<keyof T, WindowName>, never>): WindowTypes =>
  types;

type View = SceneBase | WindowBase;
type Handler = () => void;

/** Announcements of the battle that go by themselves: nothing counts as covered by them. */
const PASSING: readonly WindowName[] = ['winFinishTurn', 'WinShowBoss', 'WinShowTreasure'];
/** What the battle announces isn't shown elsewhere. */
const OF_BATTLE: readonly WindowName[] = [...PASSING, 'winFinishBoss'];

/** One scene, and windows over it: at once or one after the other. Each is made once and keeps its state. */
export class ViewMgr implements WindowOpener {
  readonly screens: Screens;
  currentScene: SceneBase | null = null;
  /** What lies behind the battle, once it was asked for. */
  rooms: RoomsPage | undefined;
  /** Those that are open. */
  readonly curShowWinList: WindowBase[] = [];
  private readonly windows = new Map<WindowName, WindowBase>();
  /** What waits for some seconds of play, once there is any. */
  private calm: CalmWindows | undefined;
  private queue: { readonly win: WindowBase; readonly param: unknown }[] = [];
  /** The scene, and the windows above it in the order in which they opened. */
  private stack: View[] = [];
  private readonly shown = new Map<View, Handler>();
  private readonly covered = new Map<View, Handler>();

  constructor(
    private readonly engine: Engine,
    private readonly game: FlowerDefence,
    private types: WindowTypes,
  ) {
    this.screens = new Screens(engine);
  }

  // Scenes.

  /** The one that is shown already stays as it is. */
  showScene(scene: SceneBase): void {
    if (scene === this.currentScene) return;
    if (this.currentScene) {
      this.currentScene.hide();
      this.screens.hide(this.currentScene);
    }
    this.currentScene = scene;
    this.screens.show(scene, 'view');
    this.hideAllShowingWindow();
    scene.show();
    this.stack = [scene, ...this.stack.slice(1)];
    this.look();
  }

  /** No player needs these rooms at the start: they are a module of their own. The first caller says who hosts them. */
  async fetchRooms(host?: RoomsHost): Promise<RoomsPage> {
    const { RoomsPage } = await fetchModule();
    this.rooms ??= new RoomsPage(this.engine, this.game, this, host);
    return this.rooms;
  }

  // Windows.

  /** More of them have been written, or written anew. */
  learn(types: WindowTypes): void {
    for (const name of Object.keys(types) as WindowName[]) if (!this.isWindowShow(name)) this.windows.delete(name);
    this.types = { ...this.types, ...types };
  }

  showWindow<N extends WindowName>(name: N, ...[param]: Param<N>): void {
    if (OF_BATTLE.includes(name) && !this.game.policy.isMain()) return;
    const win = this.window(name);
    if (!win) return;
    this.open(win, param);
    this.game.events.event('UI_SHOWWINDOW', name);
  }

  showWindowByQueue<N extends WindowName>(name: N, ...[param]: Param<N>): void {
    const win = this.window(name);
    if (!win) return;
    // It may close again while it opens.
    this.queue.push({ win, param });
    if (this.queue.length === 1) this.open(win, param);
  }

  showWhenCalm<N extends CalmWindow>(name: N, param: Windows[N], isDue?: () => boolean): void {
    if (this.knows(name)) this.calm?.add(name, param, isDue);
  }

  /** The record is there, and the board is about to be shown. */
  begin(): void {
    this.calm = new CalmWindows(this.engine, this.game, this);
  }

  /** A window has closed. What waited behind it opens. */
  hideWindow(win: WindowBase): void {
    this.game.events.event('UI_HIDEWINDOW', win.name);
    const at = this.queue.findIndex((entry) => entry.win === win);
    if (at < 0) return;
    this.queue.splice(at, 1);
    const [head] = this.queue;
    if (head) this.open(head.win, head.param);
  }

  hideAllShowingWindow(): void {
    for (const win of [...this.curShowWinList]) if (win.name !== 'WinRecommendMax') win.Hide();
  }

  /** Whether a class stands behind the name. */
  knows(name: WindowName): boolean {
    return this.types[name] !== undefined;
  }

  getWindow(name: WindowName): WindowBase | undefined {
    return this.windows.get(name);
  }

  isWindowShow(name: WindowName): boolean {
    return this.getWindow(name)?.isOpen ?? false;
  }

  isWindowInQueue(win: WindowBase): boolean {
    return this.queue.some((entry) => entry.win === win);
  }

  disposeWindow(name: WindowName): boolean {
    this.getWindow(name)?.Dispose();
    return this.windows.delete(name);
  }

  disposeAllWindow(): void {
    for (const name of [...this.windows.keys()]) this.disposeWindow(name);
  }

  // Which view is on top.

  get isCovered(): boolean {
    return this.stack.length > 1;
  }

  addViewShowHandler(view: View, run: Handler): void {
    if (!this.shown.has(view)) this.shown.set(view, run);
  }

  addViewHideHandler(view: View, run: Handler): void {
    if (!this.covered.has(view)) this.covered.set(view, run);
  }

  onViewClose(view: View): void {
    const at = this.stack.lastIndexOf(view);
    if (at < 0) return;
    this.stack.splice(at, 1);
    this.look();
  }

  /** The window of this name; undefined without a class. */
  private window(name: WindowName): WindowBase | undefined {
    const known = this.windows.get(name);
    if (known) return known;
    const Type = this.types[name];
    if (!Type) return undefined;
    // Under each name stands a window that takes what is sent to it.
    const win = new Type({ engine: this.engine, game: this.game, view: this }) as WindowBase;
    win.name = name;
    this.windows.set(name, win);
    return win;
  }

  private open(win: WindowBase, param: unknown): void {
    if (!PASSING.includes(win.name)) {
      // It may be open, and only show something new.
      this.stack = [...this.stack.filter((view) => view !== win), win];
      this.look();
    }
    win.Show(param);
  }

  private look(): void {
    const top = this.stack.at(-1);
    if (top) this.shown.get(top)?.();
    for (const [view, run] of this.covered) if (view !== top) run();
  }
}

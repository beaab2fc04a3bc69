import { type Container, Text } from 'pixi.js';
import { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import type { Stage } from '#engine/stage/stage';
import { MainScene } from '../../pages/main-scene';
import type { SceneBase } from '../../pages/scene-base';
import type { ViewMgr } from '../../pages/view-mgr';
import { WinTop } from '../../pages/win-top';
import type { PlatformSettings } from '../../shell/platform';
import type { Binders, PackageName } from '../components/binders';

/** What is shown, by the names under which everything else once found it. */
export class ViewParts {
  private readonly bound = new Set<PackageName>();
  private version: Text | undefined;

  constructor(
    private readonly engine: Engine,
    private readonly view: ViewMgr,
    private readonly settings: Pick<PlatformSettings, 'version'>,
    private readonly binders: Binders,
  ) {}

  // Packages of components.

  bindFUI(name: PackageName): void {
    if (this.pkgBinded(name)) return;
    this.binders.bindAll(name);
    this.bound.add(name);
  }

  pkgBinded(name: PackageName): boolean {
    return this.bound.has(name);
  }

  // Scenes, and what belongs to one.

  getScene<S extends SceneBase>(Type: abstract new (...args: never[]) => S): S | undefined {
    const { currentScene, rooms } = this.view;
    const scenes = [currentScene, rooms?.sideDoors?.scene, rooms?.garden];
    return scenes.find((scene): scene is S & SceneBase => scene instanceof Type);
  }

  getWinGuide(): MainScene['winGuide'] | undefined {
    return this.getScene(MainScene)?.winGuide;
  }

  get marquee(): MainScene['parts']['marquee'] | undefined {
    return this.getScene(MainScene)?.parts.marquee;
  }

  get winRecommend(): object | undefined {
    return this.view.rooms?.sideDoors?.recommended;
  }

  refreshSignOut(): void {}

  // The top bar.

  get TopComp(): WinTop | undefined {
    return this.view.screens.in('popup').find((screen) => screen instanceof WinTop);
  }

  setTopCompVisible(isVisible: boolean): void {
    if (this.TopComp) this.TopComp.root.visible = isVisible;
  }

  // Layers.

  get TopCompLayer(): Container {
    return this.view.screens.layers.popup;
  }

  get GuessYouLikeRoot(): Container {
    return this.view.screens.layers.top;
  }

  get BulletSprite(): Container | null {
    return this.findComponent('bullets');
  }

  get guideSpriteInGame(): Container {
    return this.view.screens.layers.popup;
  }

  get stage(): Stage {
    return this.engine.stage;
  }

  get stageWidth(): number {
    return this.engine.stage.width;
  }

  get stageHeight(): number {
    return this.engine.stage.height;
  }

  /** The nearest one of this name. */
  findComponent(name: string, root: Container = this.engine.stage.root): Container | null {
    const near = root.children.find(({ label }) => label === name);
    if (near) return near;
    for (const child of root.children) {
      const found = this.findComponent(name, child);
      if (found) return found;
    }
    // Reading a part that is made late makes it.
    const late = (root as unknown as Readonly<Record<string, unknown>>)[name];
    return late instanceof Area && late.label === name ? late : null;
  }

  /** In the upper right corner, for developers. */
  addVersionLabel(text = ''): void {
    const { root, width } = this.engine.stage;
    const style = { fontSize: 20, fontWeight: 'bold', fill: '#666666' } as const;
    this.version ??= root.addChild(new Text({ style, anchor: { x: 1, y: 0 } }));
    this.version.text = `${this.settings.version}:${text}`;
    this.version.x = width;
  }
}

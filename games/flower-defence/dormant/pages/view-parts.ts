/*
 * Builds one object through which other code reaches scenes, layers, stage sizes and a few actions
 * by fixed names. Its values come from functions that look at the view and the stage, so little is
 * stored here. The closure keeps only two things: the names of the packages already bound and the
 * version label once it is made.
 */
import { type Container, Text } from 'pixi.js';
import { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { MainScene } from '../../pages/main-scene';
import type { SceneBase } from '../../pages/scene-base';
import type { ViewMgr } from '../../pages/view-mgr';
import { WinTop } from '../../pages/win-top';
import type { PlatformSettings } from '../../shell/platform';
import type { Binders, PackageName } from '../components/binders';
import { properties } from '../properties';

/** What is shown, by the names under which everything else once found it. */
export function viewParts(
  { stage }: Pick<Engine, 'stage'>,
  view: ViewMgr,
  settings: Pick<PlatformSettings, 'version'>,
  binders: Binders,
) {
  const { layers } = view.screens;
  const bound = new Set<PackageName>();
  let version: Text | undefined;

  const getScene = <S extends SceneBase>(Type: abstract new (...args: never[]) => S): S | undefined => {
    const { currentScene, rooms } = view;
    // The order decides when several match: the current scene wins over the side doors' scene, and
    // that one over the garden. Missing ones are undefined and fail instanceof.
    const scenes = [currentScene, rooms?.sideDoors?.scene, rooms?.garden];
    return scenes.find((scene): scene is S & SceneBase => scene instanceof Type);
  };
  /** The nearest one of this name. */
  const findComponent = (name: string, root: Container = stage.root): Container | null => {
    // Direct children go first, so a match here beats one deeper inside an earlier sibling. Below
    // that the search finishes one child's whole branch before it starts the next.
    const near = root.children.find(({ label }) => label === name);
    if (near) return near;
    for (const child of root.children) {
      const found = findComponent(name, child);
      if (found) return found;
    }
    // Reading a part that is made late makes it.
    const late = (root as unknown as Readonly<Record<string, unknown>>)[name];
    // The name may also hit an ordinary property of the container; only an Area with that very
    // label counts.
    return late instanceof Area && late.label === name ? late : null;
  };

  const parts = properties({
    marquee: () => getScene(MainScene)?.parts.marquee,
    winRecommend: () => view.rooms?.sideDoors?.recommended,
    TopComp: () => view.screens.in('popup').find((screen) => screen instanceof WinTop),
    TopCompLayer: () => layers.popup,
    GuessYouLikeRoot: () => layers.top,
    BulletSprite: () => findComponent('bullets'),
    guideSpriteInGame: () => layers.popup,
    stage: () => stage,
    stageWidth: () => stage.width,
    stageHeight: () => stage.height,
  });
  // The parts are the target because Object.assign would read accessors on a source once and copy
  // just their values.
  return Object.assign(parts, {
    getScene,
    findComponent,
    getWinGuide: () => getScene(MainScene)?.winGuide,
    refreshSignOut(): void {},
    pkgBinded: (name: PackageName) => bound.has(name),
    bindFUI(name: PackageName): void {
      if (!bound.has(name)) binders.bindAll(name);
      // Noted after bindAll, so a binding that throws can be tried again.
      bound.add(name);
    },
    setTopCompVisible(isVisible: boolean): void {
      if (parts.TopComp) parts.TopComp.root.visible = isVisible;
    },
    /** In the upper right corner, for developers. */
    addVersionLabel(text = ''): void {
      const style = { fontSize: 20, fontWeight: 'bold', fill: '#666666' } as const;
      // Made on the first call; later calls only change its text and place. With the anchor at 1
      // its right edge sits at x, the stage's width.
      version ??= stage.root.addChild(new Text({ style, anchor: { x: 1, y: 0 } }));
      version.text = `${settings.version}:${text}`;
      version.x = stage.width;
    },
  });
}

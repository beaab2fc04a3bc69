import { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';

/** The stage as hosts know it. */
export const stageSettings = {
  scaleMode: 'showall',
  screenMode: 'none',
  alignH: 'middle',
  alignV: 'top',
  startScene: 'LoadingScene.scene',
  debug: false,
  stat: false,
  physicsDebug: false,
  exportSceneToJson: true,
} as const;

/** What lies above what, from back to front, for callers that bring nodes of their own. */
export function stageLayers({ stage: { root } }: Engine) {
  const loadingLayer = root.addChild(new Container({ label: 'LoadingLayer', eventMode: 'none' }));
  const guideLayer = root.getChildByLabel('top')!;
  return {
    sceneLayer: root.getChildByLabel('view')!,
    dialogLayer: root.getChildByLabel('dialogLayer')!,
    guideLayer,
    loadingLayer,
    addToGuideLayer: (node: Container) => void guideLayer.addChild(node),
    addToLoadingLayer: (node: Container) => void loadingLayer.addChild(node),
  };
}

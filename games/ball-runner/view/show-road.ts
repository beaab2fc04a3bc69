import type { WebGLRenderer } from 'pixi.js';
import type { View } from '#engine/browser/start-game';
import type { BallRunner } from '../game';
import { RoadView } from './road-view';
import { ThreeStage } from './three-stage';

/** Puts the road below all screens and draws it along with them. */
export function showRoad({ engine, gameScene }: BallRunner, { renderer, drawing }: View): void {
  const { stage } = engine;
  const road = new RoadView(new ThreeStage(renderer as WebGLRenderer), gameScene);
  stage.root.addChildAt(road.picture, 0);
  const fill = (): void => road.picture.fit(stage.width, stage.height, renderer.resolution * stage.scale);
  stage.resized.on(road, fill);
  fill();
  engine.onStep((ms) => road.step(ms));
  drawing.on(road, (way) => road.draw(way, stage, engine.lastMs));
}

/*
 * Joins the 3D road to a running game. One ThreeStage and one set of pictures serve both the road
 * and the ball stage, so both draw through the same graphics context. After that the road is
 * driven from outside: resizes refit its picture, engine steps move it on, and the drawing signal
 * renders it.
 */
import type { WebGLRenderer } from 'pixi.js';
import type { View } from '#engine/browser/start-game';
import type { BallRunner } from '../ball-runner';
import { UIID } from '../shell/uiid';
import { BallStage3D } from './ball-stage';
import { RoadPictures } from './pictures/road-pictures';
import { RoadView } from './road-view';
import { ThreeStage } from './three-stage';
import { finenessOf } from './view-3d';

/** Puts the road below all screens and draws it along with them, and with it the balls that screens show. */
export function showRoad(game: BallRunner, view: View): void {
  const { engine, gameScene } = game;
  const { renderer, drawing } = view;
  const { stage } = engine;
  const three = new ThreeStage(renderer as WebGLRenderer);
  const pictures = new RoadPictures(engine.files);
  const road = new RoadView(three, gameScene, pictures);
  game.ballStage = new BallStage3D(engine, view, three, pictures);
  stage.root.addChildAt(road.picture, 0);
  const fill = (): void => road.picture.fit(stage.width, stage.height, finenessOf(renderer, stage));
  stage.resized.on(road, fill);
  // The handler above only answers later resizes, so the first size is set by hand.
  fill();
  engine.onStep((ms) => road.step(ms, game.uiCenter.isOpen(UIID.IndexView)));
  drawing.on(road, (way) => road.draw(way, stage, engine.lastMs));
}

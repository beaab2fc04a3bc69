import type { Renderer } from 'pixi.js';
import { Mesh, PerspectiveCamera, Scene, SphereGeometry } from 'three';
import type { View } from '#engine/browser/start-game';
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import type { BallPreview, BallStage } from '../pages/ball-preview';
import { CustomMaterial, Surroundings } from './custom-material';
import { LastSteps } from './last-steps';
import type { RoadPictures } from './pictures/road-pictures';
import type { ThreeStage } from './three-stage';
import { Trail } from './trail';
import { finenessOf, View3D } from './view-3d';

const FOG = 0.04;
const DESIGN = { width: 750, height: 1334 };
/** The longest ribbon, in steps. */
const RIBBON = 62;

/** One preview as it is seen. What it holds on the graphics card goes with its picture. */
class ShownBall {
  readonly picture: View3D;
  private readonly surroundings = new Surroundings();
  private readonly camera = new PerspectiveCamera(60, DESIGN.width / DESIGN.height, 0.1, 100);
  private readonly body: Mesh<SphereGeometry, CustomMaterial>;
  private readonly ribbon: Trail;
  private readonly places = new LastSteps(['x', 'z', 'roll']);
  private readonly cameras = new LastSteps(['z']);

  constructor(
    three: ThreeStage,
    readonly preview: BallPreview,
    sphere: SphereGeometry,
    private readonly pictures: RoadPictures,
  ) {
    const { surroundings, camera } = this;
    const { x, y, w, h } = preview.cut;
    camera.zoom = preview.zoom;
    camera.setViewOffset(DESIGN.width, DESIGN.height, x, y, w, h);
    // The first picture may still be blank: then no ball is seen, instead of a black one.
    const skin = { texture: pictures.balls.get(preview.texture), glossy: true, transparent: true, fogDensity: FOG };
    this.body = new Mesh(sphere, new CustomMaterial(surroundings, skin));
    this.body.renderOrder = -1;
    // The poles lie on the left and on the right, so that the pattern rolls by.
    this.body.rotation.z = -Math.PI / 2;
    const soft = { texture: pictures.tails.get(0), lit: false, transparent: true, fogDensity: 0 };
    this.ribbon = new Trail(new CustomMaterial(surroundings, soft), RIBBON);
    this.body.frustumCulled = false;
    const scene = new Scene();
    scene.add(this.ribbon, this.body);
    this.picture = new View3D(three, scene, camera);
    this.picture.once('destroyed', () => this.dispose());
    this.step(0);
  }

  step(ms: number): void {
    const { ball, camera, trailMs } = this.preview;
    this.places.note(ball);
    this.cameras.note(camera);
    this.ribbon.lifeMs = trailMs;
    this.ribbon.step(ball, ms, trailMs > 0);
  }

  draw(way: number, stepMs: number): void {
    const { preview, surroundings, camera, body, ribbon } = this;
    const { x, z, roll } = this.places.at(preview.ball, way);
    body.position.set(x, preview.ball.y, z);
    body.rotation.x = (roll * Math.PI) / 180;
    body.material.picture = this.pictures.balls.get(preview.texture);
    ribbon.position.y = preview.ball.y - 0.14;
    ribbon.follow({ ...preview.ball, x, z }, way, stepMs);
    camera.position.set(0, preview.camera.y, this.cameras.at(preview.camera, way).z);
    camera.rotation.x = (preview.camera.pitch * Math.PI) / 180;
    // The bend counts in half pictures, and this picture is only a part of the stage.
    surroundings.bend.value.x = (preview.bend * DESIGN.width) / preview.cut.w;
    surroundings.light.value.z = z;
    this.picture.draw();
  }

  private dispose(): void {
    this.body.material.dispose();
    this.ribbon.material.dispose();
    this.ribbon.geometry.dispose();
  }
}

/** Draws the balls that screens show in 3D. They share their shape and their pictures. */
export class BallStage3D implements BallStage {
  private readonly shown = new Set<ShownBall>();
  private readonly sphere = new SphereGeometry(0.15, 48, 32);
  private readonly renderer: Renderer;

  constructor(
    private readonly engine: Engine,
    { renderer, drawing }: View,
    readonly three: ThreeStage,
    private readonly pictures: RoadPictures,
  ) {
    this.renderer = renderer;
    // Around the ball the screen is seen.
    three.three.setClearAlpha(0);
    engine.onStep((ms) => {
      for (const ball of this.shown) ball.step(ms);
    });
    engine.stage.resized.on(this, () => {
      for (const ball of this.shown) this.fit(ball);
    });
    drawing.on(this, (way) => {
      for (const ball of this.shown) ball.draw(way, engine.lastMs);
    });
  }

  show(preview: BallPreview, area: Area): void {
    const ball = new ShownBall(this.three, preview, this.sphere, this.pictures);
    this.shown.add(ball);
    this.fit(ball);
    area.addChild(ball.picture);
    ball.picture.once('destroyed', () => this.shown.delete(ball));
  }

  private fit({ picture, preview }: ShownBall): void {
    picture.fit(preview.cut.w, preview.cut.h, finenessOf(this.renderer, this.engine.stage));
  }
}

import { AdditiveBlending, type BufferGeometry, Color, PerspectiveCamera, Scene } from 'three';
import type { Stage } from '#engine/stage/stage';
import type { GameScene } from '../race/game-scene';
import { Balls } from './balls';
import { CustomMaterial, type Look, liesOnRoad, Surroundings } from './custom-material';
import { Flock } from './flock';
import { LastSteps } from './last-steps';
import { crates } from './pictures/crates';
import { grounds } from './pictures/ground';
import { padFace, padGlow } from './pictures/pads';
import { towers } from './pictures/town';
import * as shapes from './shapes';
import { SpeedLines } from './speed-lines';
import type { ThreeStage } from './three-stage';
import { View3D } from './view-3d';

/** Looks down a little: a raw part of the camera's turn, as its lean is. */
const DOWN = -0.05;
const PAD = new Color(251 / 255, 253 / 255, 73 / 255);
const MAGENTA = new Color(1, 0, 1);
const BLACK = new Color(0, 0, 0);
/** Sliders burn. */
const ALARM = { r: 3, g: 0, b: 0 };
/** How wide a splat grows. */
const SPLAT = 1.5;

/** The light above a pad is seen from afar and gone when the ball is there. */
const [LIGHT_GONE, LIGHT_FULL] = [4, 14];

/** The race as it is seen. It mirrors the rules and draws between their last two steps. */
export class RoadView {
  readonly picture: View3D;
  private readonly surroundings = new Surroundings();
  private readonly scene = new Scene();
  private readonly camera = new PerspectiveCamera(60, 1, 0.1, 100);
  private readonly grounds = grounds();

  private readonly planes = this.flock(shapes.groundTile(), { lit: false, texture: this.grounds[0] }, 4);
  private readonly splats = this.flock(shapes.splat(), { lit: false, transparent: true }, 32);
  private readonly pads = this.flock(
    shapes.pad(),
    { lit: false, transparent: true, texture: padFace(), colour: PAD },
    16,
  );
  private readonly crates = crates().map((texture) => this.flock(shapes.crate(), { texture }, 256));
  private readonly diamonds = this.flock(shapes.diamond(), { colour: MAGENTA, fogColour: new Color(1, 1, 1) }, 200);
  private readonly towers: Flock;
  private readonly padLights: Flock;
  private readonly speedLines: SpeedLines;
  private readonly balls: Balls;

  /** What moves, by the numbers that move it. */
  private readonly sliders = new LastSteps(['x']);
  private readonly bobbing = new LastSteps(['y']);
  private readonly cameras = new LastSteps(['x', 'y', 'z', 'lean', 'fieldOfView']);
  private readonly bends = new LastSteps(['x', 'y']);

  constructor(
    three: ThreeStage,
    private readonly race: GameScene,
  ) {
    const { walls, lights } = towers();
    const shining = { lit: false, transparent: true, fogColour: BLACK };
    this.towers = this.flock(shapes.tower(), { texture: walls, glow: lights, fogDensity: 0.04 }, 32);
    this.padLights = this.flock(
      shapes.padLight(),
      { ...shining, texture: padGlow(), colour: PAD, fogDensity: 0.016 },
      16,
    );
    this.speedLines = new SpeedLines(
      new CustomMaterial(this.surroundings, { ...shining, fogDensity: 0, opacity: 0.35 }),
    );
    this.balls = new Balls(race, this.surroundings);
    for (const { material } of [this.splats, this.pads]) liesOnRoad(material);
    for (const { material } of [this.padLights, this.speedLines]) {
      material.blending = AdditiveBlending;
      material.depthWrite = false;
    }
    this.scene.add(this.balls, this.speedLines);
    this.scene.background = this.surroundings.fogColour.value;
    this.picture = new View3D(three, this.scene, this.camera);
  }

  /** After each step of the rules. */
  step(ms: number): void {
    const { road, camera, bend, wind } = this.race;
    for (const block of road.blocks) if (block.slides) this.sliders.note(block);
    for (const tower of road.buildings) this.bobbing.note(tower);
    this.cameras.note(camera);
    this.bends.note(bend);
    this.balls.step(ms);
    this.speedLines.step(ms, wind);
  }

  /** Before each drawing; `way` leads from the last step but one to the last. */
  draw(way: number, stage: Stage, stepMs: number): void {
    this.aim(way, stage);
    this.mirror(way);
    this.balls.show(way, stepMs);
    this.picture.draw();
  }

  private aim(way: number, { height, design }: Stage): void {
    const { camera, surroundings, race } = this;
    const { x, y, z, lean, fieldOfView } = this.cameras.at(race.camera, way);
    // However high the stage, the road is as wide on it as on the stage that it was made for.
    const higher = height / design.height;
    camera.fov = (360 / Math.PI) * Math.atan(Math.tan((fieldOfView * Math.PI) / 360) * higher);
    camera.aspect = design.width / height;
    camera.updateProjectionMatrix();
    camera.position.set(x, y, z);
    camera.quaternion.set(DOWN, 0, lean, 1).normalize();
    const bend = this.bends.at(race.bend, way);
    surroundings.bend.value.set(bend.x, bend.y / higher);
    surroundings.light.value.z = z;
    const { r, g, b } = race.skinManager.fogColor;
    surroundings.fogColour.value.setRGB(r, g, b);
    this.speedLines.show(0, y + 0.5, z);
  }

  private mirror(way: number): void {
    const { road, player } = this.race;
    const flocks = [this.planes, this.splats, this.pads, this.padLights, ...this.crates, this.diamonds, this.towers];
    for (const flock of flocks) flock.clear();

    this.planes.material.picture = this.grounds[this.race.sceneIndex]!;
    for (const { x, z, colour } of road.planes) this.planes.put(x, 0, z, colour);
    for (const { x, z, colour, size } of road.splats) this.splats.put(x, 0.005, z, colour, size * SPLAT, x + z);
    for (const { x, z } of road.pads) {
      this.pads.put(x, 0.003, z);
      const shine = Math.min(1, Math.max(0, (player.z - z - LIGHT_GONE) / (LIGHT_FULL - LIGHT_GONE)));
      if (shine > 0) this.padLights.put(x, 0, z, { r: shine, g: shine, b: shine });
    }
    for (const block of road.blocks) {
      const { x } = block.slides ? this.sliders.at(block, way) : block;
      this.crates[block.look]!.put(x, block.y, block.z, block.slides ? ALARM : undefined);
      if (block.rider) this.crates[block.rider.look]!.put(x + 1, block.rider.y, block.rider.z, ALARM);
    }
    for (const { x, y, z } of road.diamonds) this.diamonds.put(x, y + 0.1, z, undefined, 1, z);
    for (const tower of road.buildings) {
      this.towers.put(tower.x, this.bobbing.at(tower, way).y, tower.z, tower.colour);
    }
    for (const flock of flocks) flock.send();
  }

  private flock(shape: BufferGeometry, look: Look, most: number): Flock {
    const flock = new Flock(shape, new CustomMaterial(this.surroundings, look), most);
    this.scene.add(flock);
    return flock;
  }
}

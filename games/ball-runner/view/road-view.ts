import { PerspectiveCamera, Scene, Vector3 } from 'three';
import type { Stage } from '#engine/stage/stage';
import { BEHIND } from '../rules/camera';
import type { GameScene } from '../rules/game-scene';
import { Balls } from './balls';
import { Surroundings } from './custom-material';
import { Drops } from './drops';
import { Haze } from './haze';
import { Jolt } from './jolt';
import { LastSteps } from './last-steps';
import type { RoadPictures } from './pictures/road-pictures';
import { Roadside } from './roadside';
import { Sky } from './sky';
import { SpeedLines } from './speed-lines';
import type { ThreeStage } from './three-stage';
import { View3D } from './view-3d';
import { Waves } from './waves';

/** The camera looks down a little: a raw part of its turn, as its lean is. */
const DOWN = -0.05;
/** How many more lines fly in a second as a pad pushes. */
const PUSH_LINES = 160;
/** How many drops fly from a ball, from the player's and from others. */
const DROPS = [40, 12] as const;

/** At home the player's ball lies above the buttons: so far above the lower edge, in stage pixels. */
const HOME = 600;
/** The road needs this long to sink into its place for a run. */
const SINK_MS = 500;

/** The race as it is seen. It mirrors the rules and draws between their last two steps. */
export class RoadView {
  readonly picture: View3D;
  private readonly surroundings = new Surroundings();
  private readonly camera = new PerspectiveCamera(60, 1, 0.1, 100);
  private readonly sky = new Sky();
  private readonly haze: Haze;
  private readonly roadside: Roadside;
  private readonly balls: Balls;
  private readonly speedLines: SpeedLines;
  private readonly drops: Drops;
  private readonly waves: Waves;
  private readonly jolt = new Jolt();
  /** From 1 at home down to 0 for a run. */
  private lift = 1;
  private readonly ball = new Vector3();
  private readonly cameras = new LastSteps(['x', 'y', 'z', 'lean', 'fieldOfView']);
  private readonly bends = new LastSteps(['x', 'y']);

  constructor(
    three: ThreeStage,
    private readonly race: GameScene,
    pictures: RoadPictures,
  ) {
    const { surroundings } = this;
    this.haze = new Haze(surroundings);
    this.roadside = new Roadside(race, surroundings, pictures);
    this.balls = new Balls(race, surroundings, pictures);
    this.speedLines = new SpeedLines(surroundings);
    this.drops = new Drops(surroundings);
    this.waves = new Waves(surroundings);
    const scene = new Scene();
    scene.background = surroundings.fogColour.value;
    scene.add(this.sky, this.haze, this.roadside, this.balls, this.drops, this.waves, this.speedLines);
    this.picture = new View3D(three, scene, this.camera);
  }

  /** After each step of the rules. */
  step(ms: number, isHome: boolean): void {
    this.lift = Math.min(1, Math.max(0, this.lift + (isHome ? ms : -ms) / SINK_MS));
    this.cameras.note(this.race.camera);
    this.bends.note(this.race.bend);
    this.roadside.step(ms);
    this.balls.step(ms);
    this.jolt.step(ms, this.race);
    // A crash ends the rush at once.
    const { player, wind } = this.race;
    this.speedLines.step(ms, player.shown ? wind + PUSH_LINES * this.jolt.push : 0);
    this.burstBalls();
    this.drops.step(ms);
    this.waves.step(ms, this.race);
  }

  /** Before each drawing; `way` leads from the last step but one to the last. */
  draw(way: number, stage: Stage, stepMs: number): void {
    this.aim(way, stage);
    this.roadside.show(way);
    this.balls.show(way, stepMs, this.camera.position);
    this.drops.show();
    this.picture.draw();
  }

  /** A ball that has burst in this step has left a spot that hasn't spread yet. */
  private burstBalls(): void {
    const { road, player } = this.race;
    for (const splat of road.splats) {
      if (splat.size < 0.1) this.drops.burst(splat, splat.colour, DROPS[player.shown ? 1 : 0]);
    }
  }

  private aim(way: number, { height, design }: Stage): void {
    const { camera, surroundings, race } = this;
    const { x, y, z, lean, fieldOfView } = this.cameras.at(race.camera, way);
    const jolt = this.jolt.at(way, fieldOfView);
    // However high the stage, the road is as wide on it as on the stage that it was made for.
    const higher = height / design.height;
    camera.fov = (360 / Math.PI) * Math.atan(Math.tan((jolt.fieldOfView * Math.PI) / 360) * higher);
    camera.aspect = design.width / height;
    camera.updateProjectionMatrix();
    camera.position.set(x + jolt.x, y + jolt.y, z + jolt.z);
    camera.quaternion.set(DOWN, 0, lean, 1).normalize();
    this.raise(height, design.width);
    const bend = this.bends.at(race.bend, way);
    surroundings.bend.value.set(bend.x, bend.y / higher);
    surroundings.light.value.z = z;
    const { r, g, b } = race.skinManager.fogColor;
    surroundings.fogColour.value.setRGB(r, g, b);
    this.haze.show(x, z);
    this.speedLines.show(0, y + 0.5, z);
    this.waves.show(z - BEHIND);
    this.sky.show(camera, surroundings.bend.value.y / 100);
  }

  /** Moves the whole picture up, as far as the ball needs it. */
  private raise(height: number, width: number): void {
    const { camera, ball, race, lift } = this;
    camera.clearViewOffset();
    if (lift === 0) return;
    camera.updateMatrixWorld();
    const { x, y, z } = race.player;
    const above = (height * (1 + ball.set(x, y, z).project(camera).y)) / 2;
    const eased = lift * lift * (3 - 2 * lift);
    camera.setViewOffset(width, height, 0, eased * Math.max(0, HOME - above), width, height);
  }
}

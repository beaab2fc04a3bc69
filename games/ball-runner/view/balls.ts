import { Group, Mesh, type PlaneGeometry, SphereGeometry } from 'three';
import type { GameScene } from '../rules/game-scene';
import { type PlayerScript, RADIUS } from '../rules/player-script';
import type { Place } from '../rules/road';
import { Album } from './album';
import { CustomMaterial, liesOnRoad, type Surroundings } from './custom-material';
import { Flock } from './flock';
import { LastSteps } from './last-steps';
import { nameLabel, nameWidth, PLATE } from './pictures/names';
import type { RoadPictures } from './pictures/road-pictures';
import { softDisc } from './pictures/soft';
import * as shapes from './shapes';
import { Trail } from './trail';

/** Thicker than over the road: balls fade into the night earlier than their obstacles. */
const FOG = 0.04;

/** A rival that falls behind has cleared up after so much of the way to the camera. */
const FADE = 0.8;

/** Up to there names shrink with the distance, and from further off they aren't shown. */
const [SHRINKING, READABLE] = [10, 17];
/** A name clears up in this time: while balls pass each other, one may have room only for a blink. */
const CLEARING_MS = 250;

/** What is seen of one ball. */
interface Figure {
  readonly ball: PlayerScript;
  readonly body: Mesh<SphereGeometry, CustomMaterial>;
  readonly trail: Trail;
  readonly name: Mesh<PlaneGeometry, CustomMaterial> | null;
  /** For how long the name has been shown. */
  nameMs: number;
}

/** A name as it lies on the screen, by its middle. */
interface Plate {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const overlap = (a: Plate, b: Plate): boolean =>
  2 * Math.abs(a.x - b.x) < a.width + b.width && 2 * Math.abs(a.y - b.y) < a.height + b.height;

/** The five balls, each with its shadow, its trail and, unless it is the player's, its name. */
export class Balls extends Group {
  private readonly names = new Album(nameLabel);
  private readonly places = new LastSteps(['x', 'z', 'roll']);
  private readonly shadows: Flock;
  private readonly figures: readonly Figure[];

  private readonly player: PlayerScript;

  constructor(
    race: GameScene,
    surroundings: Surroundings,
    private readonly pictures: RoadPictures,
  ) {
    super();
    this.player = race.player;
    const lying = { lit: false, transparent: true, fogDensity: FOG };
    const shade = new CustomMaterial(surroundings, { ...lying, texture: softDisc(), opacity: 0.4 });
    this.shadows = new Flock(shapes.flat(0.56), shade, 5);
    liesOnRoad(this.shadows.material);
    this.add(this.shadows);

    const sphere = new SphereGeometry(RADIUS, 32, 24);
    const skin = { texture: pictures.balls.get(0), glossy: true, fogDensity: FOG };
    const streak = { ...lying, clearing: true, texture: pictures.tails.get(0) };
    const plate = shapes.label();
    const label = { lit: false, fogDensity: 0, transparent: true, texture: this.names.get(0) };
    this.figures = [race.player, ...race.aiBalls].map((ball) => {
      const body = new Mesh(sphere, new CustomMaterial(surroundings, { ...skin, transparent: ball.isAI }));
      const trail = new Trail(new CustomMaterial(surroundings, streak));
      const name = ball.isAI ? new Mesh(plate, new CustomMaterial(surroundings, label)) : null;
      // The poles lie on the left and on the right, so that the pattern rolls by.
      body.rotation.z = -Math.PI / 2;
      liesOnRoad(trail.material);
      this.add(body, trail);
      if (name) this.add(name);
      return { ball, body, trail, name, nameMs: 0 };
    });
    this.traverse((node) => {
      node.frustumCulled = false;
    });
  }

  /** After each step. */
  step(ms: number): void {
    for (const figure of this.figures) {
      const { ball, trail, name } = figure;
      this.places.note(ball);
      trail.step(ball, ms, ball.shown && ball.trailShown);
      figure.nameMs = name?.visible ? figure.nameMs + ms : 0;
    }
  }

  show(way: number, stepMs: number, eye: Place): void {
    this.shadows.clear();
    for (const { ball, body, trail, name } of this.figures) {
      const { x, z, roll } = this.places.at(ball, way);
      body.visible = ball.shown;
      body.position.set(x, ball.y, z);
      body.rotation.x = (roll * Math.PI) / 180;
      body.material.picture = this.pictures.balls.get(ball.skinIndex);
      trail.material.picture = this.pictures.tails.get(ball.trailIndex);
      trail.follow({ x, y: 0, z }, way, stepMs);
      if (ball.shown) this.shadows.put(x, 0.004, z, NIGHT);
      if (!name) continue;
      // A rival before the camera hides neither the player's ball nor what comes.
      const isInFront = Math.min(1, Math.max(0, (z - this.player.z) / FADE));
      body.material.cover = 1 - 0.8 * isInFront;
      name.visible = ball.nameShown && ball.shown && isInFront === 0;
      name.position.set(x, ball.y + 0.54, z);
      name.material.picture = this.names.get(ball.name);
    }
    this.shadows.send();
    this.partNames(eye);
  }

  /** A name clears up as it can be read. Where two would lie over each other, only the nearer one is shown. */
  private partNames(eye: Place): void {
    const shown: Plate[] = [];
    const near = this.figures.filter(({ name }) => name?.visible).sort((a, b) => b.ball.z - a.ball.z);
    for (const { ball, name, nameMs } of near) {
      const { x, y, z } = name!.position;
      const away = eye.z - z;
      const size = Math.max(1, away / SHRINKING);
      const plate = {
        x: (x - eye.x) / away,
        y: (y - eye.y) / away,
        width: (nameWidth(ball.name) * size) / away,
        height: (PLATE.height * size) / away,
      };
      name!.visible = away < READABLE && !shown.some((other) => overlap(plate, other));
      name!.scale.setScalar(size);
      name!.material.cover = Math.min(1, (READABLE - away) / 3, nameMs / CLEARING_MS);
      if (name!.visible) shown.push(plate);
    }
  }
}

const NIGHT = { r: 0, g: 0, b: 0 };

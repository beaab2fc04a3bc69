import { BoxGeometry, type BufferGeometry, Color, Group } from 'three';
import type { GameScene } from '../rules/game-scene';
import { CustomMaterial, type Look, liesOnRoad, type Surroundings } from './custom-material';
import { Flock } from './flock';
import { LastSteps } from './last-steps';
import { facets } from './pictures/facets';
import { GroundPicture } from './pictures/ground-picture';
import { PAD, padFace, padGlow } from './pictures/pads';
import type { RoadPictures } from './pictures/road-pictures';
import { softBox } from './pictures/soft';
import * as shapes from './shapes';
import { Town } from './town';

/** Sliders flash: plain red would hide them on the red ground. */
const ALARM = 3;
const NIGHT = { r: 0, g: 0, b: 0 };
/** How wide a splat grows. */
const SPLAT = 1.6;
/** Thinner than over the ground: at full speed a crate has to be read from 45 away. */
const CRATE_FOG = 0.022;
/** A crate so far behind can't be hit any more. */
const PASSED = 0.8;
/** The light above a pad sinks as the ball comes: full from there on, gone here. */
const [LIGHT_FULL, LIGHT_GONE] = [11, 3];

/** All that lies and stands along the road, each kind drawn at once. */
export class Roadside extends Group {
  private readonly flocks: Flock[] = [];
  private readonly ground = new GroundPicture();
  private readonly planes: Flock;
  private readonly splats: Flock;
  private readonly pads: Flock;
  private readonly padLights: Flock;
  /** Those of a race and those of a diamond run. */
  private readonly crates: readonly Flock[];
  /** The same crates once the player's ball has passed them. */
  private readonly passed: readonly Flock[];
  private readonly shadows: Flock;
  private readonly diamonds: Flock;
  private readonly town: Town;
  /** The lights over the pads beat to draw the eye. */
  private beat = 0;
  private readonly sliding = new LastSteps(['x']);

  constructor(
    private readonly race: GameScene,
    surroundings: Surroundings,
    pictures: RoadPictures,
  ) {
    super();
    const flock = (shape: BufferGeometry, look: Look, most: number): Flock => {
      const made = new Flock(shape, new CustomMaterial(surroundings, look), most);
      this.add(made);
      this.flocks.push(made);
      return made;
    };
    const flat = { lit: false, transparent: true };
    this.planes = flock(shapes.groundTile(), { lit: false, ground: true, texture: this.ground.texture }, 4);
    this.splats = flock(shapes.flat(1), { ...flat, texture: pictures.splats.get(0), glow: pictures.splats.get(1) }, 32);
    this.pads = flock(shapes.flat(0.96), { ...flat, texture: padFace() }, 16);
    this.shadows = flock(shapes.flat(1.5), { ...flat, texture: softBox(), opacity: 0.5 }, 128);
    const crates = (look: Look): Flock[] =>
      [0, 1].map((kind) => {
        const crate = { texture: pictures.crates.get(kind), fogDensity: CRATE_FOG, ...look };
        return flock(new BoxGeometry(1, 1, 1), crate, 256);
      });
    this.crates = crates({});
    this.passed = crates({ transparent: true, clearing: true });
    for (const { material } of this.passed) material.depthWrite = false;
    this.town = new Town(flock);
    // Diamonds fade to white, all else into the night.
    const stone = { ...facets(), lit: false, colour: new Color(0xff00ff), fogColour: new Color(0xffffff) };
    this.diamonds = flock(shapes.diamond(), stone, 200);
    // Light reaches further than things can be seen.
    const light = { ...flat, texture: padGlow(), colour: new Color(PAD), fogDensity: 0.012 };
    this.padLights = flock(shapes.padLight(), light, 16);
    this.padLights.material.depthWrite = false;
    liesOnRoad(this.splats.material);
    liesOnRoad(this.pads.material);
    liesOnRoad(this.shadows.material);
  }

  /** After each step of the rules. */
  step(ms: number): void {
    this.beat += ms / 120;
    for (const block of this.race.road.blocks) if (block.slides) this.sliding.note(block);
    this.town.step(this.race.road);
  }

  show(way: number): void {
    const { road, player, sceneIndex } = this.race;
    for (const flock of this.flocks) flock.clear();

    this.ground.show(sceneIndex);
    for (const { x, z, colour } of road.planes) this.planes.put(x, 0, z, colour);
    for (const { x, z, colour, size } of road.splats) this.splats.put(x, 0.005, z, colour, size * SPLAT, x + z);
    for (const { x, z } of road.pads) {
      this.pads.put(x, 0.003, z);
      const shine = Math.min(1, (player.z - z - LIGHT_GONE) / (LIGHT_FULL - LIGHT_GONE));
      // No light invites into a crate that stands on the pad.
      const isFree = !road.blocks.some((block) => Math.hypot(block.x - x, block.y - 0.5, block.z - z) < 1);
      if (shine > 0 && isFree) this.padLights.put(x, 0, z, undefined, shine * (1 + 0.12 * Math.sin(this.beat + z)));
    }
    const flash = 0.5 + 0.5 * Math.sin(this.beat);
    const alarm = { r: ALARM, g: flash, b: flash };
    for (const block of road.blocks) {
      const x = block.slides ? this.sliding.at(block, way).x : block.x;
      const crates = (block.z > player.z + PASSED ? this.passed : this.crates)[block.look]!;
      crates.put(x, block.y, block.z, block.slides ? alarm : undefined);
      if (block.rider) crates.put(x + 1, block.y, block.z, alarm);
      if (block.y > 1) continue;
      this.shadows.put(x, 0.004, block.z, NIGHT);
      if (block.rider) this.shadows.put(x + 1, 0.004, block.z, NIGHT);
    }
    for (const { x, y, z } of road.diamonds) this.diamonds.put(x, y + 0.15, z, undefined, 1, z);
    this.town.show(road, player.z, way);
    for (const flock of this.flocks) flock.send();
  }
}

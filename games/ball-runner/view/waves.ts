import { AdditiveBlending } from 'three';
import type { Colour } from '../rules/colour';
import type { GameScene } from '../rules/game-scene';
import type { PlayerScript } from '../rules/player-script';
import { CustomMaterial, liesOnRoad, type Surroundings } from './custom-material';
import { Flock } from './flock';
import { wave } from './pictures/wave';
import { flat } from './shapes';

const LIFE_MS = 300;
/** A ball that has just been left behind is nearer than this; one that was put there is further. */
const NEAR = 3;
/** Not further from the player's ball: a ball that is passed in an outer lane may be out of sight already. */
const ASIDE = 1.1;

const WHITE = { r: 1, g: 1, b: 1 };
const YELLOW = { r: 1, g: 0.8, b: 0.1 };

interface Wave {
  readonly x: number;
  readonly colour: Colour;
  age: number;
}

/**
 * Waves of light on the road: white where the player's ball leaves another one behind, yellow where a pad pushes it.
 * They go along with the player.
 */
export class Waves extends Flock {
  private waves: Wave[] = [];
  private ahead = new Set<PlayerScript>();
  private onPad = false;

  constructor(surroundings: Surroundings) {
    const look = { texture: wave(), lit: false, transparent: true, fogDensity: 0 };
    super(flat(1), new CustomMaterial(surroundings, look), 8);
    this.material.blending = AdditiveBlending;
    liesOnRoad(this.material);
  }

  /** After each step of the rules. */
  step(ms: number, { player, aiBalls }: GameScene): void {
    for (const each of this.waves) each.age += ms;
    this.waves = this.waves.filter(({ age }) => age < LIFE_MS);
    for (const ball of this.ahead) {
      const behind = ball.z - player.z;
      if (!ball.isExceed && behind > 0 && behind < NEAR) {
        const aside = Math.min(ASIDE, Math.max(-ASIDE, ball.x - player.x));
        this.waves.push({ x: player.x + aside, colour: WHITE, age: 0 });
      }
    }
    const onPad = [...player.touching].some(({ kind }) => kind === 'Accelerate');
    if (onPad && !this.onPad) this.waves.push({ x: player.x, colour: YELLOW, age: 0 });
    this.onPad = onPad;
    this.ahead = new Set(aiBalls.filter(({ isExceed }) => isExceed));
  }

  show(z: number): void {
    this.clear();
    for (const { x, colour, age } of this.waves) {
      const way = age / LIFE_MS;
      const light = (1 - way) ** 1.5;
      const shade = { r: colour.r * light, g: colour.g * light, b: colour.b * light };
      this.put(x, 0.006, z, shade, 0.7 + 2.1 * (1 - (1 - way) ** 3));
    }
    this.send();
  }
}

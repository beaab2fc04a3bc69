import { AdditiveBlending, PlaneGeometry } from 'three';
import type { GameScene } from '../race/game-scene';
import type { PlayerScript } from '../race/player-script';
import { CustomMaterial, type Surroundings } from './custom-material';
import { Flock } from './flock';
import { flash } from './pictures/flash';

const LIFE_MS = 300;
/** A ball that has just been left behind is nearer than this; one that was put there is further. */
const NEAR = 3;
/** Not further from the player's ball: whoever is passed in an outer lane may be out of sight already. */
const ASIDE = 1.1;

interface Flash {
  readonly x: number;
  age: number;
}

/** What lights up beside the player's ball as it leaves another one behind. It goes along with the player. */
export class Flashes extends Flock {
  private flashes: Flash[] = [];
  private ahead = new Set<PlayerScript>();

  constructor(surroundings: Surroundings) {
    const look = { texture: flash(), lit: false, transparent: true, fogDensity: 0 };
    super(new PlaneGeometry(1, 1), new CustomMaterial(surroundings, look), 8);
    this.material.blending = AdditiveBlending;
    this.material.depthWrite = false;
  }

  /** After each step of the rules. */
  step(ms: number, { player, aiBalls }: GameScene): void {
    for (const each of this.flashes) each.age += ms;
    this.flashes = this.flashes.filter(({ age }) => age < LIFE_MS);
    for (const ball of this.ahead) {
      const behind = ball.z - player.z;
      if (!ball.isExceed && behind > 0 && behind < NEAR) {
        const aside = Math.min(ASIDE, Math.max(-ASIDE, ball.x - player.x));
        this.flashes.push({ x: player.x + aside, age: 0 });
      }
    }
    this.ahead = new Set(aiBalls.filter(({ isExceed }) => isExceed));
  }

  /** Behind the balls as one sees them, so that it hides none. */
  show(z: number): void {
    this.clear();
    for (const { x, age } of this.flashes) {
      const way = age / LIFE_MS;
      const light = (1 - way) ** 1.5;
      this.put(x, 0.3, z - 0.3, { r: light, g: light, b: light }, 0.6 + 1.1 * (1 - (1 - way) ** 3));
    }
    this.send();
  }
}

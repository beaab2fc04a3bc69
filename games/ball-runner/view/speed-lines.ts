import { AdditiveBlending, BoxGeometry } from 'three';
import { CustomMaterial, type Surroundings } from './custom-material';
import { Flock } from './flock';

const MOST = 64;
const LIFE_MS = 320;
/** Where a line begins, ahead of the camera, and how fast it comes. */
const AHEAD = 16;
const SPEED = 55;

interface Line {
  readonly angle: number;
  readonly radius: number;
  age: number;
}

/** Streaks that fly past the camera at high speed. Only decoration: their chance is not that of the rules. */
export class SpeedLines extends Flock {
  private lines: Line[] = [];
  private due = 0;

  constructor(surroundings: Surroundings) {
    const streak = { lit: false, transparent: true, fogDensity: 0, opacity: 0.35 };
    super(new BoxGeometry(0.012, 0.012, 2.4), new CustomMaterial(surroundings, streak), MOST);
    this.material.blending = AdditiveBlending;
    this.material.depthWrite = false;
  }

  /** After each step; `rate` is how many lines begin in a second. */
  step(ms: number, rate: number): void {
    for (const line of this.lines) line.age += ms;
    this.lines = rate > 0 ? this.lines.filter(({ age }) => age < LIFE_MS) : [];
    this.due += (rate * ms) / 1000;
    for (; this.due >= 1; this.due--) {
      // Around the road, never across the player's lane.
      const angle = -0.35 + Math.random() * (Math.PI + 0.7);
      this.lines.push({ angle, radius: 1.6 + Math.random() * 2.6, age: 0 });
    }
  }

  show(x: number, y: number, z: number): void {
    this.clear();
    for (const { angle, radius, age } of this.lines) {
      const away = AHEAD - (SPEED * age) / 1000;
      this.put(x + radius * Math.cos(angle), y + radius * Math.sin(angle), z - away);
    }
    this.send();
  }
}

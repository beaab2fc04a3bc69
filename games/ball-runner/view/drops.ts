/*
 * Throws small glossy spheres out of a burst ball and lets them fall, bounce and shrink away.
 * burst adds to a list, step moves and ages what is in it, and show rewrites the instances from
 * it, so a change is seen only after the next show.
 */
import { SphereGeometry } from 'three';
import type { Colour } from '../rules/colour';
import type { Place } from '../rules/road';
import { CustomMaterial, type Surroundings } from './custom-material';
import { Flock } from './flock';

const MOST = 160;
const GRAVITY = 16;
/**
 * A drop starts with an age of up to 300, so it lasts 800 to 1100 ms.
 */
const LIFE_MS = 1100;

interface Drop extends Place {
  readonly size: number;
  readonly colour: Colour;
  readonly speed: Place;
  age: number;
}

const between = (from: number, to: number): number => from + (to - from) * Math.random();

/** What flies from a ball that bursts. Only decoration: its chance is not that of the rules. */
export class Drops extends Flock {
  private drops: Drop[] = [];

  constructor(surroundings: Surroundings) {
    super(new SphereGeometry(1, 12, 9), new CustomMaterial(surroundings, { glossy: true }), MOST);
  }

  /** Up, to all sides and back to where the ball came from: ahead of it stands what it has hit. */
  burst({ x, z }: Place, colour: Colour, count: number): void {
    for (let i = 0; i < count; i++) {
      const angle = between(0, Math.PI);
      const force = between(0.8, 4.2);
      this.drops.push({
        x,
        y: between(0.1, 0.5),
        z,
        size: between(0.03, 0.11),
        colour,
        speed: { x: force * Math.cos(angle), y: between(2, 6.5), z: force * Math.sin(angle) * 0.8 },
        age: between(0, 300),
      });
    }
  }

  step(ms: number): void {
    const seconds = ms / 1000;
    this.drops = this.drops.filter((drop) => {
      const { speed, size } = drop;
      drop.age += ms;
      speed.y -= GRAVITY * seconds;
      drop.x += speed.x * seconds;
      drop.y += speed.y * seconds;
      drop.z += speed.z * seconds;
      // The sphere has radius 1, so size is the drop's radius and the ground lies at 0. Only a
      // falling drop is turned round: one that comes down at 4 leaves at 1.8.
      if (drop.y < size && speed.y < 0) {
        drop.y = size;
        speed.x *= 0.6;
        speed.y *= -0.45;
        speed.z *= 0.6;
      }
      return drop.age < LIFE_MS;
    });
  }

  show(): void {
    this.clear();
    for (const { x, y, z, size, colour, age } of this.drops) {
      // Full size until 250 ms are left, then shrinking: half at an age of 975.
      this.put(x, y, z, colour, size * Math.min(1, (LIFE_MS - age) / 250));
    }
    this.send();
  }
}

import type { BufferGeometry } from 'three';
import { colour } from '../rules/colour';
import type { Building, Road } from '../rules/road';
import type { Look } from './custom-material';
import type { Flock } from './flock';
import { LastSteps } from './last-steps';
import { lamp, shopFronts } from './pictures/shops';
import { roof, walls } from './pictures/town';
import * as shapes from './town-shapes';

/** From the middle of a house up to its roof. */
const TOP = 15;
/** Lamps stand on both sides of the road, between the houses, where the ground shows their light. */
const LAMP = { x: 3.4, gap: 10, first: 5 };
const SIGHT = 70;

const ROOFS = [0x4f9ab8, 0xc05a86, 0xd07a4a, 0x7a6ad8].map(colour);

/** A number that a house keeps, and its neighbours don't have. */
const numberOf = ({ x, z }: Building): number => Math.abs(Math.round(z / 10) * 3 + (x > 0 ? 5 : 0));

/** The houses beside the road: they bob up and down in the shops at their feet. */
export class Town {
  private readonly houses: Flock;
  private readonly roofs: readonly Flock[];
  private readonly shops: Flock;
  private readonly lamps: Flock;
  private readonly bobbing = new LastSteps(['y']);

  constructor(flock: (shape: BufferGeometry, look: Look, most: number) => Flock) {
    const far = { vanishing: true, fogDensity: 0.04 };
    this.houses = flock(shapes.house(), { ...walls(), ...far }, 32);
    const tiles = roof();
    this.roofs = [shapes.pointedRoof(), shapes.flatRoof()].map((shape) => flock(shape, { ...far, texture: tiles }, 32));
    this.shops = flock(shapes.shops(), { ...far, texture: shopFronts(), lit: false }, 32);
    this.lamps = flock(shapes.post(), { ...far, texture: lamp(), lit: false }, 32);
    this.lamps.material.depthWrite = false;
    // Before all that is on the road, and shops first: no house shines through them.
    this.shops.renderOrder = -3;
    for (const each of [this.houses, ...this.roofs]) each.renderOrder = -2;
    this.lamps.renderOrder = -1;
  }

  /** After each step of the rules. */
  step({ buildings }: Road): void {
    for (const house of buildings) this.bobbing.note(house);
  }

  show({ buildings }: Road, from: number, way: number): void {
    for (const house of buildings) {
      const { x, z } = house;
      const { y } = this.bobbing.at(house, way);
      const number = numberOf(house);
      const turn = (number % 4) * (Math.PI / 2);
      this.houses.put(x, y, z, house.colour, 1, turn);
      this.shops.put(x, 0, z, undefined, 1, turn);
      this.roofs[number % 2]!.put(x, Math.max(y + TOP, shapes.SHOP_HEIGHT), z, ROOFS[number % 4], 1, turn);
    }
    const next = Math.ceil((from - LAMP.first) / LAMP.gap) * LAMP.gap + LAMP.first;
    for (let z = next; z > from - SIGHT; z -= LAMP.gap) {
      for (const x of [-LAMP.x, LAMP.x]) this.lamps.put(x, 0, z);
    }
  }
}

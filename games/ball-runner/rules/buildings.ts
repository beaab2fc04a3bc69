import type { MathUtil } from '../shell/math-util';
import { blend, type Colour } from './colour';
import type { Road } from './road';
import type { SkinManager } from './skin-manager';

const LOWEST = -17;
const HIGHEST = 5;
/** How far a tower at rate 1 moves in a step. */
const BOB = 0.017;
/** How much of the ground's colour each of a theme's three colours takes on as it is used. */
const DRIFT = [0.02, 0.04, 0.05];

/** The town beside the road: towers in pairs that bob up and down. */
export class Buildings {
  /** How many have taken a colour since the game began. */
  private colorIndex = 0;

  constructor(
    private readonly road: Road,
    private readonly dice: MathUtil,
    private readonly skins: SkinManager,
  ) {}

  createBuild(x: number, z: number, speed: number, ground: Colour): void {
    this.road.buildings.push({
      x,
      y: this.dice.randomInt(LOWEST, HIGHEST),
      z,
      rises: this.dice.randomInt(0, 1) === 1,
      // A fast ball passes a livelier town.
      rate: speed > 24 ? 0.5 * speed - 9 : 3,
      colour: this.nextColour(ground),
    });
  }

  /** Two of each theme's towers in turn wear the same of its three colours. */
  nextColour(ground: Colour): Colour {
    const shade = Math.floor((this.colorIndex % 6) / 2);
    this.colorIndex += 1;
    const colour = this.skins.buildColors[3 * this.skins.curSkinIndex + shade]!;
    blend(colour, ground, DRIFT[shade]!);
    return { ...colour };
  }

  bob(): void {
    for (const tower of this.road.buildings) {
      tower.y += (tower.rises ? BOB : -BOB) * tower.rate;
      if (tower.y >= HIGHEST) tower.rises = false;
      else if (tower.y <= LOWEST) tower.rises = true;
    }
  }
}

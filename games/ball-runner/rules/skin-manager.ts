import type { MathUtil } from '../shell/math-util';
import { type Colour, colour } from './colour';

const BUILDING = 0x3e3160;
const NIGHT = 0x493d63;

const colours = (...hex: number[]): readonly Colour[] => hex.map(colour);

/** The ground takes these in turn. */
export const PLANE_COLORS = colours(0xd6a0ff, 0xa721c4, 0xc4212d, 0x21c447);

/** The splat of each ball, by its texture. */
export const DEAD_COLORS = colours(
  ...[0xffd12d, 0xff00ff, 0xffffff, 0xbe4630, 0xff5a00, 0x0190c3, 0x000000, 0xff0000, 0x00f0f0, 0xffffff],
  ...[0x00ffff, 0x1e146e, 0xffff14, 0x8c32b9, 0xffb602, 0x018eef, 0x000000, 0x6a2fa7, 0x0000ff, 0x024382],
  ...[0x6b1cdc, 0x000000, 0x6912b4, 0x000000, 0x000000, 0x605a1b, 0x5a0516, 0xdcbe28, 0xaf001c, 0x43a66b],
  ...[0x5a0516, 0xdcbe28, 0x6b1cdc, 0x000000, 0x6912b4, 0xffffff, 0xbe4630, 0xff5a00, 0x0190c3],
);

export const splatColour = (texture: number): Colour => DEAD_COLORS[texture] ?? DEAD_COLORS[0]!;

/** How many names there are for computer balls. */
export const AI_NAME_NUM = 50;

/** The colours of the night town. There are two themes, alike so far. */
export class SkinManager {
  curSkinIndex = 0;
  /** Three to a theme. They drift towards the ground's colour as towers are built. */
  readonly buildColors = Array.from({ length: 6 }, () => colour(BUILDING));
  readonly fogColors = colours(NIGHT, NIGHT);

  constructor(private readonly dice: MathUtil) {
    this.randomIndex();
  }

  get fogColor(): Colour {
    return this.fogColors[this.curSkinIndex]!;
  }

  randomIndex(): void {
    this.curSkinIndex = this.dice.randomInt(0, 1);
  }
}

import { at, flat, rrect, type Svg } from '../kit/draw';
import { type GroundLook, ground, grounds, lawn } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import type { Sheet } from '../kit/sheet';

/** Wide enough for every window; the field's 640 lie in the middle. */
const [W, H] = [900, 960];

/** Where the monsters come down: five lanes, darker and paler, with things along the edges. */
const road = (look: GroundLook, shade: string, edges: Svg): Svg => {
  const lanes = [0, 2, 4].map((lane) => flat(rrect((W - 540) / 2 + lane * 108, 0, 108, H, 0), shade, 'opacity=".13"'));
  return ground(look, W, H) + lanes.join('') + edges;
};

const desert =
  at(100, 420, 0.7, props.cactus()) +
  at(800, 330, 0.7, props.tomb()) +
  at(70, 700, 0.7, props.rock()) +
  at(830, 760, 0.7, props.cactus());
const city = at(90, 420, 0.7, props.tomb()) + at(810, 640, 0.7, props.rock());

export default {
  apart: true,
  scale: 1,
  quality: 82,
  pictures: {
    shamo_road: { svg: road(grounds.desert, '#c98a3f', desert), w: W, h: H },
    dushi_road: { svg: road(grounds.street, '#6a6480', city), w: W, h: H },
    shamo_land: { svg: lawn(W, 420, '#86cf5c', 108), w: W, h: 420 },
    dushi_land: { svg: lawn(W, 420, '#7cc0a0', 108), w: W, h: 420 },
  },
} satisfies Sheet;

import type { Svg } from '../draw';
import { aloe, cactus, clover, dandelion, lotus, snapper, sunflower } from './flowers';
import { banana, carrot, chilli, edamame, pomegranate } from './fruits';
import type { Level } from './parts';

/** Plants that shoot straight up their lane, by the order of the game's levels: four levels each. */
export const shooters = {
  edamame,
  cactus,
  banana,
  chilli,
  clover,
  lotus,
  snapper,
  pomegranate,
  dandelion,
  carrot,
  sunflower,
  aloe,
} satisfies Record<string, (level: Level) => Svg>;

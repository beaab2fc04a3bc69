/*
 * Paints one scene as a single string of SVG, joined from the back to the front: sky, lawn, path,
 * cottage, then the figures. Places are shares of the width and height while sizes follow `k`, so
 * the same scene fits several formats. `stand` poses the figures by freezing one of their clips.
 */
import { at, flat, type Svg, scatter, shadow, smooth, spark } from '../kit/draw';
import type { Actor } from '../kit/figures/figure-file';
import { frame } from '../kit/figures/rig';
import { hit } from '../kit/fx';
import { lawn, pebble } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { still } from '../kit/render';
import { sky } from '../kit/scene';
import { cottage } from './cottage';
import { plantOf } from './garden';
import { latecomers } from './latecomers';
import { visitor, zombies } from './zombies';

/** Half the width of the cottage. */
const HOUSE = 160;

/**
 * Mirrors the figure but not its shadow when `turned`. The clip is looked up without a check, so
 * its name must exist in the actor.
 */
const stand = (
  { puppet, clips }: Actor,
  clip: string,
  x: number,
  y: number,
  k: number,
  moment = 0.2,
  turned = false,
): Svg =>
  at([x, y, k], shadow(44) + at([0, 0, turned ? -1 : 1, 0, 1], still(frame(puppet, clips[clip]!, moment), k * 3)));

/** The path to the house, a zombie on it, and three plants that mind. */
export function garden(w: number, h: number, k: number): Svg {
  // The far end, at 0.44 of the height, goes under the cottage, whose y of 296 lands on 0.46. The
  // near end runs on to 1.4, below the picture.
  const way = smooth([
    [w * 0.44, h * 0.44, 0.2],
    [w * 0.56, h * 0.44, 0.2],
    [w * 0.5, h * 0.6],
    [w * 0.78, h * 0.84],
    [w * 0.8, h * 1.4, 0.2],
    [w * 0.24, h * 1.4, 0.2],
    [w * 0.34, h * 0.86],
    [w * 0.3, h * 0.6],
  ]);
  // 1200 by 600 counts as wide, since 1200 is more than 900.
  const isWide = w > h * 1.5;
  // The same factor has to shift the cottage by half its width, or it would leave the middle.
  const house = (isWide ? 0.42 : 0.5) * k;
  // Later strings cover earlier ones. The darker path lies 4 lower and comes first, so a rim of it
  // shows.
  return (
    sky(w, h * 1.5, '#8fdcff', '#d8f4c8', '#9ad25a') +
    at([0, h * 0.4], lawn(w, h * 1.2, '#9ad25a', 60 * k)) +
    at([w * 0.12, h * 0.48, k * 0.5], props.tree()) +
    at([w * 0.9, h * 0.48, k * 0.46], props.tree()) +
    flat(way, '#c9a866', 'transform="translate(0 4)"') +
    flat(way, '#fbe6b8') +
    scatter('46 62, 56 82, 44 98', (x, y) => at([(x * w) / 100, (y * h) / 100, k * 0.8], pebble('#e8b8c8'))) +
    at([w * 0.5 - HOUSE * house, h * 0.46 - 296 * house, house], cottage.whole()) +
    stand(visitor(latecomers.gnome), 'move', w * (isWide ? 0.6 : 0.62), h * 0.72, k * 0.44) +
    stand(zombies.chef, 'move', w * (isWide ? 0.45 : 0.42), h * 0.92, k * 0.54, 0.6) +
    at([w * 0.3, h * 0.62, k * 0.7], hit('#ff8ac0')) +
    stand(plantOf(8), 'attack', w * 0.86, h * 0.8, k * 0.86, 0.36) +
    stand(plantOf(12), 'attack', w * 0.82, h * 1.04, k * 1.02, 0.36) +
    stand(plantOf(4), 'attack', w * 0.15, h * 1.0, k * 1.12, 0.36, true) +
    spark(w * 0.7, h * 0.5, 8 * k)
  );
}

/*
 * Composes the cover scenes of two games here and gathers them with three imported ones in a table
 * by game. A scene is layered from back to front, since later SVG text covers earlier. Places
 * across and down are shares of `w` and `h`, while sizes follow `k`, so one scene fits both the
 * nearly square and the wide picture.
 */
import type { GameName } from '../../../box/games';
import { runner } from '../ball-runner/cover';
import { garden } from '../flower-defence/cover';
import { at, type Color, flat, rrect, type Svg, scatter, soft, spark, tint } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { stranger } from '../kit/figures/crowd';
import { hero, heroes } from '../kit/figures/hero';
import { zombie } from '../kit/figures/zombie';
import { flash, shot } from '../kit/fx';
import { grassTuft, lawn } from '../kit/ground/ground';
import { props } from '../kit/ground/props';
import { showpieces } from '../kit/guns/showpieces';
import { shooters } from '../kit/plants/shooters';
import { still } from '../kit/render';
import { headOf, hill, POSES, sky, stand } from '../kit/scene';
import { rays } from '../kit/ui/panels';
import { desert } from '../plant-merge/monsters/desert';
import { SQUAD_COLORS, squad } from '../tank-merge/cover';

/**
 * The picture that stands for a game. Its figures stand at height `h`, `k` times their size;
 * the ground goes on below, for the name.
 */
export type Cover = (w: number, h: number, k: number) => Svg;

/** A far row of strangers, mixed with the colour of the air. */
const row = (w: number, y: number, count: number, k: number, air: Color, haze: number, seed: number): Svg =>
  Array.from({ length: count }, (_, i) => {
    // `seed + i` gives each place in the row its own stranger; the same seed brings back the same
    // row.
    const figure = still(stand(zombie({ ...stranger(seed + i), turn: 0.12 }), 0, 0, 1, POSES.grab), k * 3);
    return at([((i + 0.5) * w) / count, y + ((i * 29) % 9) * k, k], tint(figure, air, haze));
  }).join('');

/**
 * Sky and hill reach down to `h * 1.5` because the sheet passes only 84% of the picture's height:
 * of 270 it passes 226.8, and the ground then runs to 340. Flash and shots are offset from the
 * hero's x in units of `k`, so they must be moved along with her.
 */
const gun: Cover = (w, h, k) =>
  sky(w, h * 1.5, '#4a2f9e', '#c2559a', '#ff9f5f') +
  at([w * 0.5, h * 0.42, k], rays(330, '#ffe6a0', 14, 0.6)) +
  row(w, h * 0.86, Math.round((w / k) * 0.018), k * 0.44, '#8a4a92', 0.55, 40) +
  stand(zombie({ ...cast.boss, turn: 0.2 }), w * 0.42, h * 0.98, k * 0.86, {
    armB: 30,
    foreB: 20,
    armF: -24,
    jaw: [4, 0, 8],
  }) +
  flat(hill(w, h * 0.84, h * 0.04, h * 1.5), '#6d8f4a') +
  scatter('12 93, 36 90, 58 94, 90 90, 24 110, 70 112', (x, y) =>
    at([(x * w) / 100, (y * h) / 100, k], grassTuft('#567a3c')),
  ) +
  stand(zombie(cast.farmer), w * 0.09, h * 0.99, k * 0.76, POSES.stepLeft, true) +
  stand(zombie(cast.punk), w * 0.25, h * 1.02, k * 0.78, POSES.stepRight, true) +
  soft(w * 0.52, h * 0.78, 150 * k, 90 * k, '#ffb03a', 0.6) +
  stand(hero({ ...heroes.mika, gun: at([0, 0, 0.82], showpieces.dragon()) }), w * 0.76, h * 1.01, k * 1.02, POSES.aim) +
  at([w * 0.76 - 134 * k, h - 74 * k, k * 1.2], flash()) +
  [-12, 0, 12]
    .map((turn) => at([w * 0.76 - (188 - Math.abs(turn)) * k, h - (74 - turn * 1.8) * k, k, turn], shot(56, '#ff7a2a')))
    .join('');

/** Two small ones make a large one, and those behind the fence have seen it. */
const plant: Cover = (w, h, k) => {
  // Made once and placed twice, left and right of the large one.
  const small = still(shooters.chilli(1), 2);
  return (
    lawn(w, h * 1.5, '#86cf5c', 74 * k) +
    at([w * 0.5, h * 0.62, k], rays(230, '#fff6a0', 12, 0.8)) +
    flat(rrect(0, 0, w, h * 0.32), '#f2d596') +
    [desert.gaosujiangshi, desert.shamojiangshi, desert.nadunjiangshi]
      .map(({ puppet }, i) => at([w * (0.18 + i * 0.32), h * 0.31, k * 0.56], headOf(puppet)))
      .join('') +
    at([w * 0.5, h * 0.34, k * 0.62], props.fence(Math.ceil(w / (15 * k)))) +
    at([w * 0.5, h * 0.9, k], still(shooters.chilli(4), 2)) +
    at([w * 0.15, h * 0.98, k * 0.84], small) +
    at([w * 0.85, h * 0.98, k * 0.84], small) +
    spark(w * 0.27, h * 0.5, 12 * k) +
    spark(w * 0.75, h * 0.56, 9 * k)
  );
};

interface GameCover {
  readonly colors: Color | readonly Color[];
  readonly draw: Cover;
}

/**
 * The sheet looks up every game here without a check. `satisfies` makes a missing or unknown game
 * a type error, yet keeps the exact type of each entry.
 */
export const covers = {
  'gun-merge': {
    colors: ['#6fcf3a', '#2fb3a2', '#ff5a26', '#ffa010'],
    // The wide picture, 358 by 176, keeps its `k` of 0.58. The other, 290 by 227, is below the
    // ratio of 1.5, so its 0.84 shrinks to about 0.66 to fit the figures side by side.
    draw: (w, h, k) => gun(w, h, w > h * 1.5 ? k : k * 0.78),
  },
  'flower-defence': { colors: '#f0488c', draw: garden },
  'plant-merge': { colors: '#4fb52a', draw: plant },
  'tank-merge': { colors: SQUAD_COLORS, draw: squad },
  'ball-runner': { colors: '#3a8cf0', draw: runner },
} satisfies Record<GameName, GameCover>;

import { gameNames, games } from '../../../box/games';
import { at, clip, flat, rrect, type Svg, shadow, veil } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { clips } from '../kit/figures/clips';
import { frame, grounded } from '../kit/figures/rig';
import { zombie } from '../kit/figures/zombie';
import { boxLogo } from '../kit/logo';
import { headOf } from '../kit/scene';
import { centred, type Piece, type Sheet } from '../kit/sheet';
import { lettering } from '../kit/ui/lettering';
import { rays } from '../kit/ui/panels';
import { type Cover, covers } from './covers';

/** The name lies on the foot of the picture, on calm and dark ground. */
function cover(draw: Cover, w: number, h: number, k: number): Piece {
  const foot = h * 0.34;
  const [shade, definition] = veil('#2a1250', '0 0, 1 .8');
  const picture: Svg = draw(w, h * 0.84, k) + definition + flat(rrect(0, h - foot, w, foot), shade);
  return { svg: clip(rrect(0, 0, w, h), picture), w, h };
}

const gameCovers = gameNames.flatMap((game): [string, Piece][] => {
  const { colors, draw } = covers[game];
  const name = lettering(0, 0, games[game].title, 46, { colors, rim: 0.16, bend: 3, turn: 3 });
  return [
    [game, cover(draw, 290, 270, 0.84)],
    [`${game}-wide`, cover(draw, 358, 210, 0.58)],
    [`${game}-name`, centred(name, 200, 64)],
  ];
});

/** For browser tabs and home screens. */
const appIcon: Piece = {
  svg: clip(
    rrect(0, 0, 64, 64, 15),
    flat(rrect(0, 0, 64, 64), '#9a6cf2') +
      at([32, 34], rays(50, '#ffe9a0', 10, 0.9)) +
      at([32, 59, 0.37], headOf(zombie({ ...cast.boss, turn: 0.1 }))),
  ),
  w: 64,
  h: 64,
};

/** A zombie that waits for the end of a film: one second of its walk on the spot, side by side. */
const walker = zombie(cast.jogger);
const walk = grounded(walker, clips.walk);
const film: Piece = {
  svg: Array.from({ length: 8 }, (_, i) => at([64 + i * 100, 131, 0.48], shadow() + frame(walker, walk, i / 8))).join(
    '',
  ),
  w: 800,
  h: 140,
};

/** For the list of games. Each picture is three times as sharp as its place on a phone. */
export default {
  apart: true,
  scale: 3,
  quality: 80,
  pictures: {
    logo: centred(at([0, 14, 0.44], boxLogo()), 240, 188),
    'icon.png': appIcon,
    walk: film,
    ...Object.fromEntries(gameCovers),
  },
} satisfies Sheet;

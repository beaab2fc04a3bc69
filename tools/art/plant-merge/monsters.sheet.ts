import { cast } from '../kit/figures/cast';
import { clip } from '../kit/figures/clips';
import { stranger } from '../kit/figures/crowd';
import type { Look } from '../kit/figures/look';
import { zombie } from '../kit/figures/zombie';
import type { Sheet } from '../kit/sheet';

/** For those who walk towards the player: they rock from foot to foot. */
const clips = {
  walk: clip(
    1100,
    {
      torso: '0 4, .5 -4',
      head: '.06 -6, .56 6',
      jaw: '0 0 0 4, .25 0 0 1, .5 0 0 4, .75 0 0 1',
      armB: '0 22, .5 34',
      foreB: '.1 12, .6 22',
      armF: '0 -34, .5 -22',
      foreF: '.1 -22, .6 -12',
      legB: '0 0 0 -9, .25 0 0 0, .75 0 0 0',
      legF: '0 0 0 0, .25 0 0 0, .5 0 0 -9, .75 0 0 0',
      hip: '0 0 2 0, .25 0 0 -2, .5 0 -2 0, .75 0 0 -2',
      hat: '.1 3, .6 -3',
    },
    { loop: true },
  ),
  atk: clip(700, {
    torso: '0 0, .3 0 0 -6, .48 0 0 12, .7 0 0 8, 1 0',
    head: '0 0, .3 0 0 -8, .48 0 0 12, .7 0 0 8, 1 0',
    jaw: '0 0 0 1, .3 0 0 10, .5 0 0 0, 1 0 0 2',
    armB: '0 26, .3 150, .48 30, .7 30, 1 26',
    foreB: '0 14, .3 20, .48 -20, 1 14',
    armF: '0 -26, .3 -150, .48 -30, .7 -30, 1 -26',
    foreF: '0 -14, .3 -20, .48 20, 1 -14',
  }),
  dead: clip(900, {
    hip: '0 0 0 0, .2 -8 0 -8, .55 78 -10 30, .68 70 -10 24, .82 82 -10 32, 1 82 -10 32',
    head: '0 0, .2 10, .55 -14, 1 -8',
    jaw: '0 0 0 1, .2 0 0 10, 1 0 0 6',
    armB: '0 26, .2 110, .55 60, 1 70',
    armF: '0 -26, .2 -110, .55 -60, 1 -70',
    hat: '0 0, .2 10 0 -14, .5 30 14 -30, 1 34 16 -22',
  }),
};

/** Who stands in for whom, by the names of the monster table. */
const looks: Readonly<Record<string, Look>> = {
  shamojiangshi: cast.sleeper,
  gaosujiangshi: cast.jogger,
  nadunjiangshi: cast.farmer,
  shunyijiangshi: cast.diver,
  fazhangjiangshi: cast.boss,
  aijijiangshi: cast.chef,
  dengshenjiangshi: cast.swimmer,
  dengshenjiangshi_1: stranger(9),
  yinshenjiangshi: stranger(17),
  motuojiangshi: cast.punk,
  xiaochoujiangshi: stranger(31),
  nongchangjiangshi: stranger(5),
  zhaocaijiangshi: cast.courier,
  jinbaojiangshi: stranger(23),
};

export default {
  figures: Object.fromEntries(
    Object.entries(looks).map(([name, look]) => [name, { puppet: zombie({ ...look, turn: 0.12 }), clips }]),
  ),
  scale: 0.9,
} satisfies Sheet;

import type { Svg } from '../kit/draw';
import type { Actor } from '../kit/figures/figure-file';
import { frame } from '../kit/figures/rig';
import { guns } from '../kit/guns/armoury';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, type Piece, type Sheet } from '../kit/sheet';
import { bullets } from './bullets';
import { heroes } from './figures/heroes';
import { pets } from './figures/pets';

/** Head and shoulders. */
const bust = ({ puppet, clips }: Actor): Svg => {
  const parts = puppet.parts.filter(({ bone }) => !bone.startsWith('leg') && !bone.startsWith('foot'));
  return frame({ ...puppet, parts }, clips.idle!, 0);
};
const portrait = (picture: Svg, w: number, h: number): Piece => centred(fitted(picture, w, h), w + 4, h + 4);
const bomb = frame(pets['mole-bomb'].puppet, pets['mole-bomb'].clips.show!, 0.62);

const portraits = Object.fromEntries([
  ...Object.values(heroes).flatMap((actor, i) => [
    [`hero/${i + 1}`, portrait(bust(actor), 100, 110)],
    [`hero/head_${i + 1}`, portrait(headOf(actor.puppet), 88, 88)],
  ]),
  ...Object.entries(pets).map(([name, { puppet, clips }], i) => [
    `pet/${i + 1}`,
    portrait(name === 'mole-bomb' ? bomb : frame(puppet, clips.idle!, 0), 100, 110),
  ]),
]);

/** What a newcomer may win in his first stages, and everything that is shot and thrown. */
export default { pictures: { ...guns(1, 15), ...bullets, ...portraits }, scale: 1.4 } satisfies Sheet;

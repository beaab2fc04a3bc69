import type { Svg } from '../kit/draw';
import { frame } from '../kit/figures/rig';
import { guns } from '../kit/guns/armoury';
import { fitted } from '../kit/render';
import { headOf } from '../kit/scene';
import { centred, only, type Pictures, type Piece, type Sheet, without } from '../kit/sheet';
import { bullets } from './bullets';
import { heroes } from './figures/heroes';
import { pets } from './figures/pets';

/** Hair and hats may reach out of the room that a page gives. */
const portrait = (picture: Svg, w: number, h: number): Piece => ({
  ...centred(fitted(picture, w * 1.12, h * 1.22), w, h),
  spill: 20,
});
const bomb = frame(pets['mole-bomb'].puppet, pets['mole-bomb'].clips.show!, 0.62);

/** On the pages of heroes and pets. */
export const portraits = Object.fromEntries([
  ...Object.values(heroes).flatMap((actor, i) => [
    [`hero/${i + 1}`, portrait(frame(actor.puppet, actor.clips.idle!, 0), 100, 110)],
    [`hero/head_${i + 1}`, centred(fitted(headOf(actor.puppet), 88, 88), 92)],
  ]),
  ...Object.entries(pets).map(([name, { puppet, clips }], i) => [
    `pet/${i + 1}`,
    portrait(name === 'mole-bomb' ? bomb : frame(puppet, clips.idle!, 0), 100, 110),
  ]),
]);

/** On the home page's button. */
const petButton = { 'icon/pet': centred(fitted(headOf(pets.fox.puppet), 82, 62), 86, 64) };

/** So many guns come with the home page; the first minutes need no more. */
const FIRST = 3;
const isEarly = (name: string): boolean => Number(name.replace('gun/', '')) <= FIRST;
const some = (early: boolean): Pictures =>
  Object.fromEntries(Object.entries(guns).filter(([name]) => isEarly(name) === early));

/** Shot by later guns and thrown by later enemies. */
const LATER = /hot-soup|fireball|flame|parcel|fried-egg|gold|ice|thunder|snowball|bowling-ball|baseball|milk-bottle/;

export const laterGuns = { ...some(false), ...only(bullets, LATER) };

/** The first guns, and all that is shot and thrown. */
export default {
  pictures: { ...some(true), ...without(bullets, LATER), ...petButton },
  scale: 1.25,
} satisfies Sheet;

import { at, flat, poly, type Svg, soft, spark, vol } from '../kit/draw';
import { cast } from '../kit/figures/cast';
import { clip } from '../kit/figures/clips';
import type { Actor } from '../kit/figures/figure-file';
import type { Look } from '../kit/figures/look';
import { PRINTS } from '../kit/figures/prints';
import * as wear from '../kit/figures/wear';
import { mummy, pharaoh } from '../plant-merge/monsters/court';
import { walk as freely, monster } from '../plant-merge/monsters/moves';
import { luckyCat } from '../plant-merge/monsters/riches';
import { auntie, clerk, priest } from '../plant-merge/monsters/townsfolk';

// They walk towards the player in columns 90 wide: large heads, and hats that one knows from afar.

/** Narrow enough for a column: the arms reach forward instead of out. */
export const walk = {
  ...freely,
  head: '.08 -8, .58 8',
  armB: '0 38, .5 20',
  foreB: '.1 8, .6 -16',
  armF: '0 -20, .5 -38',
  foreF: '.1 16, .6 -8',
};

const walker = (look: Look): Actor => monster({ ...look, headS: 1.14 }, { walk });

/** Zombies of the other gardens walk here as all do. */
function guest(actor: Actor): Actor {
  const { tracks } = clip<string>(1100, walk);
  const known = actor.clips.walk!;
  const own = Object.entries(known.tracks).map(([bone, keys]) => [bone, tracks[bone] ?? keys] as const);
  return { ...actor, clips: { ...actor.clips, walk: { ...known, tracks: Object.fromEntries(own) } } };
}

/** A stone as large as its head: among thirty others one sees it at once. */
const jewelHat = (): Svg =>
  soft(0, -146, 92, 70, '#ff8af0', 0.85) +
  vol(poly('-54 -140, -30 -178 | 0 -92'), '#ff58dc', {
    soft: 8,
    line: 4,
    inside:
      flat(poly('-54 -140, -30 -178, -18 -140'), '#ffb0f2') +
      flat(poly('-30 -178, 30 -178, 18 -140, -18 -140'), '#ffe6fb') +
      flat(poly('30 -178, 54 -140, 18 -140'), '#ff98ea') +
      flat(poly('-18 -140, 18 -140, 0 -92'), '#ff5edd') +
      flat(poly('18 -140, 54 -140, 0 -92'), '#b624c2'),
  }) +
  spark(-30, -168, 17) +
  spark(44, -122, 12);

/** In the order of the zombies' table. */
const crowd = {
  farmer: walker(cast.farmer),
  courier: walker(cast.courier),
  swimmer: walker(cast.swimmer),
  punk: walker(cast.punk),
  diver: walker(cast.diver),
  chef: walker({ ...cast.chef, wear: () => ({ hat: wear.chefHat() }) }),
  sleeper: walker({ ...cast.sleeper, wear: () => ({ hat: wear.nightcap('#7a6fd6', '#ffe27a') }) }),
  baker: walker({
    skin: '#a3b3d6',
    shape: 'wide',
    nose: 'hook',
    mouth: 'tongue',
    eyes: { big: 19, small: 15, lid: [0.2, 0.3], iris: '#5ab52f' },
    top: { color: '#f7b52c', inside: PRINTS.hoops('#fff7df') },
    legs: { color: '#8a5a3a' },
    shoes: '#f2603c',
    wear: () => ({ hat: at([0, 30, 1.3], wear.toast()) }),
  }),
  clerk: guest(clerk),
  auntie: guest(auntie),
  priest: guest(priest),
  mummy: guest(mummy),
  pharaoh: guest(pharaoh),
  luckyCat: guest(luckyCat),
  /** The one that pays diamonds. */
  jeweller: walker({
    ...cast.jogger,
    skin: '#c89ad6',
    top: { color: '#3b2154' },
    legs: { color: '#3b2154' },
    shoes: '#ff8af0',
    hatShade: false,
    wear: () => ({ hat: at([0, 14], jewelHat()) }),
  }),
} satisfies Record<string, Actor>;

/** `Zombie1`, `Zombie2` and so on. */
export const zombies: Readonly<Record<string, Actor>> = Object.fromEntries(
  Object.values(crowd).map((actor, i) => [`Zombie${i + 1}`, actor]),
);

import { mapPictures } from '../../../../games/gun-merge/tables/map-pictures';
import { at, type Svg } from '../../kit/draw';
import { props } from '../../kit/ground/props';
import type { Pictures } from '../../kit/sheet';
import * as things from './things';

/** What stands on each map, and how large it is drawn. */
const drawings: Readonly<Record<string, readonly [Svg, number]>> = {
  lawn_b1: [props.tree(), 1.02],
  lawn_b2: [props.bench(), 1.02],
  street_b1: [props.lamp(), 1],
  street_b2: [things.newsstand(), 0.94],
  desert_b1: [props.cactus(), 1],
  desert_b2: [things.boulders(), 1],
  graves_b1: [things.tombstone(), 1.12],
  graves_b2: [things.owlTree(), 0.98],
  beach_b1: [things.parasol(), 0.93],
  beach_b2: [things.sandcastle(), 0.9],
  snow_b1: [things.fir(true), 0.98],
  snow_b2: [things.snowman(), 0.9],
  fair_b1: [things.popcornCart(), 0.98],
  fair_b2: [things.horse(), 0.86],
};

/** Files of the tables, with the middle of the foot where the tables say. */
export const mapObjects: Pictures = Object.fromEntries(
  mapPictures.flatMap((map) =>
    (['b1', 'b2'] as const).map((kind) => {
      const { size, foot } = map[kind];
      const name = `${map.set}_${kind}`;
      const [svg, scale] = drawings[name]!;
      return [`map/${name}.png`, { svg: at([...foot, scale], svg), w: size[0], h: size[1] }];
    }),
  ),
);

import { frameAnimations } from '../../../games/plant-merge/battle/frame-animations';
import { bullets } from '../../tables/plant-merge/bullets';
import {
  at,
  type Color,
  cluster,
  ellipse,
  fade,
  flat,
  poly,
  ramp,
  rrect,
  type Svg,
  smooth,
  soft,
  spark,
  stroke,
  vol,
} from '../kit/draw';
import { hit, puff } from '../kit/fx';
import { props } from '../kit/ground/props';
import { centred, type Pictures, type Sheet } from '../kit/sheet';
import { icon } from '../kit/ui/icon';
import { interfacePictures } from '../kit/ui/interface';
import { bin, pinwheel } from '../kit/ui/marks';

/** One moment of an effect; `way` runs from 0 to 1. */
type Moment = (way: number, color: Color) => Svg;

const rise = (way: number): number => Math.sin(Math.min(1, way * 1.2) * Math.PI * 0.5);
const gone = (way: number): number => Math.max(0.1, 1 - way ** 3);

const splash: Moment = (way, color) => fade(gone(way), at(0, 0, 0.4 + 0.8 * rise(way), hit(color), way * 30));
const blast: Moment = (way, color) =>
  fade(
    gone(way),
    soft(0, 0, 60 * rise(way) + 8, 60 * rise(way) + 8, color, 0.9) +
      at(0, 0, 0.5 + 1.1 * rise(way), hit(color), way * 40),
  ) + (way > 0.4 ? fade(1 - way, at(0, -10 - way * 14, 1.4 * way, puff())) : '');
const hole: Moment = (way) => {
  const size = Math.sin(Math.PI * Math.min(0.95, way + 0.1));
  return at(
    0,
    0,
    size,
    soft(0, 0, 62, 70, '#7a4ae8', 0.9) +
      flat(ellipse(0, 0, 38, 46), '#2a1050') +
      stroke(ellipse(0, 0, 28, 34), '#a98aff', 5),
    way * 160,
  );
};
const bubble: Moment = (way) =>
  flat(ellipse(0, 0, 56, 68), '#8fe4ff', 'opacity=".28"') +
  stroke(ellipse(0, 0, 56, 68), '#c8f4ff', 5) +
  spark(-24 + way * 8, -34, 12);
const smoke: Moment = (way) =>
  [0, 1, 2]
    .map((i) =>
      fade(
        0.85 - ((way + i / 3) % 1) * 0.7,
        at((i - 1) * 16, -((way + i / 3) % 1) * 80, 0.6 + ((way + i / 3) % 1), puff()),
      ),
    )
    .join('');
const arrows =
  (up: boolean): Moment =>
  (way, color) =>
    [-24, 0, 24]
      .map((x, i) => {
        const y = ((way + i * 0.37) % 1) * 60 - 30;
        return fade(
          0.9,
          at(
            x,
            up ? -y : y,
            up ? 0.7 : -0.7,
            flat(
              poly('0 -16, 14 2, 5 2, 5 16, -5 16, -5 2, -14 2'),
              color,
              'stroke="#3b1a36" stroke-width="4" paint-order="stroke"',
            ),
          ),
        );
      })
      .join('');
const ice: Moment = (way) =>
  at(
    0,
    0,
    0.5 + 0.5 * rise(way),
    fade(
      0.7,
      vol(smooth('-48 50 .2, -54 -10 .3, -30 -56 .2, 6 -66 .2, 44 -44 .2, 54 10 .3, 46 50 .2'), '#a8e6ff', {
        soft: 12,
      }),
    ),
    0,
  );
const orb: Moment = (way, color) =>
  soft(0, 0, 20 + 40 * way, 20 + 40 * way, color, 0.9) + flat(ellipse(0, 0, 6 + 14 * way), '#ffffff');
const leaves: Moment = (way, color) =>
  Array.from({ length: 8 }, (_, i) =>
    at(0, 0, 1, at(0, -92, 1, vol(smooth('-9 0, 0 -22 .1, 9 0, 0 14 .1'), color, { soft: 3 }), 60), i * 45 + way * 45),
  ).join('') + stroke(ellipse(0, 0, 104), color, 5, 'opacity=".5"');
const arrow: Moment = (way) =>
  fade(
    gone(way),
    at(
      0,
      -way * 50,
      0.9,
      flat(
        poly('0 -34, 22 -6, 9 -6, 9 0, -9 0, -9 -6, -22 -6'),
        '#8cf06a',
        'stroke="#1f5a2a" stroke-width="5" paint-order="stroke"',
      ),
    ),
  );
const rock: Moment = (way) =>
  at(
    0,
    -30,
    1,
    flat(
      smooth('-34 10, -20 -60, 0 -92 .1, 20 -64, 34 10, 0 30'),
      way % 0.5 < 0.25 ? '#ff9a2e' : '#ffb84a',
      'opacity=".9"',
    ),
  ) + vol(smooth('-34 -6, -18 -32, 14 -34, 34 -10, 28 22, 0 34, -28 22'), '#8a6a7a', { soft: 8 });
const notes: Moment = (way, color) =>
  fade(gone(way), at(0, -way * 30, 1, flat(ellipse(-8, 10, 9, 7), color) + stroke('M0 10V-22L18 -16', color, 5)));

/** Which effect looks how. All others are splashes. */
const moments: Readonly<Record<string, readonly [Moment, Color]>> = {
  heidong: [hole, '#7a4ae8'],
  hudun: [bubble, '#8fe4ff'],
  MotoSmoke: [smoke, '#ffffff'],
  qianghua: [arrows(true), '#ffe14a'],
  jiansuice: [arrows(false), '#7ac8ff'],
  iceEffect: [ice, '#a8e6ff'],
  juqi: [orb, '#ffe66a'],
  fq: [leaves, '#8fd05a'],
  db: [arrow, '#8cf06a'],
  starRock: [rock, '#ff8a1f'],
  starRockBoom: [blast, '#ff7a2a'],
  yinfu: [notes, '#ff7ad0'],
  jiansu: [splash, '#9ae0ff'],
  bingqiling: [blast, '#ffc0e0'],
};
const palette: readonly Color[] = [
  '#ff8a1f',
  '#8cdc4a',
  '#ffd23f',
  '#ff5a7a',
  '#c98aff',
  '#5ad0ff',
  '#ff9ac0',
  '#a0d84a',
];

const effects: Record<string, Pictures[string]> = {};
const named = new Set(bullets().flatMap(({ effect_Hit, pic }) => [effect_Hit, pic]));
[...frameAnimations].forEach(([name, { skins }], index) => {
  // Effects that nothing shows need no pictures.
  if (!moments[name] && !named.has(name)) return;
  const burst = /baozha|guozhi|baocai|pingguo|yumi/.test(name);
  const [moment, color] = moments[name] ?? [burst ? blast : splash, palette[index % palette.length]!];
  const size = name === 'fq' ? 240 : moment === splash ? 110 : 180;
  skins.forEach((skin, frame) => {
    effects[skin] = centred(moment(frame / skins.length, color), size);
  });
});

const bed = (earth: Color): Svg =>
  flat(ellipse(0, 4, 47, 21), ramp(earth).deep) +
  flat(ellipse(0, 0, 46, 20), earth) +
  flat(ellipse(0, -1, 37, 14), ramp(earth).dark);

const pot =
  vol(smooth('-34 -44 .3, 34 -44 .3, 24 4 .4, -24 4 .4'), '#e87a4a', { soft: 9 }) +
  vol(rrect(-40, -58, 80, 18, 8), '#ff9a5a', { soft: 5 });

/** Of the pieces that all games share, those that this one shows. */
const shared =
  /^(ui\/(button-(green|gold|blue|grey|video|quiet|close|violet)|panel|ribbon|counter|bar|fill-(red|green|gold|blue)|fill-small-green|toast|speech|dark|dot|hand|rays|badge|token|row|bubble|well|toggle|tag-free)|icon\/(coin|diamond|lock|skull|sound|snow|fire|lightning|gift|heart|shield))/;

const own: Pictures = {
  'main/shamo_enclosure': centred(bed('#a9683c'), 104, 56),
  'main/dushi_enclosure': centred(bed('#7a7488'), 104, 56),
  'main/twin': centred(soft(0, -14, 70, 62, '#fff6a0', 0.95) + stroke(ellipse(0, 0, 48, 22), '#fff6a0', 6), 150),
  'main/zhalan': at(0, 0, 1.14, props.fence(24)),
  'main/bin': centred(at(0, 30, 0.9, bin()), 76),
  'main/vupra_icon_1': centred(icon('snowflake', 56), 64),
  'main/vupra_icon_6': centred(icon('comet', 56), 64),
  'main/vupra_icon_4': centred(icon('high-voltage', 56), 64),
  'main/box': centred(soft(0, 0, 60, 60, '#fff2a0', 0.9) + icon('wrapped-gift', 76), 130),
  'main/pot': at(0, 0, 0.8, pot + at(0, -78, 1, icon('red-question-mark', 46))),
  'main/beam': {
    svg: flat(rrect(0, 0, 46, 64, 0), '#fff6b0', 'opacity=".75"') + flat(rrect(12, 0, 22, 64, 0), '#ffffff'),
    w: 46,
    h: 64,
    anchor: [0.5, 1],
  },
  'main/reticle': centred(
    stroke(ellipse(0, 0, 30), '#ff4a5a', 7) + stroke('M-44 0H-18M18 0H44M0 -44V-18M0 18V44', '#ff4a5a', 7),
    100,
  ),
  'main/bingqilin': centred(icon('ice-cream', 56), 64),
  'main/wheel': centred(pinwheel(58), 64),
  'plant/vupra_icon_tsbji1': centred(icon('flexed-biceps', 40), 48),
  'plant/vupra_icon_tsbji2': centred(icon('high-voltage', 40), 48),
  'plant/vupra_icon_tsbji3': centred(icon('snowflake', 40), 48),
  'plant/vupra_icon_tsbji4': centred(icon('skull', 40), 48),
  'plant/vupra_icon_tsbji5': centred(icon('bullseye', 40), 48),
  'plant/jianci': centred(vol(poly('0 -40, 7 30, 0 22, -7 30'), '#8fd05a', { soft: 4 }), 84),
  'plant/caiye': centred(
    cluster([ellipse(-9, 4, 14, 18), ellipse(9, 4, 14, 18), ellipse(0, -8, 14, 16)], '#8fdc5a', { soft: 5 }),
    64,
  ),
  'plant/dianbo': centred(
    soft(0, 0, 26, 26, '#ffb04a', 0.9) + stroke(ellipse(0, 0, 16), '#fff2a0', 5) + flat(ellipse(0, 0, 7), '#ffffff'),
    64,
  ),
};

export default {
  pictures: {
    ...Object.fromEntries(Object.entries(interfacePictures).filter(([name]) => shared.test(name))),
    ...own,
    ...effects,
  },
  scale: 1.15,
} satisfies Sheet;

import type { Clip, Key } from '#engine/figures/clip';
import type { ClipLabel } from '#engine/time/play-head';
import type { BodyBone } from './parts';

/** One track reads 'time degrees dx dy, …'; times run from 0 to 1 over the clip. */
type Tracks<Bone extends string> = Readonly<Partial<Record<Bone | 'hip', string>>>;

const keys = (text: string): Key[] =>
  text.split(',').map((key) => {
    const [time, degrees, ...more] = key.trim().split(/\s+/).map(Number);
    if (time === undefined || degrees === undefined || Number.isNaN(time + degrees))
      throw new Error(`Not a key: "${key}"`);
    return [time, degrees, ...more] as unknown as Key;
  });

/** Keyframes as text, for figures with these bones. Labels are given in milliseconds. */
export const clip = <Bone extends string = BodyBone>(
  ms: number,
  tracks: Tracks<Bone>,
  { loop, labels }: { loop?: boolean; labels?: Readonly<Record<string, number>> } = {},
): Clip => {
  const list: ClipLabel[] = Object.entries(labels ?? {}).map(([name, at]) => ({ at, name }));
  return {
    ms,
    ...(loop && { loop }),
    ...(list.length > 0 && { labels: list }),
    tracks: Object.fromEntries(
      Object.entries<string | undefined>(tracks).map(([bone, text]) => [bone, keys(text ?? '')]),
    ),
  };
};

/**
 * Clips for all figures on two legs that look to the left.
 * Legs and arms: plus is forward. Head and torso: plus is backward. Knee (foot bone): minus is bent.
 */
export const clips = {
  /** Breathing, slack arms. */
  idle: clip(
    1600,
    {
      torso: '0 -5, .5 -8',
      head: '.1 6, .6 2',
      jaw: '0 0 0 1, .5 3 0 4',
      armB: '0 34, .5 40',
      foreB: '0 18, .5 24',
      armF: '.1 14, .6 20',
      foreF: '.1 22, .6 28',
      legB: '0 14',
      legF: '0 -12',
      footB: '0 -14',
      footF: '0 12',
      hip: '0 0 0 0, .5 0 0 1.5',
    },
    { loop: true },
  ),
  /** The near leg steps, the far one drags behind: uneven times make the limp. */
  walk: clip(
    1100,
    {
      legF: '0 36, .25 4, .5 -30, .7 6, .86 42',
      footF: '0 -30, .1 -36, .25 -4, .5 8, .68 -58, .86 -34',
      legB: '0 -32, .12 -26, .32 14, .46 32, .75 0',
      footB: '0 16, .2 -24, .46 -30, .75 0',
      torso: '0 -12, .25 -5, .5 -9, .75 -3',
      head: '.08 12, .33 2, .58 9, .83 -1',
      jaw: '.05 0 0 1, .3 5 0 6, .6 0 0 2, .85 4 0 5',
      armB: '.05 84, .55 70',
      foreB: '.15 -4, .65 14',
      armF: '.1 56, .6 74',
      foreF: '.2 22, .7 4',
      hat: '.1 -2, .35 3, .6 -2, .85 3',
    },
    { loop: true },
  ),
  /** Leans back with one arm behind the body, then throws both forward. The blow lands at 0.48. */
  attack: clip(700, {
    torso: '0 -6, .3 10, .48 -24, .62 -20, 1 -6',
    head: '0 4, .3 12, .5 8, 1 4',
    jaw: '0 0 0 1, .3 8 0 9, .5 0 0 0, 1 0 0 1',
    armB: '0 60, .3 118, .46 74, .62 70, 1 60',
    foreB: '0 10, .3 44, .48 -14, 1 10',
    armF: '0 50, .3 -64, .46 96, .62 88, 1 50',
    foreF: '0 16, .3 70, .5 -10, 1 16',
    legB: '0 14, .3 6, .48 34, 1 14',
    footB: '0 -14, .3 -6, .48 -34, 1 -14',
    legF: '0 -12, .3 -6, .48 -32, 1 -12',
    footF: '0 12, .3 6, .48 14, 1 12',
    hip: '0 0 0 0, .3 0 6 0, .48 0 -12 0, 1 0 0 0',
  }),
  /** Knocked back, falls, bounces once; the hat flies off. */
  dead: clip(900, {
    hip: '0 0 0 0, .2 14 4 -6, .55 80 -6 34, .68 72 -4 28, .82 84 -4 36, 1 84 -4 36',
    torso: '0 -6, .2 14, .55 4, 1 4',
    head: '0 4, .2 -18, .55 16, .7 -2, 1 10',
    jaw: '0 0 0 1, .2 10 0 10, 1 6 0 7',
    armB: '0 60, .2 96, .55 120, .75 70, 1 84',
    foreB: '0 10, .2 30, 1 10',
    armF: '0 50, .2 -40, .55 -96, .75 -60, 1 -70',
    foreF: '0 16, .2 40, 1 12',
    legB: '0 0, .2 30, .55 16, .7 30, 1 8',
    footB: '0 0, .2 -30, 1 -12',
    legF: '0 0, .2 12, .55 -6, 1 -14',
    footF: '0 0, .2 -34, 1 -4',
    hat: '0 0, .2 -14 2 -12, .5 30 10 -26, 1 34 12 -18',
  }),
} satisfies Record<string, Clip>;

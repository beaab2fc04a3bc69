/*
 * Lays out one prize cell of the wheel: a background, the light, a picture, two badges and a
 * caption. It has no logic; the wheel fills in picture and caption, reveals a badge by its id and
 * moves the light by switching `icursor`.
 */
import { component } from '#engine/layout/component';
import { fill } from '../../pages/pieces';

/**
 * Both badges share one box and start hidden, so no more than one should be revealed. The literal
 * type of `id` is kept so that parts can be reached by name.
 */
const badge = <const I extends string>(id: I, text: string, colour: string) =>
  ({
    k: 'txt',
    id,
    text,
    size: 30,
    fill: colour,
    align: 'left',
    hidden: true,
    box: { l: 10, t: 4, w: 80, h: 40 },
  }) as const;

/** One cell of the ring. The light stands on one of them. */
export class UIBoxIcon extends component({
  size: [150, 150],
  root: [
    { k: 'img', src: 'ui/cell-teal', ghost: true, box: fill },
    { k: 'img', id: 'icursor', src: 'ui/cell-gold', ghost: true, hidden: true, box: { l: -8, r: -8, t: -8, b: -8 } },
    { k: 'img', id: 'icon', whole: 'middle', ghost: true, box: { cx: 0, t: 16, w: 104, h: 88 } },
    badge('iEpic', '史诗', '#ffb13d'),
    badge('iRare', '稀有', '#d58bff'),
    { k: 'txt', id: 'lDesc', size: 26, face: 'plain', box: { l: 6, r: 6, b: 10, h: 36 } },
  ],
}) {}

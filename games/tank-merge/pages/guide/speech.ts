import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { fill, print, small } from '../pieces';
import { portrait } from '../portrait';

/** The plant that speaks. */
const SPEAKER = 2;

const SIZE = [626, 196] as const;

/** What a friendly plant says, and a cross that ends the lessons. */
export class Speech extends component({
  size: SIZE,
  root: [
    { k: 'img', src: 'ui/speech', ghost: true, box: { l: 0, r: 0, t: 20, b: 0 } },
    { k: 'fig', id: 'speaker', scale: 1.3, box: { l: 8, b: 34, w: 150, h: 0 } },
    { ...print, id: 'lDesc', size: 36, wrap: true, box: { l: 166, r: 34, t: 44, b: 30 } },
    small({ r: -22, t: -14, w: 76, h: 76 }, { k: 'btn', id: 'skipGuide', skin: 'close', box: fill }),
  ],
}) {}

/** More than this fills no line. */
const LINE = 11;

/** Two lines of about the same length, parted behind the comma where there is one. */
function inLines(text: string): string {
  if (text.length <= LINE) return text;
  const comma = text.search(/[,，]/) + 1;
  const end = comma || Math.ceil(text.length / 2);
  return `${text.slice(0, end)}\n${text.slice(end)}`;
}

export function speech(engine: Engine, text: string, skip: (() => void) | undefined): Speech {
  const made = new Speech(engine);
  made.fit(...SIZE);
  made.lDesc.text = inLines(text);
  made.speaker.figure = portrait(engine, SPEAKER);
  made.skipGuide.visible = skip !== undefined;
  if (skip) made.skipGuide.onTap(skip);
  return made;
}

import type { Track } from './sound-list';

/** A piece of a track, in seconds of its file. */
export interface Stretch {
  readonly from: number;
  readonly seconds: number;
}

/** The sections of a track in one order, then in the next and so on: minutes pass before it repeats itself. */
export function* stroll({ start, seconds, sections, orders }: Track, first: number): Generator<Stretch, never> {
  for (let round = first; ; round++)
    for (const name of orders[round % orders.length]!) {
      const index = sections.findIndex((section) => section.name === name);
      const { at } = sections[index]!;
      yield { from: start + at, seconds: (sections[index + 1]?.at ?? seconds) - at };
    }
}

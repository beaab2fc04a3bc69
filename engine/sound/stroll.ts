import type { Track } from './sound-list';

/** A piece of a track, in seconds of its file. */
export interface Stretch {
  readonly from: number;
  readonly seconds: number;
}

/** The sections of a track in its first order, then in the second and so on: minutes pass before it repeats itself. */
export function* stroll({ start, seconds, sections, orders }: Track): Generator<Stretch, never> {
  for (let round = 0; ; round = (round + 1) % orders.length)
    for (const name of orders[round]!) {
      const index = sections.findIndex((section) => section.name === name);
      const { at } = sections[index]!;
      yield { from: start + at, seconds: (sections[index + 1]?.at ?? seconds) - at };
    }
}

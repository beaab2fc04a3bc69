import type { Loop } from '../play/ensemble';
import { filter } from '../signal/filter';
import { integrated } from '../signal/loudness';
import { both, rate, type Stereo } from '../signal/track';

/** About what a phone's small speaker lets through. */
export const phone = (sound: Stereo): Stereo =>
  both(sound, (track) => filter(filter(track.slice(), 'high', 350), 'low', 9000));

export interface Balance {
  readonly section: string;
  /** Loudness of each part that is heard, in LUFS. */
  readonly levels: Readonly<Record<string, number>>;
}

/** How loud the parts of each section are beside each other on a phone. */
export function balance({ parts, sections, seconds }: Loop): Balance[] {
  const heard = Object.entries(parts).map(([name, sound]) => [name, phone(sound)] as const);
  return sections.map(({ name: section, at }, i) => {
    const from = Math.round(at * rate);
    const to = Math.round((sections[i + 1]?.at ?? seconds) * rate);
    const levels = heard.map(([name, sound]) => [name, integrated(both(sound, (t) => t.slice(from, to)))] as const);
    return { section, levels: Object.fromEntries(levels.filter(([, level]) => level > -60)) };
  });
}

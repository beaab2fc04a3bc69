import { gain } from './mixer';
import type { How, Playing } from './sound';
import { CLICK_AT, type Effect } from './sound-list';

/** The same sound twice in one moment is only louder. */
const APART = [0.04, 0.04] as const;
/** A play that comes this soon after the last one climbs on. */
const ROW = 1.2;
/** Semitones by which a play is moved at most, so that none is like the other. */
const LOOSE = 0.2;

class Voice implements Playing {
  over = false;

  constructor(
    private readonly context: BaseAudioContext,
    private readonly source: AudioBufferSourceNode,
    private readonly level: GainNode,
    /** How loud the player wants this copy. */
    private readonly full: number,
    private share: number,
    ended: () => void,
  ) {
    source.onended = () => {
      this.over = true;
      level.disconnect();
      ended();
    };
  }

  get volume(): number {
    return this.share;
  }

  set volume(share: number) {
    this.share = share;
    this.level.gain.setTargetAtTime(this.full * share, this.context.currentTime, 0.02);
  }

  stop(): void {
    if (this.over) return;
    this.over = true;
    const { currentTime: now } = this.context;
    this.level.gain.cancelScheduledValues(now);
    this.level.gain.setTargetAtTime(0, now, 0.02);
    this.source.stop(now + 0.12);
  }
}

/** One effect with all its takes. */
class Shelf {
  private take = -1;
  private rung = 0;
  private last = Number.NEGATIVE_INFINITY;
  /** Seconds after the last play in which no other begins. */
  private gap = 0;

  constructor(readonly effect: Effect) {}

  /** What comes next, or nothing when the last play has only just begun. */
  next(now: number): { readonly take: number; readonly steps: number; readonly level: number } | undefined {
    const since = now - this.last;
    if (since < this.gap) return undefined;
    this.last = now;
    const { takes, climb = [0], apart: [least, most] = APART } = this.effect;
    this.gap = least + Math.random() * (most - least);
    // Never the same take twice running.
    const others = takes.length - 1;
    this.take = others > 0 ? (this.take + 1 + Math.floor(Math.random() * others)) % takes.length : 0;
    // A row that is longer than the climb goes round and round in its upper half.
    this.rung = since > ROW ? 0 : this.rung + 1;
    if (this.rung === climb.length) this.rung = Math.floor(climb.length / 2);
    const loose = this.effect.loose ? LOOSE : 0;
    return {
      take: this.take,
      steps: climb[this.rung]! + (Math.random() * 2 - 1) * loose,
      // Rapid fire tires the ear: it gets softer.
      level: (this.effect.gain ?? 1) * (this.effect.solo ? 1 : 0.65 + 0.35 * Math.min(1, since / 0.3)),
    };
  }
}

/** Plays effects out of one decoded file. */
export class EffectsPlayer {
  private readonly shelves: ReadonlyMap<string, Shelf>;
  private readonly playing = new Map<Voice, string>();
  /** Silence that the decoder has put before the sound; the click in the file tells it. */
  private readonly padding: number;

  constructor(
    private readonly context: BaseAudioContext,
    effects: Readonly<Record<string, Effect>>,
    private readonly buffer: AudioBuffer,
    private readonly out: AudioNode,
  ) {
    this.shelves = new Map(Object.entries(effects).map(([name, effect]) => [name, new Shelf(effect)]));
    const click = buffer.getChannelData(0).findIndex((value) => value > 0.25);
    this.padding = click / buffer.sampleRate - CLICK_AT;
  }

  effect(name: string): Effect | undefined {
    return this.shelves.get(name)?.effect;
  }

  play(name: string, { volume = 1, steps = 0, rate = 1, loop = false }: How): Voice | undefined {
    const shelf = this.shelves.get(name);
    const next = shelf?.next(this.context.currentTime);
    if (!shelf || !next) return undefined;
    const [start, seconds] = shelf.effect.takes[next.take]!;
    const source = this.context.createBufferSource();
    source.buffer = this.buffer;
    source.playbackRate.value = rate * 2 ** ((steps + next.steps) / 12);
    const level = gain(this.context, next.level * volume);
    source.connect(level).connect(this.out);
    const from = start + this.padding;
    if (loop) {
      source.loop = true;
      source.loopStart = from;
      source.loopEnd = from + seconds;
      source.start(0, from);
    } else source.start(0, from, seconds);
    const voice = new Voice(this.context, source, level, next.level, volume, () => this.playing.delete(voice));
    this.playing.set(voice, name);
    return voice;
  }

  stop(name?: string): void {
    for (const [voice, own] of this.playing) if (name === undefined || name === own) voice.stop();
  }
}

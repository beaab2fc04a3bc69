import { Signal } from '../signal';
import { CLOSE } from './step';

/** Something that happens at a certain moment of a clip: the shot leaves, a foot lands. */
export interface ClipLabel {
  /** Milliseconds since the clip's start. */
  readonly at: number;
  readonly name: string;
}

/** What a play head needs to know of a clip. */
export interface Timeline {
  readonly ms: number;
  /** Goes on for ever unless asked otherwise. */
  readonly loop?: boolean;
  /** In order of time. */
  readonly labels?: readonly ClipLabel[];
}

/** Stands in for a clip that does not exist, so that no caller waits for its end for ever. */
const PAUSE: Timeline = { ms: 500 };

export interface PlayOptions {
  /** Otherwise as the clip has it. */
  loop?: boolean;
  /** Milliseconds into the clip. */
  from?: number;
  /** Starts anew, even when this clip is running already. */
  again?: boolean;
}

/** The clock of a figure's clips. It draws nothing, so rules can rely on it anywhere. */
export class PlayHead {
  /** 1 as drawn, 0.5 half as fast, 0 frozen. */
  rate = 1;
  /** A clip that plays once has come to its end. One that was replaced never reports it. */
  readonly ended = new Signal<[clip: string]>();
  /** A label was passed: exactly once a pass, however long the steps are. */
  readonly labelled = new Signal<[label: string, clip: string]>();

  private names: readonly string[];
  private asked: [clip: string | number, options: PlayOptions] | undefined;
  private current: Timeline = PAUSE;
  private name = '';
  private time = 0;
  private loop = false;
  private running = false;
  /** The label that comes next in this pass. */
  private next = 0;
  /** Counts what was started, so that a step notices when a listener has changed the clip. */
  private run = 0;

  constructor(private clips: Readonly<Record<string, Timeline>>) {
    this.names = Object.keys(clips);
  }

  /** Gets other clips, and begins the present one anew. A loop that it didn't know until now has only seemed to end. */
  learn(clips: Readonly<Record<string, Timeline>>): void {
    this.clips = clips;
    this.names = Object.keys(clips);
    if (!this.asked) return;
    const [clip, options] = this.asked;
    const isLoop = options.loop ?? clips[this.nameOf(clip)]?.loop;
    if (this.running || isLoop) this.play(clip, { ...options, again: true });
  }

  /** The clip that was played last, '' before the first. */
  get clip(): string {
    return this.name;
  }

  get playing(): boolean {
    return this.running;
  }

  /** Milliseconds since the start of this pass. */
  get ms(): number {
    return this.time;
  }

  /** How much of this pass is over, from 0 to 1. */
  get way(): number {
    return Math.min(1, this.time / Math.max(1, this.current.ms));
  }

  /** The whole length of a clip, or of the one that was played last. */
  lengthOf(clip: string | number = this.name): number {
    return this.clips[this.nameOf(clip)]?.ms ?? PAUSE.ms;
  }

  /** Asking for the clip that runs already changes nothing. Returns whether the clip was started. */
  play(clip: string | number, options: PlayOptions = {}): boolean {
    const { loop, from = 0, again = false } = options;
    const name = this.nameOf(clip);
    if (this.running && name === this.name && !again) return false;
    this.asked = [clip, options];
    this.name = name;
    this.current = this.clips[name] ?? PAUSE;
    this.loop = loop ?? this.current.loop ?? false;
    this.time = from;
    this.running = true;
    this.run++;
    const { labels = [] } = this.current;
    this.next = 0;
    while (this.next < labels.length && labels[this.next]!.at < from) this.next++;
    return true;
  }

  step(ms: number): void {
    if (!this.running || this.rate <= 0) return;
    const { run, current } = this;
    const length = Math.max(1, current.ms);
    this.time += ms * this.rate;
    // A long step may go round several times.
    while (this.time >= length - CLOSE) {
      this.passLabels(Number.POSITIVE_INFINITY);
      if (run !== this.run) return;
      if (!this.loop) {
        this.time = length;
        this.running = false;
        this.ended.send(this.name);
        return;
      }
      this.time = Math.max(0, this.time - length);
      this.next = 0;
    }
    this.passLabels(this.time);
  }

  private passLabels(until: number): void {
    const { run } = this;
    const { labels } = this.current;
    if (!labels) return;
    while (run === this.run && this.next < labels.length && labels[this.next]!.at <= until + CLOSE) {
      const label = labels[this.next++]!;
      this.labelled.send(label.name, this.name);
    }
  }

  private nameOf(clip: string | number): string {
    return typeof clip === 'string' ? clip : (this.names[clip] ?? '');
  }
}

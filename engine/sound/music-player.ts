import { gain } from './mixer';
import type { Track } from './sound-list';
import { type Stretch, stroll } from './stroll';

/** Sections are joined just before their first beat, while only the last echo sounds. */
const EARLY = 0.02;
const JOINT = 0.012;
/** How far ahead stretches are handed to the browser: more than a slow timer can be late. */
const AHEAD = 15;
const CHECK_MS = 4000;

interface Handed extends Stretch {
  /** When it begins, on the context's clock. */
  readonly time: number;
}

/** Plays one track, stretch after stretch, and knows its place. */
export class MusicPlayer {
  private readonly coming: Generator<Stretch, never>;
  /** What a pause has cut off, to be played first. */
  private left: Stretch[] = [];
  /** What the browser has, from the stretch that sounds now on. */
  private handed: Handed[] = [];
  private sources = new Set<AudioBufferSourceNode>();
  private calm: GainNode;
  private tense: GainNode;
  private tenseBuffer: AudioBuffer | undefined;
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly context: BaseAudioContext,
    track: Track,
    private readonly buffer: AudioBuffer,
    private readonly out: AudioNode,
    private share = 0,
    /** With which of the track's orders to begin. */
    order = 0,
  ) {
    this.coming = stroll(track, order);
    [this.calm, this.tense] = this.open();
  }

  /** How much is heard of the layer for tense moments. */
  set tension(share: number) {
    this.share = share;
    this.tense.gain.setTargetAtTime(share, this.context.currentTime, 0.5);
  }

  /** The track doesn't begin at full strength. */
  rise(seconds: number): void {
    const { currentTime } = this.context;
    this.calm.gain.setValueAtTime(0, currentTime);
    this.calm.gain.linearRampToValueAtTime(1, currentTime + seconds);
  }

  get hasTense(): boolean {
    return this.tenseBuffer !== undefined;
  }

  /** Adds the layer for tense moments, in time with what sounds already. */
  addTense(buffer: AudioBuffer): void {
    this.tenseBuffer = buffer;
    if (this.timer === undefined) return;
    const time = this.context.currentTime + 0.05;
    this.cut(time, JOINT);
    this.handOut(time);
  }

  /** What the browser has of the layer fades with the tension; no more of it follows. */
  removeTense(): void {
    this.tenseBuffer = undefined;
  }

  /** Goes on where it was paused. */
  play(): void {
    if (this.timer !== undefined) return;
    this.handOut(this.context.currentTime + 0.03);
    this.timer = setInterval(() => this.handOut(), CHECK_MS);
  }

  /** Fades out and keeps the place. */
  pause(): void {
    if (this.timer === undefined) return;
    clearInterval(this.timer);
    this.timer = undefined;
    this.cut(this.context.currentTime, 0.15);
  }

  /** Ends what the browser has at this time, and remembers the rest. */
  private cut(time: number, fade: number): void {
    const [current, ...later] = this.handed.filter((each) => each.time + each.seconds > time);
    if (current) {
      const gone = Math.max(0, time - current.time);
      this.left.unshift({ from: current.from + gone, seconds: current.seconds - gone }, ...later);
    }
    this.handed = [];
    this.calm.gain.setValueAtTime(1, time);
    this.calm.gain.linearRampToValueAtTime(0, time + fade);
    for (const source of this.sources) source.stop(time + fade);
    this.sources = new Set();
    [this.calm, this.tense] = this.open();
  }

  /** Fresh ways out, since the old ones still fade. */
  private open(): [calm: GainNode, tense: GainNode] {
    const calm = gain(this.context, 1);
    const tense = gain(this.context, this.share);
    calm.connect(this.out);
    tense.connect(calm);
    return [calm, tense];
  }

  private handOut(begin = 0): void {
    const { currentTime: now } = this.context;
    this.handed = this.handed.filter(({ time, seconds }) => time + seconds > now);
    const last = this.handed.at(-1);
    let time = last ? last.time + last.seconds : Math.max(begin, now);
    while (time < now + AHEAD) {
      const stretch = this.left.shift() ?? this.coming.next().value;
      this.handed.push({ ...stretch, time });
      this.start(this.buffer, this.calm, stretch, time);
      if (this.tenseBuffer) this.start(this.tenseBuffer, this.tense, stretch, time);
      time += stretch.seconds;
    }
  }

  private start(buffer: AudioBuffer, out: AudioNode, { from, seconds }: Stretch, time: number): void {
    const source = this.context.createBufferSource();
    const joint = gain(this.context, 0);
    source.buffer = buffer;
    source.connect(joint).connect(out);
    joint.gain.setValueAtTime(0, time);
    joint.gain.linearRampToValueAtTime(1, time + JOINT);
    joint.gain.setValueAtTime(1, time + seconds);
    joint.gain.linearRampToValueAtTime(0, time + seconds + JOINT);
    source.start(time, from - EARLY);
    source.stop(time + seconds + JOINT);
    this.sources.add(source);
    source.onended = () => {
      this.sources.delete(source);
      joint.disconnect();
    };
  }
}

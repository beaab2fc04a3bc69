/** Music lies under the effects. */
const MUSIC_LEVEL = 0.52;
/** What is left of the music while an effect plays a melody of its own. */
const HUSHED = 0.08;

/** Where everything that is heard comes together. */
export class Mixer {
  readonly effects: AudioNode;
  readonly music: AudioNode;
  private readonly hush: GainNode;

  constructor(private readonly context: BaseAudioContext) {
    // Many sounds at once may add up to more than a speaker takes: round that off.
    const guard = context.createDynamicsCompressor();
    guard.threshold.value = -6;
    guard.knee.value = 6;
    guard.ratio.value = 12;
    guard.attack.value = 0.002;
    guard.release.value = 0.12;
    // The guard also makes everything 2 dB louder: take that back.
    const effects = gain(context, 0.78);
    guard.connect(effects).connect(context.destination);

    this.effects = gain(context, 1);
    this.effects.connect(guard);
    this.music = gain(context, MUSIC_LEVEL);
    this.hush = gain(context, 1);
    this.music.connect(smooth(context)).connect(this.hush);
    widen(context, this.hush).connect(guard);
  }

  /** Turns the music down for so many seconds. */
  makeRoom(seconds: number): void {
    const { currentTime: now } = this.context;
    const { gain } = this.hush;
    gain.cancelScheduledValues(now);
    gain.setTargetAtTime(HUSHED, now, 0.06);
    gain.setTargetAtTime(1, now + seconds, 0.5);
  }
}

export function gain(context: BaseAudioContext, level: number): GainNode {
  const node = context.createGain();
  node.gain.value = level;
  return node;
}

/**
 * Browsers draw straight lines between the samples of slower music. That dulls its highs and mirrors them above 12 kHz;
 * this gives the first back and takes the second away.
 */
function smooth(context: BaseAudioContext): BiquadFilterNode {
  const low = context.createBiquadFilter();
  low.type = 'lowpass';
  low.frequency.value = 10500;
  low.Q.value = 3;
  return low;
}

/** Our music is mono. This makes it wide on headphones, and leaves it untouched where both sides meet again. */
function widen(context: BaseAudioContext, input: AudioNode): AudioNode {
  const late = context.createDelay(0.02);
  late.delayTime.value = 0.013;
  const high = context.createBiquadFilter();
  high.type = 'highpass';
  high.frequency.value = 400;
  const sides = context.createChannelMerger(2);
  input.connect(late).connect(high);
  for (const [side, level] of [0.4, -0.4].entries()) {
    input.connect(sides, 0, side);
    high.connect(gain(context, level)).connect(sides, 0, side);
  }
  return sides;
}

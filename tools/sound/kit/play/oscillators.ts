/*
 * Generates raw tones and noise sample by sample, before any envelope. Tones add up a phase in
 * cycles, so a gliding pitch never makes the wave jump; noise is built from random draws alone.
 * Both take the caller's generator, and the number of draws they make shifts whatever is drawn
 * after them.
 */
import { rate, type Track } from '../signal/track';
import type { Noise, Tone } from '../write/recipe';
import { follow } from './curve';

/** Rounds the corners of saws and squares, which would whistle otherwise. */
function corner(phase: number, step: number): number {
  // Spreads each jump over the sample before and after it. With a step of 0.01, phase 0.005 gives
  // -0.25, which lifts a saw from -0.99 to -0.74.
  if (phase < step) return 2 * (phase / step) - (phase / step) ** 2 - 1;
  if (phase > 1 - step) return ((phase - 1) / step) ** 2 + 2 * ((phase - 1) / step) + 1;
  return 0;
}

function wave(kind: Tone['tone'], phase: number, step: number): number {
  // Partials use the unwrapped phase: a ratio such as 2.5 would jump at each wrap.
  if (typeof kind !== 'string')
    return kind.reduce((sum, [ratio, level]) => sum + level * Math.sin(2 * Math.PI * phase * ratio), 0);
  const p = phase - Math.floor(phase);
  switch (kind) {
    case 'sine':
      return Math.sin(2 * Math.PI * p);
    case 'triangle':
      return 1 - 4 * Math.abs(p - 0.5);
    case 'saw':
      return 2 * p - 1 - corner(p, step);
    case 'square':
      return (p < 0.5 ? 1 : -1) + corner(p, step) - corner((p + 0.5) % 1, step);
  }
}

export function playTone({ tone, pitch, fm, spread }: Tone, length: number, random: () => number): Track {
  const out = new Float32Array(Math.ceil(length * rate));
  const pitchAt = follow(pitch, length);
  const depthAt = follow(fm?.depth ?? 0, length);
  const copies = spread ? [-1, -0.3, 0.4, 1] : [0];
  for (const copy of copies) {
    const tune = 2 ** ((copy * (spread ?? 0)) / 1200);
    // Copies start at random phases so that they don't begin in step; a single copy starts at 0
    // and draws nothing.
    let phase = copies.length > 1 ? random() : 0;
    let other = 0;
    for (let i = 0; i < out.length; i++) {
      const step = (pitchAt(i / rate) * tune) / rate;
      other += step * (fm?.ratio ?? 0);
      phase += step;
      // Depth is in radians, phase in cycles, hence the division.
      const bent = phase + (depthAt(i / rate) * Math.sin(2 * Math.PI * other)) / (2 * Math.PI);
      out[i]! += wave(tone, bent, step) / copies.length;
    }
  }
  return out;
}

export function playNoise({ noise, grains = 80 }: Noise, length: number, random: () => number): Track {
  const out = new Float32Array(Math.ceil(length * rate));
  if (noise === 'white') return out.map(() => random() * 2 - 1);
  if (noise === 'pink') {
    let a = 0;
    let b = 0;
    let c = 0;
    return out.map(() => {
      const white = random() * 2 - 1;
      a = 0.99765 * a + white * 0.099046;
      b = 0.963 * b + white * 0.2965164;
      c = 0.57 * c + white * 1.0526913;
      return (a + b + c + white * 0.1848) / 3;
    });
  }
  const grainsAt = follow(grains, length);
  for (let i = 0; i < out.length; i++) {
    // The chance is per sample, so 80 grains means about 80 clicks a second, at irregular times.
    if (random() >= grainsAt(i / rate) / rate) continue;
    const size = (0.3 + 0.7 * random()) * (random() < 0.5 ? -1 : 1);
    for (let n = 0; n < 60 && i + n < out.length; n++) out[i + n]! += size * Math.exp(-n / 9) * (random() * 2 - 0.6);
  }
  return out;
}

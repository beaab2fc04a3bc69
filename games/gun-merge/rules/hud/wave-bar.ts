/** The wave bar's layout: 0, then for each wave how many enemies fill it and where its flag stands, from 0 to 1. */
export type WaveProgressInfo = readonly number[];

interface Wave {
  /** Spawns so far, and the number that fills the wave. */
  come: number;
  readonly needed: number;
  /** Where its flag stands, from 0 to 1. */
  readonly at: number;
}

/** Once all waves are full, a spawn adds this share of what is left: the bar is full only after the victory. */
const CREEP = 0.1;

/** The bar that fills as enemies come. It reaches a flag with the last enemy of that wave. */
export class WaveBar {
  waves: readonly Wave[] = [];
  /** From 0 to 1. */
  progressV = 0;

  initProgress(info: WaveProgressInfo): void {
    this.progressV = 0;
    const waves: Wave[] = [];
    for (let i = 1; i + 1 < info.length; i += 2) {
      waves.push({ come: 0, needed: info[i]!, at: Math.min(1, Math.max(0, info[i + 1]!)) });
    }
    this.waves = waves;
  }

  /** Counts a spawn. */
  onNotInfiniteEnemyOut(): void {
    const index = this.waves.findIndex(({ come, needed }) => come < needed);
    const wave = this.waves[index];
    if (!wave) {
      this.progressV += (1 - this.progressV) * CREEP;
      return;
    }
    wave.come += 1;
    const before = this.waves[index - 1]?.at ?? 0;
    this.progressV = before + ((wave.at - before) * wave.come) / wave.needed;
  }

  onEnemyOutFinish(): void {
    this.progressV = 1;
  }
}

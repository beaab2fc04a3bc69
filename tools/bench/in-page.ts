// Runs in the page of a game that is measured, and holds what the loads of all games have in common.
declare global {
  interface Window {
    bench?: Bench;
  }
}

const bench = {
  /**
   * Steps as often as `lead` says, then draws and times so many frames, and returns their milliseconds. `prepare` runs
   * before each step and gets its number: the first one that is timed has 0.
   */
  async timeFrames(frames: number, lead: number, prepare: (i: number) => void): Promise<number[]> {
    const { engine, step } = window.drive!;
    const times: number[] = [];
    for (let i = -lead; i < frames; i++) {
      prepare(i);
      // What is drawn for the first time takes longer.
      if (i < -60) engine.step();
      else {
        await new Promise(requestAnimationFrame);
        const start = performance.now();
        step();
        if (i >= 0) times.push(performance.now() - start);
      }
    }
    return times;
  },

  /** A minute of steps, each after `act`. Now and then it is drawn. */
  playMinute(act: (i: number) => void): void {
    const { engine, step } = window.drive!;
    for (let i = 1; i <= 3600; i++) {
      act(i);
      if (i % 600 === 0) step();
      else engine.step();
    }
  },

  wait(steps: number): void {
    for (let i = 0; i < steps; i++) window.drive!.engine.step();
  },

  tapAnywhere(): void {
    const { touches, stage, random } = window.drive!.engine;
    const place = { id: 1, x: stage.width * random(), y: stage.height * random() };
    touches.report({ kind: 'down', ...place });
    touches.report({ kind: 'up', ...place });
  },
};

window.bench = bench;

export type Bench = typeof bench;

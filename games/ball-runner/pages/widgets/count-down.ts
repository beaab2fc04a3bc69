import type { Screen } from '#engine/screens/screen';

/** Counts seconds down to 0. Clearing the timer `countdown` of the screen ends it early. */
export function countDown(screen: Screen, seconds: number, show: (left: number) => void, done: () => void): void {
  const { timers } = screen.engine;
  let left = seconds;
  const count = (): void => {
    left -= 1;
    show(left);
    if (left > 0) return;
    timers.clear(screen, 'countdown');
    done();
  };
  show(left);
  timers.every(screen, 1000, count, { name: 'countdown' });
}

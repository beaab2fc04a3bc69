import { loadAnew } from './load-anew';
import { saySorry } from './sorry';

const TRIES = 3;
/** The word needn't wait long where the device itself knows that it has no line. */
const OFFLINE_MS = 1000;

let isTrying = false;

/** A script got lost. The page loads anew, three times at most; then the player decides. */
export function tryAgain(): void {
  if (isTrying) return;
  isTrying = true;
  const tries = Number(history.state?.tries ?? 0);
  if (tries >= TRIES) {
    forgetTries();
    saySorry();
    return;
  }
  // The browser keeps this with the page, also while it loads anew.
  history.replaceState({ tries: tries + 1 }, '');
  loadAnew().catch(saySorry);
  setTimeout(() => navigator.onLine || saySorry(), OFFLINE_MS);
}

/** The game runs, or the player asks again: both get as many tries. */
export function forgetTries(): void {
  if (history.state?.tries) history.replaceState(null, '');
}

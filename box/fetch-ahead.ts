import type { GameName } from './games';
import { bring, whatComes } from './pictures';

/** The build sets it: the scripts that all games run. */
declare const SHARED: readonly string[];

/** By then each card knows which cover it shows. */
const CHOSEN_MS = 500;

/** The browser keeps them for the game. */
export function fetchShared(): void {
  for (const name of SHARED) {
    void fetch(`code/${name}.js`)
      // One that isn't read would stop half-way.
      .then((answer) => answer.blob())
      .catch(() => {});
  }
}

/** Fetches what each game needs first while the player looks at the list, once all that the list shows is there. */
export async function fetchAhead(offered: readonly GameName[]): Promise<void> {
  await new Promise((done) => setTimeout(done, CHOSEN_MS));
  await whatComes();
  fetchShared();
  for (const name of offered) void bring(name);
}

import { addressOf } from '#engine/files/address';
import type { GameName } from './games';

/** The build sets it: the scripts that all games run. */
declare const SHARED: readonly string[];

/**
 * Fetches what each game needs first while the player looks at the list, once all that he sees is there. The browser
 * keeps it.
 */
export function fetchAhead(offered: readonly GameName[]): void {
  const fetchAll = (): void => {
    const covers = offered.map((name) => addressOf(`box/${name}.webp`));
    for (const file of [...SHARED.map((name) => `code/${name}.js`), ...covers]) {
      // One that nobody reads would stop half-way.
      void fetch(file)
        .then((answer) => answer.blob())
        .catch(() => {});
    }
  };
  if (document.readyState === 'complete') fetchAll();
  else window.addEventListener('load', fetchAll, { once: true });
}

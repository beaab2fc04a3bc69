import { existsSync, watch } from 'node:fs';
import { buildSite } from './site/build-site';
import { serveFolder } from './site/server';

/** A fixed first choice: browsers keep a player's progress by address. */
const PORT = 8080;
/** Editors write a file in several steps. */
const SETTLE_MS = 100;

const drive = process.argv.includes('--drive');
const site = { folder: drive ? 'dist-drive' : 'dist', drive };

await buildSite(site);
const { address } = await serveFolder(site.folder, PORT);
console.log(`The box is at ${address}`);

let building = Promise.resolve();
const rebuild = (): void => {
  building = building
    .then(() => buildSite(site))
    .then(() => console.log(`Built anew, ${new Date().toLocaleTimeString()}`))
    // What is wrong stands above; the next change builds again.
    .catch(() => console.error('The last build is still served.'));
};

let waiting: NodeJS.Timeout | undefined;
for (const folder of ['assets', 'box', 'bridge', 'engine', 'games', 'kit'].filter(existsSync)) {
  watch(folder, { recursive: true }, () => {
    clearTimeout(waiting);
    waiting = setTimeout(rebuild, SETTLE_MS);
  });
}

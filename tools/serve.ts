import { spawn } from 'node:child_process';
import { existsSync, watch } from 'node:fs';
import { serveFolder } from './site/server';

/** A fixed first choice: browsers keep a player's progress by address. */
const PORT = 8080;
/** Editors write a file in several steps. */
const SETTLE_MS = 100;

const drive = process.argv.includes('--drive');

/** In a process of its own: this one would keep the tables that it read first. */
const build = (): Promise<void> =>
  new Promise((done, failed) => {
    const options = drive ? ['--drive'] : [];
    const child = spawn(process.execPath, ['tools/run.js', 'build', ...options], { stdio: 'inherit' });
    child.on('close', (code) => (code === 0 ? done() : failed(new Error('The build failed.'))));
  });

await build();
const { address } = await serveFolder(drive ? 'dist-drive' : 'dist', PORT);
console.log(`The box is at ${address}`);

let building = Promise.resolve();
const rebuild = (): void => {
  building = building
    .then(build)
    .then(() => console.log(`Built anew, ${new Date().toLocaleTimeString()}`))
    // What is wrong stands above; the next change builds again.
    .catch(() => console.error('The last build is still served.'));
};

let waiting: NodeJS.Timeout | undefined;
for (const folder of ['assets', 'box', 'bridge', 'engine', 'games', 'kit', 'tools/tables'].filter(existsSync)) {
  watch(folder, { recursive: true }, () => {
    clearTimeout(waiting);
    waiting = setTimeout(rebuild, SETTLE_MS);
  });
}

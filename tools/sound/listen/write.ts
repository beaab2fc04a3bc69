/** Writes .cache/sound/listen.html: every rendered sound behind a button, for real ears and real phones. */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { buildSync } from 'esbuild';
import { games } from '../games';
import { assetOf, readList } from '../kit/shelf';

const STYLE = `body { font: 16px/1.4 system-ui; margin: 1rem; background: #2b2440; color: #ffd36b }
button { font: inherit; margin: .2rem; padding: .6rem .9rem; border: 0; border-radius: .7rem; background: #5fae4d; color: #fff }`;

const shipped = Object.keys(games).map((name) => {
  const list = readList(name);
  // A track without a tense file names its normal one twice; `Object.fromEntries` below merges the
  // two.
  const tracks = Object.values(list.music).flatMap(({ file, tenseFile = file }) => [file, tenseFile]);
  const files = [list.effectsFile, ...tracks].map((file) => [file, readFileSync(assetOf(name, file), 'base64')]);
  return { name, list, files: Object.fromEntries(files) };
});
/**
 * Bundled in memory, as the text goes straight into the page. The `iife` format keeps the bundle's
 * own names out of the scope where `games` is declared.
 */
const { outputFiles } = buildSync({
  entryPoints: [new URL('page.ts', import.meta.url).pathname],
  bundle: true,
  write: false,
  format: 'iife',
});
const folder = new URL('../../../.cache/sound/', import.meta.url);
mkdirSync(folder, { recursive: true });
// The order matters: `games` must be set before the bundle runs, since it reads it at once, and
// the body must be open because the bundle appends to it.
writeFileSync(
  new URL('listen.html', folder),
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Listen</title>
<style>${STYLE}</style><body><script>const games = ${JSON.stringify(shipped)};${outputFiles[0]!.text}</script>`,
);
console.log('Open .cache/sound/listen.html');

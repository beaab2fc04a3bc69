import { readFile } from 'node:fs/promises';
import { posix } from 'node:path';
import { build, transform } from 'esbuild';
import { type GameName, games } from '../../box/games';
import { type Files, fingerprint } from './output';
import { common, type GameScripts } from './scripts';

/** Replaces what `pattern` finds; unlike `replace`, the answer may take time. */
async function replaceAsync(
  text: string,
  pattern: RegExp,
  answer: (...groups: string[]) => Promise<string>,
): Promise<string> {
  const answers = await Promise.all([...text.matchAll(pattern)].map((found) => answer(...found)));
  return text.replace(pattern, () => answers.shift()!);
}

/**
 * Makes a page ready for the site. Its own styles and its scripts written in TypeScript are set in their places,
 * so that it needs no further request for them.
 */
export async function fillPage(file: string, define?: Record<string, string>): Promise<string> {
  const beside = (path: string): string => posix.join(posix.dirname(file), path);
  const html = await readFile(file, 'utf8');
  const styled = await replaceAsync(html, /<link rel="stylesheet" href="(.+?)">/g, async (_, path) => {
    const { code } = await transform(await readFile(beside(path!), 'utf8'), { loader: 'css', minify: true });
    return `<style>${code.trim()}</style>`;
  });
  return replaceAsync(styled, /<script src="(.+?\.ts)"><\/script>/g, async (_, path) => {
    return `<script>${await pageScript(beside(path!), define)}</script>`;
  });
}

/** A small script that needs nothing else. */
export async function pageScript(file: string, define: Record<string, string> = {}): Promise<string> {
  const { outputFiles } = await build({ ...common, entryPoints: [file], format: 'iife', define, charset: 'utf8' });
  return outputFiles[0]!.text.trim();
}

/** The letters without which no game starts. */
const FIRST_FONT = /^fonts\/\w+\.woff2$/;

/**
 * Completes a page with what only the finished site knows:
 * - files that it names get an address that changes with what they hold, so no browser shows an old one, and that tells
 *   how many bytes these are;
 * - `<!-- files of gun-merge -->` becomes a link for each script and font of that game, fetched all at once, and a
 *   table of such addresses, for the files that scripts ask for by name, and the letters that the first fonts hold; the
 *   files that the start waits for are asked for once all scripts are.
 */
export function finishPage(
  page: string,
  path: string,
  site: Files,
  scriptsOf: (name: GameName) => GameScripts,
): string {
  const folder = posix.dirname(path);
  const stamp = (name: string): string => {
    const file = site.get(posix.join(folder, name));
    return file ? `${name}?v=${fingerprint(file)}.${Buffer.byteLength(file)}` : name;
  };
  const owner = /<!-- files of (.+) -->/.exec(page)?.[1] ?? '';
  const scripts = owner in games ? scriptsOf(owner as GameName).fetch : [];
  const table = [...(site.named.get(owner) ?? [])].map(
    ([name, path]) => [name, stamp(posix.relative(folder, path))] as const,
  );
  const fetchNow = ([, address]: readonly [string, string]): string =>
    `<link rel="preload" as="fetch" crossorigin href="${address}">\n    `;
  const start = site.starts.get(owner);
  const letters = start ? `;firstLetters=${JSON.stringify(start.letters)}` : '';
  const first = (start?.files ?? []).flatMap((wanted) =>
    table.filter(([name]) => name === wanted || (wanted.endsWith('/') && name.startsWith(wanted))).map(fetchNow),
  );
  const files = [
    ...scripts.map((script) => `<link rel="modulepreload" href="${posix.relative(folder, `code/${script}`)}">\n    `),
    ...(owner in games ? table.filter(([name]) => FIRST_FONT.test(name)).map(fetchNow) : []),
    `<script>fileAddresses=${JSON.stringify(Object.fromEntries(table))}${letters}</script>`,
  ];
  return page
    .replace(/(?<=["'(])[\w./-]+\.(?:js|png|webp|woff2)(?=["')])/g, stamp)
    .replace(/<!-- files of .+ -->/, () => files.join(''))
    .replace('</body>', () => `${first.join('')}</body>`);
}

/**
 * Cuts the Chinese fonts down to the characters that occur in games, engine and box: `npx tsx tools/art/fonts.ts`.
 * It does nothing while the fonts have them all. `woff2` files are for web pages, `ttf` files for Node.
 */
import { copyFile, mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { argv } from 'node:process';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { charactersOf, unpackWoff } from './kit/font-file';

const root = fileURLToPath(new URL('../../', import.meta.url));
const folder = `${root}assets/fonts/`;

/** Where texts stand. The pictures have some, too. */
const PLACES = ['box', 'bridge', 'engine', 'games', 'kit', 'tools/art', 'tools/site', 'tools/tables'];
const TEXTS = /\.(ts|json|html|css)$/;

const source = (name: string, file: string): string => `${root}node_modules/@fontsource/${name}/files/${file}`;

/** Every character that no keyboard has, wherever it stands in the code. */
export async function usedCharacters(): Promise<Set<string>> {
  const used = new Set<string>();
  for (const place of PLACES) {
    const files = await readdir(root + place, { recursive: true }).catch(() => []);
    for (const file of files.filter((name) => TEXTS.test(name))) {
      for (const character of await readFile(`${root}${place}/${file}`, 'utf8')) {
        if (character > '~' && character.trim()) used.add(character);
      }
    }
  }
  return used;
}

/** Characters of `used` that the plain face can't draw. It has all that the others lack. */
export async function missingCharacters(used: ReadonlySet<string>): Promise<string[]> {
  const font = await readFile(`${folder}noto.ttf`).catch(() => undefined);
  const there = font ? charactersOf(font) : new Set();
  return [...used].filter((character) => !there.has(character)).sort();
}

async function cut(name: string, file: string, to: string, characters: string): Promise<void> {
  const font = await readFile(source(name, file));
  await writeFile(`${folder}${to}.ttf`, await subsetFont(font, characters, { targetFormat: 'sfnt' }));
  await writeFile(`${folder}${to}.woff2`, await subsetFont(font, characters, { targetFormat: 'woff2' }));
  await copyFile(`${root}node_modules/@fontsource/${name}/LICENSE`, `${folder}${to}-OFL.txt`);
}

export async function buildFonts(): Promise<void> {
  const used = await usedCharacters();
  if ((await missingCharacters(used)).length === 0) return;

  await mkdir(folder, { recursive: true });
  const chinese = [...used].sort().join('');
  const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
  // Without digits and Latin letters of its own the playful face leaves them to Lilita One, within a caption, too.
  await cut('zcool-kuaile', 'zcool-kuaile-chinese-simplified-400-normal.woff2', 'kuaile', `${chinese} `);
  await cut('noto-sans-sc', 'noto-sans-sc-chinese-simplified-900-normal.woff2', 'noto', chinese + latin);
  // Its licence reserves the name: it is shipped as it is.
  await copyFile(source('lilita-one', 'lilita-one-latin-400-normal.woff2'), `${folder}lilita.woff2`);
  const lilita = await readFile(source('lilita-one', 'lilita-one-latin-400-normal.woff'));
  await writeFile(`${folder}lilita.ttf`, unpackWoff(lilita));
  await copyFile(`${root}node_modules/@fontsource/lilita-one/LICENSE`, `${folder}lilita-OFL.txt`);

  const missing = await missingCharacters(used);
  console.log(`Fonts: ${used.size} characters${missing.length > 0 ? `, no font has ${missing.join('')}` : ''}`);
}

if (argv[1] === fileURLToPath(import.meta.url)) await buildFonts();

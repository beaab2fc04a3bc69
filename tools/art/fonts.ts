/**
 * Fonts. `assets/fonts/*.ttf` hold everything that a face can draw, for Node; they change only with their packages:
 * `npx tsx tools/art/fonts.ts`. The build cuts them for web pages, for each game to the characters of its own texts.
 */
import { copyFile, mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { argv } from 'node:process';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { cached } from './kit/cache';
import { charactersOf, unpackWoff } from './kit/font-file';
import { hash } from './kit/svg';

const root = fileURLToPath(new URL('../../', import.meta.url));
const folder = `${root}assets/fonts/`;

const TEXTS = /\.(ts|json|html|css)$/;
/** No player of the box sees what stands there. */
const UNSEEN = /\.(test|browser)\.ts$|(^|[\\/])(testing|dormant)[\\/]/;
const LATIN = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

/** Every character that no keyboard has, wherever it stands in the code of these folders. */
export async function charactersIn(places: readonly string[]): Promise<string> {
  const used = new Set<string>();
  for (const place of places) {
    const files = await readdir(root + place, { recursive: true }).catch(() => []);
    for (const file of files.filter((name) => TEXTS.test(name) && !UNSEEN.test(name))) {
      for (const character of await readFile(`${root}${place}/${file}`, 'utf8')) {
        if (character > '~' && character.trim()) used.add(character);
      }
    }
  }
  return [...used].sort().join('');
}

/** Where the texts stand that a game shows, or the box. */
export const placesOf = (name: string): readonly string[] =>
  name === 'box'
    ? ['box', 'bridge', 'engine', 'tools/site']
    : [`games/${name}`, `tools/tables/${name}`, 'kit', 'engine', 'bridge'];

/** The letters of a game's first minutes, as `first-letters.ts` has written them down; none for a new game. */
export const firstLetters = (game: string): Promise<string> =>
  readFile(`${root}tools/art/letters/${game}.txt`, 'utf8').catch(() => '');

/**
 * Web fonts by file name, with the characters that occur in these folders. Where the first ones are known, all others
 * stand in files of their own. So do those of `dormant/`, which only other hosts ask for.
 */
export async function fontsFor(places: readonly string[], first?: string): Promise<Map<string, Uint8Array>> {
  const all = [...(await charactersIn(places))];
  const isFirst = (character: string): boolean => !first || first.includes(character);
  const characters = all.filter(isFirst).join('');
  const later = all.filter((character) => !isFirst(character)).join('');
  const rooms = [...(await charactersIn([`${places[0]}/dormant`]))].filter((character) => !all.includes(character));
  const dormant = rooms.join('');
  const cut = async (face: string, wanted: string, name = face): Promise<[string, Uint8Array]> => {
    const font = await readFile(`${folder}${face}.ttf`);
    const make = (): Promise<Buffer> => subsetFont(font, wanted, { targetFormat: 'woff2' });
    return [`${name}.woff2`, await cached(`${hash(font.toString('latin1'))} ${wanted}`, make)];
  };
  // The playful face leaves digits and Latin letters to the Latin one, within a caption, too.
  return new Map([
    await cut('kuaile', `${characters} `),
    await cut('noto', characters + LATIN),
    await cut('toybox', all.join('') + LATIN),
    ...(later ? [await cut('kuaile', later, 'kuaile-later'), await cut('noto', later, 'noto-later')] : []),
    ...(dormant ? [await cut('kuaile', dormant, 'kuaile-dormant'), await cut('noto', dormant, 'noto-dormant')] : []),
  ]);
}

const source = (name: string, file: string): string => `${root}node_modules/@fontsource/${name}/files/${file}`;

async function unpackFonts(): Promise<void> {
  await mkdir(folder, { recursive: true });
  const unpack = async (name: string, file: string, ownName?: string): Promise<Buffer> =>
    unpackWoff(await readFile(source(name, `${file}.woff`)), ownName);
  const playful = await unpack('zcool-kuaile', 'zcool-kuaile-chinese-simplified-400-normal');
  const chinese = [...charactersOf(playful)].filter((character) => character > '~').join('');
  await writeFile(`${folder}kuaile.ttf`, await subsetFont(playful, `${chinese} `, { targetFormat: 'sfnt' }));
  await writeFile(`${folder}noto.ttf`, await unpack('noto-sans-sc', 'noto-sans-sc-chinese-simplified-900-normal'));
  // A font that is cut may not bear this one's name, says its licence.
  const latin = await unpack('lilita-one', 'lilita-one-latin-400-normal', 'Toybox');
  const characters = [...charactersOf(latin)].join('');
  await writeFile(`${folder}toybox.ttf`, await subsetFont(latin, characters, { targetFormat: 'sfnt' }));
  const packages = { kuaile: 'zcool-kuaile', noto: 'noto-sans-sc', toybox: 'lilita-one' };
  for (const [face, name] of Object.entries(packages)) {
    await copyFile(`${root}node_modules/@fontsource/${name}/LICENSE`, `${folder}${face}-OFL.txt`);
  }
}

if (argv[1] === fileURLToPath(import.meta.url)) await unpackFonts();

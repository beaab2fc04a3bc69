import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { gameNames } from '../box/games';

const IMPORT = /^(?:import|export)\s[^;]*?from '([^']+)'/gm;
/** What draws. Rules and records run where there is no screen. */
const DRAWS =
  /^(pixi\.js|three|#engine\/(controls|figures|layout|motion|screens|stage|touch)\/|#kit\/(field|gains|lessons|pages)\/)/;

/** Every import between the rooms of a game, types included: where it stands, and what it names from the game's root. */
function importsOf(game: string): { file: string; room: string; named: string }[] {
  const root = `games/${game}/`;
  return readdirSync(root, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => file.endsWith('.ts') && !/^(dormant|testing)\/|\.(test|browser)\.ts$/.test(file))
    .flatMap((file) =>
      [...readFileSync(root + file, 'utf8').matchAll(IMPORT)].map(([, path]) => ({
        file,
        room: file.includes('/') ? file.slice(0, file.indexOf('/')) : '',
        named: path!.startsWith('.') ? new URL(path!, `http://game/${file}`).pathname.slice(1) : path!,
      })),
    );
}

it.each(gameNames)('keeps the rooms of %s apart', (game) => {
  const wrong = importsOf(game).filter(({ room, named }) => {
    if (named.startsWith('dormant')) return true;
    if (room === 'rules' || room === 'player')
      return DRAWS.test(named) || /^(view|pages)\//.test(named) || !/[/#]/.test(named);
    return room === 'shell' && /^(player|rules|view|pages|platform)\//.test(named);
  });
  expect(wrong.map(({ file, named }) => `${file} imports ${named}`)).toEqual([]);
});

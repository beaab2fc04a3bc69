import { completeTexts } from '../controls/late-letters';
import { fetchFile, letAhead } from '../files/fetch-file';
import type { Log } from '../seams/log';

interface Font {
  readonly family: string;
  readonly file: string;
  readonly weight: string;
}

/** The faces that labels use, cut down to the characters that occur in a game. */
const fonts: readonly Font[] = [
  { family: 'ZCOOL KuaiLe', file: 'kuaile', weight: 'normal' },
  { family: 'Noto Sans SC', file: 'noto', weight: '900' },
  { family: 'Toybox', file: 'toybox', weight: 'normal' },
];
const [playful, plain] = fonts;

async function load({ family, file, weight }: Font, log: Log, patience?: number): Promise<void> {
  try {
    const letters = await fetchFile(`fonts/${file}.woff2`, { patience });
    document.fonts.add(await new FontFace(family, letters, { weight }).load());
  } catch (error) {
    log.error(`The font ${family} is missing`, error);
  }
}

/** Measures of text are kept from the first font seen, so each must be there before the first label. */
export async function loadFonts(log: Log): Promise<void> {
  await Promise.all(fonts.map((font) => load(font, log)));
}

/** Letters in files of their own, asked for until they come. */
async function loadMore(part: 'later' | 'dormant', log: Log): Promise<void> {
  const more = [playful!, plain!].map((font) => ({ ...font, file: `${font.file}-${part}` }));
  const letters = Promise.all(more.map((font) => load(font, log, Number.POSITIVE_INFINITY)));
  // They are small, and a page says nothing without them.
  letAhead(letters);
  await letters;
  completeTexts();
}

/** Letters that the first minutes hardly need. */
export async function loadLaterLetters(log: Log): Promise<void> {
  if (globalThis.firstLetters) await loadMore('later', log);
}

/** Letters of rooms that only other hosts open. Without a browser there is nothing to load. */
export async function loadDormantLetters(log: Log): Promise<void> {
  if (globalThis.document) await loadMore('dormant', log);
}

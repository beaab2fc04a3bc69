import { fetchFile } from '../files/fetch-source';
import type { Log } from '../seams/log';

/** The faces that labels use, cut down to the characters that occur in a game. */
export const fonts = [
  { family: 'ZCOOL KuaiLe', file: 'kuaile.woff2', weight: 'normal' },
  { family: 'Noto Sans SC', file: 'noto.woff2', weight: '900' },
  { family: 'Lilita One', file: 'lilita.woff2', weight: 'normal' },
] as const;

/** Measures of text are kept from the first font seen, so all must be there before the first label. */
export async function loadFonts(log: Log): Promise<void> {
  const load = async ({ family, file, weight }: (typeof fonts)[number]): Promise<void> => {
    try {
      const face = new FontFace(family, await (await fetchFile(`fonts/${file}`)).arrayBuffer(), { weight });
      document.fonts.add(await face.load());
    } catch (error) {
      log.error(`The font ${family} is missing`, error);
    }
  };
  await Promise.all(fonts.map(load));
}

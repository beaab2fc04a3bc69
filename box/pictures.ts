import { bringAddress } from '#engine/files/fetch-file';

/** Addresses that the browser has at hand, by path. */
const known = new Map<string, Promise<string>>();

function ask(path: string): Promise<string> {
  const coming = known.get(path) ?? bringAddress(path);
  known.set(path, coming);
  return coming;
}

export const bring = (name: string): Promise<string> => ask(`box/${name}.webp`);

/** Until all that was asked for by now is there. */
export const whatComes = (): Promise<unknown> => Promise.all(known.values());

export async function showPicture(image: HTMLImageElement, name: string): Promise<void> {
  image.src = await bring(name);
}

export async function showLetters(family: string, file: string): Promise<void> {
  document.fonts.add(new FontFace(family, `url(${await ask(`fonts/${file}.woff2`)})`));
}

/** Where the style sheet says how the picture lies. */
export async function showCover(place: HTMLElement, name: string): Promise<void> {
  place.style.setProperty('--cover', `url(${await bring(name)})`);
}

import { fetchFile } from '#engine/files/fetch-file';

/** Addresses that the browser has at hand, by path. */
const known = new Map<string, Promise<string>>();

/** Browsers ask for a picture or a font once. The box asks until it comes. */
function ask(path: string): Promise<string> {
  const coming =
    known.get(path) ??
    fetchFile(path, { patience: Number.POSITIVE_INFINITY }).then((file) => URL.createObjectURL(new Blob([file])));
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

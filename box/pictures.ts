import { fetchFile } from '#engine/files/fetch-file';

/** Addresses that the browser has at hand, by name. */
const known = new Map<string, Promise<string>>();

/** Browsers ask for a picture once. The box asks until it comes. */
export function bring(name: string): Promise<string> {
  const coming =
    known.get(name) ??
    fetchFile(`box/${name}.webp`, { patience: Number.POSITIVE_INFINITY }).then((file) => URL.createObjectURL(file));
  known.set(name, coming);
  return coming;
}

/** Until all that was asked for by now is there. */
export const whatComes = (): Promise<unknown> => Promise.all(known.values());

export async function showPicture(image: HTMLImageElement, name: string): Promise<void> {
  image.src = await bring(name);
}

/** Where the style sheet says how the picture lies. */
export async function showCover(place: HTMLElement, name: string): Promise<void> {
  place.style.setProperty('--cover', `url(${await bring(name)})`);
}

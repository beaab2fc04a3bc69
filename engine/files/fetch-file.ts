import { addressOf, sizeIn } from './address';
import type { Progress } from './file-source';
import { persist } from './persist';
import { type Bytes, receive } from './receive';

interface Fetching {
  /** For how long it is asked for. */
  readonly patience?: number;
  readonly heard?: Progress;
}

/** Milliseconds for which others wait at most. */
const LONGEST_MS = 5000;

let ahead: Promise<unknown> = Promise.resolve();

/** What is asked for from now on waits until these are there: on a slow line all would come at the same late moment. */
export function letAhead(files: Promise<unknown>): void {
  ahead = Promise.race([files, new Promise((done) => setTimeout(done, LONGEST_MS))]);
}

/**
 * A file of the page, whole: a line may break at any moment. Past the first try no cache is asked: there the new
 * request would wait for the one that was never answered.
 */
export async function fetchFile(path: string, { patience, heard }: Fetching = {}): Promise<Bytes> {
  await ahead;
  const address = addressOf(path);
  return persist(async (isAgain) => {
    const file = await receive(address, isAgain ? 'reload' : 'default', heard);
    // The browser would keep the part for months. The second answer is taken as it is: a host may pack pictures anew.
    if (!isAgain && file.length < sizeIn(address)) throw new Error(`Only a part of ${path} has come`);
    return file;
  }, patience);
}

/** Browsers ask for a picture or a font once. This asks until it comes, and gives it an address that is at hand. */
export const bringAddress = async (path: string): Promise<string> =>
  URL.createObjectURL(new Blob([await fetchFile(path, { patience: Number.POSITIVE_INFINITY })]));

import { addressOf } from './address';
import type { Progress } from './file-source';
import { persist } from './persist';
import { receive } from './receive';

interface Fetching {
  /** For how long it is asked for. */
  readonly patience?: number;
  readonly heard?: Progress;
}

/**
 * A file of the page, whole: a line may break at any moment. Past the first try no cache is asked: there the new
 * request would wait for the one that was never answered.
 */
export const fetchFile = (path: string, { patience, heard }: Fetching = {}): Promise<Blob> =>
  persist((isAgain) => receive(addressOf(path), isAgain ? 'reload' : 'default', heard), patience);

import type { PlatformSettings } from '../shell/platform';

/** What other hosts leave on their pages. */
interface Found {
  readonly qq?: { readonly getSystemInfo?: unknown };
  readonly wx?: { readonly getSystemInfo?: unknown };
  readonly nativeShell?: unknown;
}

/** The page's host; undefined for a plain page. */
export function hostOf(page: object): 'qq' | 'wx' | 'android' | undefined {
  const { nativeShell, qq, wx } = page as Found;
  if (qq?.getSystemInfo) return 'qq';
  if (wx?.getSystemInfo) return 'wx';
  return nativeShell ? 'android' : undefined;
}

/** Another host, or services: both need code that a plain page never fetches. */
export const isElsewhere = (page: object, { saveURL, serverURL }: PlatformSettings): boolean =>
  hostOf(page) !== undefined || saveURL !== '' || serverURL !== '';

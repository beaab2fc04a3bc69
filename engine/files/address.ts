/** The page sets it: a short text for each file that changes with what the file holds. */
declare global {
  var fileVersions: Readonly<Record<string, string>> | undefined;
}

/** Where to ask for a file. The address changes with the file, so no browser mixes old ones with new ones. */
export function addressOf(path: string): string {
  const version = globalThis.fileVersions?.[path];
  return version ? `${path}?v=${version}` : path;
}

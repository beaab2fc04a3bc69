/** The page sets it: where each of its files lies, by the name that scripts know. It changes with what the file holds. */
declare global {
  var fileAddresses: Readonly<Record<string, string>> | undefined;
}

/** Where to ask for a file. No browser mixes old ones with new ones. */
export const addressOf = (name: string): string => globalThis.fileAddresses?.[name] ?? name;

/** How many bytes a file has, as its address tells; NaN where it doesn't. */
export const sizeIn = (address: string): number => Number(/\.(\d+)$/.exec(address)?.[1]);

/** Whether the page's own files are known and this is none of them. */
export const isNowhere = (name: string): boolean =>
  globalThis.fileAddresses !== undefined && !(name in globalThis.fileAddresses) && !name.includes('//');

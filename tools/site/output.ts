import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, relative, sep } from 'node:path';

export type Content = string | Uint8Array;

/** Files by their address on the site. */
export class Files extends Map<string, Content> {
  /** For each game and for the box: where its files lie, by the names that its scripts use. */
  readonly named = new Map<string, Map<string, string>>();

  /** For each game: the files that its start waits for, by the same names, and the letters in its first fonts. */
  readonly starts = new Map<string, { readonly files: readonly string[]; readonly letters: string }>();

  override set(path: string, content: Content): this {
    if (this.has(path)) throw new Error(`Two files want to be ${path}`);
    return super.set(path, content);
  }

  add(files: Iterable<readonly [string, Content]>, folder = ''): void {
    for (const [path, content] of files) this.set(folder + path, content);
  }

  /** Adds files that the scripts of one game ask for, under the names that they have there. */
  addFor(owner: string, files: ReadonlyMap<string, Content>, folder: string, under = ''): void {
    this.add(files, folder);
    const names = this.named.get(owner) ?? new Map<string, string>();
    for (const name of files.keys()) names.set(under + name, folder + name);
    this.named.set(owner, names);
  }
}

/** Short text that changes with the content: a file that carries it in its name or address may be cached for ever. */
export const fingerprint = (content: Content): string => createHash('sha256').update(content).digest('hex').slice(0, 8);

/** All files of a folder and those below it, by their path from it; none when it isn't there. */
export async function pathsIn(folder: string): Promise<string[]> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  return entries
    .filter((entry) => entry.isFile())
    .map((entry) => relative(folder, join(entry.parentPath, entry.name)).replaceAll(sep, '/'));
}

/** Stands among the pictures and fonts, but no page asks for it. */
const BUILD_ONLY = /-fingerprints\.json$|\.ttf$|-OFL\.txt$/;

export async function readFolder(folder: string): Promise<Map<string, Content>> {
  const paths = (await pathsIn(folder)).filter((path) => !BUILD_ONLY.test(path));
  return new Map(await Promise.all(paths.map(async (path) => [path, await readFile(join(folder, path))] as const)));
}

/** Makes a folder hold these files and no others. It stays in place, so that a server can go on serving it. */
export async function writeFolder(folder: string, files: ReadonlyMap<string, Content>): Promise<void> {
  const write = async ([path, content]: [string, Content]): Promise<void> => {
    const file = join(folder, path);
    const old = await readFile(file).catch(() => null);
    if (old && Buffer.compare(old, Buffer.from(content)) === 0) return;
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, content);
  };
  await Promise.all([...files].map(write));
  const left = (await pathsIn(folder)).filter((path) => !files.has(path));
  await Promise.all(left.map((path) => rm(join(folder, path))));
}

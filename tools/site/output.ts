import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';

/** Short text that changes with the content: a file that carries it in its name or address may be cached for ever. */
export const fingerprint = (content: string | Uint8Array): string =>
  createHash('sha256').update(content).digest('hex').slice(0, 8);

/** Stands among the pictures and fonts, but no page asks for it. */
const BUILD_ONLY = /-fingerprints\.json$|\.ttf$|-OFL\.txt$/;

/** The folder that a build fills. It stays in place, so that a server can go on serving it. */
export class Output {
  private readonly written = new Set<string>();

  constructor(readonly folder: string) {}

  async write(path: string, content: string | Uint8Array): Promise<void> {
    if (this.written.has(path)) throw new Error(`Two files want to be ${path}`);
    this.written.add(path);
    const file = join(this.folder, path);
    const old = await readFile(file).catch(() => null);
    if (old && Buffer.compare(old, Buffer.from(content)) === 0) return;
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, content);
  }

  /** Copies a folder's files, when it exists. */
  async copy(from: string, to: string): Promise<void> {
    const files = (await filesIn(from)).filter((file) => !BUILD_ONLY.test(file));
    await Promise.all(files.map(async (file) => this.write(join(to, relative(from, file)), await readFile(file))));
  }

  /** Removes what an earlier build has left. */
  async finish(): Promise<void> {
    const left = (await filesIn(this.folder)).filter((file) => !this.written.has(relative(this.folder, file)));
    await Promise.all(left.map((file) => rm(file)));
  }
}

export async function filesIn(folder: string): Promise<string[]> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  return entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
}

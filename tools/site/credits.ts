/*
 * Joins the notices into one text, libraries first and then those among the assets, with a ruled
 * line between them. Both lists are sorted, so the same input gives the same text.
 */
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathsIn } from './output';

const LINE = `\n\n${'-'.repeat(80)}\n\n`;

/** The notices that licences ask for: of every library that is in the scripts, of the fonts and of the pictures. */
export async function credits(sources: readonly string[]): Promise<string> {
  const packages = new Set(sources.flatMap((file) => file.match(/^node_modules\/(?:@[^/]+\/)?[^/]+/) ?? []));
  const libraries = await Promise.all([...packages].sort().map(libraryNotice));
  const notices = (await pathsIn('assets')).filter((path) => /(notice|licen[cs]e|OFL)[^/]*$/i.test(path)).sort();
  const others = await Promise.all(notices.map((path) => readFile(join('assets', path), 'utf8')));
  return [...libraries, ...others].map((text) => text.trim()).join(LINE);
}

/**
 * A package without a licence file still gets its heading of name, version and licence.
 */
async function libraryNotice(folder: string): Promise<string> {
  const { name, version, license } = JSON.parse(await readFile(join(folder, 'package.json'), 'utf8'));
  const file = (await readdir(folder)).find((each) => /^licen[cs]e/i.test(each));
  return `${name} ${version} (${license})\n\n${file ? await readFile(join(folder, file), 'utf8') : ''}`;
}

import { readFile } from 'node:fs/promises';
import { posix } from 'node:path';
import { build, transform } from 'esbuild';
import { common } from './scripts';

/** Replaces what `pattern` finds; unlike `replace`, the answer may take time. */
async function replaceAsync(
  text: string,
  pattern: RegExp,
  answer: (...groups: string[]) => Promise<string>,
): Promise<string> {
  const answers = await Promise.all([...text.matchAll(pattern)].map((found) => answer(...found)));
  return text.replace(pattern, () => answers.shift()!);
}

/**
 * Makes a page ready for the site. Its own styles and its scripts written in TypeScript are set in their places,
 * so that it needs no further request for them.
 */
export async function fillPage(file: string, define?: Record<string, string>): Promise<string> {
  const beside = (path: string): string => posix.join(posix.dirname(file), path);
  const html = await readFile(file, 'utf8');
  const styled = await replaceAsync(html, /<link rel="stylesheet" href="(.+?)">/g, async (_, path) => {
    const { code } = await transform(await readFile(beside(path!), 'utf8'), { loader: 'css', minify: true });
    return `<style>${code.trim()}</style>`;
  });
  return replaceAsync(styled, /<script src="(.+?\.ts)"><\/script>/g, async (_, path) => {
    return `<script>${await pageScript(beside(path!), define)}</script>`;
  });
}

/** A small script that needs nothing else. */
export async function pageScript(file: string, define: Record<string, string> = {}): Promise<string> {
  const { outputFiles } = await build({ ...common, entryPoints: [file], format: 'iife', define, charset: 'utf8' });
  return outputFiles[0]!.text.trim();
}

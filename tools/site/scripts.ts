import { basename, dirname } from 'node:path';
import { type BuildOptions, build, type Metafile, type Plugin } from 'esbuild';
import { fingerprint } from './output';

/** Browsers of the last four years. Phones update theirs apart from the system. */
export const common = {
  bundle: true,
  minify: true,
  target: ['chrome96', 'safari15.4', 'firefox100'],
  legalComments: 'none',
  write: false,
  logLevel: 'warning',
} satisfies BuildOptions;

/** The engine is an entry of its own: players keep it when only a game changes. */
const ENGINE = 'engine/browser/start-game.ts';

/**
 * PixiJS can fetch other renderers and worlds while it runs. The engine says which one it takes, so nothing asks for
 * them; left in, they would tear the engine into twenty files.
 */
export const pixiInOnePiece: Plugin = {
  name: 'pixi-in-one-piece',
  setup({ onResolve }) {
    onResolve({ filter: /^\./ }, ({ kind, path, importer }) =>
      kind === 'dynamic-import' && importer.includes('pixi.js') ? { path, external: true } : undefined,
    );
  },
};

/**
 * The start only unpacks files; what packs them comes later, if at all. Each gets the half of the library that it uses.
 */
export const packingApart: Plugin = {
  name: 'packing-apart',
  setup({ onResolve, resolve }) {
    onResolve({ filter: /^fflate$/ }, async ({ importer, kind, pluginData, resolveDir }) => {
      if (pluginData || !importer.includes('/dormant/')) return undefined;
      return { ...(await resolve('fflate', { importer, kind, resolveDir, pluginData: true })), suffix: '?dormant' };
    });
  },
};

/** Scripts of one game, as file names. */
export interface GameScripts {
  /** What its page runs, in this order. */
  readonly run: readonly string[];
  /** The same and all that they import, to be fetched side by side. */
  readonly fetch: readonly string[];
}

export interface Bundle {
  /** Texts by file name. */
  readonly files: ReadonlyMap<string, string>;
  /** Every source file that is in it. */
  readonly sources: readonly string[];
  scriptsOf(page: string): GameScripts;
}

/** Builds all games together, so that what several of them use becomes a file that they share. */
export async function bundleGames(pages: readonly string[], drive: boolean): Promise<Bundle> {
  const { outputFiles, metafile } = await build({
    ...common,
    entryPoints: [
      { in: ENGINE, out: 'engine' },
      ...[...new Set(pages)].map((page) => ({ in: page, out: basename(dirname(page)) })),
    ],
    format: 'esm',
    splitting: true,
    define: { DRIVE: String(drive) },
    outdir: 'code',
    entryNames: '[name]-[hash]',
    chunkNames: 'part-[hash]',
    metafile: true,
    plugins: [pixiInOnePiece, packingApart],
  });

  const names = new Map(
    outputFiles.map(({ path, contents }) => {
      const name = basename(path);
      return [name, name.replace(/\w+\.js$/, `${fingerprint(contents)}.js`)];
    }),
  );
  const rename = (text: string): string => text.replace(/[\w-]+-[A-Z0-9]{8}\.js/g, (name) => names.get(name) ?? name);
  return {
    files: new Map(outputFiles.map(({ path, text }) => [rename(basename(path)), rename(text)])),
    sources: Object.keys(metafile.inputs),
    scriptsOf(page) {
      const run = [ENGINE, page].map((entry) => outputOf(metafile, entry));
      const fetch = new Set(run.flatMap((output) => [output, ...importsOf(metafile, output)]));
      const named = (output: string): string => rename(basename(output));
      return { run: run.map(named), fetch: [...fetch].map(named) };
    },
  };
}

function outputOf({ outputs }: Metafile, entry: string): string {
  return Object.keys(outputs).find((path) => outputs[path]!.entryPoint === entry)!;
}

/** What a script needs before it can run, the imports of its imports too. */
function importsOf(metafile: Metafile, output: string): string[] {
  const { imports } = metafile.outputs[output]!;
  const direct = imports.filter(({ kind }) => kind === 'import-statement').map(({ path }) => path);
  return direct.flatMap((path) => [path, ...importsOf(metafile, path)]);
}

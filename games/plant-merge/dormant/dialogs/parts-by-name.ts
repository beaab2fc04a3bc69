import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { together } from '#kit/dormant/together';
import type { DialogPage } from '../../pages/dialog-page';
import { type dialogPages, type Page, pageOf } from '../../pages/dialog-pages';
import type { Dialog, GameBehind } from '../../rules/dialogs/dialog';
import { allScenes } from './all-dialogs';
import { examples, parts, values } from './further-names';

type Path = keyof typeof allScenes;

const pages = new WeakMap<Dialog, DialogPage>();

/** The same pages, but each dialog knows the one that shows it. */
export function keptPages(looks: typeof dialogPages): typeof dialogPages {
  const kept = Object.entries(looks).map(([path, Page]) => [
    path,
    new Proxy(Page as Page<Dialog>, {
      construct(Page, [engine, dialog]: [Engine, Dialog]) {
        const page = new Page(engine, dialog);
        pages.set(dialog, page);
        return page;
      },
    }),
  ]);
  return Object.fromEntries(kept) as typeof dialogPages;
}

/** Every part of a page under its own name, however deep it lies. */
function partsOf({ root }: DialogPage, path: Path): object {
  const names = new Map(Object.entries(parts[path] ?? {}));
  const find = (name: PropertyKey): Container | undefined => {
    let part: Container | null = root;
    for (const label of (names.get(String(name)) ?? String(name)).split('/')) {
      part = part?.getChildByLabel(label, true) ?? null;
    }
    return part ?? undefined;
  };
  return new Proxy({}, { has: (_, name) => find(name) !== undefined, get: (_, name) => find(name) });
}

/** A dialog with its values, its page and the parts of it, as one. */
export function wholeDialog(dialog: Dialog): object {
  const path = dialog.path as Path;
  const page = pages.get(dialog);
  const more = (values[path] as ((dialog: Dialog) => object) | undefined)?.(dialog) ?? {};
  return together(more, dialog, ...(page ? [page, partsOf(page, path)] : []));
}

/** The looks of each dialog, for callers that show them in a place of their own: `new ui.dialog.ShopUI()`. */
export function looksByName(game: GameBehind, engine: Engine): object {
  const known = examples(game.confings);
  const looks = Object.entries(allScenes).map(([path, Scene]) => [
    path.replace(/^dialog\/(.*)\.scene$/, '$1UI'),
    new Proxy(Scene as new (game: GameBehind, path: string, given: unknown) => Dialog, {
      construct(Scene, [given]) {
        const about: { readonly given?: unknown } = { ...known[path as Path], ...(given !== undefined && { given }) };
        const page = pageOf(engine, Object.assign(new Scene(game, path, about.given), about));
        return together(page, partsOf(page, path as Path));
      },
    }),
  ]);
  return { dialog: Object.fromEntries(looks) as object };
}

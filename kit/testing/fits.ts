import type { Container } from 'pixi.js';
import { vi } from 'vitest';
import { Digits } from '#engine/controls/digits';
import { Label } from '#engine/controls/label';
import type { Headless } from '#engine/headless';
import { misfits } from './misfits';

type Show<G> = (game: G, step: (count: number) => void) => void | Promise<void>;

const WINDOWS = [
  [360, 640],
  [390, 844],
  [1280, 800],
] as const;
/** Long enough for a page to arrive. */
const STEPS = 50;

/** Amounts of coins from a million on: "1.1M", "95.4aa". */
const AMOUNT = /\d+(\.\d+)?(?=([MBT]|[a-z]{2})(?![a-z]))/gi;

/** A price of 1.1M is 999.9M some minutes later. */
function widen(node: Container, widest: string): void {
  if (!node.visible) return;
  if (node instanceof Label || node instanceof Digits) node.text = node.text.replace(AMOUNT, widest);
  else for (const kid of [...node.children]) widen(kid, widest);
}

interface Looks {
  /** The widest number that this game writes before a unit. */
  readonly widest?: string;
  /** The names of what may lie where it likes. */
  readonly free?: RegExp;
}

/** Opens one of the states that `npm run pages` shows, and names the texts that don't fit there. */
export async function misfitsOf<G>(
  { engine, game }: { readonly engine: Headless; readonly game: G },
  states: Readonly<Record<string, Show<G>>>,
  name: string,
  { widest, free }: Looks = {},
): Promise<string[]> {
  const { drive, files, stage } = engine;
  const step = (count: number): void => drive.step(count);
  vi.stubGlobal('window', { drive });
  for (const open of new Set([states.home, states[name]])) {
    step(STEPS);
    await open?.(game, step);
  }
  step(STEPS);
  while (files.coming > 0) await new Promise((done) => setTimeout(done));
  const found = WINDOWS.flatMap(([width, height]) => {
    stage.fit(width, height);
    step(1);
    if (widest) widen(stage.root, widest);
    return misfits(stage);
  });
  return [...new Set(found)].filter((text) => !free?.test(text));
}

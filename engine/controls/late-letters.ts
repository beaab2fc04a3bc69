import type { Text } from 'pixi.js';

/** The page sets it where its fonts come in two files: the letters that the first ones hold. */
declare global {
  var firstLetters: string | undefined;
}

/** Those that can be written while rarer ones are still on their way; nothing once all are there. */
let there = globalThis.firstLetters && new Set(globalThis.firstLetters);
/** Texts that were written without some of their letters. */
const incomplete = new Set<Text>();

/** To be told of each text that is written. */
export function noteLetters(written: string, texts: readonly Text[]): void {
  if (!there) return;
  for (const letter of written) {
    if (letter <= '~' || there.has(letter)) continue;
    for (const text of texts) incomplete.add(text);
    return;
  }
}

/** All letters are there. What lacks some is written once more. */
export function completeTexts(): void {
  there = undefined;
  // A new look has a text measured and drawn anew.
  for (const text of incomplete) if (!text.destroyed) text.style.update();
  incomplete.clear();
}

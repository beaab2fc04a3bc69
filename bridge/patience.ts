// Browsers wait for ever for a script that is never answered.
import { saySorry } from '#engine/browser/sorry';
import { tryAgain } from '#engine/browser/try-again';
import { receive } from '#engine/files/receive';

const SUSPICIOUS_MS = 10_000;
/** The box around a game says it after half a minute, where not even this page has come. */
const PATIENCE_MS = 25_000;

/** Whether the page itself has got an answer, not we below. */
const isAnswered = (address: string): boolean =>
  performance.getEntriesByName(address).some((entry) => (entry as PerformanceResourceTiming).initiatorType !== 'fetch');

const scripts = (): string[] =>
  [...document.querySelectorAll<HTMLLinkElement | HTMLScriptElement>('[rel=modulepreload], script[src]')].map(
    (element) => ('href' in element ? element.href : element.src),
  );

const missing = (): string[] => scripts().filter((address) => !isAnswered(address));

/** Asks past the browser's cache, which keeps a script that came cut for months. */
const askAnew = (addresses: readonly string[]): Promise<unknown> =>
  Promise.allSettled(addresses.map((address) => receive(address, 'reload')));

/** The first thing that a game does. */
const hasCanvas = (): boolean => document.querySelector('canvas') !== null;

// Some script came cut: this one, or one that it takes something from. Apps and browsers put scripts of their own into
// pages, and the game starts also where those fail.
addEventListener('error', ({ error, filename }) => {
  const isOurs = scripts().includes(filename);
  if (isOurs && !hasCanvas() && error instanceof SyntaxError) void askAnew(scripts()).then(tryAgain);
});

// On a slow line the first request wins. One that is overtaken by a second one is dead.
setTimeout(async () => {
  if (hasCanvas()) return;
  const late = missing();
  // Where all have come and nothing runs, one was cut between two statements.
  await askAnew(late.length > 0 ? late : scripts());
  if (!hasCanvas() && (late.length === 0 || !late.every(isAnswered))) tryAgain();
}, SUSPICIOUS_MS);

setTimeout(() => {
  if (performance.getEntriesByName('drawn').length === 0) saySorry();
}, PATIENCE_MS);

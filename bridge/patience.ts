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

/** The first thing that a game does. */
const hasCanvas = (): boolean => document.querySelector('canvas') !== null;

// A script that came cut. The browser would keep it for the whole one, for months.
addEventListener('error', ({ error, filename }) => {
  if (hasCanvas() || !(error instanceof SyntaxError) || !scripts().includes(filename)) return;
  receive(filename, 'reload').finally(tryAgain);
});

// On a slow line the first request wins. One that is overtaken by a second one is dead.
setTimeout(async () => {
  if (hasCanvas()) return;
  const late = missing();
  await Promise.allSettled(late.map((address) => receive(address, 'reload')));
  if (!hasCanvas() && missing().some((address) => late.includes(address))) tryAgain();
}, SUSPICIOUS_MS);

setTimeout(() => {
  if (performance.getEntriesByName('drawn').length === 0) saySorry();
}, PATIENCE_MS);

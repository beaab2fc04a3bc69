import type { OpenDataHost } from './host';
import { Main } from './main';

/** What a mini-game host puts into the ranking's own context. */
declare const wx: OpenDataHost;
declare const qq: OpenDataHost;
declare const sharedCanvas: OpenDataHost['sharedCanvas'];

const host: OpenDataHost = Object.create(typeof qq === 'undefined' ? wx : qq);
new Main(
  Object.assign(host, {
    sharedCanvas,
    requestAnimationFrame: (run: () => void) => requestAnimationFrame(run),
    cancelAnimationFrame: (frame: number) => cancelAnimationFrame(frame),
  }),
);

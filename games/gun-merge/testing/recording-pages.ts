/*
 * Wraps each group of `noPages` in a proxy, so callers get its usual answers while their calls
 * gather in one shared list, in order.
 */
import type { PageCalls } from '../shell/page-calls';
import { noPages } from './no-pages';

/** PageCalls that remember what they were asked: `['tip.showTip', '钻石不足']`. */
export function recordingPages(mainPage = { isOpen: true }): { screens: PageCalls; calls: unknown[][] } {
  const calls: unknown[][] = [];
  const record = <G extends object>(group: string, methods: G): G =>
    new Proxy(methods, {
      get: (target, name: string) => {
        // Read at each access, so a test may change `isOpen` midway.
        if (group === 'main' && name in mainPage) return mainPage[name as 'isOpen'];
        const method = Reflect.get(target, name) as unknown;
        return typeof method !== 'function'
          ? method
          : (...values: unknown[]) => {
              // Noted before the method runs: calls made from its callbacks come later in the
              // list.
              calls.push([`${group}.${name}`, ...values]);
              return method(...values);
            };
      },
    });
  const groups = Object.entries(noPages).map(([group, methods]) => [group, record(group, methods)]);
  return { screens: Object.fromEntries(groups) as PageCalls, calls };
}

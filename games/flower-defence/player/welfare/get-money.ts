import type { Ground } from '../../platform/ground';

/** Play money goes into the purse, and packets fly there. */
export function getMoney({ events, notice }: Ground, yuan: number, text?: string): void {
  notice.show(text ?? `获得${yuan}元`);
  events.event('GET_RED');
  events.event('GET_REDPACKET', yuan);
}

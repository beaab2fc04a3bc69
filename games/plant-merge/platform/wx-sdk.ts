import type { Timers } from '#engine/time/timers';
import type { Rect } from '../shell/places';

const ASK_AFTER_MS = 200;

/** What the host platform answers about each kind of message. */
export type SubscribeResult = Readonly<Record<string, string>>;

/** The host platform's part in the game. A page of its own has none: no step waits, and subscriptions fail. */
export class WxSDK {
  constructor(private readonly timers: Timers) {}

  loadSubpackage(_name: string, complete: () => void): void {
    complete();
  }

  /** Host platforms ask here who the player is, by a button in this place. The game goes on after it. */
  createUserInfoButton(_target: Rect, callback: () => void): void {
    this.timers.after(this, ASK_AFTER_MS, callback);
  }

  requestSubscribeMessage(
    _tmplIds: readonly string[],
    _success: (result: SubscribeResult) => void,
    fail: () => void,
  ): void {
    fail();
  }
}

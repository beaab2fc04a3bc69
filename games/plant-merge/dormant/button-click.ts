import type { Container } from 'pixi.js';
import { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';

const PRESSED = 0.85;

/** Two beats, and a rest between them and the next two. */
const pulse = [
  { to: { x: 1.2, y: 1.2 }, ms: 200 },
  { to: { x: 1, y: 1 }, ms: 200 },
  { to: { x: 1, y: 1 }, ms: 2000 },
  { to: { x: 1.2, y: 1.2 }, ms: 200 },
  { to: { x: 1, y: 1 }, ms: 200 },
];

/** Makes a button of any node that callers from outside bring. */
export class ButtonClick {
  /** It shrinks under the finger. */
  isScale = true;
  /** 1 lets it beat once it has something to do. */
  effType: number | string | undefined;
  soundName = 'hit';
  callback: ((argument: unknown) => void) | undefined;
  thisObj: object | null | undefined;
  argArray: unknown;

  constructor(
    private readonly engine: Pick<Engine, 'tweens'>,
    readonly Owner: Container,
  ) {
    const tap = (): void => this.onClick();
    // The game's own buttons give way by themselves, and do one thing at a time.
    if (Owner instanceof Button) {
      Owner.onTap(tap);
      return;
    }
    const back = (): void => this.size(1);
    onTouch(Owner, {
      tap,
      press: () => this.size(PRESSED),
      move: (touch) => touch.over() !== Owner && back(),
      release: back,
      cancel: back,
    });
  }

  /** A list is handed over as one argument. Without an object a click does nothing. */
  setCallBack(callback: (argument: unknown) => void, thisObj?: object | null, argArray?: unknown): void {
    Object.assign(this, { callback, thisObj, argArray });
    const { Owner } = this;
    if (Number(this.effType) === 1) this.engine.tweens.line(Owner.scale, pulse, { owner: Owner, loop: true });
  }

  onClick(): void {
    if (this.thisObj) this.callback?.call(this.thisObj, this.argArray);
  }

  private size(scale: number): void {
    if (this.isScale) this.Owner.scale.set(scale);
  }
}

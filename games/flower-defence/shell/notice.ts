import { Signal } from '#engine/signal';

/** Tells the player something in a few words. */
export class Notice {
  /** For the view. */
  readonly shown = new Signal<[text: string, ms: number, size: number]>();

  show(text: string, ms = 600, size = 30): void {
    this.shown.send(text, ms, size);
  }
}

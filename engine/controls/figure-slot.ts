import type { Container } from 'pixi.js';
import { Area } from './area';

/** A place in a layout for a figure: it stands on the middle of the lower edge. */
export class FigureSlot extends Area {
  private shown: Container | null = null;

  constructor(private readonly size = 1) {
    super({ label: 'figure' });
    this.eventMode = 'none';
  }

  get figure(): Container | null {
    return this.shown;
  }

  /** Puts a figure in and throws the one before away. */
  set figure(figure: Container | null) {
    if (this.shown && !this.shown.destroyed) this.shown.destroy({ children: true });
    this.shown = figure;
    if (!figure) return;
    figure.scale.set(this.size);
    this.addChild(figure);
    this.stand();
  }

  override fit(wide: number, high: number): void {
    super.fit(wide, high);
    this.stand();
  }

  private stand(): void {
    this.shown?.position.set(this.wide / 2, this.high);
  }
}

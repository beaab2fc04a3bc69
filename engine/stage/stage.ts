import { Container, Rectangle } from 'pixi.js';
import { Signal } from '../signal';

/** The stage's size in design pixels and how it meets the window. */
export interface Design {
  readonly width: number;
  readonly height: number;
  /**
   * `width`: the width always fills the screen, the height follows it. `whole`: the whole design is always visible,
   * and the screen may show some scenery beyond it.
   */
  readonly fit: 'width' | 'whole';
  /** The tallest stage, as height : width. */
  readonly tallest?: number;
  /** The shortest one; a wider window shows a column in its middle. Phones with the browser's bars go down to 5 : 3. */
  readonly shortest?: number;
  /** With `whole`: which share of the height that is left over lies below the design. */
  readonly below?: number;
}

/** The part of the window that the game fills, in CSS pixels. */
export interface Column {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}

/** The root of everything that a game shows, in design pixels, whatever the screen. */
export class Stage {
  readonly root = new Container({ isRenderGroup: true, label: 'stage' });
  /** Told after each change of size. Screens lay themselves out anew. */
  readonly resized = new Signal<[]>();
  /** What can be seen, in design pixels: wider or higher than the design where `fit` is `whole`. */
  readonly view: Rectangle;
  column: Column;
  private high: number;

  constructor(readonly design: Design) {
    this.high = design.height;
    this.view = new Rectangle(0, 0, design.width, design.height);
    this.column = { left: 0, top: 0, width: design.width, height: design.height };
  }

  get width(): number {
    return this.design.width;
  }

  get height(): number {
    return this.high;
  }

  /** The corner in which a host may put its way out of the game. Nothing that can be tapped lies there. */
  get hostCorner(): Rectangle {
    const { x, y, width } = this.view;
    return new Rectangle(x, y, 0.27 * width, 0.096 * width);
  }

  /** CSS pixels to one design pixel. */
  get scale(): number {
    return this.column.width / this.view.width;
  }

  /** Fits the stage into a window of this size in CSS pixels. */
  fit(windowWidth: number, windowHeight: number): void {
    const { width, height, fit, tallest = Number.POSITIVE_INFINITY, shortest = 16 / 9, below = 0.5 } = this.design;
    // A page that isn't shown yet may have no size at all.
    const columnWidth = Math.max(1, Math.min(windowWidth, windowHeight / shortest));
    const columnHeight = Math.max(1, Math.min(windowHeight, columnWidth * tallest));
    this.column = {
      left: (windowWidth - columnWidth) / 2,
      top: (windowHeight - columnHeight) / 2,
      width: columnWidth,
      height: columnHeight,
    };
    const scale = fit === 'width' ? columnWidth / width : Math.min(columnWidth / width, columnHeight / height);
    this.view.width = columnWidth / scale;
    this.view.height = columnHeight / scale;
    this.high = fit === 'width' ? this.view.height : height;
    this.view.x = (width - this.view.width) / 2;
    this.view.y = (this.high - this.view.height) * (1 - below);
    this.root.scale.set(scale);
    this.root.position.set(-this.view.x * scale, -this.view.y * scale);
    this.resized.send();
  }

  /** A place in the window, in CSS pixels, as a place on the stage. */
  fromWindow(x: number, y: number): { x: number; y: number } {
    return {
      x: (x - this.column.left) / this.scale + this.view.x,
      y: (y - this.column.top) / this.scale + this.view.y,
    };
  }
}

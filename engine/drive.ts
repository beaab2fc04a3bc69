import type { Container } from 'pixi.js';
import { Area } from './controls/area';
import { Digits } from './controls/digits';
import { Label } from './controls/label';
import type { Engine } from './engine';

/** Where a part lies on the page, in CSS pixels, and what it says. */
export interface Found {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly text: string;
}

/** Looks at a game and plays it from outside: for browser tests, balance runs, and developers who hunt a bug. */
export class Drive {
  constructor(private readonly engine: Engine) {}

  step(count = 1): void {
    for (let i = 0; i < count; i++) this.engine.step();
  }

  /** The topmost visible part with this layout name, or with this path such as `PnlSide/ImgRedPoint`. */
  find(name: string): Found | null {
    const node = this.node(name);
    if (!node) return null;
    const { left, top } = this.engine.stage.column;
    const { x, y, width, height } = boundsOf(node);
    return { x: left + x, y: top + y, width, height, text: textOf(node) };
  }

  /** Presses and releases in the middle of a part, as a finger would: the next step hears it. Returns false if it isn't there. */
  tap(name: string): boolean {
    const node = this.node(name);
    if (!node) return false;
    const { touches, stage } = this.engine;
    const { x, y, width, height } = boundsOf(node);
    const middle = stage.root.toLocal({ x: x + width / 2, y: y + height / 2 });
    touches.report({ kind: 'down', id: 1, x: middle.x, y: middle.y, isSure: true });
    touches.report({ kind: 'up', id: 1, x: middle.x, y: middle.y });
    return true;
  }

  private node(name: string): Container | null {
    const path = name.split('/');
    let found: Container | null = null;
    // Later nodes lie above earlier ones, so the last match is the topmost.
    const look = (node: Container, missing: readonly string[]): void => {
      if (!node.visible) return;
      const rest = node.label === missing[0] ? missing.slice(1) : missing;
      if (rest.length === 0) found = node;
      for (const child of node.children) look(child, rest.length === 0 ? path : rest);
    };
    look(this.engine.stage.root, path);
    return found;
  }
}

/** A part of a layout has its area, whatever glows or hangs around it. */
function boundsOf(node: Container): { x: number; y: number; width: number; height: number } {
  if (!(node instanceof Area) || node.wide === 0 || node.high === 0) return node.getBounds();
  const a = node.toGlobal({ x: 0, y: 0 });
  const b = node.toGlobal({ x: node.wide, y: node.high });
  return { x: Math.min(a.x, b.x), y: Math.min(a.y, b.y), width: Math.abs(b.x - a.x), height: Math.abs(b.y - a.y) };
}

function textOf(node: Container): string {
  if (!node.visible) return '';
  if (node instanceof Label || node instanceof Digits) return node.text;
  return node.children.map(textOf).filter(Boolean).join(' ');
}

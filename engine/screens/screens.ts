import { Container } from 'pixi.js';
import type { Engine } from '../engine';
import { bringBack } from '../files/packed-picture';
import { Dimming } from './dimming';
import type { Screen } from './screen';

/** From back to front. `view` fills the stage, `dialog` lies over a dark mask, `popup` lies above without one. */
const order = ['view', 'dialog', 'popup', 'top'] as const;
export type Layer = (typeof order)[number];

/** So long a screen waits for pictures that the graphics card has let go of. */
const LONGEST_MS = 250;

/** Shows and hides screens. Behind the topmost dialog the rest of the stage is dark and takes no touches. */
export class Screens {
  /** Layers for what is no screen: effects that fly over dialogs go into `top`. */
  readonly layers: Readonly<Record<Layer, Container>>;
  private readonly dimming: Dimming;
  private readonly open = new Map<Screen, Layer>();
  /** Full pages that stand still: nothing can be seen behind them. */
  private readonly covers = new Set<Screen>();
  private staysDark = false;

  constructor(private readonly engine: Engine) {
    const layer = (label: Layer): Container => new Container({ label, isRenderGroup: true });
    this.layers = { view: layer('view'), dialog: layer('dialog'), popup: layer('popup'), top: layer('top') };
    for (const name of order) engine.stage.root.addChild(this.layers[name]);
    this.dimming = new Dimming(engine);
    engine.stage.resized.on(this, () => this.fitAll());
  }

  /** Opens a screen in front of the others in its layer. One that is open stays where it is. */
  show(screen: Screen, layer: Layer): void {
    if (screen.isOpen) return;
    const { root } = screen;
    const { motion, stage } = this.engine;
    motion.clear(root);
    root.fit(stage.width, stage.height);
    // A root that takes touches is a control: the page's bare ground.
    root.eventMode = root.takesTouches ? 'static' : 'passive';
    this.layers[layer].addChild(root);
    this.open.set(screen, layer);
    screen.isOpen = true;
    if (layer === 'dialog') this.staysDark = false;
    this.darken();
    const cover = (): void => {
      if (screen.isOpen && layer !== 'view') this.covers.add(screen);
      this.hideCovered();
    };
    if (screen.entrance === 'page') motion.play('pageIn', { page: root }, cover);
    else if (screen.entrance === 'popup') motion.play('popupIn', { panel: root });
    else if (screen.entrance === 'cut') cover();
    screen.opened();
    this.startle(screen);
    // Callers fill it in the same step.
    if (screen.entrance !== 'none') this.engine.later.call(screen, () => this.complete(screen));
  }

  /** The screen is closed at once; what is still seen of it fades and takes no touches. */
  hide(screen: Screen): void {
    this.close(screen, false);
  }

  /** Hides a screen that won't be shown again, and throws it away once nothing is seen of it. */
  drop(screen: Screen): void {
    this.close(screen, true);
  }

  /** For dialogs that follow one another after a breath: between them the stage doesn't flash up. */
  stayDark(): void {
    this.staysDark = true;
  }

  /** All open screens of a layer, from back to front. */
  in(layer: Layer): Screen[] {
    return [...this.open].filter(([, at]) => at === layer).map(([screen]) => screen);
  }

  /** Without its pictures it would come in pieces. What it covers is seen until they are there. */
  private complete({ root }: Screen): void {
    const coming = bringBack([root]);
    if (!coming) return;
    root.renderable = false;
    this.hideCovered();
    const appear = (): void => {
      root.renderable = true;
      this.hideCovered();
    };
    void coming.then(appear);
    // A slow phone doesn't wait for the last of them.
    this.engine.timers.after(coming, LONGEST_MS, appear);
  }

  private close(screen: Screen, forGood: boolean): void {
    if (!this.open.delete(screen)) return;
    const { root } = screen;
    const { motion } = this.engine;
    this.startle(screen);
    screen.isOpen = false;
    screen.closed();
    this.engine.forget(screen);
    root.eventMode = 'none';
    this.darken(screen.entrance === 'cut');
    const leave = (): void => {
      if (screen.isOpen) return;
      root.removeFromParent();
      screen.gone();
      if (forGood) root.destroy({ children: true, context: true });
    };
    this.covers.delete(screen);
    this.hideCovered();
    if (screen.entrance === 'page') motion.play('pageOut', { page: root }, leave);
    else if (screen.entrance === 'popup') motion.play('popupOut', { panel: root }, leave);
    else leave();
  }

  /** A fast second tap shall not hit what has only just come to light. Toasts take no touches and cover nothing. */
  private startle({ root }: Screen): void {
    if (root.eventMode !== 'none') this.engine.touches.startle();
  }

  /** What lies behind a full page isn't drawn. */
  private hideCovered(): void {
    const { children } = this.engine.stage.root;
    const covers = [...this.covers].filter(({ root }) => root.renderable);
    const front = Math.max(0, ...covers.map(({ root }) => children.indexOf(root.parent!)));
    for (const [index, child] of children.entries()) child.renderable = index >= front;
  }

  private darken(wasHidden = false): void {
    if (!this.staysDark) this.dimming.below(this.in('dialog').at(-1)?.root ?? null, wasHidden);
  }

  private fitAll(): void {
    const { width, height } = this.engine.stage;
    for (const screen of this.open.keys()) screen.root.fit(width, height);
    this.dimming.fit();
  }
}

/*
 * Shows the hamster of the rules together with its bar, countdown, lock sign and tapping hint. The
 * constructor builds every part once; update() then reads the hamster's state and shows, hides or
 * scales them. The one thing remembered between updates is whether the hand is pointing.
 */
import { Container, Rectangle, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { Figure } from '#engine/figures/figure';
import { Hand } from '#kit/lessons/hand';
import { fui_UnLockSign } from '../pages/components/board';
import { type Enemy_Hamste, HamsetState, TAPS } from '../rules/hamster';
import { fmt } from '../shell/fmt';
import { GameDef } from '../shell/game-def';

const BAR = 80;

/** Tap it; go on. */
const captions = ['dianta', 'jixuqiaota'] as const;

/** The hamster in its hole. Taps fill a bar; then seconds run down. */
export class HamsterNode extends Container {
  private readonly figure: Figure;
  private readonly bar = new Container({ y: -116 });
  private readonly fill: Sprite;
  private readonly time = new Digits({ size: 30, align: 'center', fill: '#ffe37a' });
  private readonly sign: fui_UnLockSign;
  private readonly finger: Hand;
  private readonly caption = new Sprite({ anchor: 0.5, y: -172, scale: 0.78 });
  /**
   * What the hand was last told, so that update() can tell a change from a repetition.
   */
  private isPointed = false;

  constructor(
    private readonly engine: Engine,
    private readonly hamster: Enemy_Hamste,
    /** Whether another hint is on show. */
    private readonly isOther: () => boolean,
  ) {
    super({ label: 'hamster', x: hamster.x, y: hamster.y });
    this.figure = engine.animations.figure('hamster');
    this.fill = new Sprite({ texture: engine.files.picture('life/fill'), tint: '#ffc42e', anchor: { x: 0, y: 0.5 } });
    // Anchored at its left end and moved half a bar to the left, the fill grows to the right from
    // the edge.
    this.fill.x = -BAR / 2;
    this.bar.addChild(new Sprite({ texture: engine.files.picture('life/back'), anchor: 0.5 }), this.fill);
    this.bar.scale.set(1.2);
    this.time.fit(0, 0);
    this.time.y = -116;
    this.sign = new fui_UnLockSign(engine);
    this.sign.t_amount.text = fmt('第%d关\n解锁', GameDef.UnlockHamste);
    // Above the hamster, which stays visible.
    this.sign.fit(116, 88);
    this.sign.position.set(0, -124);
    this.finger = new Hand(engine);
    this.finger.scale.set(0.7);
    // At its head: the button below it stays free.
    this.finger.aim(new Rectangle(-34, -100, 66, 50));
    this.addChild(this.figure, this.bar, this.time, this.sign, this.caption, this.finger);
  }

  update(): void {
    const { figure, hamster } = this;
    const { state, taps } = hamster;
    const { clip } = hamster.head;
    // A clip that ends by itself may follow itself, as with two quick taps; a head at 0 tells that
    // it has begun anew. Looping clips are left to run on.
    figure.play(clip, { again: hamster.head.ms === 0 && !isLooping(clip) });
    // Only the sign comes from Orientation. Without Math.abs, a hamster facing -1 would turn round
    // in each update.
    figure.scale.x = Math.abs(figure.scale.x) * hamster.Orientation;
    this.sign.visible = hamster.isLocked;
    this.bar.visible = state === HamsetState.Idle || state === HamsetState.Hit;
    this.fill.scale.x = taps / TAPS;
    this.time.visible = state === HamsetState.Vertigo;
    // Tenths become seconds: 25 is shown as 2.5.
    if (this.time.visible) this.time.text = (hamster.dazed / 10).toFixed(1);
    // The hint is compared with null because 0 is a real hint, the first of the captions.
    const isPointed = hamster.hint !== null && !this.isOther();
    // After the first tap the player knows, until it matters to go on.
    this.caption.visible = isPointed && (hamster.hint === 1 || taps === 0);
    // A visible caption implies a hint that isn't null, so the index holds.
    if (this.caption.visible) this.caption.texture = this.engine.files.picture(captions[hamster.hint!]);
    // Beyond this line only changes count: tap() and hide() are called once per change and not in
    // each update.
    if (isPointed === this.isPointed) return;
    this.isPointed = isPointed;
    if (isPointed) this.finger.tap();
    else this.finger.hide();
  }
}

const isLooping = (clip: string): boolean => clip.startsWith('idle') || clip === 'stun';

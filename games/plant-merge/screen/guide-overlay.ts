/*
 * Shows the current step of the guide: a dark sheet with a hole, a speech bubble and a moving
 * hand. Whenever the guide reports a change, show reads its step and rebuilds all of this, or
 * hides the overlay if there is none. Touches and darkness are separate: the cover gets the hole
 * as a rectangle, while the dark sheet is only drawn and takes no touches.
 */
import { Container, Graphics, Rectangle, Sprite } from 'pixi.js';
import { Button } from '#engine/controls/button';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { Cover } from '#engine/touch/cover';
import type { GuideStep } from '../flow/guide-view';
import { GameConfig } from '../places';
import type { PlantMerge } from '../plant-merge';
import { wear } from './plant-node';

/** Darkens everything but what the lesson wants to be touched. */
export class GuideOverlay {
  private readonly root = new Container({ label: 'GuideView', visible: false });
  private readonly cover = new Cover();
  private readonly dark = new Graphics({ eventMode: 'none' });
  private readonly hand = new Sprite({ eventMode: 'none' });
  private readonly box: Picture;
  /** The first plant looks over the bubble: it is the one who speaks. */
  private readonly speaker = new Sprite({ x: 96, y: 8, scale: 1.5, eventMode: 'none' });
  private readonly words = new Label({ size: 32, face: 'plain', fill: '#7a3d1c', outline: 'none', wrap: true });

  constructor(
    private readonly engine: Engine,
    game: PlantMerge,
    layer: Container,
  ) {
    wear(this.hand, engine, 'ui/hand');
    this.box = new Picture(engine.files, 'ui/bubble');
    wear(this.speaker, engine, 'plant/tur_10101');
    this.box.addChildAt(this.speaker, 0);
    this.box.lay(this.words, { l: 40, r: 40, t: 20, b: 20 });
    this.box.fit(532, 156);
    this.box.position.set(GameConfig.width / 2, GameConfig.height / 2);
    this.box.eventMode = 'none';
    const skip = new Button(engine, { skin: 'quiet', label: '跳过', size: 26 });
    // This is the name of the node in the display tree; the caption was given above.
    skip.label = 'closeBtn';
    skip.fit(130, 72);
    skip.position.set(122, 214);
    skip.onTap(() => game.guide.hideGuide());
    // The skip button lies above the cover, so it can be tapped during a step.
    this.root.addChild(this.cover, this.dark, this.box, skip, this.hand);
    layer.addChild(this.root);
    game.guide.changed.on(this, () => this.show(game.guide.step));
  }

  private show(step: GuideStep | undefined): void {
    this.root.visible = step !== undefined;
    // The hand's tween loops without end, so it has to be stopped here, also when no step follows.
    this.engine.tweens.clear(this.hand);
    if (!step) return;
    const { x, y, width, height } = step.hole;
    const { view } = this.engine.stage;
    this.cover.open(this.root, new Rectangle(x, y, width, height));
    // The sheet spans the visible window, not just the stage. The cut takes the rounded shape out
    // of the fill before it, so the order of these calls matters.
    this.dark
      .clear()
      .rect(view.x, view.y, view.width, view.height)
      .fill('#00000080')
      .roundRect(x, y, width, height, 20)
      .cut();
    this.words.text = step.text;
    // A step without words keeps the darkness and the hole but shows neither bubble nor hand.
    this.box.visible = this.hand.visible = step.text !== '';
    this.point(step);
  }

  private point({ hand, slide }: GuideStep): void {
    this.hand.position.copyFrom(hand);
    // Over a button it comes from the left: name and price stay readable.
    this.hand.scale.x = slide > 0 ? 1 : -1;
    // With a slide of 100, a hand at x 200 glides to 300 in 1250 ms and jumps back in no time.
    // With 0 it rises by 24 and sinks again, 420 ms each way.
    const there = slide > 0 ? { x: hand.x + slide, y: hand.y } : { x: hand.x, y: hand.y - 24 };
    const legs = [
      { to: { ...hand }, ms: slide > 0 ? 0 : 420 },
      { to: there, ms: slide > 0 ? 1250 : 420 },
    ];
    this.engine.tweens.line(this.hand, legs, { loop: true });
  }
}

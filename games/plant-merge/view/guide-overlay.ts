/*
 * Shows the current step of a lesson through a Spotlight and hides it while a dialog is open. Any
 * change of the guide, and each dialog that opens or closes, leads to the same check, so the step
 * comes back by itself once the last dialog is closed. The way out is a button that is handed to
 * the light along with the step.
 */
import { type Container, Rectangle, Sprite } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Button } from '#engine/controls/button';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { Spotlight } from '#kit/lessons/spotlight';
import { print } from '../pages/pieces';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { GuideStep, GuideView } from '../rules/flow/guide-view';
import type { Point } from '../shell/places';

/** Darkens everything but what the lesson wants to be touched. */
export class GuideOverlay {
  private readonly light: Spotlight;

  constructor(
    private readonly engine: Engine,
    private readonly guide: GuideView,
    layers: LayerRoot,
    layer: Container,
  ) {
    this.light = new Spotlight(engine, layer, { speech: (text) => this.bubble(text) });
    // A dialog that was opened just before the lesson lies below it, and has to be closed first.
    const show = (): void => this.show(layers.dialogs.length > 0 ? undefined : guide.step);
    for (const moment of [guide.changed, layers.opened, layers.closed]) moment.on(this, show);
  }

  private show(step: GuideStep | undefined): void {
    if (!step) {
      this.light.hide();
      return;
    }
    const { hand, to, text } = step;
    const { x, y, width, height } = step.hole;
    // A rectangle without size marks a mere point, for a hand that moves from one place to
    // another.
    const spot = (place: Point) => () => new Rectangle(place.x, place.y, 0, 0);
    // A step without text gets neither bubble nor hand, only the hole and the skip button. With
    // text, the hand drags if there is a second place, and taps otherwise.
    this.light.show(() => new Rectangle(x, y, width, height), {
      beside: this.skip(),
      ...(text !== '' && { say: text, hand: to ? [spot(hand), spot(to)] : 'tap' }),
    });
  }

  /** The first plant looks over the bubble, as the speaker. */
  private bubble(text: string): Area {
    const box = new Picture(this.engine.files, 'ui/bubble');
    const texture = this.engine.files.picture('plant/tur_10101');
    box.addChildAt(new Sprite({ texture, x: 96, y: 8, scale: 1.5 }), 0);
    box.lay(new Label({ size: 32, ...print, wrap: true }, text), { l: 40, r: 40, t: 20, b: 20 });
    // Less the margins above, this leaves 452 by 116 for the text.
    box.fit(532, 156);
    box.eventMode = 'none';
    return box;
  }

  private skip(): Button {
    const button = new Button(this.engine, { skin: 'quiet', label: '跳过', size: 26 });
    // The name of the node in Pixi's tree, not the words on the button.
    button.label = 'closeBtn';
    button.fit(130, 72);
    button.position.set(122, 214);
    button.onTap(() => this.guide.tiaoguoGuide());
    return button;
  }
}

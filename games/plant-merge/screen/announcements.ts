/*
 * Writes short-lived texts and a boss alarm over the field whenever the game's banner signals
 * fire. Each signal goes through whenSeen, which starts the animation at once or, while a dialog
 * is open, puts it in a queue that is played when the last dialog closes. Animations build their
 * own display objects, hand them to the tweens and destroy them when the last tween is done. Only
 * the sliding level text is remembered while it runs, so that a dialog opening over it can take it
 * down and queue it to start over.
 */
import { Container, Graphics } from 'pixi.js';
import { Label } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import { GameConfig } from '../places';
import type { PlantMerge } from '../plant-merge';

const MIDDLE = { x: GameConfig.width / 2, y: 340 };

/** Levels, waves, gold and bosses, written over the field. */
export class Announcements {
  private readonly waiting: (() => void)[] = [];
  /** The level on its way through the picture. */
  private banner: Label | undefined;

  constructor(
    private readonly engine: Engine,
    private readonly game: PlantMerge,
    private readonly layer: Container,
  ) {
    const { banners, layers } = game;
    banners.shown.on(this, (banner, level) => {
      if (banner === 'level') this.whenSeen(() => this.slide(`第${level}关`));
      else if (banner === 'gold') this.whenSeen(() => this.jump('小心！黄金僵尸来袭！'));
      else this.whenSeen(() => this.warn());
    });
    banners.waveShown.on(this, (wave) => this.whenSeen(() => this.rise(`第${wave}波`)));
    layers.opened.on(this, () => {
      // A dialog that comes in between shall not swallow it.
      const { banner } = this;
      if (!banner) return;
      // Clearing its tweens and destroying it here means the queued slide later begins from the
      // right edge with a new label.
      this.remove(banner);
      this.waiting.push(() => this.slide(banner.text));
    });
    layers.closed.on(this, () => {
      if (layers.dialogs.length > 0) return;
      // The splice empties the queue before the first entry runs, so no entry is played twice.
      for (const show of this.waiting.splice(0)) show();
    });
  }

  /** Nobody reads what lies under a dialog. */
  private whenSeen(show: () => void): void {
    if (this.game.layers.dialogs.length > 0) this.waiting.push(show);
    else show();
  }

  private write(text: string, size: number, fill = '#ffffff'): Label {
    const label = new Label({ size, fill }, text);
    label.position.copyFrom(MIDDLE);
    label.eventMode = 'none';
    return this.layer.addChild(label);
  }

  /** In from the right, a short stop, out to the left. */
  private slide(text: string): void {
    const banner = this.write(text, 96, '#ffe14a');
    const { tweens } = this.engine;
    this.banner = banner;
    banner.x = GameConfig.width + 300;
    tweens.to(banner, { x: MIDDLE.x }, 700, { ease: 'cubicOut' });
    // Arrival ends at 700 ms and this leg starts at 1200, so the text rests for 500 ms and the two
    // tweens never pull at x together.
    tweens.to(banner, { x: -300 }, 700, {
      delay: 1200,
      ease: 'cubicIn',
      done: () => this.remove(banner),
    });
  }

  private remove(banner: Label): void {
    // The tweens go first, so that none of them touches a destroyed label.
    this.engine.tweens.clear(banner);
    banner.destroy({ children: true });
    this.banner = undefined;
  }

  private rise(text: string): void {
    const label = this.write(text, 44);
    label.y -= 20;
    // It starts at 320, 20 above the middle, and ends at 220.
    this.engine.tweens.to(label, { y: label.y - 100 }, 1200, { done: () => label.destroy({ children: true }) });
  }

  /** One character after another hops. */
  private jump(text: string): void {
    const { tweens } = this.engine;
    const letters = [...text].map((letter, index) => {
      // The letters are 46 apart around the middle: with ten of them the offsets run from -207 to
      // 207.
      const label = this.write(letter, 48, '#ffd23f');
      // Clear of the skills at the right edge.
      label.x = MIDDLE.x + (index - (text.length - 1) / 2) * 46;
      const hop = [
        { to: { y: MIDDLE.y - 30 }, ms: 200 },
        { to: { y: MIDDLE.y }, ms: 250 },
      ];
      tweens.line(label, hop, { delay: 250 * index });
      return label;
    });
    for (const label of letters) {
      // The tenth letter starts hopping at 2250 ms and lands at 2700, well before all fade
      // together at 4000.
      tweens.to(label, { alpha: 0 }, 200, { delay: 4000, done: () => label.destroy({ children: true }) });
    }
  }

  private warn(): void {
    const { tweens } = this.engine;
    const alarm = new Container({ eventMode: 'none' });
    const band = new Graphics().rect(-200, MIDDLE.y - 70, GameConfig.width + 400, 140).fill('#c2182ecc');
    // The band covers y 270 to 410; the yellow stripes at 264 and 404 straddle its edges.
    for (const edge of [-76, 64]) band.rect(-200, MIDDLE.y + edge, GameConfig.width + 400, 12).fill('#ffe14a');
    const word = new Label({ size: 84, fill: '#ffe14a' }, 'BOSS来袭');
    word.position.copyFrom(MIDDLE);
    alarm.addChild(band, word);
    this.layer.addChild(alarm);
    this.game.sounds.playWarning();
    // Three pulses of 700 ms make 2100 ms, after which the whole alarm is destroyed.
    const pulses = [1, 2, 3].flatMap(() => [
      { to: { alpha: 1 }, ms: 250 },
      { to: { alpha: 0.25 }, ms: 450 },
    ]);
    alarm.alpha = 0;
    tweens.line(alarm, pulses, { done: () => alarm.destroy({ children: true }) });
  }
}

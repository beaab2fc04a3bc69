import { Container, Graphics, Sprite } from 'pixi.js';
import { Label, type LabelLook } from '#engine/controls/label';
import type { Engine } from '#engine/engine';
import type { LayerRoot } from '../rules/dialogs/layer-root';
import type { Banners } from '../rules/flow/banners';
import { GameConfig } from '../shell/places';
import type { SoundManager } from '../shell/sound-manager';

const MIDDLE = { x: GameConfig.width / 2, y: 340 };

/** How long the number of a level passes through the picture. */
const SLIDE_MS = 1900;

/** Levels, waves, gold and bosses, written over the field. */
export class Announcements {
  private readonly waiting: (() => void)[] = [];
  /** The level on its way through the picture. */
  private banner: Label | undefined;

  constructor(
    private readonly engine: Engine,
    banners: Banners,
    private readonly layers: LayerRoot,
    private readonly sounds: SoundManager,
    private readonly layer: Container,
  ) {
    banners.shown.on(this, (banner, level) => {
      if (banner === 'level') {
        this.forget();
        this.whenSeen(() => this.slide(`第${level}关`));
      } else if (banner === 'gold') this.whenSeen(() => this.jump('小心！黄金僵尸来袭！'));
      else this.whenSeen(() => this.warn(banner === 'boss' ? 'BOSS来袭' : '最后一波'));
    });
    banners.waveShown.on(this, (wave) => {
      if (wave > 1) this.forget();
      this.whenSeen(() => this.rise(`第${wave}波`));
    });
    layers.opened.on(this, () => {
      // A dialog that comes in between shall not swallow it.
      if (!this.banner) return;
      const { text } = this.banner;
      this.remove(this.banner);
      this.waiting.push(() => this.slide(text));
    });
    layers.closed.on(this, () => {
      if (layers.dialogs.length > 0) return;
      this.waiting.splice(0).forEach((show, index) => {
        engine.timers.after(this, index * SLIDE_MS, () => this.whenSeen(show));
      });
    });
  }

  /** An announcement under a dialog would not be read: it waits. */
  private whenSeen(show: () => void): void {
    if (this.layers.dialogs.length > 0) this.waiting.push(show);
    else show();
  }

  /** The battle goes on behind some dialogs: what still waits is about a wave that is over. */
  private forget(): void {
    this.waiting.length = 0;
    this.engine.timers.clear(this);
  }

  private write(text: string, look: LabelLook): Label {
    const label = new Label(look, text);
    label.position.copyFrom(MIDDLE);
    label.eventMode = 'none';
    return this.layer.addChild(label);
  }

  /** In from the right, a short stop, out to the left, where it fades. */
  private slide(text: string): void {
    const { tweens } = this.engine;
    const banner = this.write(text, { size: 116, shine: ['#ffd83f', '#ff6a1f'] });
    banner.label = 'levelBanner';
    this.banner = banner;
    banner.x = GameConfig.width + 300;
    tweens.to(banner, { x: MIDDLE.x }, 700, { ease: 'cubicOut' });
    tweens.to(banner, { x: -300 }, 700, {
      delay: SLIDE_MS - 700,
      ease: 'cubicIn',
      done: () => this.remove(banner),
    });
    tweens.to(banner, { alpha: 0 }, 200, { delay: SLIDE_MS - 200 });
  }

  private remove(banner: Label): void {
    this.engine.tweens.clear(banner);
    banner.destroy({ children: true });
    this.banner = undefined;
  }

  private rise(text: string): void {
    const label = this.write(text, { size: 44 });
    label.label = 'wave';
    label.y -= 20;
    this.engine.tweens.to(label, { y: label.y - 100 }, 1200, { done: () => label.destroy({ children: true }) });
  }

  /** One character after another hops. */
  private jump(text: string): void {
    const { tweens } = this.engine;
    const letters = [...text].map((letter, index) => {
      const label = this.write(letter, { size: 48, fill: '#ffd23f' });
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
      tweens.to(label, { alpha: 0 }, 200, { delay: 4000, done: () => label.destroy({ children: true }) });
    }
  }

  /** A band opens across the road, and the warning crashes onto it. */
  private warn(text: string): void {
    const { engine, layer } = this;
    const { files, motion, timers, tweens } = engine;
    const alarm = new Container({ x: MIDDLE.x, y: MIDDLE.y, eventMode: 'none' });
    const word = this.write(text, { size: 92, fill: '#ffe14a' });
    word.position.set(0, 0);
    const skulls = [-250, 250].map((x) => new Sprite({ texture: files.picture('icon/skull'), x, scale: 1.3 }));
    alarm.addChild(hazard(), ...skulls, word);
    // The band would cut through the number of the wave.
    for (const wave of layer.getChildrenByLabel('wave')) tweens.to(wave, { alpha: 0 }, 160);
    layer.addChild(alarm);
    this.sounds.playWarning();
    alarm.scale.y = 0;
    const band = [
      { to: { y: 1 }, ms: 160, ease: 'backOut' },
      { to: { y: 1 }, ms: 1740 },
      { to: { y: 0 }, ms: 160, ease: 'quadIn' },
    ] as const;
    tweens.line(alarm.scale, band, { owner: alarm, done: () => alarm.destroy({ children: true }) });
    word.scale.set(2.2);
    word.alpha = 0;
    tweens.to(word, { alpha: 1 }, 120, { delay: 160 });
    tweens.to(word.scale, { x: 1, y: 1 }, 200, { owner: word, delay: 160, ease: 'quadIn' });
    timers.after(alarm, 360, () => motion.play('quake', { scene: layer }));
    const beats = [1.07, 1, 1.07, 1, 1.07, 1].map((size) => ({ to: { x: size, y: size }, ms: 240 }));
    tweens.line(word.scale, beats, { owner: word, delay: 420 });
  }
}

/** Red, between two edges of yellow and black. */
function hazard(): Graphics {
  const [wide, high] = [GameConfig.width + 400, 75];
  const band = new Graphics().rect(-wide / 2, -high, wide, 2 * high).fill('#c2182e');
  for (const y of [-high - 18, high]) {
    band.rect(-wide / 2, y, wide, 18).fill('#3b1a36');
    for (let x = -wide / 2; x < wide / 2; x += 44)
      band.poly([x, y + 18, x + 18, y, x + 40, y, x + 22, y + 18]).fill('#ffe14a');
  }
  return band;
}

/*
 * Draws one skill button of the battle screen from the state it is handed. The glow and the lock
 * are set on each call, while the number, the tint and the wedge are redone only when the text or
 * its visibility changes, so it can be called often.
 */
import { Graphics } from 'pixi.js';
import type { SkillButton } from '../../rules/hud/skill-button';
import type { GamingScreen } from '../gaming-layout';

export const skillParts = ['ImgSkill1', 'ImgSkill2', 'ImgSkill3'] as const;

const SHORTENED = '#6ff416';
const PLAIN = '#fbfbfb';
const NOT_NOW = '#8d84a6';

/** One skill in a battle: ready, locked, or with a dark wedge that shrinks while it cools down. */
export class SkillDial {
  private readonly wedge: Graphics;

  constructor(
    private readonly page: GamingScreen,
    private readonly part: (typeof skillParts)[number],
  ) {
    this.wedge = page.parts[`${part}/Wait`].addChild(new Graphics());
  }

  show({ isOwned, isShortened, cooldown, wait }: SkillButton): void {
    const { page, part } = this;
    const { parts } = page;
    const isReady = isOwned && cooldown === 0;
    const time = parts[`${part}/LabelTime`];
    const text = isReady || !isOwned ? '' : String(cooldown);
    parts[`${part}/ImgGlow`].visible = isReady;
    parts[`${part}/ImgLock`].visible = !isOwned;
    // A locked skill and a ready one both have an empty text. The visibility tells them apart, as
    // it is off only for the ready one.
    if (time.text === text && time.visible === !isReady) return;
    if (isReady) page.engine.motion.play('count', { number: parts[part] });
    time.text = text;
    time.visible = !isReady;
    time.fill = isShortened ? SHORTENED : PLAIN;
    parts[`${part}/ImgFace`].colour = isReady ? '#ffffff' : NOT_NOW;
    const wedge = this.wedge.clear();
    if (isReady || !isOwned) return;
    const above = -Math.PI / 2;
    // Clockwise from the top: with 5 of 20 left the end is 0, so the wedge covers the quarter up
    // to three o'clock.
    const end = above + (2 * Math.PI * cooldown) / wait;
    wedge.moveTo(0, 0).arc(0, 0, 42, above, end).closePath().fill({ color: '#1d0f3a', alpha: 0.6 });
  }
}

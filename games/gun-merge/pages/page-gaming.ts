import { Graphics } from 'pixi.js';
import type { Area } from '#engine/controls/area';
import { Picture } from '#engine/controls/picture';
import { onTouch, type Touch } from '#engine/touch/touch';
import type { SkillButton } from '../battle/hud/skill-button';
import { PageBase } from '../framework/page-base';
import type { GunMerge } from '../gun-merge';
import type { Point } from '../utils/geometry';
import { numberToString } from '../utils/number-text';
import { Alarm } from './battle/alarm';
import { gamingLayout } from './gaming-layout';

const SHORTENED = '#6ff416';
const PLAIN = '#fbfbfb';
const NOT_NOW = '#8d84a6';
const FLAG_WIDTH = 22;
const HEART = 36;
const BOSS_MS = 1500;
/** The bar's share of what is missing that it fills in each step. */
const FILLING = 0.12;
/** Steps from one beat of the last heart to the next. */
const BEAT = 50;

const skillParts = ['ImgSkill1', 'ImgSkill2', 'ImgSkill3'] as const;
type SkillPart = (typeof skillParts)[number];

/** The layer over a battle: joystick, skills, wave bar and gains. It draws what the battle's own `hud` knows. */
export class PageGaming extends PageBase<typeof gamingLayout> {
  override readonly layer = 'view';
  override readonly entrance = 'none';
  /** The thumb that steers. */
  private thumb: Touch | null = null;
  /** The dark wedge over each skill that shrinks while it cools down. */
  private readonly wedges: Readonly<Record<SkillPart, Graphics>>;
  private readonly hearts: Picture[] = [];
  private readonly flags: { readonly flag: Picture; readonly at: number }[] = [];
  private readonly alarm: Alarm;
  private readonly shown = { ImgCoin: 0, ImgDiamond: 0, progress: 0, hp: 0 };

  constructor(game: GunMerge) {
    super(game, 'PageGaming', gamingLayout);
    const { parts, root } = this;
    const wedge = (part: SkillPart): Graphics => parts[`${part}/Wait`].addChild(new Graphics());
    this.alarm = new Alarm(game.engine, root);
    this.wedges = { ImgSkill1: wedge('ImgSkill1'), ImgSkill2: wedge('ImgSkill2'), ImgSkill3: wedge('ImgSkill3') };
    for (const [i, part] of skillParts.entries()) parts[part].onTap(() => this.hud.skills[i]!.press());
    parts.ImgPause.onTap(() => this.rest());
    root.takeTouches();
    onTouch(root, {
      press: (touch) => this.press(touch),
      move: (touch) => touch === this.thumb && this.hud.joystick.move(touch),
      release: (touch) => this.letGo(touch),
      cancel: (touch) => this.letGo(touch),
    });
  }

  override onEnable(): void {
    const { coinGot, diamondGot } = this.game.gameManager.outcome;
    this.count('ImgCoin', coinGot, false);
    this.count('ImgDiamond', diamondGot, false);
    this.endBossComing();
    this.plantFlags();
    this.shown.progress = 0;
    this.shown.hp = this.game.gameManager.hero.hp;
    this.refresh();
    this.enter();
    this.engine.timers.everySteps(this, 1, () => this.refresh());
    this.engine.sound.tension = 1;
  }

  override onDisable(): void {
    this.thumb = null;
    this.engine.sound.tension = 0;
    this.hud.joystick.release();
  }

  /** Announces the boss across the whole screen. */
  showBossComing(): void {
    const { engine, parts } = this;
    const { ImgEffectRoot: panel, 'ImgEffectRoot/ImgBoss': prize } = parts;
    panel.visible = true;
    engine.motion.play('popupIn', { panel, prize });
    this.game.gameManager.ground.shake('quake');
    const leave = (): void => engine.motion.play('popupOut', { panel }, () => this.endBossComing());
    engine.timers.after(this, BOSS_MS, leave, { name: 'boss' });
  }

  private enter(): void {
    const { parts, engine } = this;
    for (const name of ['ImgCoin', 'ImgDiamond'] as const) engine.motion.play('fromLeft', { part: parts[name] });
    for (const name of ['ImgBarBg', 'Hearts'] as const) engine.motion.play('fromAbove', { part: parts[name] });
    for (const name of ['ImgPause', ...skillParts] as const) engine.motion.play('fromRight', { part: parts[name] });
    for (const name of ['ImgJoystickBg', 'ImgJoystickBtn'] as const) engine.motion.play('dot', { dot: parts[name] });
  }

  private endBossComing(): void {
    this.parts.ImgEffectRoot.visible = false;
  }

  private get hud(): GunMerge['gameManager']['hud'] {
    return this.game.gameManager.hud;
  }

  /** Until the first skill is used. A lesson that came over the pause page could not be followed. */
  private get isInLesson(): boolean {
    const { newbieGuideStep: step } = this.game.playerData;
    return step >= 1 && step <= 4;
  }

  private rest(): void {
    const { gameManager, pages } = this.game;
    if (!gameManager.stopUpdate && !gameManager.isFinish) pages.showPage('PagePause');
  }

  /** Only the bare ground steers, and only one thumb at a time. */
  private press(touch: Touch): void {
    if (touch.owner !== this.root || this.thumb) return;
    this.thumb = touch;
    this.hud.joystick.press(touch);
  }

  private letGo(touch: Touch): void {
    if (touch !== this.thumb) return;
    this.thumb = null;
    this.hud.joystick.release();
  }

  private refresh(): void {
    const { parts, hud, game } = this;
    const { outcome } = game.gameManager;
    parts.ImgPause.visible = !this.isInLesson;
    this.count('ImgCoin', outcome.coinGot, true);
    this.count('ImgDiamond', outcome.diamondGot, true);
    this.fillBar(hud.waveBar.progressV);
    this.put(parts.ImgJoystickBg, hud.joystick.base);
    this.put(parts.ImgJoystickBtn, hud.joystick.knob);
    for (const [i, part] of skillParts.entries()) this.showSkill(part, hud.skills[i]!);
    this.showHearts(game.gameManager.hero);
  }

  /** It runs after the rules' progress, and every flag that it reaches waves. */
  private fillBar(goal: number): void {
    const { parts, shown, engine } = this;
    const before = shown.progress;
    if (before === goal) return;
    shown.progress = Math.abs(goal - before) < 0.002 ? goal : before + (goal - before) * FILLING;
    parts['ImgBarBg/ImgProgress'].value = shown.progress;
    const marker = parts['ImgBarBg/ImgIcon'];
    marker.x = marker.rest.x + shown.progress * parts['ImgBarBg/ImgProgress'].wide;
    for (const { flag, at } of this.flags) {
      if (before < at && shown.progress >= at) engine.motion.play('count', { number: flag });
    }
  }

  /** A hero who is tried for one battle may have another number of hearts. */
  private showHearts({ hp, hpMax }: { hp: number; hpMax: number }): void {
    const row = this.parts.Hearts;
    while (this.hearts.length > hpMax) this.hearts.pop()!.destroy({ children: true });
    while (this.hearts.length < hpMax) {
      const heart = new Picture(this.engine.files, 'battle/heart');
      heart.fit(HEART, HEART);
      this.hearts.push(row.addChild(heart));
    }
    for (const [i, heart] of this.hearts.entries()) {
      heart.x = (i - (hpMax - 1) / 2) * (HEART + 4);
      heart.src = i < hp ? 'battle/heart' : 'battle/heart-lost';
    }
    if (hp < this.shown.hp) this.loseHeart(hp);
    this.shown.hp = hp;
    const { motion, steps } = this.engine;
    if (hp === 1 && steps % BEAT === 0) motion.play('count', { number: this.hearts[0] });
  }

  /** The heart tears itself off, and the edges of the screen glow red. */
  private loseHeart(index: number): void {
    const { engine, hearts, parts } = this;
    const lost = hearts[index];
    if (!lost) return;
    const heart = new Picture(engine.files, 'battle/heart');
    heart.fit(HEART, HEART);
    heart.position.copyFrom(lost);
    parts.Hearts.addChild(heart);
    engine.motion.play('shed', { thing: heart }, () => heart.destroy({ children: true }));
    this.alarm.ring();
  }

  /** Moves a part of the joystick to a place on the stage, or back home. */
  private put(part: Area, at: Point | null): void {
    const home = part.parent!;
    part.x = at ? at.x - home.x : part.rest.x;
    part.y = at ? at.y - home.y : part.rest.y;
  }

  private count(counter: 'ImgCoin' | 'ImgDiamond', amount: number, beats: boolean): void {
    if (beats && amount === this.shown[counter]) return;
    this.shown[counter] = amount;
    this.parts[`${counter}/LabelNum`].text = numberToString(amount);
    if (beats) this.engine.motion.play('count', { number: this.parts[`${counter}/Img`] });
  }

  private plantFlags(): void {
    const flags = this.parts['ImgBarBg/Flags'];
    for (const { flag } of this.flags.splice(0)) flag.destroy({ children: true });
    for (const { at } of this.hud.waveBar.waves) {
      const flag = new Picture(this.engine.files, 'battle/flag');
      flag.fit(FLAG_WIDTH, 36);
      flag.position.set(at * flags.wide + FLAG_WIDTH / 2, 2);
      flags.addChild(flag);
      this.flags.push({ flag, at });
    }
  }

  private showSkill(part: SkillPart, { isOwned, isShortened, cooldown, wait }: SkillButton): void {
    const { parts } = this;
    const isReady = isOwned && cooldown === 0;
    const time = parts[`${part}/LabelTime`];
    const text = isReady || !isOwned ? '' : String(cooldown);
    parts[`${part}/ImgGlow`].visible = isReady;
    parts[`${part}/ImgLock`].visible = !isOwned;
    if (time.text === text && time.visible === !isReady) return;
    if (isReady) this.engine.motion.play('count', { number: parts[part] });
    time.text = text;
    time.visible = !isReady;
    time.fill = isShortened ? SHORTENED : PLAIN;
    parts[`${part}/ImgFace`].colour = isReady ? '#ffffff' : NOT_NOW;
    const wedge = this.wedges[part].clear();
    if (isReady || !isOwned) return;
    const above = -Math.PI / 2;
    const end = above + (2 * Math.PI * cooldown) / wait;
    wedge.moveTo(0, 0).arc(0, 0, 42, above, end).closePath().fill({ color: '#1d0f3a', alpha: 0.6 });
  }
}

/*
 * Draws a running battle and hands the player's touches back to it. `onEnable` resets what the
 * last battle left on the page, and from then on `refresh` runs once per step and pulls counts,
 * joystick, skills, waves, hearts and bosses out of the game manager. Touches go the other way,
 * into the battle's `hud`. The page keeps next to nothing itself: the two amounts last written are
 * there so that a counter beats only when it changes.
 */
import type { Area } from '#engine/controls/area';
import { carry } from '#kit/field/carry';
import type { Point } from '../shell/geometry';
import { numberToString } from '../shell/number-text';
import { BossBars } from './battle/boss-bars';
import { HeartRow } from './battle/heart-row';
import { SkillDial, skillParts } from './battle/skill-dial';
import { WaveProgress } from './battle/wave-progress';
import { gamingLayout } from './gaming-layout';
import { type AroundBattle, PageBase } from './page-base';

/**
 * Milliseconds until the boss panel starts to leave; the `popupOut` movement comes on top.
 */
const BOSS_MS = 1500;

/** The layer over a battle: joystick, skills, wave bar and gains. It draws what the battle's own `hud` knows. */
export class PageGaming extends PageBase<typeof gamingLayout, AroundBattle> {
  override readonly layer = 'view';
  override readonly entrance = 'none';
  private readonly hearts = new HeartRow(this);
  private readonly waves = new WaveProgress(this);
  private readonly bosses = new BossBars(this);
  /**
   * One dial for each entry of `skillParts`, in its order: dial 0 shows `hud.skills[0]`, and the
   * part at 0 presses that same skill.
   */
  private readonly skills = skillParts.map((part) => new SkillDial(this, part));
  private readonly shown = { ImgCoin: 0, ImgDiamond: 0 };

  constructor(game: AroundBattle) {
    super(game, gamingLayout);
    const { parts, root } = this;
    for (const [i, part] of skillParts.entries()) parts[part].onTap(() => this.hud.skills[i]!.press());
    root.takeTouches();
    const letGo = (): void => this.hud.joystick.release();
    // `take` decides whether a touch becomes the joystick's. A finished and a cancelled touch end
    // alike, so the stick is let go either way.
    carry(root, {
      take: (touch) => {
        // Only the bare ground steers.
        if (touch.owner !== root) return false;
        this.hud.joystick.press(touch);
        return true;
      },
      move: (touch) => this.hud.joystick.move(touch),
      drop: letGo,
      cancel: letGo,
    });
  }

  /**
   * The page is reused for every battle, so nothing on it may be taken as fresh. The wave bar and
   * hearts are begun before the first `refresh`, which fills them.
   */
  override onEnable(): void {
    const { coinGot, diamondGot } = this.game.gameManager.outcome;
    // With false the number is written even if it equals the one last shown, and without a beat: a
    // battle's opening amount is not a gain.
    this.count('ImgCoin', coinGot, false);
    this.count('ImgDiamond', diamondGot, false);
    // The page may have closed in the middle of an announcement. Its timer ended with it, so the
    // panel could still be visible.
    this.endBossComing();
    this.waves.begin(this.hud.waveBar.waves);
    this.hearts.begin(this.game.gameManager.hero);
    this.refresh();
    this.enter();
    // Needs no counterpart in `onDisable`, because a page's timers end when it closes.
    this.engine.timers.everySteps(this, 1, () => this.refresh());
    this.engine.sound.tension = 1;
  }

  override onDisable(): void {
    this.engine.sound.tension = 0;
    // A thumb may still be down when the battle ends; without this the stick would stay pressed.
    this.hud.joystick.release();
  }

  /** Announces the boss across the whole screen. */
  showBossComing(): void {
    const { engine, parts } = this;
    const { ImgEffectRoot: panel, 'ImgEffectRoot/ImgBoss': prize } = parts;
    panel.visible = true;
    engine.motion.play('popupIn', { panel, prize });
    this.game.gameManager.effects.shake('quake');
    // The panel is hidden only when `popupOut` has finished, otherwise the movement would not be
    // seen.
    const leave = (): void => engine.motion.play('popupOut', { panel }, () => this.endBossComing());
    engine.timers.after(this, BOSS_MS, leave, { name: 'boss' });
  }

  /** The player was away: the fight waits for a thumb, and nothing recovers meanwhile. */
  waitForThumb(): void {
    // Does nothing outside a fight. The hero's gun is silenced before the engine rests, and the
    // function given to `rest` takes the waiting sign away again.
    const { gameManager } = this.game;
    const { ImgWait } = this.parts;
    if (!gameManager.isFought) return;
    gameManager.heroGun.hush();
    ImgWait.visible = true;
    this.engine.rest(() => {
      ImgWait.visible = false;
    });
  }

  private enter(): void {
    const { parts, engine } = this;
    for (const name of ['ImgCoin', 'ImgDiamond'] as const) engine.motion.play('fromLeft', { part: parts[name] });
    for (const name of ['ImgBarBg', 'Hearts'] as const) engine.motion.play('fromAbove', { part: parts[name] });
    for (const name of skillParts) engine.motion.play('fromRight', { part: parts[name] });
    for (const name of ['ImgJoystickBg', 'ImgJoystickBtn'] as const) engine.motion.play('dot', { dot: parts[name] });
  }

  private endBossComing(): void {
    this.parts.ImgEffectRoot.visible = false;
  }

  /**
   * Asked of the game manager at each use, so the page never holds on to a `hud` of its own.
   */
  private get hud(): AroundBattle['gameManager']['hud'] {
    return this.game.gameManager.hud;
  }

  private refresh(): void {
    const { parts, hud, game } = this;
    const { outcome } = game.gameManager;
    this.count('ImgCoin', outcome.coinGot, true);
    this.count('ImgDiamond', outcome.diamondGot, true);
    this.waves.fill(hud.waveBar.progressV);
    this.put(parts.ImgJoystickBg, hud.joystick.base);
    this.put(parts.ImgJoystickBtn, hud.joystick.knob);
    for (const [i, skill] of this.skills.entries()) skill.show(hud.skills[i]!);
    this.hearts.show(game.gameManager.hero);
    this.bosses.show(game.gameManager.enemies.enemyArr);
  }

  /** Moves a part of the joystick to a place on the stage, or back home. */
  private put(part: Area, at: Point | null): void {
    // `at` is a place on the stage while `x` and `y` count from the parent, so the parent's place
    // is taken off: a parent at x 100 and a thumb at 130 give x 30. With null the part returns to
    // its place in the layout.
    const home = part.parent!;
    part.x = at ? at.x - home.x : part.rest.x;
    part.y = at ? at.y - home.y : part.rest.y;
  }

  private count(counter: 'ImgCoin' | 'ImgDiamond', amount: number, beats: boolean): void {
    // While refreshing, an unchanged amount ends here, so the text is not rewritten at every step.
    // From 5 to 8 it is written once and the icon beats once.
    if (beats && amount === this.shown[counter]) return;
    this.shown[counter] = amount;
    this.parts[`${counter}/LabelNum`].text = numberToString(amount);
    if (beats) this.engine.motion.play('count', { number: this.parts[`${counter}/Img`] });
  }
}

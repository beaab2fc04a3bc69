import { Screen } from '#engine/screens/screen';
import { onTouch, type Touch } from '#engine/touch/touch';
import type { BallRunner } from '../ball-runner';
import { EGameState, EnumCurrency, EnumLvModel } from '../shell/enums';
import { awardStep } from '../shell/game-define';
import { GameEvent } from '../shell/game-event';
import { SoundDefine } from '../shell/sound-define';
import { UIID } from '../shell/uiid';
import { GameViewUI } from './game-view-ui';
import { countDown } from './widgets/count-down';
import { EnumFlyer, FlyUnit } from './widgets/fly-unit';
import { playKeys } from './widgets/key-frames';

const REVIVING_COUNTDOWN = 3;
/** Revives that are offered in one run. */
const REVIVES = 2;
/** How far the guide's hand goes to either side. */
const SWEEP = 170;
/** A thumb that has gone so far steers. */
const NO_TAP = 24;

/** The run as the player reads it: first a hint how to steer, then the score, and what becomes of a crash. */
export class GameViewControl extends Screen<typeof GameViewUI> {
  override readonly entrance = 'none';
  private score = 0;
  /** Diamonds that have reached the counter. */
  private diamonds = 0;
  /** Which award score the bar measures against. */
  private exceedIndex = 0;
  /** The step after the one just reached is shown after a while. */
  private advancing = false;
  /** Revives offered so far. */
  private deadNum = 0;
  /** Where fingers lie on the road. The newest steers; once it has lifted, the one before goes on. */
  private readonly fingers = new Map<number, number>();

  constructor(private readonly game: BallRunner) {
    super(game.engine, GameViewUI);
    this.root.takeTouches();
    onTouch(this.root, {
      press: (touch) => this.onPress(touch),
      move: (touch) => this.onMove(touch),
      release: (touch) => this.onLift(touch),
      cancel: (touch) => this.onLift(touch),
    });
  }

  override opened(): void {
    const { gameModule } = this.game;
    this.showGuide();
    this.onSetExceed();
    this.showScore();
    gameModule.on(GameEvent.SCROE_CHANGE, this, (score) => this.onScoreChange(score));
    gameModule.on(GameEvent.DEAD, this, () => this.onDead());
    gameModule.on(GameEvent.ReliveFail, this, () => this.gameOver());
    gameModule.on(GameEvent.ReliveSucce, this, () => this.doRevive());
    gameModule.on(GameEvent.DIAMOND, this, (count) => this.onDiamonds(count));
    gameModule.on(GameEvent.RESET, this, () => this.onReset());
    gameModule.on(GameEvent.PAUSE, this, () => this.onPause());
  }

  private get isRace(): boolean {
    return this.game.gameModule.lvModel === EnumLvModel.Normal;
  }

  /** The first press starts the run, or goes on with it, and is its first drag. */
  private onPress({ id, x, isBlind }: Touch): void {
    this.fingers.delete(id);
    this.fingers.set(id, x);
    this.game.gameScene.finger.press(x);
    // A thumb that was still tapping at the search for opponents has not seen the road yet.
    if (!isBlind) this.begin();
  }

  private onMove({ id, x, startX }: Touch): void {
    this.fingers.set(id, x);
    // One that came too early and stayed down has seen it by now.
    if (Math.abs(x - startX) > NO_TAP) this.begin();
    if (id === this.steering?.[0]) this.game.gameScene.finger.move(x, this.engine.frameSteps);
  }

  private begin(): void {
    const { gameModule } = this.game;
    if (!this.parts.boxGuide.visible) return;
    this.hideGuide();
    if (this.isPaused) gameModule.event(GameEvent.PAUSE, false);
    else gameModule.event(GameEvent.START);
  }

  private onLift({ id }: Touch): void {
    const wasSteering = id === this.steering?.[0];
    this.fingers.delete(id);
    if (wasSteering && this.steering) this.game.gameScene.finger.press(this.steering[1]);
  }

  private get steering(): [id: number, x: number] | undefined {
    return [...this.fingers].at(-1);
  }

  private get isPaused(): boolean {
    return this.game.gameScene.gameState === EGameState.PAUSE;
  }

  /** A paused run shows the hint of its start again. */
  private onPause(): void {
    const { gameState } = this.game.gameScene;
    if (gameState === EGameState.GAME) this.hideGuide();
    else if (this.isPaused && !this.parts.boxGuide.visible) {
      this.endReviving();
      this.showGuide();
    }
  }

  private hideGuide(): void {
    this.parts.boxGuide.visible = false;
    this.engine.tweens.clear(this.parts['boxGuide/finger']);
  }

  private showGuide(): void {
    const { boxGuide, 'boxGuide/finger': finger } = this.parts;
    const middle = finger.rest.x;
    boxGuide.visible = true;
    finger.x = middle - SWEEP;
    this.engine.tweens.swing(finger, [{ x: middle + SWEEP }, { x: middle - SWEEP }], 556);
  }

  private onReset(): void {
    this.score = 0;
    this.showScore();
  }

  /** The highest score counts: being overtaken takes nothing away. */
  private onScoreChange(score: number): void {
    if (score <= this.score) return;
    this.score = score;
    this.engine.motion.play('count', { number: this.parts[this.isRace ? 'tfScore' : 'boxExceed/tfExceed'] });
    if (!this.isRace && !this.advancing && score >= awardStep(this.exceedIndex)) this.reachStep();
    else this.showScore();
  }

  /** The banner falls in. The old step stays for a while, then the bar runs back to measure against the next one. */
  private reachStep(): void {
    const { engine, score } = this;
    const { imgAwardTime, 'boxExceed/progressDiamonds': bar } = this.parts;
    this.advancing = true;
    engine.sound.play(SoundDefine.AwardTimes);
    playKeys(this, imgAwardTime, 'scale', '0:2 10:0.9 12:1');
    playKeys(this, imgAwardTime, 'alpha', '0:0 10:1 36:0');
    engine.tweens.to(bar, { value: score / awardStep(this.exceedIndex + 1) }, 500, {
      delay: 5000,
      owner: this,
      done: () => {
        this.advancing = false;
        this.exceedIndex += 1;
        this.showScore();
      },
    });
  }

  private showScore(): void {
    const { parts, score } = this;
    const step = awardStep(this.exceedIndex);
    parts.tfScore.text = `已超过 ${score} 名玩家`;
    parts['boxExceed/tfExceed'].text = `超过${score}/${step} 名玩家`;
    parts['boxExceed/progressDiamonds'].value = score / step;
  }

  private onSetExceed(): void {
    this.parts.tfScore.visible = this.isRace;
    this.parts.boxExceed.visible = this.parts.boxDiamonds.visible = !this.isRace;
  }

  private hideScore(): void {
    this.parts.tfScore.visible = this.parts.boxExceed.visible = false;
  }

  /** Each diamond flies to the counter and counts as it arrives. The reset of a run tells 0: nothing flies. */
  private onDiamonds(count: number): void {
    if (count === 0) return;
    const { engine, root, parts } = this;
    const icon = parts['boxDiamonds/imgDiamonds'];
    const start = { x: root.wide / 2, y: root.high * 0.7 };
    const end = root.toLocal({ x: icon.wide / 2, y: icon.high / 2 }, icon);
    new FlyUnit(engine, EnumFlyer.Prop, root).fly({
      start,
      end,
      done: () => {
        this.diamonds += 1;
        parts['boxDiamonds/tfDiamonds'].text = String(this.diamonds);
      },
    });
  }

  private onDead(): void {
    this.engine.timers.after(this, 1000, () => this.doDead());
  }

  private doDead(): void {
    if (this.deadNum >= REVIVES || !this.game.h5.canPlayAd()) {
      this.gameOver();
      return;
    }
    this.deadNum += 1;
    this.hideScore();
    this.game.uiCenter.openUI(UIID.Relive);
  }

  private doRevive(): void {
    const { boxReviving, 'boxReviving/tfReviving': seconds } = this.parts;
    this.game.gameModule.event(GameEvent.REVIVE);
    this.onSetExceed();
    boxReviving.visible = true;
    countDown(
      this,
      REVIVING_COUNTDOWN,
      (left) => (seconds.text = String(left)),
      () => this.endReviving(),
    );
  }

  private endReviving(): void {
    this.parts.boxReviving.visible = false;
    this.engine.timers.clear(this, 'countdown');
  }

  private gameOver(): void {
    const { engine, game, score } = this;
    engine.sound.play(SoundDefine.RESULT);
    this.hideScore();
    if (this.isRace) {
      game.resultOpenParam.score = score;
      game.uiCenter.openUI(UIID.Result);
    } else {
      game.diamondResultOpenParam.Diamond = this.diamonds;
      game.uiCenter.openUI(UIID.DiamondResult);
    }
    game.gameModule.event(GameEvent.Achieve, score, EnumCurrency.Exceed);
  }
}

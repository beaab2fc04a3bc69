import { FIRING, PLACES } from '../../tables/places';
import { UIRank } from '../ui-rank';
import { UISpdUp } from '../ui-spd-up';
import { GUIDE_DATANAME, type GuideStage } from './guide-stage';
import type { Script } from './script';

/** What is new later on, shown once each, in the moment in which it helps. */
export class Pointers {
  /** Zombies are near, and the player has heard of it. */
  private isWarned = false;
  /** The player has found the bin. */
  private hasBinned = false;

  constructor(private readonly stage: GuideStage) {
    const { engine, game } = stage.pages;
    game.field.breached.on(this, () => this.ShowBattleFailedGuide());
    game.field.planted.on(this, () => this.showFullBench());
    game.field.binned.on(this, () => {
      this.hasBinned = true;
    });
    game.ranks.reached.on(this, () => this.PrivilegeGuide());
    engine.timers.everySteps(this, 1, () => this.watchDanger());
  }

  /** Overrun and too weak for the next rank: the one below is easier. Told once at each rank, until it is done. */
  private ShowBattleFailedGuide(): void {
    const { scripts, pages } = this.stage;
    const { ads, data, field, ranks } = pages.game;
    const { lv } = data.role;
    const isTold = this.isPast('BattleFailedGuide_Passed') || this.isPast(`advised_${lv}`);
    if (isTold || lv === 1 || !ads.canPlay || scripts.isRunning) return;
    if (field.PlayerPower() < ranks.next.rightPower) scripts.start(this.toLowerRank(lv));
  }

  private *toLowerRank(lv: number): Script {
    const { stage } = this;
    const { field, ui } = stage.pages.game;
    // First the piggy bank has its harvest.
    yield () => field.waves._doUpdateEnemys && stage.isCalm && !stage.isHinting;
    ui.UIRank.Show();
    yield* stage.pause(1000);
    const button = stage.HasUI(UIRank)?.parts.btnRankDown;
    // Without a video there is nothing to point at.
    if (button?.visible) {
      this.pass(`advised_${lv}`);
      stage.show(button, { say: '战力不足，可以暂时降低段位', hand: 'tap' });
      yield stage.scripts.tapped(button);
      this.pass('BattleFailedGuide_Passed');
    }
    stage.close();
  }

  /** At rank 3. */
  private PrivilegeGuide(): void {
    const { scripts, pages } = this.stage;
    const isDue = pages.game.data.GetCustomData('RankUpCount') >= 2 && !this.isPast('PrivilegeGuide');
    if (isDue) scripts.start(this.toCards());
  }

  private *toCards(): Script {
    const { stage } = this;
    yield* stage.newRank();
    this.pass('PrivilegeGuide');
    yield* stage.point(stage.parts.gEffectView, '看看你的特权有哪些?');
  }

  /** Without any room left, plants can merge by themselves, or one is sold. */
  private showFullBench(): void {
    const { scripts, pages } = this.stage;
    const { data, field } = pages.game;
    if (!this.isPast('PrivilegeGuide') || field.GetTankLength() < PLACES - FIRING) return;
    if (field.merging.pair()) {
      const isDue = data.GetCustomData(GUIDE_DATANAME) > 1 && !this.isPast('GuideAutoCompose');
      if (isDue) scripts.start(this.toAutoMerge());
    } else if (this.isPast('GuideAutoCompose') && !this.isPast('GuideDeleteTank')) {
      if (this.hasBinned) this.pass('GuideDeleteTank');
      else scripts.start(this.toBin());
    }
  }

  private *toAutoMerge(): Script {
    const { stage } = this;
    const { btnAuto, guideEffectAuto, ringAuto } = stage.parts;
    yield* stage.calm();
    this.pass('GuideAutoCompose');
    guideEffectAuto.visible = true;
    ringAuto.loop();
    try {
      yield* stage.point(btnAuto, '点击免费开启自动合成', { rest: 'free', isHigh: true });
    } finally {
      ringAuto.stop();
      guideEffectAuto.visible = false;
    }
  }

  private *toBin(): Script {
    const { stage } = this;
    yield* stage.calm();
    this.pass('GuideDeleteTank');
    stage.show(stage.places(FIRING, PLACES - 1), {
      say: '将植物拖入这里就可以出售植物了！',
      hand: [stage.places(FIRING), stage.parts.imgRecovery],
      rest: 'free',
      isHigh: true,
    });
    yield () => this.hasBinned;
    stage.close();
  }

  private watchDanger(): void {
    const { inDanger } = this.stage.pages.game.field.waves;
    if (!inDanger) this.isWarned = false;
    else if (!this.isWarned && this.stage.isCalm) {
      this.isWarned = true;
      this.warn();
    }
  }

  /** Zombies are near: double speed would help, and the first minute of it is free. */
  private warn(): void {
    const { stage } = this;
    const { data, ui } = stage.pages.game;
    if (data.GetSpdUpDuration() > 0) return;
    if (data.GetSundat() <= 0) {
      if (this.isPast('BattleFailedGuide_Passed') && !stage.scripts.isRunning) stage.scripts.start(this.toSpeed());
    } else if (this.isPast('PrivilegeGuide') && !this.isPast('FirstSpdGuide')) {
      this.pass('FirstSpdGuide');
      ui.UISpdUp.Show();
      const button = stage.HasUI(UISpdUp)?.parts.btnUseStar1;
      if (button) stage.scripts.start(stage.point(button, '点击免费开启双倍攻速'));
    }
  }

  /** No words: a ring calls for the button until it is tapped. */
  private *toSpeed(): Script {
    const { parts, scripts } = this.stage;
    const { btnSpdup, guideEffectSpd, ringSpd } = parts;
    guideEffectSpd.visible = true;
    ringSpd.loop();
    try {
      yield scripts.tapped(btnSpdup);
    } finally {
      ringSpd.stop();
      guideEffectSpd.visible = false;
    }
  }

  private isPast(flag: string): boolean {
    return this.stage.pages.game.data.GetCustomData(flag) > 0;
  }

  /** Each of them is shown once, also when the player skips it. */
  private pass(flag: string): void {
    this.stage.pages.game.data.SetCustomData(flag, 1);
  }
}

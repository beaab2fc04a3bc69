import { Signal } from '#engine/signal';
import type { VideoRequest } from '#kit/videos/videos';
import { NO_VIDEO } from '../../platform/adverts';
import { setSkillState, skillCount, useSkill } from '../../player/skills';
import { SkillType } from '../../shell/constant';
import { GameConfig, laneX, MaxPath } from '../../shell/places';
import type { SkillCfg } from '../../tables/rows';
import type { Garden } from '../garden';
import { IceBuff, YunShiBuff } from './buffs';

/** Uses for a video, once the player's own are gone: as many as this while the page is open. */
const FREE_USES = 2;
/** A tap so soon after a use belongs to it: it neither uses the skill again nor asks for a video. */
const SAME_TAP_MS = 500;
const METEOR_EVERY_MS = 200;
const METEOR_FALL_MS = 1000;
/** All monsters are hurt at once, before the last stones are down. */
const METEOR_HIT_MS = 1200;

/** One of the three skills: how often it can be used, and what it does. */
export class SkillButton {
  readonly cfg: SkillCfg;
  /** Uses for a video that are left. */
  freeSkill = FREE_USES;
  /** Milliseconds for which it is still on. Below 0 it can be used. */
  timeout = -1;
  readonly begun = new Signal<[]>();
  /** The fence was hit while the player had uses left. */
  readonly glowed = new Signal<[]>();
  /** A free use shows a film. Where operators would rather have a share, it shows friends. */
  isVideo = true;
  private usedAt = Number.NEGATIVE_INFINITY;
  private readonly video: VideoRequest = {
    pay: () => {
      this.freeSkill -= 1;
      this.game.reports.add(`skill${this.skillid + 1}shipin`);
      this.fire();
    },
    back: () => this.game.gameControl.recoveryGame(),
    failed: () => this.game.engine.log.note(NO_VIDEO),
  };

  constructor(
    private readonly game: Garden,
    readonly skillid: SkillType,
  ) {
    this.cfg = game.confings.getSkillById(skillid)!;
    game.messages.addListener('groud_hp_update', this.onFenceHit, this);
    game.messages.addListener('update_skill_count', this.checkBtnVideo, this);
  }

  get count(): number {
    return skillCount(this.game.gameData, this.skillid).count;
  }

  /** The next use costs a video. */
  get isFree(): boolean {
    return this.count === 0 && this.freeSkill > 0;
  }

  useSkill(): void {
    const { core, gameControl, gameData, videos } = this.game;
    // In the moment between the end of a battle and its dialog it would be wasted.
    if (this.timeout > 0 || gameControl.isPaused || gameControl.onlineTime - this.usedAt < SAME_TAP_MS) return;
    if (this.count > 0) {
      useSkill(gameData, this.skillid);
      this.fire();
    } else if (this.freeSkill > 0) {
      gameControl.pauseGame();
      videos.ask(this.video);
    } else core.tipMsg(`${this.cfg.name}技能不足`);
  }

  /** Runs with the battle: a skill waits while the battle is paused. */
  updateLogic(dt: number): void {
    if (this.timeout < 0) return;
    this.timeout -= dt;
    if (this.timeout >= 0) return;
    setSkillState(this.game.gameData, this.skillid, false);
    this.checkBtnVideo();
  }

  private checkBtnVideo(): void {
    this.isVideo = this.game.host.costsVideo(`skill${this.skillid}`) ?? this.isVideo;
  }

  private fire(): void {
    const { core, gameControl, gameData, reports } = this.game;
    const { name, time, value } = this.cfg;
    reports.add(`skill${this.skillid + 1}`);
    setSkillState(gameData, this.skillid, true);
    this.begun.send();
    this.timeout = 1000 * time;
    this.usedAt = gameControl.onlineTime;
    if (this.skillid === SkillType.Ice) gameControl.addBuffAllMonster(() => new IceBuff(value, 1000 * time));
    if (this.skillid === SkillType.YunShi) this.showYunShi();
    core.tipMsg(`开启 ${name}技能`);
  }

  private showYunShi(): void {
    const { effects, engine, gameControl } = this.game;
    const { bossvalue, value } = this.cfg;
    engine.timers.after(this, METEOR_HIT_MS, () =>
      gameControl.addBuffAllMonster(() => new YunShiBuff(value, 0, bossvalue)),
    );
    for (let lane = 0; lane < MaxPath; lane++) {
      const target = { x: laneX(lane), y: GameConfig.height / 2 - 150 - 300 * engine.random() };
      engine.timers.after(this, lane * METEOR_EVERY_MS, () => {
        effects.fell.send(target, METEOR_FALL_MS);
        engine.timers.after(this, METEOR_FALL_MS, () => effects.play('starRockBoom', target));
      });
    }
  }

  private onFenceHit(): void {
    if (this.count > 0) this.glowed.send();
  }
}

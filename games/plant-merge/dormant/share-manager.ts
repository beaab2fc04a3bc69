import type { PlantMerge } from '../plant-merge';
import type { Feature } from '../platform/app-cfg';
import { openAny } from './dialogs/all-dialogs';
import { type Choice, choose } from './share-models';
import type { Handler, VideoManager } from './video-manager';

/** A model, and the name under which its uses are counted. */
interface Rule {
  readonly model: string | undefined;
  readonly key: string;
}

const AWAY_MS = 2500;

/** Whether an offer costs a video or a share. Operators set that; where they set nothing, it costs nothing. */
export class ShareManager {
  /** When the player left to share something, and the caller to be told how it went. */
  shareTime = 0;
  handler: Handler | undefined;
  private curShareType = '';
  private ignoreResult = false;

  constructor(
    private readonly game: PlantMerge,
    private readonly videoManager: VideoManager,
  ) {
    game.messages.addListener('notice_wx_onshow', this.onShow, this);
  }

  /** Which of the two the feature's button shows. */
  isVideo(model: string | undefined, key: Feature): boolean {
    const rule = this.findRule(model, key);
    return !rule?.model || this.choose(rule)?.video === true;
  }

  /** Runs the handler once the reward is due. */
  doShareOrVideo(key: Feature, handler: Handler): void {
    const { confings, gameData } = this.game;
    const cfg = confings.getAppCfg();
    const rule = cfg && this.findRule(cfg[key], key);
    this.curShareType = key;
    if (rule) this.carryOut(rule, handler);
    else if (cfg?.dianad) {
      const watched = (): void => {
        gameData.userData.dianAdTimes += 1;
        handler(true);
      };
      const failed = (): void => this.carryOut({ model: cfg[key], key }, handler);
      this.videoManager.showRewardAd(cfg.dianad.split(',')[0]!, watched, failed);
    } else handler(true);
  }

  /** A page of its own can't share, so no handler ever runs. */
  doShareMessage(_handler?: Handler, ignoreResult = false): void {
    this.ignoreResult = ignoreResult;
  }

  /** The model for a player with so many points. */
  getJifenModel(): string | undefined {
    const { confings, gameData } = this.game;
    const { jifen = Number.POSITIVE_INFINITY } = gameData;
    const { jifenModel1, jifenModel2, jifenModel3 } = confings.getAppCfg() ?? {};
    if (jifen < 100) return jifenModel1;
    return jifen < 200 ? jifenModel2 : jifenModel3;
  }

  /** The player is back in the game. Long enough away counts as shared. */
  onShow(): void {
    const { confings, engine, gameControl } = this.game;
    const { curShareType: shareType, handler, shareTime } = this;
    if (this.ignoreResult || !handler) {
      this.ignoreResult = false;
      gameControl.recoveryGame();
      return;
    }
    const { failMsgs = [], shareFail = 0, shareSuccTime = AWAY_MS } = confings.getAppCfg() ?? {};
    const refused = 100 * engine.random() < shareFail;
    if (!refused && shareTime === 0) return;
    Object.assign(this, { curShareType: '', handler: undefined, shareTime: 0 });
    if (!refused && engine.clock.now() - shareTime > shareSuccTime) {
      handler(true);
      return;
    }
    const failMsg = failMsgs[Math.floor(engine.random() * failMsgs.length)] ?? '分享失败！';
    openAny(this.game, 'dialog/ShareFail.scene', { shareType, failMsg, handler });
  }

  /** There is none as long as the day's first videos last. */
  private findRule(model: string | undefined, key: string): Rule | undefined {
    const cfg = this.game.confings.getAppCfg();
    if (cfg?.model === 1) return { model: cfg.tishen, key };
    if (!cfg?.dianad || this.videosToday() < Number(cfg.dianad.split(',')[1])) return undefined;
    const byPoints = model?.split(',')[4] === '1';
    return byPoints ? { model: this.getJifenModel(), key: 'jifen' } : { model, key };
  }

  private videosToday(): number {
    const { engine, gameData } = this.game;
    const { userData } = gameData;
    const dianAdDay = new Date(engine.clock.now()).getDate();
    if (userData.dianAdDay !== dianAdDay) Object.assign(userData, { dianAdDay, dianAdTimes: 0 });
    return userData.dianAdTimes;
  }

  private choose({ model = '', key }: Rule): Choice | undefined {
    const { shareTimesDic } = this.game.gameData.userData;
    const choice = choose(model, shareTimesDic[key] ?? 0);
    if (choice) shareTimesDic[key] = choice.uses;
    return choice;
  }

  private carryOut(rule: Rule, handler: Handler): void {
    const { core, gameData } = this.game;
    if (!rule.model) {
      handler(true);
      return;
    }
    const choice = this.choose(rule);
    if (!choice) return;
    const { advert, name, uses, video } = choice;
    const counted: Handler = (ok) => {
      gameData.userData.shareTimesDic[rule.key] = uses + 1;
      handler(ok);
    };
    if (!video) this.doShareMessage(counted);
    else if (name === 'model2') {
      this.videoManager.showRewardAd(advert, handler, () => core.tipMsg('当前视频已看完，2小时候再试'));
    } else {
      const done = name === 'model3' ? handler : counted;
      this.videoManager.showRewardAd(advert, done, () => this.doShareMessage(done));
    }
  }
}

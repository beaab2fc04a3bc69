import { glow } from '#kit/moments/glow';
import { GUtil } from '../shell/g-util';
import { showRank } from './show-rank';
import { type Pages, UIBase } from './ui-base';
import { UIRankSkin } from './ui-rank-skin';

const THREE = 3;
/** Seconds that the fanfare has for itself. */
const FANFARE_S = 4;
const REACHED = '#a6f27a';
const SHORT = '#ff8a7a';
const TOO_EARLY = '当前经验不足,无法升级段位。';
/** What a player of the last rank reads. */
export const TOP = '您的段位已达到最高，无法再进行升级';

/** The player's rank: up with a full bar, down for a video. */
export class UIRank extends UIBase<typeof UIRankSkin> {
  /** Diamonds for a new rank, and how many of them the player has. */
  private reward = 0;
  private taken = 0;

  constructor(pages: Pages) {
    super(pages, UIRankSkin, true);
    const { parts } = this;
    const { gbattle, ads, ranks, data } = pages.game;
    const power = gbattle.PlayerPower();
    const { rightPower } = ranks.next;
    parts.lText.text = GUtil.BigNumber(power);
    parts.rText.text = GUtil.BigNumber(rightPower);
    parts.weak.visible = power < rightPower;
    parts.rText.fill = parts.weak.visible ? SHORT : REACHED;
    parts.btnRankUp.visible = ranks.CanRankUP();
    parts.notYet.visible = !parts.btnRankUp.visible;
    parts.notYet.text = data.role.lv === data.allSeeds.MaxRankLv ? TOP : TOO_EARLY;
    parts.btnRankDown.visible = data.role.lv > 1 && ads.canPlay;
    this.BandTap(parts.btnRankUp, () => this.RankUp());
    this.BandTap(parts.btnRankDown, () => this.RankDown());
  }

  private RankUp(): void {
    const { ranks, ui } = this.pages.game;
    if (!ranks.CanRankUP()) ui.UIPopDialog.ShowOKOnly(TOO_EARLY, null);
    else if (ranks.RankUp()) this.showReward();
    else this.CloseUI();
  }

  /** There is no way out of this view but to take the diamonds. */
  private showReward(): void {
    const { parts } = this;
    const { game } = this.pages;
    const { lv } = game.data.role;
    parts.gView1.visible = false;
    parts.gView2.visible = true;
    this.BandTap(parts.btnGetReward, () => this.GetReward(1));
    this.BandVideo(parts.btnVideo, () => this.GetReward(THREE));
    showRank(lv - 1, parts.imgRank1, parts.lRank1, parts.imgRankLv1);
    showRank(lv, parts.imgRank2, parts.lRank2, parts.imgRankLv2);
    const { atkRate, costSubRate, rewardStar } = game.ranks.row;
    this.reward = rewardStar;
    const isEven = lv % 2 === 0;
    const percent = Math.floor(100 * (isEven ? atkRate : costSubRate) + 1e-9);
    // Half a per cent off is no news.
    parts.bonus.visible = percent > 0;
    if (percent === 0) parts.stars.moveTo({ cx: 0, t: 0, w: 270, h: 172 });
    parts.lRewardAtkImg.src = isEven ? 'icon/attack' : 'icon/discount';
    parts.lRewardAtk.text = isEven ? '植物攻击' : '植物花费';
    parts.lRewardAtkVal.text = `${isEven ? '+' : '-'}${percent}%`;
    parts.lRewardStars.text = `+${rewardStar}`;
    parts.blast.play();
    glow(this, parts.light);
    game.audio.PauseBGM();
    game.audio.PlaySoundByName('winmusic_m4a', 1);
    game.field.delays.RunDelay(FANFARE_S, () => game.audio.ResumeBGM(), this);
  }

  /** A video may end after the plain diamonds were taken: then the others follow. */
  private GetReward(times: number): void {
    const { flights, ranks } = this.pages.game;
    const stars = this.reward * times - this.taken;
    this.taken += stars;
    ranks.rewardTaken();
    // From their own sign: the new badge appears in the middle.
    const from = this.isOpen ? this.parts.lRewardStars.middleIn(this.engine.stage.root) : this.middle;
    flights.FlyStars(from, stars);
    this.CloseUI();
  }

  /** A new rank is the player's with its diamonds, also when something else has closed the page. */
  override closed(): void {
    super.closed();
    if (this.reward === 0) return;
    const { data, ranks } = this.pages.game;
    if (this.taken === 0) this.GetReward(1);
    data.AddCustomDataValue('RankUpCount', 1);
    ranks.reached.send();
  }

  private RankDown(): void {
    const { data, ranks, ui } = this.pages.game;
    if (data.role.lv === 1) {
      ui.UIPopDialog.ShowOKOnly('已经是最低等级,无法降级段位。', null);
      return;
    }
    const down = (): void => {
      ranks.RankDown();
      this.CloseUI();
    };
    ui.UIPopDialog.ShowOKCANCEL(
      '确定要降低段位吗?',
      null,
      () => this.watch(down),
      () => {},
    );
  }
}

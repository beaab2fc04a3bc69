import { glow } from '#kit/moments/glow';
import { stepOf, tierOf } from '../player/ranks';
import { GUtil } from '../shell/g-util';
import { type Pages, UIBase } from './ui-base';
import { UIRankSkin } from './ui-rank-skin';

const THREE = 3;
/** Seconds that the fanfare has for itself. */
const FANFARE_S = 4;
const REACHED = '#a6f27a';
const SHORT = '#ff8a7a';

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
    parts.btnRankDown.visible = data.role.lv > 1 && ads.canPlay;
    parts.btnVideo.visible = ads.canPlay;
    this.BandTap(parts.btnClose, () => this.CloseUI());
    this.BandTap(parts.btnRankUp, () => this.RankUp());
    this.BandTap(parts.btnRankDown, () => this.RankDown());
    this.BandTap(parts.btnGetReward, () => this.GetReward(1));
    this.BandTap(parts.btnVideo, () =>
      ads.ShowVideoAD_KDS(
        () => this.GetReward(THREE),
        () => pages.game.ui.UIPopTips.ShowTips('暂时没有广告'),
      ),
    );
  }

  private RankUp(): void {
    const { ranks, ui } = this.pages.game;
    if (!ranks.CanRankUP()) ui.UIPopDialog.ShowOKOnly('当前经验不足,无法升级段位。', null);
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
    for (const [rank, badge, name, step] of [
      [lv - 1, parts.imgRank1, parts.lRank1, parts.imgRankLv1],
      [lv, parts.imgRank2, parts.lRank2, parts.imgRankLv2],
    ] as const) {
      badge.src = `rank/${tierOf(rank)}`;
      name.src = `rank/name${tierOf(rank)}`;
      step.src = `rank/step${stepOf(rank)}`;
    }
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
    const { game } = this.pages;
    const { width, height } = this.engine.stage;
    const stars = this.reward * times - this.taken;
    this.taken += stars;
    game.ranks.rewardTaken();
    game.flights.FlyStars({ x: width / 2, y: height / 2 - 220 }, stars);
    if (!this.isOpen) return;
    game.data.AddCustomDataValue('RankUpCount', 1);
    this.CloseUI();
    game.ranks.reached.send();
  }

  private RankDown(): void {
    const { ads, data, ranks, ui } = this.pages.game;
    if (data.role.lv === 1) {
      ui.UIPopDialog.ShowOKOnly('已经是最低等级,无法降级段位。', null);
      return;
    }
    const down = (): void => {
      ranks.RankDown();
      this.CloseUI();
    };
    const watch = (): void => ads.ShowVideoAD_KDS(down, () => ui.UIPopTips.ShowTips('暂时没有广告'));
    ui.UIPopDialog.ShowOKCANCEL('确定要降低段位吗?', null, watch, () => {});
  }
}

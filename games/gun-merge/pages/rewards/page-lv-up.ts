/*
 * Announces a new top gun and then passes its diamonds on to another popup. A low level is owed
 * from the merge on and paid through PageRewardItem; a higher one goes to PageAdReward and is paid
 * for a video. oweReward has to run at the merge, before the player reaches the OK button, or a
 * restart in between would lose the diamonds.
 */
import { AD_POS, DIAMOND_FROM } from '../../platform/ad-positions';
import { numberToString } from '../../shell/number-text';
import { type AroundBattle, PageBase } from '../page-base';
import { gold, main, moment, page, rays } from '../pieces';

/** Below this top level the diamonds come at once, from it on for a video. */
const VIDEO_LEVEL = 6;

const levelUp = page([
  ...rays,
  moment([
    { k: 'txt', text: '新枪出炉', size: 82, shine: gold, box: { cx: 0, cy: -292 } },
    { k: 'img', id: 'ImgGun', large: /gun/, ghost: true, box: { cx: 0, cy: -62, w: 340, h: 238 } },
    { k: 'txt', id: 'desc1', size: 40, fill: '#ffe9b0', box: { cx: 0, cy: 112 } },
    { k: 'txt', id: 'desc2', size: 54, box: { cx: 0, cy: 172, w: 500 } },
  ]),
  main('ImgOK', 'gold', '确定'),
]);

/** Celebrates a gun of a level that the player has never had. */
export class PageLvUp extends PageBase<typeof levelUp, AroundBattle> {
  constructor(game: AroundBattle) {
    super(game, levelUp);
    this.parts.ImgOK.onTap(() => {
      this.hide();
      this.giveReward();
    });
  }

  /** The diamonds of a low level are the player's from the moment of the merge. */
  oweReward(level: number): void {
    const { playerData, tables } = this.game;
    // Level 5 is noted as owed here and level 6 is not: its diamonds have yet to be earned with a
    // video.
    if (level < VIDEO_LEVEL) {
      playerData.owed.keep('levelUp', { diamonds: tables.gun.getConfigByLv(level)!.lvlupReward });
    }
  }

  showWith(gunId: number): void {
    // This takes a gun's id, while oweReward takes a level; the two use different lookups.
    const gun = this.game.tables.gun.getConfig(gunId)!;
    this.parts.ImgGun.src = gun.res;
    this.parts.desc1.text = `等级 ${gun.level}`;
    this.parts.desc2.text = gun.name;
    this.show();
  }

  override onEnable(): void {
    const { playerData, block } = this.game;
    playerData.playSound('Upgrade', true);
    block.clearBlock();
    this.engine.motion.play('popupIn', { prize: this.parts.ImgGun });
  }

  private giveReward(): void {
    const { playerData, tables, pages } = this.game;
    // The reward follows the player's top level and not the gun on show, so carMaxLvl must already
    // be the new level when OK is tapped.
    const diamonds = tables.gun.getConfigByLv(playerData.carMaxLvl)!.lvlupReward;
    const amountText = numberToString(diamonds);
    const icon = 's2/SomeDiamond';
    const title = '升级奖励';
    if (playerData.carMaxLvl < VIDEO_LEVEL) {
      const take = (): void => {
        // The debt ends as the diamonds are paid. If it stayed, the next start would pay them
        // again.
        playerData.owed.settle('levelUp');
        playerData.addDiamondNum(diamonds, DIAMOND_FROM.levelUp);
        this.guideToFight();
      };
      // If that popup is busy, this gain waits in its row, and the debt stands until the player
      // takes it.
      pages.page('PageRewardItem').showWith(`×${amountText}`, icon, take, title);
      return;
    }
    pages.page('PageAdReward').showWith({
      adPos: AD_POS.levelUp,
      title,
      amountText,
      icon,
      button: '马上领取',
      reward: { diamonds },
      onSuccess: () => playerData.addDiamondNum(diamonds, DIAMOND_FROM.levelUpByVideo),
    });
  }

  /** After the first merge the lessons lead into the next battle. */
  private guideToFight(): void {
    const { playerData, guide, pages } = this.game;
    // Moving the step on from 9 makes this happen once. Only the path without a video comes here.
    if (playerData.newbieGuideStep !== 9) return;
    playerData.newbieGuideStep = 10;
    guide.showLater('fightAgain', pages.page('PageMain').parts.ImgStartGame);
  }
}

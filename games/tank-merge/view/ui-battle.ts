import type { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { Move } from '#engine/layout/move';
import { Screen } from '#engine/screens/screen';
import { portrait } from '../pages/portrait';
import { showRank } from '../pages/show-rank';
import { TapLock } from '../pages/tap-lock';
import { TOP } from '../pages/ui-rank';
import { CARD } from '../player/main-data';
import { GUtil } from '../shell/g-util';
import type { TankMerge } from '../tank-merge';
import { UIBattleSkin } from './battle-skin';

/** Until the first sunshine has come home. */
const HARVEST_MS = 1050;
/** Seconds of play that a banner has for itself. */
const BANNER_S = 1.4;
/** Red points may come a moment late. */
const POINTS_EVERY = 15;
const AFFORDABLE = '#ffffff';
const TOO_DEAR = '#ff9a8a';

/** It moves for as long as it shows. */
function showMoving(part: Area, move: Move, isShown: boolean): void {
  if (isShown === part.visible) return;
  part.visible = isShown;
  if (isShown) move.loop();
  else move.stop();
}

/** Counters, rank and the button that sells plants, over the field. */
export class UIBattle extends Screen<typeof UIBattleSkin> {
  override readonly entrance = 'none';
  private offered = 0;
  /** The badge turns round in the middle of the screen: the one at its place waits. */
  private _lockRankView = false;

  constructor(
    engine: Engine,
    private readonly game: TankMerge,
  ) {
    super(engine, UIBattleSkin);
    const { parts } = this;
    const { shop, ui, data, allSeeds, ranks, flights } = game;
    const taps = new TapLock(this);
    taps.bind(parts.btnPig, () => ui.UIBank.Show());
    taps.bind(parts.btnTask, () => ui.UITask.Show());
    taps.bind(parts.btnLuckyWheel, () => ui.UILuckyWheel.Show());
    taps.bind(parts.btnLimitActive, () => ui.UIActiveBag.Show());
    parts.btnActiveAnim.loop();
    parts.effect.loop();
    taps.bind(parts.btnStars, () => ui.UIBuyDiamond.Show());
    taps.bind(parts.btnDungeon, () => ui.UIDungeon.Show());
    taps.bind(parts.btnShop, () => ui.UIShop.Show());
    taps.bind(parts.gEffectView, () => ui.UIShop.Show('cards'));
    taps.bind(parts.btnSpdup, () => ui.UISpdUp.Show());
    taps.bind(parts.btnAuto, () => ui.UIAutoCompose.Show());
    taps.bind(parts.btnBuy, () => shop.BuyTank());
    for (const button of [parts.btnRankUp, parts.expBorder]) {
      taps.bind(button, () => {
        if (data.role.lv === allSeeds.MaxRankLv) ui.UIPopTips.ShowTips(TOP);
        ui.UIRank.Show();
      });
    }
    this.showBadge();
    ranks.reached.on(this, () => this.PlayNewRankAnim());
    flights.landed.on(this, ({ kind }) => this.nod(kind));
    game.field.breached.on(this, () => this.countHarvest(data.GetCustomData('owed_money2')));
  }

  /** After each step, also while the battle stands still: pages pay into these counters. */
  UpdateUI(): void {
    const { game, parts } = this;
    const { data, shop, ranks } = game;
    const { role } = data;
    parts.lMoney.text = GUtil.BigNumber(role.money);
    parts.lStar.text = String(role.star);
    parts.slider27_308.value = ranks.progress;
    // While the page of a new rank is open the old badge stays: the new one flies there when it closes.
    if (!this._lockRankView && !game.time._pause) this.showBadge();
    showMoving(parts.btnRankUp, parts.LevUpAction, ranks.progress === 1);
    const isFast = data.GetSpdUpDuration() > 0;
    if (isFast) parts.spdEff.src = 'hud/fire';
    showMoving(parts.spdEff, parts.burning, isFast);
    parts.price.text = GUtil.BigNumber(shop.cost);
    parts.price.fill = shop.cost > role.money ? TOO_DEAR : AFFORDABLE;
    if (this.engine.steps % POINTS_EVERY === 0) this.showPoints();
    if (shop.currBuyTankId === this.offered) return;
    this.offered = shop.currBuyTankId;
    parts.gTank.figure = portrait(this.engine, this.offered);
  }

  private showBadge(): void {
    const { game, parts } = this;
    showRank(game.data.role.lv, parts.imgRank, parts.imgRankName, parts.imgRankLv2);
  }

  private PlayNewRankAnim(): void {
    const { game, parts } = this;
    showRank(game.data.role.lv, parts.imgNRank, parts.imgNRankName, parts.imgNRankLv2);
    this._lockRankView = true;
    parts.gNewRankView.visible = true;
    game.audio.StopSoundByName('winmusic_m4a');
    game.audio.PlaySoundByName('bigwave_m4a', 1);
    parts.NewRank.play(() => {
      this._lockRankView = false;
      parts.gNewRankView.visible = false;
      game.ui.UIPopTips.ShowTips('僵尸变得更强大了！');
      game.field.delays.RunDelay(BANNER_S, this.inviteToBosses, this);
    });
  }

  /** Not after the first ranks: there is enough to learn. */
  private inviteToBosses(): void {
    const { data, dungeons } = this.game;
    if (data.GetCustomData('PrivilegeGuide') > 0 && data.GetCustomData('RankUpCount') > 2)
      dungeons.invite('恭喜您晋级新段位，赶紧去挑战BOSS，获得丰厚的奖励吧');
  }

  /** Something waits behind a button, and what cards do. */
  private showPoints(): void {
    const { game, parts } = this;
    const { achievements, ads, data, gifts, goods, tasks } = game;
    const percent = (card: number): string => `(${Math.round(100 * data.rateOf(card))}%)`;
    parts.speedPoint.visible = data.GetRefreshData('btnSpd') < 1;
    parts.autoPoint.visible = data.GetRefreshData('btnAutoCompose') < 1;
    parts.taskPoint.visible = tasks.ShowTaskDoc() || achievements.ShowAchieveDoc();
    parts.wheelPoint.visible = data.GetLuckWheelDay() > 0;
    parts.btnLimitActive.visible = data.GetCustomData('GameOnEnterGuide_Step') >= 1;
    parts.bagPoint.visible = gifts.hasLucky || gifts.hasElite;
    parts.buyEffect.text = `打折卡${percent(CARD.discount)}`;
    parts.attEffect.text = `强化卡${percent(CARD.attack)}`;
    showMoving(parts.shopFreeFlag, parts.freeAnim, goods.hasFree && ads.canPlay);
  }

  /** Zombies that were swept away have left their sunshine to the piggy bank. */
  private countHarvest(sum: number): void {
    const { engine, parts } = this;
    if (sum <= 0) return;
    const amount = new Digits({ size: 46, fill: '#ffe14a', align: 'left' }, `+${GUtil.BigNumber(sum)}`);
    amount.fit(0, 0);
    amount.position.set(parts.btnPig.wide + 14, parts.btnPig.high / 2);
    engine.timers.after(this, HARVEST_MS, () => {
      parts.btnPig.addChild(amount);
      engine.motion.play('payout', { label: amount }, () => amount.destroy({ children: true }));
    });
  }

  private nod(kind: 'money' | 'money2' | 'star'): void {
    const { engine, parts } = this;
    // Icons come in swarms.
    const move = { money: parts.moneyHome, money2: parts.PigShake, star: parts.starHome }[kind];
    if (!move.playing) move.play();
    if (kind !== 'money2') engine.motion.play('nod', { number: kind === 'money' ? parts.imgMoney : parts.imgStar });
  }
}

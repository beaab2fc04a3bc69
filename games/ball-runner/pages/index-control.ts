/*
 * Shows the home page and starts runs from it, keeping its diamond counter, ticket count and
 * countdown in step with the stored record. Opening reads the record once; after that, events
 * report changes of diamonds and tickets. A diamond run goes through a ticket, a video or a
 * notice, depending on what the player has left. Unlocked grounds wait in a queue shared with the
 * rest of the game and are handed out one at a time.
 */
import { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { EnumAward, EnumLvModel } from '../shell/enums';
import { GameConfig, GameDefine } from '../shell/game-define';
import { GameEvent } from '../shell/game-event';
import { timeToHours } from '../shell/number-texts';
import { SoundDefine } from '../shell/sound-define';
import { UIID } from '../shell/uiid';
import { IndexViewUI } from './index-view-ui';
import { EnumFlyer } from './widgets/fly-unit';
import { beckon, playKeys } from './widgets/key-frames';
import { NumberLabel } from './widgets/number-label';

/** Diamonds that fly to the counter, whatever they are worth. */
const FLYING = 20;

/** Home: races, diamond runs, and the way to everything else. */
export class IndexControl extends Screen<typeof IndexViewUI> {
  override readonly entrance = 'none';
  private readonly tfDiamond = new NumberLabel(this.engine, this.parts['boxDiamond/tfDiamond']);
  /** A ticket floats up, and its run follows. */
  private isLeaving = false;

  constructor(private readonly game: BallRunner) {
    super(game.engine, IndexViewUI);
    const { parts } = this;
    parts.btnStart.onTap(() => game.gameModule.enterGame(EnumLvModel.Normal));
    parts.btnDiamonds.onTap(() => this.onDiamondsLv());
    parts.btnSkin.onTap(() => this.onSkin());
    parts.btnSetting.onTap(() => game.uiCenter.openUI(UIID.SettingDialog));
    parts.btnShare.onTap(() => game.h5.share());
  }

  override opened(): void {
    const { game, parts, engine } = this;
    const { storageData, gameModule } = game;
    // Set without a flight: what was earned while home was closed is simply there.
    this.tfDiamond.numberValue = storageData.diamond;
    // The comparison is strict: after 5 runs the button is still hidden, after 6 it shows.
    parts.btnDiamonds.visible = storageData.playCount > GameDefine.DiamondTimes;
    // Newcomers read how to steer right below the start.
    if (!parts.btnDiamonds.visible) this.root.move(parts.tfGuide, { b: 290, w: 600 });
    // Comes after the button's visibility is set, because the countdown is shown only along with
    // that button.
    this.setTicket();
    beckon(this, parts.btnStart);
    engine.timers.after(this, 200, () => this.showAchievement());
    parts['btnSkin/imgRedPoint'].visible = game.gameData.isSkinRed;
    parts.btnShare.visible = game.h5.canShare;
    gameModule.on(GameEvent.Diamonds, this, (before, now) => this.setDiamonds(before, now));
    gameModule.on(GameEvent.Tickets, this, () => this.setTicket());
    // Each closed award asks for the next, which empties the queue one by one.
    gameModule.on(GameEvent.CloseUI, this, (id) => {
      if (id === UIID.Congratulations) this.showAchievement();
    });
  }

  override closed(): void {
    // A count still running would go on writing to the label of a closed screen.
    this.engine.tweens.clear(this.tfDiamond);
  }

  private onDiamondsLv(): void {
    const { storageData, uiCenter, h5, notice } = this.game;
    // Tickets come first, so a video is offered only at zero, and only while the day's videos last
    // and an ad can be played.
    if (storageData.diamondTickets > 0) this.spendTicket();
    else if (storageData.ticketVideos < GameConfig.MaxVideoTickets && h5.canPlayAd()) uiCenter.openUI(UIID.Ticket);
    else notice.show('体力恢复中，请稍后');
  }

  /** The ticket floats up. Meanwhile nothing else can be started. */
  private spendTicket(): void {
    const { game, root, engine } = this;
    const boxFloat = this.parts['btnDiamonds/boxFloat'];
    // Blocking touches stops the player, but not the award timer from opening. This flag keeps an
    // award from appearing over the floating ticket.
    this.isLeaving = true;
    root.eventMode = 'none';
    boxFloat.y = boxFloat.rest.y + 30;
    engine.tweens.to(boxFloat, { y: boxFloat.rest.y - 90 }, 417, { owner: this });
    playKeys(this, boxFloat, 'scale', '0:0.5 10:1');
    playKeys(this, boxFloat, 'alpha', '0:0 10:1 15:1 19:0');
    // The ticket is taken only now, after the float of 19 key frames has faded. If the page closes
    // earlier, nothing has been spent.
    engine.timers.after(this, 792, () => {
      game.storageData.diamondTickets -= 1;
      game.owed.enterPaidRun();
    });
  }

  private setTicket(): void {
    const { diamondTickets } = this.game.storageData;
    const { boxCountDown, btnDiamonds } = this.parts;
    this.parts['btnDiamonds/tfDiamondTimes'].text = `${diamondTickets}/${GameConfig.MaxTickets}`;
    boxCountDown.visible = btnDiamonds.visible && diamondTickets < GameConfig.MaxTickets;
    // Clearing first keeps a second ticket change from leaving two countdowns running. It also
    // stops the old one when the tickets are full.
    this.engine.timers.clear(this, 'countdown');
    if (!boxCountDown.visible) return;
    this.onLoop();
    this.engine.timers.every(this, 1000, () => this.onLoop(), { name: 'countdown' });
  }

  private onLoop(): void {
    // Worked out anew from the clock at each tick, so late or missed ticks add no error.
    const left = this.game.storageData.lastTicketTime + GameConfig.ticketTimes - this.engine.clock.now();
    this.parts['boxCountDown/tfCountDown'].text = `${timeToHours(left)}后`;
  }

  /** What comes flies to the counter, what goes is gone at once. */
  private setDiamonds(before: number, now: number): void {
    const { game, engine } = this;
    const { stage } = engine;
    // A count that is still running has to stop first, or it would overwrite the lower amount.
    if (now <= before) {
      engine.tweens.clear(this.tfDiamond);
      this.tfDiamond.numberValue = now;
      return;
    }
    const icon = this.parts['boxDiamond/imgDiamond'];
    game.rewardFly.fly({
      start: { x: stage.width / 2, y: stage.height / 2 },
      end: stage.root.toLocal({ x: icon.wide / 2, y: icon.high / 2 }, icon),
      count: FLYING,
      flyer: EnumFlyer.Diamond,
      done: () => {
        // The flight belongs to the game and can land after home has closed. The next opening then
        // reads the full amount from the record.
        if (this.isOpen) this.countDiamonds();
      },
    });
  }

  private countDiamonds(): void {
    // Counts to what the record holds on landing, not to the amount at take-off, so a change made
    // during the flight is included.
    this.tfDiamond.tweenToValue(this.game.storageData.diamond, this.tfDiamond.numberValue, 500);
    this.engine.sound.play(SoundDefine.GetDiamond);
    playKeys(this, this.parts['boxDiamond/imgDiamond'], 'scale', '0:1 3:1.3 5:1 7:1.3 9:1 11:1.2 13:1');
  }

  /** Grounds unlocked by what the player did are shown one after another, each when no other award is open. */
  private showAchievement(): void {
    const { achieveControl, awards, uiCenter } = this.game;
    // Returning before the queue is touched keeps the ground for a later call.
    if (this.isLeaving || uiCenter.isOpen(UIID.Congratulations)) return;
    const scene = achieveControl.achieveArr.shift();
    if (scene !== undefined) awards.give(EnumAward.Scene, scene);
  }

  private onSkin(): void {
    this.game.uiCenter.openUI(UIID.SkinDialog);
    // The flag is cleared along with the visible dot, because the next opening of home reads the
    // flag again.
    this.game.gameData.isSkinRed = false;
    this.parts['btnSkin/imgRedPoint'].visible = false;
  }
}

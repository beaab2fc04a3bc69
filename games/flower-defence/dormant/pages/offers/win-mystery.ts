/*
 * Deals three prizes into boxes, lets the player open one, and then gives either that prize or all
 * three. Show presents the coins as the reward for the time being; choose puts the prize of the
 * tapped box in their place and opens the box, whose callback fires MYSTERY_CHOICE. That event
 * starts the timers that open the other boxes and bring the buttons, which lead to take or to the
 * bonus. Coins and gems are paid through game.win, while cards are added to the rooms' cards
 * directly and have an empty win.
 */
import type { Area } from '#engine/controls/area';
import { LatePictures } from '#kit/pictures/late-pictures';
import { MainScene } from '../../../pages/main-scene';
import { type Around, RewardWindow } from '../../../pages/reward-window';
import type { WindowRow } from '../../../pages/window-rows';
import { EGEM_ADD } from '../../../shell/report-def';
import { fui_winCard } from '../../components/cards';
import { fui_winmystery } from '../../components/offers';
import { type MysteryPrize, MysteryType } from '../../offers/mystery-mgr';
import { ReportDef } from '../../shell/report-def';
import { showCard } from '../cards/win-card';
import { roomRowOf } from '../room-window';
import { MysteryItem } from './mystery-item';

/** The others open so long after the chosen one, and then the buttons come. */
const OTHERS_MS = 1000;
/**
 * Counted from the same moment as OTHERS_MS, so the buttons come 1500 ms after the other boxes
 * open.
 */
const BUTTONS_MS = 2500;
const FLIGHT_MS = 600;

/** Three boxes. One is the player's, and all three for the asking. */
export class WinMystery extends RewardWindow<undefined, typeof fui_winmystery> {
  /**
   * Read without a check while the window is built, so the rooms must be there before that.
   */
  private readonly rooms = this.view.rooms!.rules;
  private readonly items: readonly MysteryItem[];
  private chosen: MysteryItem;

  constructor(around: Around) {
    super(around, fui_winmystery);
    const { engine, game } = this;
    const { btn_all_award, btn_single, mystery1, mystery2, mystery3 } = this.parts;
    void new LatePictures(engine).need(['rooms-0.json']);
    this.items = [mystery1, mystery2, mystery3].map((box) => new MysteryItem(this, this.rooms, box));
    // Gives prizeIcon and take a box to read from before the first choice.
    this.chosen = this.items[0]!;
    for (const item of this.items) item.view.btn_case.onTap(() => this.choose(item));
    btn_single.onTap(() => this.onSingle());
    btn_all_award.onTap(() => this.onGetAllAward());
    game.events.on('MYSTERY_CHOICE', this, () => this.onChoice());
  }

  override Show(): void {
    super.Show(undefined);
    const { btn_group, tips } = this.parts;
    const prizes = this.rooms.mystery.deal();
    // Prizes go to boxes by index, so deal has to return one for each of the three.
    for (const [index, item] of this.items.entries()) item.refreshItem(prizes[index]!);
    btn_group.visible = false;
    tips.visible = true;
    // The popup layer stays hidden while the boxes are shown. Closing brings it back, but only
    // over the main scene.
    this.view.screens.layers.popup.visible = false;
    // Players who leave before they have chosen have won the coins.
    this.present(this.winOf(prizes.find(({ mysteryType }) => mysteryType === MysteryType.gold)!));
  }

  override closed(): void {
    super.closed();
    this.rooms.mystery.IsChoice = false;
    this.view.screens.layers.popup.visible = this.view.currentScene instanceof MainScene;
  }

  protected override get row(): WindowRow {
    return roomRowOf(this.name);
  }

  protected get prizeIcon(): Area {
    return this.chosen.view.reward_icon;
  }

  private choose(item: MysteryItem): void {
    const { events, policy } = this.game;
    const { prize } = item;
    // If the rules refuse the choice, nothing has changed yet and the reward presented before
    // still stands.
    if (!this.rooms.mystery.choose(prize)) return;
    this.chosen = item;
    // The coins from Show are given up before the chosen prize is presented, so that the player
    // isn't owed both.
    this.reward?.refuse();
    this.present(this.winOf(prize));
    // The win of a card is empty, so the card itself has to be added here; take only lets it fly.
    if (prize.isCard) this.rooms.cards.addCard(prize.Reward);
    policy.playSound('MYSTERY_OPEN');
    item.open(true, () => events.event('MYSTERY_CHOICE', prize.mysteryType));
  }

  /** The others show what was missed. */
  private onChoice(): void {
    // The listener is registered once in the constructor and not per opening, so the event can
    // also come while the window is closed.
    if (!this.isOpen) return;
    const { btn_group, tips } = this.parts;
    const { timers } = this.engine;
    timers.after(this, OTHERS_MS, () => {
      for (const item of this.items) if (item !== this.chosen) item.open(false);
    });
    timers.after(this, BUTTONS_MS, () => {
      btn_group.visible = true;
      tips.visible = false;
    });
  }

  private onSingle(): void {
    const { mysteryType } = this.chosen.prize;
    this.report(ReportDef.MYSTERY_RECEIVE, `${mysteryType}`);
    this.take();
  }

  private onGetAllAward(): void {
    // The reward and the other prizes are held from the moment of the tap, since the next Show
    // puts new prizes into the same items. The two others are paid whenever the bonus comes, but
    // the chosen one only while this very reward is still on show.
    const { reward } = this;
    const others = this.items.filter((item) => item !== this.chosen).map(({ prize }) => prize);
    this.bonus(() => {
      for (const prize of others) {
        this.winOf(prize).take();
        if (!prize.isCard) continue;
        this.rooms.cards.addCard(prize.Reward);
        this.fly(prize.Reward);
      }
      // A late video may end while other boxes are shown.
      if (this.isOpen && this.reward === reward) this.take();
    });
  }

  private take(): void {
    const { isCard, Reward } = this.chosen.prize;
    this.collect();
    if (isCard) this.fly(Reward);
  }

  /** A card is there as soon as it is won. */
  private winOf({ isCard, mysteryType, Reward }: MysteryPrize) {
    if (isCard) return this.game.win({});
    if (mysteryType !== MysteryType.diamond) return this.game.win({ coins: Reward });
    return this.game.win({ gems: Reward }, { reason: EGEM_ADD.GEM_MYSTERY });
  }

  /** To the garden, where it will stand. */
  private fly(level: number): void {
    const { engine, view } = this;
    const { currentScene: scene, screens } = view;
    // Elsewhere there is no garden button to fly to. The player loses nothing, as the card has
    // been added before the flight.
    if (!(scene instanceof MainScene)) return;
    const { top } = screens.layers;
    const { btn_Garden } = scene.parts;
    // The card lies in the top layer and not in this window, so it can fly on after the window has
    // closed.
    const card = top.addChild(new fui_winCard(engine));
    const { wide, high } = card.natural as { wide: number; high: number };
    card.fit(wide, high);
    card.position.set(engine.stage.width / 2, engine.stage.height / 2);
    showCard(engine, this.rooms, card, level);
    // The target is measured in the top layer, because the position of the card is relative to
    // that layer.
    const { x, y } = btn_Garden.middleIn(top);
    // Flight and shrinking take the same 600 ms, and the end of the flight destroys the card.
    engine.tweens.to(card, { x, y }, FLIGHT_MS, { done: () => card.destroy({ children: true }) });
    engine.tweens.to(card.scale, { x: 0.2, y: 0.2 }, FLIGHT_MS, { owner: card });
  }
}

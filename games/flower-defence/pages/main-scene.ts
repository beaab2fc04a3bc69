/*
 * Builds the controls around the board and ties them to the game's events. The constructor makes
 * the helpers, hangs a window on each door that the view knows, and subscribes to battle, reward,
 * window and platform events; from then on events, touches and engine steps drive it. show() and
 * hide() also switch the containers in `around`, which this class never fills itself. Each press
 * and each show() goes through touched(), which restarts the buy button's wait and informs the
 * hints.
 */
import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { Controller } from '#engine/layout/controller';
import type { FlowerDefence } from '../flower-defence';
import { GuideType } from '../shell/events';
import { GameDef, type Point } from '../shell/game-def';
import { breathe } from './breathe';
import { fui_MainScene } from './components/main-scene';
import { Bin } from './main/bin';
import { BuyButton } from './main/buy-button';
import { type Door, doors } from './main/doors';
import { Festivals } from './main/festivals';
import { HintHand } from './main/hint-hand';
import { Honeybee } from './main/honeybee';
import { Marquee } from './main/marquee';
import { arrange } from './main/sides';
import { TreasureSign } from './main/treasure-sign';
import { UnlockSign } from './main/unlock-sign';
import { WaveBar } from './main/wave-bar';
import { WinGuide } from './main/win-guide';
import { SceneBase } from './scene-base';
import type { ViewMgr } from './view-mgr';

/** Everything around the board. */
export class MainScene extends SceneBase<typeof fui_MainScene> {
  /** What of the battle lies in other layers: it goes with the scene, and comes back. */
  readonly around: Container[] = [];
  readonly winGuide: WinGuide;
  private readonly bin: Bin;
  private readonly buyButton: BuyButton;
  private readonly hand: HintHand;
  /**
   * Stays false until the first show() has run, so that CheckShowInterstitial() is called only
   * when the scene comes back.
   */
  private wasShown = false;

  constructor(
    engine: Engine,
    private readonly game: FlowerDefence,
    private readonly view: ViewMgr,
  ) {
    super(engine, fui_MainScene);
    const { parts } = this;
    const { events } = game;
    this.bin = new Bin(engine, game, parts);
    this.buyButton = new BuyButton(engine, game.buying, events, parts.btn_BuyPlant);
    new UnlockSign(engine, game, parts);
    new WaveBar(game, parts);
    new TreasureSign(engine, game.treasure, parts.treasure_Tips);
    new Honeybee(engine, game, parts);
    new Festivals(engine, game, parts);
    new Marquee(engine, game.welfare.winners, parts.marquee);
    this.winGuide = new WinGuide(engine, game, view.screens.layers.top);
    // The hand takes the bin, so the bin must be made before it.
    this.hand = new HintHand(engine, game, parts, view.screens.layers.popup, this.bin);
    for (const door of doors) this.hang(door);
    // He can be called now, and breathes on his button.
    const { btn_toboss } = parts;
    btn_toboss.on('visibleChanged', (isVisible) => breathe(engine, btn_toboss.sign, isVisible, 1.14, 420));
    // What lies on the gift's card comes and goes with it.
    parts.btn_More.group_set.on('visibleChanged', (isVisible) => {
      parts.card.visible = isVisible;
    });
    parts.setting.btn_Sound.onTap(() => this.switchSound());
    // Low drums join the music for as long as a boss walks.
    events.on('ENEMY_CREATE_BOSS', this, () => {
      engine.sound.tension = 1;
    });
    events.on('ENEMY_BOSS_END', this, () => {
      engine.sound.tension = 0;
    });
    events.on('SHOW_GET_REWARD', this, (reward) => {
      if (reward.count > 0) view.showWindow('WinGetReward', reward);
    });
    events.on('UI_SHOWWINDOW', this, () => {
      parts.setting.state.page = 0;
    });
    // Tall phones have a status bar of their own there.
    const { phoneMarginTop } = game.common.platform;
    // Added once, here: place() runs again at each resize, and a margin added there would pile up.
    for (const part of [parts.cpt_level, parts.label_cur, parts.marquee, parts.offers]) part.y += phoneMarginTop;
    // Some hosts put adverts beside the board while nothing lies over it.
    view.addViewShowHandler(this, () => this.showBlockAd(true));
    view.addViewHideHandler(this, () => this.showBlockAd(false));
    // showBlockAd() turns true into false while lessons run, so the end of the lessons has to ask
    // once more.
    events.on('GUIDE_ALL_OVER', this, () => this.showBlockAd(true));
    game.common.event.on('EVT_PLATFORM_ONSHOW', this, () => game.policy.playMusic());
    const place = (): void => arrange(parts, engine.stage.height);
    engine.stage.resized.on(this, place);
    place();
    engine.touches.pressed.on(this, () => this.touched());
    engine.onStep(() => this.hand.update());
  }

  override hide(): void {
    for (const part of this.around) part.visible = false;
  }

  override show(): void {
    const { offers, welfare } = this.game;
    for (const part of this.around) part.visible = true;
    if (this.wasShown) offers.CheckShowInterstitial();
    this.wasShown = true;
    welfare.winners.startMarquee();
    this.touched();
  }

  /** The lessons begin, or go on where they were left. */
  teach(): void {
    const { guide, plants } = this.game;
    const { btn_BuyPlant } = this.parts;
    // All three steps are created before complete() is called: two taps on the buy button, then a
    // move among the plants in view.
    guide.createStep({ id: 0, type: GuideType.CLICK, param: btn_BuyPlant });
    guide.createStep({ id: 0, type: GuideType.CLICK, param: btn_BuyPlant });
    guide.createStep({ id: 0, type: GuideType.MOVE, param: plants.PlantListInView });
    guide.complete();
  }

  /** The way into the garden. No button takes it yet. */
  async _onClickGarden(): Promise<void> {
    const { gameMgr, notice } = this.game;
    // Were the unlock level 10, a player on level 9 would get the notice, which names level 9 as
    // the one to pass. From level 10 on the rooms are fetched first, and then the garden opens.
    if (gameMgr.level < GameDef.Garden_Unlock_level) notice.show(`通过第${GameDef.Garden_Unlock_level - 1}关后解锁`);
    else (await this.view.fetchRooms()).openGarden();
  }

  /** The plant in the player's hand is here. */
  carry(pointer: Point): void {
    this.bin.carry(pointer);
  }

  private showBlockAd(show: boolean): void {
    const { guide, policy } = this.game;
    policy.showBlockAd(show && !guide.IsGuide, true);
  }

  private touched(): void {
    this.buyButton.touched();
    this.game.hints.onOverGuide();
  }

  private hang({ part, opens, isThere, isLit, hears = [] }: Door): void {
    const { game, view } = this;
    const button = this.parts[part];
    // For a window that the view doesn't know, the part gets no tap and no listener, and its
    // visibility stays as it was.
    if (!view.knows(opens)) return;
    button.onTap(() => view.showWindow(opens));
    const look = (): void => {
      button.visible = isThere?.(game) ?? true;
      // Page 1 while something waits, page 0 otherwise. Doors without isLit never reach the cast,
      // so their parts need no c1.
      if (isLit) (button as { c1?: Controller }).c1!.page = Number(isLit(game));
    };
    for (const event of hears) game.events.on(event, button, look);
    // Events tell only of later changes; the first state is read here.
    look();
  }

  private switchSound(): void {
    const { policy, common } = this.game;
    // The state before the tap decides: 0 means silent, so isOn becomes true, both states become 1
    // and the music plays. From 1 both become 0, and the music and the engine's sounds stop.
    const isOn = common.sound.soundState === 0;
    common.sound.soundState = common.sound.bgmState = Number(isOn);
    if (isOn) policy.playMusic();
    else {
      policy.stopMusic();
      this.engine.sound.stop();
    }
    const { n16: icon } = this.parts.setting;
    icon.src = isOn ? 'icon/sound' : 'icon/silent';
  }
}

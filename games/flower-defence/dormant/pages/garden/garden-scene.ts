/*
 * Puts the garden's page together and keeps it running. The constructor builds the land, the
 * shelf, the lessons and the weather over one set of parts, then ties buttons and game events to
 * them. While the page is open, each engine step runs update, which refreshes the sunshine button
 * and the land; red points and sceneries change on events instead, through mark and showScenery.
 * The shelf opens through open and closes through hideBottom, which keep the page of bottomstate
 * and rooms.isShelfOpen in agreement.
 */
import type { PointData } from 'pixi.js';
import type { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { flyHome } from '../../../pages/fly-home';
import { SceneBase } from '../../../pages/scene-base';
import type { ViewMgr } from '../../../pages/view-mgr';
import type { RewardFlight } from '../../../shell/events';
import { fui_Garden } from '../../components/garden-scene';
import { EGardenItemType } from '../../garden/garden-mgr';
import type { Rooms } from '../../rooms';
import { GameDef } from '../../shell/game-def';
import { getTimeMMSS } from '../../shell/time-texts';
import { Animals } from './animals';
import { BottomSelect, Shelf } from './bottom-select';
import { GardenCounters } from './garden-counters';
import { GardenLessons } from './garden-lessons';
import { LandView } from './land-view';
import { Meadow } from './meadow';
import { Weather } from './weather';

const SLIDE_MS = 300;
/** How far the lowest row goes down, and the storehouse comes up. */
const SLIDE = 134;

/**
 * Kept as literal names so that each can index gardenbg with its type intact. A scenery whose ID
 * has no name here is passed over by showScenery.
 */
const scenery = ['BG20001', 'BG20002', 'BG20003', 'BG20004', 'BG20005', 'BG20006', 'BG20007'] as const;

/** The garden behind the battle. */
export class GardenScene extends SceneBase<typeof fui_Garden> {
  private readonly land: LandView;
  private readonly shelf: BottomSelect;
  private readonly lessons: GardenLessons;
  private readonly weather: Weather;
  /**
   * The state last asked for, not where the parts are: it changes at once, while the slide still
   * runs.
   */
  private isStorehouseOut = false;
  /** Of rain and spray. */
  private isOn = false;

  constructor(
    engine: Engine,
    private readonly rooms: Rooms,
    private readonly view: ViewMgr,
    /** Scene that the back button shows. */
    private readonly battle: SceneBase,
  ) {
    super(engine, fui_Garden);
    const { parts } = this;
    const { n20: ground } = parts;
    const { events, common } = rooms.game;
    const { height, width } = engine.stage;
    ground.addChild(new Meadow(engine, width, height * (16 / 9)));
    // Added to the y the part already has, so it may be done only once for each built page.
    parts.top_ui.y += common.platform.phoneMarginTop;
    // Asked when something is dropped, so the answer fits where the storehouse button is at that
    // moment.
    this.land = new LandView(engine, rooms, parts, (point) => this.isOverStorehouse(point));
    this.shelf = new BottomSelect(engine, rooms, parts.bottomUI.selectPanel);
    // The lessons open and close the shelf by the same two methods as the buttons, so the shared
    // shelf state stays right during a lesson.
    this.lessons = new GardenLessons(engine, rooms, parts, {
      openCards: () => this.open(Shelf.Cards),
      close: () => this.hideBottom(),
    });
    this.weather = new Weather(engine, parts.weatherContainer);
    new GardenCounters(engine, rooms, parts);
    this.hang();
    events.on('GET_MANY_COIN_INGARDEN', this, (flight) => this.fly(parts.bar_gold.png_gold, flight));
    events.on('GET_MANY_GEM_INGARDEN', this, (flight) => this.fly(parts.bar_diam.png_diamond, flight));
    events.on('GARDEN_STOREHOUSE_STATE', this, (isOpen) => this.callStorehouse(isOpen));
    events.on('PLANT_SUNSHINE_INGARDEN', this, (isOn) => this.SetSunShineAni(isOn));
    events.on('GARDEN_PUTDOWN_BG', this, () => this.showScenery());
    // Each of these can change something that mark reads. As mark works everything out anew,
    // neither their order nor a repeated event matters.
    for (const event of [
      'GARDEN_LEVEL',
      'ON_CARD_UPDATE',
      'ON_CARD_BOOK_UPDATE',
      'UPDATE_DIAMOND',
      'GARDEN_PUTDOWN_PLANT',
      'GARDEN_RETURNPLANT',
    ] as const) {
      events.on(event, this, () => this.mark());
    }
    // The event tells of later changes only; what is in use already has to be drawn once here.
    this.showScenery();
    // The step handler stays in place while the page is hidden, so it asks isOpen before doing any
    // work.
    engine.onStep(() => {
      if (this.isOpen) this.update();
    });
  }

  override show(): void {
    const { rooms } = this;
    // The shelf may still be open from the last visit, so it is closed before anything else.
    this.hideBottom();
    rooms.visit.enter();
    this.mark();
    // The sunshine check is made only when no lesson has begun.
    if (!this.lessons.begin()) rooms.visit._checkSunshine();
    // Fills in the timer and the land at once, without waiting for the next engine step.
    this.update();
  }

  override hide(): void {
    // A drag may still be under way when the page goes; it is cancelled before the lessons end and
    // the visit is left.
    this.rooms.land.cancel();
    this.lessons.end();
    this.rooms.visit.leave();
  }

  /** Back to the battle. */
  goBack(): void {
    this.rooms.visit.goBack();
    this.view.showScene(this.battle);
  }

  /**
   * May be called when nothing is open, as show does: it just sets both halves of the state to
   * closed.
   */
  hideBottom(): void {
    this.parts.bottomstate.page = 0;
    this.rooms.isShelfOpen = false;
  }

  SetSunShineAni(isOn: boolean): void {
    this.weather.shine(isOn);
  }

  SetRainAni(isOn: boolean): void {
    this.weather.pour(isOn);
  }

  // What no button asks for.

  /** The sceneries for sale. */
  _onBG(): void {
    this.open(Shelf.Backgrounds);
  }

  _onRain(): void {
    this.isOn = !this.isOn;
    this.SetRainAni(this.isOn);
  }

  /** Sprays all plants, or stops. */
  _onKill(): void {
    this.isOn = !this.isOn;
    this.rooms.game.events.event('PLANT_SETKILLANI', { isShow: this.isOn });
  }

  _loadSke(): void {
    const { animComp } = this.parts;
    // The container's child count tells whether the animals are there, so a second call adds none.
    if (animComp.children.length === 0) animComp.addChild(new Animals(this.engine));
  }

  private hang(): void {
    const { parts, rooms, view } = this;
    const { game } = rooms;
    parts.btn_back.onTap(() => this.goBack());
    parts.btn_Sunshine.onTap(() => view.showWindow('WinGardenSunshine'));
    parts.btn_handbook.onTap(() => view.showWindow('WinGardenHandbook'));
    parts.btn_rule.onTap(() => view.showWindow('WinGardenRule'));
    parts.btn_plant.onTap(() => this.open(Shelf.Cards));
    parts.btn_decorat.onTap(() => this.open(Shelf.Decorations));
    // Clears the mark on the button and also showGuide, from which mark sets that page. Without
    // the second step the next mark would bring it back. The shop's data may not exist yet, hence
    // the test.
    parts.btn_shop.onTap(() => {
      const { plantCardShop } = game.own;
      parts.btn_shop.c1.page = 0;
      if (plantCardShop) plantCardShop.showGuide = false;
      view.showWindow('WinCardShop');
    });
    parts.btn_bank.onTap(() => {
      // An empty jar gives a notice and no window, so this button opens the window only with at
      // least one gem to take.
      if (rooms.garden.getBankDiamondCount() > 0) view.showWindow('WinGardenBank');
      else game.notice.show('存钱罐目前没有离线钻石');
    });
    parts.btn_gm.visible = game.common.settings.debug;
    parts.btn_gm.onTap(() => view.showWindow('winGM'));
    // Closes as soon as the finger goes down, not after a full tap.
    onTouch(parts.bottom_mask, { press: () => this.hideBottom() });
  }

  /**
   * All shelves share one panel, so opening another one while the shelf is up just changes what
   * the panel shows.
   */
  private open(shelf: Shelf): void {
    this.parts.bottomstate.page = 1;
    this.rooms.isShelfOpen = true;
    this.shelf.setView(shelf);
  }

  /**
   * Runs at each step while the page is open. The time left is written only while the sun is on.
   * The storehouse is sent down here once the land is no longer touched, whichever way the drag
   * ended.
   */
  private update(): void {
    const { label_cd, c1 } = this.parts.btn_Sunshine;
    const { sunshine } = this.rooms;
    c1.page = Number(sunshine.isOn);
    if (sunshine.isOn) label_cd.text = getTimeMMSS(sunshine.left);
    // A drag that was refused has called it, too.
    if (this.isStorehouseOut && !this.rooms.land.isTouched) this.callStorehouse(false);
    this.land.update();
  }

  /** Updates the red points, and what the garden's level has opened. */
  private mark(): void {
    const { btn_handbook, btn_plant, btn_rule, btn_shop } = this.parts;
    const { cardBooks, cardShop, cards, game, garden } = this.rooms;
    const { own } = game;
    btn_plant.redPoint.visible = cards.hasRedPoint(own.plantCards) || cards.canPutPlant();
    btn_handbook.c1.page = Number(cardBooks.hasBookReward());
    // The shop is set up at the first mark after its level is reached, and not again once shopInit
    // is set. The guide page is read after that. Note the borders: the shop appears at its level
    // exactly, and the rule button goes at its own level exactly.
    btn_shop.visible = garden.GardenLevel >= GameDef.Garden_Shop_UnlockLevel;
    if (btn_shop.visible && !cardShop.shopInit) cardShop.initShop();
    btn_shop.c1.page = Number(Boolean(own.plantCardShop?.showGuide));
    btn_rule.visible = garden.GardenLevel < GameDef.Garden_Rule_HideLevel;
  }

  private showScenery(): void {
    const { garden } = this.rooms;
    // Each row is matched to a part by its ID: 20003 gives BG20003. A picture shows when at least
    // one item of that ID is in use, and only then is its src set, so unused sceneries ask for no
    // file here.
    for (const row of garden.getOrnamentListByType(EGardenItemType.GardenBG)) {
      const name = scenery.find((part) => part === `BG${row.ID}`);
      if (!name) continue;
      const picture = this.parts.gardenbg[name];
      picture.visible = garden.getItemListByID_Used(row.ID!).length > 0;
      if (picture.visible) picture.src = `garden/${row.Icon}`;
    }
  }

  // The storehouse comes up in place of the lowest row while something can be taken there.

  private callStorehouse(isOpen: boolean): void {
    // Events and update may ask for the same state again; without this return the slide would
    // start anew each time.
    if (isOpen === this.isStorehouseOut) return;
    this.isStorehouseOut = isOpen;
    const { btn_storehouse, cpt_bottom } = this.parts;
    const { tweens } = this.engine;
    // The two parts move against each other: opening takes the button 134 up from its rest and the
    // bottom row 134 down, and closing takes both back to 0.
    for (const [part, y] of [
      [btn_storehouse, isOpen ? -SLIDE : 0],
      [cpt_bottom, isOpen ? SLIDE : 0],
    ] as const) {
      // A slide may be turned round halfway. The old tween is cleared so that two do not pull at
      // one part, and the goal is counted from rest.y, not from the present y, so no error adds
      // up.
      tweens.clear(part);
      tweens.to(part, { y: part.rest.y + y }, SLIDE_MS);
    }
  }

  /**
   * The point comes in the coordinates of the stage's root and is turned into the button's own,
   * where its corner is 0, 0. The edges count as inside.
   */
  private isOverStorehouse(point: PointData): boolean {
    const { btn_storehouse } = this.parts;
    const { x, y } = btn_storehouse.toLocal(point, this.engine.stage.root);
    return x >= 0 && y >= 0 && x <= btn_storehouse.wide && y <= btn_storehouse.high;
  }

  /**
   * Used for coins and gems alike; they differ only in the counter they fly to.
   */
  private fly(to: Picture, flight: RewardFlight): void {
    flyHome(this.engine, this.root, to, flight);
    this.rooms.game.policy.playSound('COIN');
  }
}

/*
 * Keeps the garden's coins, gems and level up to date, and explains the level in a popup. Events
 * about gold, gems, level and experience lead to `count` or `showLevel`, which read the values
 * anew and draw them. The ring and the popup are made once and used again. A tap on the level
 * fills the popup, fits it to its text and leaves it up until something is touched.
 */
import { Graphics } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { changeCompanyNumber } from '../../../shell/math-utils';
import { type fui_Garden, fui_garden_leveltips } from '../../components/garden-scene';
import type { Rooms } from '../../rooms';
import { GardenLevelConfig } from '../../tables/records';

/** The ring is never quite empty, and never quite full. */
const LEAST = 0.1;
const MOST = 0.9;
/** Around the level, where the star runs. */
const RING = { radius: 35, width: 8, colour: '#6fc72e' };
const MARGIN = 18;

/** Coins, gems, and the garden's level with what it gives. */
export class GardenCounters {
  private readonly popup: fui_garden_leveltips;
  private readonly ring = new Graphics();

  constructor(
    private readonly engine: Engine,
    private readonly rooms: Rooms,
    private readonly parts: fui_Garden,
  ) {
    const { events } = rooms.game;
    this.popup = new fui_garden_leveltips(engine);
    events.on('UPDATE_GOLD', this, this.count);
    events.on('UPDATE_DIAMOND', this, this.count);
    events.on('GARDEN_LEVEL', this, this.showLevel);
    events.on('GARDEN_EXP', this, this.showLevel);
    const { btn_level, img_prog } = parts.levelinfo;
    // Put in the middle, since `showLevel` draws the ring around the point 0, 0.
    img_prog.addChild(this.ring).position.set(img_prog.wide / 2, img_prog.high / 2);
    btn_level.onTap(() => this.explain());
    // Events tell of changes only, so the first values are drawn here.
    this.count();
    this.showLevel();
  }

  private count(): void {
    const { player } = this.rooms.game;
    this.parts.bar_gold.txt.text = changeCompanyNumber(player.Coin);
    this.parts.bar_diam.txt.text = changeCompanyNumber(player.Gem);
  }

  private showLevel(): void {
    const { game, garden } = this.rooms;
    const { star, txt_level } = this.parts.levelinfo;
    txt_level.text = `${garden.GardenLevel}`;
    const row = game.config.GetData(GardenLevelConfig, garden.GardenLevel);
    // A level without a row still gets its number, but the ring stays as it was.
    if (!row) return;
    // Half of the experience gives 0.1 + 0.8 * 0.5 = 0.5, half a turn. The next line holds the
    // result between 0.1 and 0.9, also when there is more experience than the level needs.
    const share = LEAST + (MOST - LEAST) * (game.gameMgr.data.gardenData.exp / row.EXP);
    star.rotation = 2 * Math.PI * Math.min(MOST, Math.max(LEAST, share));
    // Turned back by the same angle, so the star stays upright while it runs around the ring.
    star.star.rotation = -star.rotation;
    const { colour: color, radius, width } = RING;
    const top = -Math.PI / 2;
    // The arc begins at the top; starting the path there avoids a stray line towards it.
    this.ring.clear().moveTo(0, -radius);
    this.ring.arc(0, 0, radius, top, top + star.rotation).stroke({ width, color });
  }

  /** Until the next touch. */
  private explain(): void {
    const { engine, popup } = this;
    const { garden } = this.rooms;
    const { group_plant, t_BuffDesc, t_LevelBuffDesc, txt_level } = popup;
    txt_level.text = `花园等级 ${garden.GardenLevel}`;
    t_LevelBuffDesc.text = garden.getGardenBuffText();
    t_BuffDesc.text = garden.getPlantBuffText();
    group_plant.visible = t_BuffDesc.text !== '';
    // Two lines are 72 high. An empty text needs its own case, as splitting it still gives one
    // part.
    const lines = (text: string): number => 36 * (text === '' ? 0 : text.split('\n').length);
    const top = 68 + lines(t_LevelBuffDesc.text);
    group_plant.moveTo({ l: 0, r: 0, t: top + 8 });
    // With two lines about the level and one about plants, the top is 68 + 72 = 140 and the height
    // 140 + 48 + 36 + 18 = 242. Without the plants it is 158.
    popup.fit(440, top + (group_plant.visible ? 48 + lines(t_BuffDesc.text) : 0) + MARGIN);
    popup.position.set(24 + popup.rest.x, 126 + popup.rest.y);
    this.parts.top_ui.addChild(popup);
    const close = (): void => {
      stop();
      // Taken off the stage but not destroyed, as the next tap shows the same popup.
      popup.removeFromParent();
    };
    // `close` uses this name before its line; that works because it runs at a later touch, when
    // the value is there.
    const stop = onTouch(engine.stage.root, { press: close });
  }
}

/*
 * Wires a panel of buttons that change levels, money, cards, deliveries and stored data directly.
 * A tap on a field asks for a value and puts it in as text; the button beside it reads that text
 * through with(), which lets only large enough whole numbers reach the action. Other buttons act
 * at once, without input.
 */
import type { Button } from '#engine/controls/button';
import { fui_gmWin } from '../components/gm';
import { zk_common_def } from '../platform/zk-common-def';
import { GameDef } from '../shell/game-def';
import { type Around, RoomWindow } from './room-window';

const MUCH_COIN = 1e16;
const MUCH_GEM = 3000;

/**
 * Named because one button removes this key alone, while the list below removes it with the
 * others.
 */
const DAILY_VIDEOORSHARE_TIME = 'DAILY_VIDEOORSHARE_TIME';
/** All that this game stores beside its save. The other games of the box keep theirs. */
const keys = [
  'gameMoney',
  'updateMoney',
  'IS_FIRST_FAIL_INLEVEL',
  'DAILY_BANNER_REFRESH_COUNT',
  DAILY_VIDEOORSHARE_TIME,
  zk_common_def.LOCS_SD_VER,
  zk_common_def.LOCS_SHARE_CYCINFOLIST,
];

/** For developers: changes whatever a test needs. Only their settings have a button for it. */
export class winGM extends RoomWindow<undefined, typeof fui_gmWin> {
  /** Asks for a number. */
  ask: (what: string) => string | null = (what) => globalThis.prompt(what);

  constructor(around: Around) {
    super(around, fui_gmWin);
    const { engine, game } = this;
    const { parts } = this;
    const { deliveries, gameMgr, player } = game;
    for (const field of [parts.t_Level, parts.t_PlantLevel, parts.t_gardenid, parts.t_GardenExp, parts.t_Box]) {
      field.onTap(() => {
        // Cancelling the prompt gives null and leaves the old text. The handler looks up ask at
        // the tap, so a replacement set after construction is used.
        field.text = this.ask('?') ?? field.text;
      });
    }
    this.with(parts.btn_SetLevel, parts.t_Level, 2, (level) => this.setLevel(level));
    this.with(parts.btn_SetMaxPlantLevel, parts.t_PlantLevel, 1, (level) => {
      // with() checks only the lower bound; a level above the maximum is ignored here.
      if (level <= GameDef.PLANTS_CONFIG_LEVELMAX) player.SetMaxUnlockPlantLevel(level);
    });
    this.with(parts.btn_dropgraden, parts.t_gardenid, 1, (level) => this.rooms.cards.addCard(level));
    this.with(parts.btn_AddGardenExp, parts.t_GardenExp, 1, (exp) => this.rooms.garden.addExp(exp, false));
    // The field holds seconds and the interval is in milliseconds: 5 becomes 5000.
    this.with(parts.btn_SetBox, parts.t_Box, 1, (seconds) => deliveries.setBoxInterval(1000 * seconds));
    parts.btn_coin.onTap(() => player.AddCoin(MUCH_COIN));
    parts.btn_gem.onTap(() => {
      player.Gem += MUCH_GEM;
    });
    parts.btn_ClearExtraGuide.onTap(() => {
      player.GetExtraGuideList().length = 0;
      gameMgr.SaveData();
    });
    parts.btn_NoDrop.onTap(() => {
      deliveries.CanDropAir = !deliveries.CanDropAir;
    });
    parts.btn_ClearVideoCount.onTap(() => engine.storage.remove(DAILY_VIDEOORSHARE_TIME));
    parts.btn_openAllCard.onTap(() => {
      for (const { Level } of this.rooms.cards.getAllCfg()) this.rooms.cards.addCard(Level);
    });
    parts.btn_xxx.onTap(() => {
      // Removes only the listed keys, one by one, since other games share the storage. The save
      // itself is left to forget().
      for (const key of keys) engine.storage.remove(key);
      gameMgr.forget();
    });
    parts.btnClose.onTap(() => this.Hide());
  }

  /** What is no number, or too small, does nothing. */
  private with(button: Button, field: Button, least: number, act: (value: number) => void): void {
    button.onTap(() => {
      // '7.9' becomes 7. 'abc' becomes NaN, which fails the comparison below, and an empty field
      // becomes 0, less than any minimum used here.
      const value = Math.floor(Number(field.text));
      if (value >= least) act(value);
    });
  }

  private setLevel(level: number): void {
    const { board, events, gameMgr } = this.game;
    // The level changes first, so whatever the events and gameFail() set off comes after it.
    gameMgr.SetLevel(level);
    events.event('GAME_PASSLEVEL');
    events.event('GAME_BOSSWIN_CLOSE');
    board.gameFail();
    this.Hide();
  }
}

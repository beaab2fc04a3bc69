import type { PlantCfg, ZhaLanCfg } from '../tables/rows';

/** Everything that one part of the game tells the others, and what comes with it. */
export interface Messages {
  /** What is being loaded. */
  loading_msg: string;
  /** The main screen is up. */
  loading_complete: null;
  gold_update: null;
  diamond_update: null;
  /** A plant was bought, for gold or diamonds. */
  buy_plant_update: PlantCfg;
  /** A plant can be bought for gold from now on. */
  unlock_plant_update: PlantCfg;
  /** A merge has made this plant for the first time. */
  hehceng_new_plant: PlantCfg;
  /** The grid shows a further slot. */
  plant_slot_update: null;
  /** The grid stands: the level can be prepared. */
  plant_pos_init_complete: null;
  /** A level was won. */
  guanka_update: null;
  /** A wave begins. */
  monster_init_complete: null;
  monster_dead_update: null;
  /** A blow has landed on the fence. */
  groud_hp_update: null;
  /** The fence has fallen. */
  game_over: null;
  update_skill_count: null;
  /** A monster has joined the bestiary. */
  monster_new_tujian: null;
  get_tujain_award_succ: null;
  /** Gold that gathers by itself starts from nothing. */
  award_get_succ: null;
  zhuanpan_times_change: null;
  zhalan_use_update: ZhaLanCfg;
  /** No video can be played any more. */
  no_ad: null;
  /** The host platform shows the game again. */
  notice_wx_onshow: null;
}

type Listener<K extends keyof Messages> = (data: Messages[K]) => void;

interface Delegate {
  readonly method: Listener<never>;
  readonly theObj: object;
}

/** Carries events to their listeners: the oldest first, and before `dispatch` returns. */
export class MessageCenter {
  private readonly _listeners = new Map<string, readonly Delegate[]>();

  /** The same method of the same object is never added twice. */
  addListener<K extends keyof Messages>(name: K, method: Listener<K>, theObj: object): void {
    const listeners = this._listeners.get(name) ?? [];
    if (listeners.some((each) => each.method === method && each.theObj === theObj)) return;
    this._listeners.set(name, [...listeners, { method, theObj }]);
  }

  removeListener<K extends keyof Messages>(name: K, method: Listener<K>, theObj: object): void {
    this.keep(name, (each) => each.method !== method || each.theObj !== theObj);
  }

  removeByType(name: keyof Messages): void {
    this._listeners.delete(name);
  }

  removeByThisObj(theObj: object): void {
    for (const name of this._listeners.keys()) this.keep(name, (each) => each.theObj !== theObj);
  }

  /** Listeners added or removed meanwhile count from the next time on. */
  dispatch<K extends keyof Messages>(name: K, ...data: null extends Messages[K] ? [] : [Messages[K]]): void {
    for (const { method, theObj } of this._listeners.get(name) ?? []) {
      (method as Listener<K>).call(theObj, (data[0] ?? null) as Messages[K]);
    }
  }

  private keep(name: string, stays: (each: Delegate) => boolean): void {
    const left = this._listeners.get(name)?.filter(stays) ?? [];
    if (left.length > 0) this._listeners.set(name, left);
    else this._listeners.delete(name);
  }
}

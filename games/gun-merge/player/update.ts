import { getTimestamp } from '../shell/days';
import type { PlayerData } from './player-data';

/** Seconds between two saves of the time at which the player was last seen. */
const LOGOUT_SAVE = 5;

/** Income and countdowns. They stand still while the game is closed or the battle pauses. */
export function update(this: PlayerData, dt: number): void {
  saveNow(this, dt);
  this.runOnlinePrize(dt);
  runFreeGift(this, dt);
  this.airGiftUpdate(dt);
  this.runDoubleTime(dt);
  payPark(this, dt);
}

function saveNow(player: PlayerData, dt: number): void {
  player.lastSaveLogoutTime -= dt;
  if (player.lastSaveLogoutTime >= 0) return;
  player.lastSaveLogoutTime = LOGOUT_SAVE;
  player.saveLogoutTime();
  if (player.onlinePrizeRemainTime > 0) player.saveOnlinePrizeRemainTime();
}

export function saveLogoutTime(this: PlayerData): void {
  this.saved.write('logouttime', getTimestamp(this.world.clock));
}

function runFreeGift(player: PlayerData, dt: number): void {
  if (player.timeGetFree <= 0) return;
  player.timeGetFree = Math.max(0, player.timeGetFree - dt);
  for (const listener of player.ongetFreeTimeChange) listener(player.timeGetFree);
}

/** Each gun pays once when its time is up, however long the step was. */
function payPark(player: PlayerData, dt: number): void {
  for (const [slot, id] of player.carParkList.entries()) {
    const gun = player.tables.gun.getConfig(id);
    if (!gun) continue;
    const waited = player.carLastOutputTi[slot]! + dt;
    player.carLastOutputTi[slot] = waited >= gun.gold_interval ? 0 : waited;
    if (waited < gun.gold_interval) continue;
    player.addCoinNum(player.doubleRemainTime > 0 ? 2 * gun.output_gold : gun.output_gold, false);
    for (const listener of player.onCarOutput) listener(gun.output_gold, id, slot);
  }
}

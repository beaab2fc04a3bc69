import { emptyPark } from './gun-park';
import type { PlayerData } from './player-data';

/** Reads the guns in the park; gift boxes don't outlast a run. A record without any gun is new and gets the first. */
export function loadPark(player: PlayerData): void {
  const { saved, tables, world } = player;
  const { gun } = tables;
  player.carParkList = emptyPark();
  player.carParkBonusList = emptyPark();
  // The slots shall not all pay at once.
  player.carLastOutputTi = player.carLastOutputTi.map(() => world.random() * 1.5);

  for (const entry of saved.entries('gunList')) {
    const [id = 0, slot = Number.NaN] = entry.map(Number);
    if (id === 0) continue;
    const known = gun.getConfig(id);
    if (known && slot in player.carParkList) {
      player.carParkList[slot] = id;
      player.carMaxLvl = Math.max(player.carMaxLvl, known.level);
    } else if (!known) {
      saved.keepUnreadable('gunList');
    }
  }

  if (!gun.getConfig(player.carId)) player.carId = gun.DEFAULT_GUN_ID;
  if (player.carMaxLvl === 0) welcome(player);
  // Until the first battle is won, the lessons begin again with each start.
  player.isNewbiePlayer = player.carMaxLvl === gun.DEFAULT_GUN_ID && player.stageId === 1;
  if (player.isNewbiePlayer) player.newbieGuideStep = 1;
}

function welcome(player: PlayerData): void {
  const first = player.tables.gun.DEFAULT_GUN_ID;
  player.carMaxLvl = first;
  player.carParkList[0] = first;
  player.saved.write('gunMaxLvl', first);
  player.saveCarIdAndIdxList();
}

/** How often each gun was ever placed. */
export function loadBuyCounts(player: PlayerData): void {
  player.carBuyCountList.clear();
  for (const entry of player.saved.entries('gunBuyCountList')) {
    const [id = 0, count = 0] = entry.map(Number);
    if (player.tables.gun.getConfig(id) && Number.isFinite(count)) player.carBuyCountList.set(id, count);
    else if (id !== 0) player.saved.keepUnreadable('gunBuyCountList');
  }
}

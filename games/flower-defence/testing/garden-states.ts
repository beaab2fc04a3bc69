import type { FlowerDefence } from '../flower-defence';
import type { ViewMgr } from '../pages/view-mgr';

type Show = (game: FlowerDefence, step: (count: number) => void) => void | Promise<void>;

/** A garden with a plant on all plots but one. */
async function enter(game: FlowerDefence, step: (count: number) => void, guide = 14) {
  const { gardenData, playerData } = game.gameMgr.data;
  playerData.guide = guide;
  playerData.gardenSunshineTimer = game.timer.ServerTime;
  gardenData.itemList = [1, 5, 14, 9, 16].map((configid, index) => ({ index, configid, usedid: 1, posx: 0, posy: 0 }));
  for (const [index, block] of gardenData.blockList.entries()) block.itemindex = index < 5 ? index : null;
  const page = await (game.windows as ViewMgr).fetchRooms();
  page.openGarden();
  step(30);
  return page;
}

/** The rooms that no button opens. */
export const gardenStates: Readonly<Record<string, Show>> = {
  garden: async (game, step) => {
    const { land } = (await enter(game, step)).rules;
    const [first, second, third] = land.BlockList;
    first!.click();
    second!.data.happyvalue = 100;
    second!.data = second!.data;
    third!.PlantShowSay();
    step(30);
  },
};

import { dungeons } from './dungeons';
import { achievements, buyStarLvs, config, privileges, tasks } from './fixed';
import { playerRanks } from './player-ranks';
import { tanks } from './tanks';
import { zombies } from './zombies';

/** All figures of the game, as its one file holds them. */
export const tankMergeSeeds = () => ({
  version: 1579265067,
  createTime: '2020/1/17 12:44:27',
  tanks: tanks(),
  zombies: zombies(),
  playerRanks: playerRanks(),
  config: config(),
  privilegs: privileges(),
  buyStarLvs: buyStarLvs(),
  dungeons: dungeons(),
  task: tasks(),
  achieve: achievements(),
});

/** The file by its path. */
export const tankMergeFiles = (): Map<string, string> =>
  new Map([['data/SD_AllSeeds.json', JSON.stringify(tankMergeSeeds())]]);

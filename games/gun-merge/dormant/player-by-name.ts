/*
 * Joins the player with the lists and actions of characters, pets and skills under flat names, and
 * with days and times read from storage. The named members come first, then the player, then the
 * stored times.
 */
import { together } from '#kit/dormant/together';
import { loadBuyCounts, loadPark } from '../player/load-park';
import type { PlayerData } from '../player/player-data';
import { PlayerSaveKeys } from '../player/saved';

/** Days and times that only the storage keeps. */
const stored = PlayerSaveKeys.filter((key) => /(Year|Month|Date|RefreshTime)$/.test(key));

/** The player's state as `window.drive` shows it, with all that belongs to it. */
export function playerByName(player: PlayerData): object {
  const { characters, pets, skills, saved } = player;
  const times = {};
  // Reads the storage anew each time, so a day saved later is seen without building the view
  // again.
  for (const key of stored) Object.defineProperty(times, key, { get: () => saved.number(key) });
  return together(
    {
      driverList: characters.ids,
      driverLvlList: characters.levels,
      petList: pets.ids,
      petLvlList: pets.levels,
      skillList: skills.ids,
      skillLvlList: skills.levels,
      // These three load again from what is stored; the save calls below write the present lists.
      initSkillList: () => skills.load(),
      initCarIdAndIdxList: () => loadPark(player),
      initCarIdAndBuyCountList: () => loadBuyCounts(player),
      saveCharacterList: () => characters.save(),
      savePetList: () => pets.save(),
      saveSkillList: () => skills.save(),
      /** Nothing calls these. */
      onAddDriver: [],
      onDriverUseChange: [],
      canAnyCharacterUpgrade: () => player.canAnyUpgrade('character'),
      canAnyPetUpgrade: () => player.canAnyUpgrade('pet'),
      canAnySkillUpgrade: () => player.canAnyUpgrade('skill'),
      getCurrStageMode: () => player.stageMode,
      // A fixed answer, whatever the player's state.
      getFreeType: () => 'ad',
      decodeTxt: () => true,
    },
    player,
    times,
  );
}

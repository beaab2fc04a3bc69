/*
 * Picks plants for hints: a pair to merge, or the lowest one. Both searches start from the
 * unlocked plots' plants below the top level and give null when nothing fits.
 */
import { GameDef } from '../../shell/game-def';
import { EnumPlantState, type MapData, type Plant } from '../plant';

export interface Board {
  readonly plantMap: readonly MapData[];
  readonly DraggingPlant: Plant | null;
}

const isFree = (board: Board, plant: Plant): boolean =>
  plant.state !== EnumPlantState.Pot && plant !== board.DraggingPlant;

const growing = (board: Board): Plant[] =>
  board.plantMap.flatMap(({ isLock, plant }) =>
    !isLock && plant && plant.level < GameDef.PLANTS_CONFIG_LEVELMAX ? [plant] : [],
  );

/** The first two that can become one. */
export function GetTwoCanMergePlant(board: Board): [Plant, Plant] | null {
  const plants = growing(board).filter((plant) => isFree(board, plant));
  for (const [index, plant] of plants.entries()) {
    // Looks only further on, so no plant pairs with itself. Levels 3, 5, 5, 3 give the two 3s,
    // since the first plant with a partner wins.
    const other = plants.slice(index + 1).find(({ level }) => level === plant.level);
    if (other) return [plant, other];
  }
  return null;
}

/** The plant that one would miss least; the last plot doesn't count. */
export function GetMinLevelPlantInView(board: Board): Plant | null {
  const last = board.plantMap.at(-1)?.plant;
  const plants = growing(board).filter((plant) => plant !== last);
  const lowest = plants.find(({ level }) => plants.every((other) => other.level >= level));
  // A lowest plant that is potted or dragged gives null; the next one is not tried.
  return lowest && isFree(board, lowest) ? lowest : null;
}

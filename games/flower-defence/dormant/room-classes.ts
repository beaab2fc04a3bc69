import type { RoomsPage } from './index';
import { single } from './single';

/** The parts of the rooms by their own names, for callers that drive the game from outside. */
export function roomClassesOf(page: RoomsPage): Readonly<Record<string, unknown>> {
  const { rules } = page;
  return {
    rooms: page,
    GardenMgr: single(rules.garden),
    PlantCardMgr: single(rules.cards, rules.cardBooks, rules.cardShop),
    InvestmentMgr: single(rules.investments),
    MysteryMgr: single(rules.mystery),
    ADMgr: single(rules.trials),
    MoreGameMgr: single(rules.moreGames),
    GuessYouLike: single(page.guessYouLike),
    TurnOutMgr: single(page.turnOut),
    ...(page.sideDoors && { MainScene: single(page.sideDoors, page.sideDoors.hints) }),
  };
}

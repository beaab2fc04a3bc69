/*
 * Reduces a running game to plain numbers and lists, where debts not yet paid out count beside
 * what the player already has.
 */
import type { FlowerDefence } from '../flower-defence';
import type { Prize } from '../player/owed';
import { EnumPot } from '../rules/pot';

/** All that the player would miss, with what is on its way to them. */
export function belongings({ board, gameMgr, owed, player, welfare }: FlowerDefence) {
  // Brings coins and gems into the shape of a prize, so that one sum serves them all. Other debts
  // become an empty prize and add nothing here; plants are listed under `waiting` instead.
  const prizes = owed.all.map((debt): Prize => {
    if (debt.kind === 'prize') return debt.what;
    return debt.kind === 'coin' ? { coins: debt.what } : debt.kind === 'gem' ? { gems: debt.what } : {};
  });
  // Starts from what the player owns and rounds to hundredths, so that 0.1 + 0.2 gives 0.3.
  const sum = (of: keyof Prize, own: number): number =>
    Math.round(100 * prizes.reduce((all, prize) => all + (prize[of] ?? 0), own)) / 100;
  const { isFirstRedpacket, levelRewards, plant_redPacket, welfare_sprite } = gameMgr.data.playerData;
  return {
    coins: Math.round(sum('coins', player.Coin)),
    gems: sum('gems', player.Gem),
    yuan: sum('yuan', player.balance),
    packet: owed.get('packet'),
    // A treasure box that is still closed doesn't come back.
    plants: board.plantMap.map(({ plant }) => (plant?.pot?.type === EnumPot.BOX ? 0 : (plant?.level ?? 0))),
    waiting: owed.all.flatMap((debt) => (debt.kind === 'plant' ? [debt.what.level] : [])).sort((a, b) => a - b),
    tickets: [welfare.lottery.lotteryCount, welfare.lottery.signCount],
    pieces: [welfare.lottery.redCount, welfare.lottery.phoneCount],
    fairies: [welfare.fairies.count, welfare_sprite],
    marks: [isFirstRedpacket, ...levelRewards, ...plant_redPacket],
  };
}

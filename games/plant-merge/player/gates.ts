import type { GameData } from './game-data';

/** Skills and the flying box. */
export const checkSkillOpen = (data: GameData): boolean => data.currGuanka >= 5;

export const checkZhuanPanOpen = (data: GameData): boolean => data.currGuanka >= 7;

/** Whether something that has opened was not announced yet. */
export const isNewModule = ({ userData }: GameData, name: string): boolean => !userData.newModuleIds.includes(name);

/** Its first monsters carry gold. */
export const isGoldGuanKa = ({ game }: GameData, level: number): boolean =>
  game.confings.getGuankaTurns(level)[0]?.guankatype === 2;

/** Inviting friends takes a host that knows them. */
export const checkInviteNewOpen = (): boolean => false;

// What the battle announces.

export { WinFinishBoss as winFinishBoss } from './win-finish-boss';
export { WinFinishTurn as winFinishTurn } from './win-finish-turn';
export { WinShowBoss } from './win-show-boss';
export { WinShowTreasure } from './win-show-treasure';

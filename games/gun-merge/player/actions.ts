/** What can be done with a player: each function of these files is a method of `PlayerData`. */
export * from './air-gift';
export * from './collection';
export * from './counters';
export * from './daily';
export * from './double-time';
export * from './enter-game';
export * from './gun-park';
export * from './load';
export * from './money';
export * from './online-prize';
export * from './progress';
export * from './sounds';
export * from './update';

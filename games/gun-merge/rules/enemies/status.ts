/** What an enemy is up to. Only an active one moves, attacks and can be shot. */
export const BURIED = -1;
export const ACTIVE = 0;
export const EMERGING = 1;

/*
 * Alternates between waiting for a gift and letting one float, driven by `airGiftUpdate` with the
 * time passed. `airGiftId` holds the state: 0 means that none floats, and any other value is the
 * gift's id. A gift ends in the same way whether its time runs out or the player taps it, and only
 * its end sets the next wait.
 */
import type { PlayerData } from './player-data';

/** A gift floats over the main page for a while, then the next one is due. */
export function airGiftUpdate(this: PlayerData, dt: number): void {
  this.airGiftNextTime -= dt;
  this.airGiftLeftTime -= dt;
  if (this.airGiftId === 0 && this.airGiftNextTime <= 0) sendGift(this);
  if (this.airGiftId !== 0 && this.airGiftLeftTime <= 0) endGift(this);
}

function sendGift(player: PlayerData): void {
  const { airGift } = player.tables;
  const gift = player.screens.main.isOpen ? airGift.getRandomConfig() : null;
  if (!gift) {
    // With the main page closed or no gift drawn, the next attempt waits for 1 instead of coming
    // at every update.
    player.airGiftNextTime = 1;
    return;
  }
  player.airGiftId = gift.id;
  player.airGiftLeftTime = airGift.getAirGiftDuration();
  for (const listener of player.onCreateAirGift) listener(gift.id);
}

function endGift(player: PlayerData): void {
  // The id is cleared before the listeners run, so they already find no gift floating.
  player.airGiftId = 0;
  for (const listener of player.onDestroyAirGift) listener();
  player.airGiftNextTime = player.tables.airGift.getAirGiftNextTime();
}

/** The player tapped it. */
export function openAirGift(this: PlayerData): void {
  // A tap that comes after the gift has ended does nothing, so the wait isn't started anew.
  if (this.airGiftId !== 0) endGift(this);
}

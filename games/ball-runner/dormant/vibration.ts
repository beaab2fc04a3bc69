import type { BallRunner } from '../ball-runner';

/** Lets a host's phone buzz as the player's ball crashes or runs over a pad, unless that is switched off. */
export function vibrate({ gameScene, storageData }: BallRunner, host: { vibrateShort(): void }): void {
  const { player } = gameScene;
  const touch = player.onTriggerEnter.bind(player);
  player.onTriggerEnter = (thing) => {
    touch(thing);
    if (thing.kind !== 'diamond' && storageData.isVibrateOn) host.vibrateShort();
  };
}

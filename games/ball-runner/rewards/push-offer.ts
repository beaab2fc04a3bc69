import { UIID } from '../config/uiid';
import type { BallRunner } from '../game';

/** Whether a run is followed by an offer. The runs of this visit count. */
const isPush = ({ playCount, countRandom }: BallRunner['gameData']): boolean => playCount % countRandom === 1;

/** After some runs: a ball for a video, or a game of taps when there is no ball or no video. */
export function pushOffer(game: BallRunner): void {
  const { gameData, storageData, resConfigData, uiCenter, h5, dice } = game;
  if (!isPush(gameData)) return;
  const isLocked = resConfigData.pushData.some(({ ballId }) => !storageData.isUnlockSkin(ballId));
  if (isLocked && h5.canPlayAd()) {
    gameData.countRandom = dice.randomInt(2, 3);
    uiCenter.openUI(UIID.ShowBall);
  } else openTapGame(game);
}

export function openTapGame({ storageData, uiCenter }: BallRunner): void {
  uiCenter.openUI(UIID.Faker);
  storageData.fakerCount += 1;
}

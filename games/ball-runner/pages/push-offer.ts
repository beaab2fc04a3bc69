import type { BallRunner } from '../ball-runner';
import { GameEvent } from '../shell/game-event';
import { UIID } from '../shell/uiid';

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

/** Runs `show` as soon as nothing covers the result of the run. */
export function onceUncovered(game: BallRunner, owner: object, show: () => void): void {
  const { uiCenter, gameModule, engine } = game;
  const isCovered = (): boolean =>
    [UIID.ShowBall, UIID.Faker, UIID.Congratulations].some((offer) => uiCenter.isOpen(offer));
  const look = (): void => {
    if (isCovered()) return;
    gameModule.off(owner);
    show();
  };
  // One offer leads to the next within a step.
  if (isCovered()) gameModule.on(GameEvent.CloseUI, owner, () => engine.later.call(owner, look));
  else show();
}

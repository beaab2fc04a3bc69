import type { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { GameEvent } from '../shell/game-event';
import type { GameModule } from '../shell/game-module';
import { type UICenter, UIID } from '../shell/uiid';
import { ResConfigData } from '../tables/res-config-data';

/** After some runs of this visit: a ball for a video, or a game of taps when there is no ball or no video. */
export function pushOffer({ gameData, storageData, uiCenter, h5, dice }: BallRunner): void {
  if (gameData.playCount % gameData.countRandom !== 1) return;
  const isLocked = ResConfigData.pushData.some(({ ballId }) => !storageData.isUnlockSkin(ballId));
  if (isLocked && h5.canPlayAd()) {
    gameData.countRandom = dice.randomInt(2, 3);
    uiCenter.openUI(UIID.ShowBall);
  } else uiCenter.openUI(UIID.Faker);
}

/** Runs `show` as soon as nothing covers the result of the run. */
export function onceUncovered(owner: Screen, uiCenter: UICenter, hub: GameModule, show: () => void): void {
  const isCovered = (): boolean =>
    [UIID.ShowBall, UIID.Faker, UIID.Congratulations].some((offer) => uiCenter.isOpen(offer));
  const look = (): void => {
    if (isCovered()) return;
    hub.off(owner);
    show();
  };
  // One offer leads to the next within a step.
  if (isCovered()) hub.on(GameEvent.CloseUI, owner, () => owner.engine.later.call(owner, look));
  else show();
}

/** Moves a result in once no offer covers it. It would be seen for a blink while the offer waits for its pictures. */
export function showResult({ uiCenter, gameModule }: BallRunner, result: Screen, moveIn: () => void): void {
  result.root.visible = false;
  onceUncovered(result, uiCenter, gameModule, () => {
    result.root.visible = true;
    moveIn();
  });
}

/*
 * Joins the scenes in use and the dormant ones into one table from layout path to dialog class,
 * and opens any of them by its path. The path picks the class, and with it the type of what may be
 * given. Both sets thus open in the same way, on the game's layers.
 */
import type { Dialog, GameBehind } from '../../rules/dialogs/dialog';
import { scenes } from '../../rules/dialogs/layer-root';
import { AwardDialog } from './award-dialog';
import { DailyAwardDialog } from './daily-award-dialog';
import { AddMiniProgramDialog, AddProgramAlertDialog, ShareFailDialog, TianFuAlertDialog } from './notices';
import { SubscribeSkillDialog } from './subscribe-skill-dialog';
import { TianFuDialog } from './tian-fu-dialog';

/** Dialogs that no player of the box reaches. */
const dormantScenes = {
  'dialog/AddMiniProgram.scene': AddMiniProgramDialog,
  'dialog/AddProgramAlertDialog.scene': AddProgramAlertDialog,
  'dialog/Award.scene': AwardDialog,
  'dialog/DailyAward.scene': DailyAwardDialog,
  'dialog/ShareFail.scene': ShareFailDialog,
  'dialog/SubscribeSkillActivity.scene': SubscribeSkillDialog,
  'dialog/TianFu.scene': TianFuDialog,
  'dialog/TianFuAlert.scene': TianFuAlertDialog,
} as const;

export type DormantScenes = typeof dormantScenes;

/** All that there are, by the path of their layout. */
export const allScenes = { ...scenes, ...dormantScenes } as const;

type AllScenes = typeof allScenes;

/** Opens any of them over the main screen. */
export function openAny<Path extends keyof AllScenes>(
  game: GameBehind,
  path: Path,
  given?: InstanceType<AllScenes[Path]>['given'],
): void {
  // Each class takes its own kind of `given`, so no single constructor type fits a path that is
  // still open. The cast gives up that check here; the signature above keeps it for callers.
  const Scene = allScenes[path] as new (game: GameBehind, path: string, given: unknown) => Dialog;
  game.layers.open(new Scene(game, path, given));
}

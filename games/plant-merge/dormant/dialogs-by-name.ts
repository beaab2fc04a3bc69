import type { PlantMerge } from '../plant-merge';
import { MaxFreeTimes } from '../player/buy-plant';
import { allScenes, openAny } from './dialogs/all-dialogs';
import { wholeDialog } from './dialogs/parts-by-name';

/** Names that don't follow from the path. */
const otherNames: { readonly [Path in keyof typeof allScenes]?: string } = {
  'dialog/AddProgramAlertDialog.scene': 'AddProgramAlertDialog',
  'dialog/FlySkillBox.scene': 'FlySkillBoxAlertDialog',
  'dialog/Rank.scene': 'RankView',
  'dialog/SubscribeSkillActivity.scene': 'SubscribeSkillDialog',
  'dialog/UnlockNewModule.scene': 'UnlockNewModule',
};

const constants: { readonly [Path in keyof typeof allScenes]?: object } = { 'dialog/FreeGold.scene': { MaxFreeTimes } };

/** Each dialog can be opened by its name. Its `instance` is there only as long as it is open. */
export function dialogsByName(game: PlantMerge): object {
  const entries = (Object.keys(allScenes) as (keyof typeof allScenes)[]).map((path) => [
    otherNames[path] ?? path.replace(/^dialog\/(.*)\.scene$/, '$1Dialog'),
    {
      ...constants[path],
      path,
      open: (given?: unknown) => openAny(game, path, given as never),
      get instance() {
        const dialog = game.layers.dialogs.find((each) => each.path === path);
        return dialog ? wholeDialog(dialog) : null;
      },
    },
  ]);
  return Object.fromEntries(entries) as object;
}

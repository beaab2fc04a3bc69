import type { PlantMerge } from '../plant-merge';
import { type Scenes, scenes } from '../rules/dialogs/layer-root';

/** Names that don't follow from the path. */
const otherNames: { readonly [Path in keyof Scenes]?: string } = {
  'dialog/AddProgramAlertDialog.scene': 'AddProgramAlertDialog',
  'dialog/FlySkillBox.scene': 'FlySkillBoxAlertDialog',
  'dialog/Rank.scene': 'RankView',
  'dialog/SubscribeSkillActivity.scene': 'SubscribeSkillDialog',
  'dialog/UnlockNewModule.scene': 'UnlockNewModule',
};

/** Each dialog can be opened by its name. Its `instance` is there only as long as it is open. */
export function dialogsByName({ layers }: PlantMerge): object {
  const open = layers.openScene.bind(layers) as (path: string, ...given: unknown[]) => void;
  const entries = (Object.keys(scenes) as (keyof Scenes)[]).map((path) => [
    otherNames[path] ?? path.replace(/^dialog\/(.*)\.scene$/, '$1Dialog'),
    {
      path,
      open: (...given: unknown[]) => open(path, ...given),
      get instance() {
        return layers.dialogs.find((dialog) => dialog.path === path) ?? null;
      },
    },
  ]);
  return Object.fromEntries(entries) as object;
}

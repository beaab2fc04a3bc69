/*
 * Adds the pages of the dormant dialogs to the shared table of pages and starts loading the
 * letters they need.
 */
import { loadDormantLetters } from '#engine/browser/fonts';
import type { Engine } from '#engine/engine';
import { dialogPages, type Page } from '../../pages/dialog-pages';
import type { DormantScenes } from './all-dialogs';
import { AwardPage } from './award-page';
import { DailyAwardPage } from './daily-award-page';
import {
  AddMiniProgramPage,
  AddProgramAlertPage,
  ShareFailPage,
  SubscribeSkillPage,
  TianFuAlertPage,
} from './notice-pages';
import { keptPages } from './parts-by-name';
import { TianFuPage } from './tian-fu-page';

/**
 * The type asks for a page for each dormant scene, so a new one without a page doesn't compile.
 */
const pages: { readonly [Path in keyof DormantScenes]: Page<InstanceType<DormantScenes[Path]>> } = {
  'dialog/AddMiniProgram.scene': AddMiniProgramPage,
  'dialog/AddProgramAlertDialog.scene': AddProgramAlertPage,
  'dialog/Award.scene': AwardPage,
  'dialog/DailyAward.scene': DailyAwardPage,
  'dialog/ShareFail.scene': ShareFailPage,
  'dialog/SubscribeSkillActivity.scene': SubscribeSkillPage,
  'dialog/TianFu.scene': TianFuPage,
  'dialog/TianFuAlert.scene': TianFuAlertPage,
};

/**
 * Made once, as the module loads and before the shared table is changed. Joining again therefore
 * assigns the same wrapped pages and doesn't wrap them twice.
 */
const joined = keptPages({ ...dialogPages, ...pages });

/** From now on the dialogs that no player of the box reaches have their looks, too. */
export function joinPages({ log }: Engine): void {
  // Changes the table in place, so modules that have already imported it see the new pages, too.
  Object.assign(dialogPages, joined);
  void loadDormantLetters(log);
}

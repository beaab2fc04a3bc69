/*
 * Shows three skills, each with an icon, a name and its effect, above a button that closes the
 * dialog. All of it is fixed when the module loads, so the class only hands the layout to its
 * base.
 */
import type { Engine } from '#engine/engine';
import type { UnlockNewModule } from '../rules/dialogs/unlock-new-module';
import { DialogPage } from './dialog-page';
import { above, main, page, panel, paper, print } from './pieces';

/** A skill, and what it does. */
const row = (index: number, icon: string, name: string, what: string) =>
  ({
    k: 'img',
    src: 'ui/row',
    box: { l: 30, r: 30, t: 56 + 144 * index, h: 134 },
    kids: [
      {
        k: 'img',
        src: 'ui/token',
        box: { l: 18, cy: -2, w: 96, h: 96 },
        kids: [{ k: 'img', src: icon, box: { cx: 0, cy: -2, w: 66, h: 66 } }],
      },
      { k: 'txt', id: 'nameTxt', text: name, size: 34, ...paper, box: { l: 132, t: 14, w: 380 } },
      {
        k: 'txt',
        id: 'descTxt',
        text: what,
        size: 24,
        wrap: true,
        align: 'left',
        ...print,
        box: { l: 132, r: 20, t: 56, h: 66 },
      },
    ],
  }) as const;

/**
 * The last row ends at 56 + 144 * 2 + 134 = 478 of the panel's 510, so a fourth one needs 144
 * more. The 8, 15 and 10 seconds are plain text and have to be changed by hand when the skills
 * change.
 */
const news = page([
  above(180, [
    panel({ title: '解锁新功能', guest: 'tur_10303', height: 510 }, [
      row(0, 'main/vupra_icon_1', '冰冻', '使用后可以冰冻场上僵尸8秒'),
      row(1, 'icon/coins', '收益翻倍', '使用后，击败僵尸获得的收益翻倍，持续15秒'),
      row(2, 'main/vupra_icon_4', '射速加强', '使用后，植物射速翻倍，持续10秒'),
    ]),
  ]),
  main('closeBtn', 'green', '关 闭'),
]);

/** What the skills can do. */
export class UnlockNewModulePage extends DialogPage<UnlockNewModule, typeof news> {
  constructor(engine: Engine, dialog: UnlockNewModule) {
    super(engine, dialog, news);
  }
}

import type { Engine } from '#engine/engine';
import type { UnlockNewModule } from '../rules/dialogs/unlock-new-module';
import { DialogPage } from './dialog-page';
import { above, main, page, panel, paper, print } from './pieces';

const row = <const I extends string>(id: I, icon: string, index: number) =>
  ({
    k: 'img',
    id,
    src: 'ui/row',
    box: { l: 30, r: 30, t: 56 + 144 * index, h: 134 },
    kids: [
      {
        k: 'img',
        src: 'ui/token',
        box: { l: 18, cy: -2, w: 96, h: 96 },
        kids: [{ k: 'img', src: icon, box: { cx: 0, cy: -2, w: 66, h: 66 } }],
      },
      { k: 'txt', id: 'nameTxt', size: 34, ...paper, box: { l: 132, t: 14, w: 380 } },
      { k: 'txt', id: 'descTxt', size: 24, wrap: true, align: 'left', ...print, box: { l: 132, r: 20, t: 56, h: 66 } },
    ],
  }) as const;

const news = page([
  above(180, [
    panel({ title: '解锁新功能', guest: 'tur_10303', height: 510 }, [
      row('row0', 'main/vupra_icon_1', 0),
      row('row1', 'icon/coins', 1),
      row('row2', 'main/vupra_icon_4', 2),
    ]),
  ]),
  main('closeBtn', 'green', '关 闭'),
]);

const rows = ['row0', 'row1', 'row2'] as const;

/** What the skills can do. */
export class UnlockNewModulePage extends DialogPage<UnlockNewModule, typeof news> {
  constructor(engine: Engine, dialog: UnlockNewModule) {
    super(engine, dialog, news);
    rows.forEach((id, index) => {
      const [name, what] = dialog.rows[index]!;
      this.parts[`panel/${id}/nameTxt`].text = name;
      this.parts[`panel/${id}/descTxt`].text = what;
    });
  }
}

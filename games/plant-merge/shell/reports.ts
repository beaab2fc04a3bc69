/** So many are kept. */
const MOST = 100;

export interface Report {
  readonly event: string;
  readonly values: object;
}

/** What players do, for statistics. The last reports stay in memory; nothing is sent. */
export class Reports {
  all: readonly Report[] = [];

  add(event: string, values: object = {}): void {
    this.all = [...this.all, { event, values }].slice(-MOST);
  }
}

/** Dialogs that are reported as they open. */
export const openings: Readonly<Record<string, string>> = {
  'dialog/Award.scene': 'jinbijiemian',
  'dialog/GuankaFail.scene': 'guankafail',
  'dialog/GuankaWin.scene': 'guankasuccess',
  'dialog/InviteNewPlayer.scene': 'zulianniudianji',
  'dialog/LuckyHecheng.scene': 'luckyhecheng',
  'dialog/PlayTips.scene': 'zenmewanjiemian',
  'dialog/Rank.scene': 'paihangjiemian',
  'dialog/Shop.scene': 'shopjiemian',
  'dialog/UnlockPlant.scene': 'newplantjiemian',
  'dialog/ZhuanPan.scene': 'zhuanpanjiemian',
};

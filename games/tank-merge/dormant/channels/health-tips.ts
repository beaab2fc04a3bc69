import type { UI } from '../../shell/ui';

const HOUR_MS = 3_600_000;

/** One channel wants players to be told when they have played for long. After three hours their OK ends the game. */
export function giveHealthTips(
  timers: { after(owner: object, ms: number, run: () => void): void },
  ui: Pick<UI, 'UIPopDialog'>,
  exit: () => void,
): void {
  const tip = (hours: number, text: string, then?: () => void): void =>
    timers.after(ui, hours * HOUR_MS, () => ui.UIPopDialog.ShowOKOnly(text, null, then));
  tip(1.5, '健康提示：您累计在线时间满1.5小时，建议您适当休息眼睛，活动身体，在畅享游戏的同时，也要注意劳逸结合哦~');
  tip(
    3,
    '健康提示：您累计在线时间满3小时，点击确定退出游戏，建议您适当休息眼睛，活动身体，在畅享游戏的同时，也要注意劳逸结合哦~',
    exit,
  );
}

/** The plain file "res/config/config.txt" for the operator. The game finds a value by its row, so no row may move. */
const rows: readonly (readonly (string | number)[])[] = [
  ['page', 'delayshowbutton', 'desc'],
  [1, 2, '结算页'],
  [2, 2, '签到页'],
  [3, 2, '离线奖励页'],
  [4, 0.7, '军需物资宝箱奖励页，含泪拒绝按钮'],
  ['插屏广告间隔时间秒(如想关闭插屏广告，设置为9999999999，请copy此数值到下面)'],
  [60],
  ['空投包插入幸运宝箱页面时间段(逗号隔开，可以是小数，1.5表示1点30分)', '插入几率', '广告遮挡时间段', '广告遮挡几率'],
  ['0,24', 0, '0,24', 1],
  ['结算插入幸运宝箱页面时间段', '插入几率', '广告遮挡时间段', '广告遮挡几率'],
  ['0,24', 1, '0,24', 0.3],
  ['掉落宝箱点开直接变枪的几率'],
  [0.7],
  ['banner广告展示次数后重新拉取；=0不会重新拉取，走自刷新流程'],
  [15],
  ['主界面底部购买按钮触发金币不足界面显示banner几率'],
  [1],
];

export const operatorSettings = rows.map((cells) => `${cells.join('\t')}\n`).join('');

/*
 * Builds the rows of two goal tables: achievements that link up in chains, and daily tasks that
 * stand alone. The chains hold only texts, amounts and order; their numbering and links are worked
 * out from position when the module loads. The daily tasks carry ids written by hand. texts.ts
 * turns both lists into table files.
 */
import type { AchievementRecord, DailyTaskRecord } from '../records';

type Goal = readonly [name: string, need: number, diamonds: number];

/** Each chain counts one thing, in the order of the column `type`; its goals follow one another. */
const chains: readonly { icon: string; goals: readonly Goal[] }[] = [
  {
    icon: 'task/stage.png',
    goals: [
      ['初来乍到：到达第3关', 3, 10],
      ['小镇卫士：到达第10关', 10, 20],
      ['街区英雄：到达第20关', 20, 40],
      ['僵尸克星：到达第40关', 40, 80],
      ['不眠守夜人：到达第70关', 70, 150],
      ['传奇镇长：到达第120关', 120, 300],
    ],
  },
  {
    icon: 'task/check-in.png',
    goals: [
      ['常来坐坐：累计签到2天', 2, 10],
      ['老朋友：累计签到5天', 5, 25],
      ['风雨无阻：累计签到10天', 10, 50],
      ['雷打不动：累计签到20天', 20, 100],
      ['全勤奖：累计签到40天', 40, 180],
      ['镇上元老：累计签到80天', 80, 360],
    ],
  },
  {
    icon: 'task/video.png',
    goals: [
      ['看个热闹：观看视频或分享3次', 3, 10],
      ['爆米花时间：观看视频或分享10次', 10, 25],
      ['前排观众：观看视频或分享30次', 30, 60],
      ['资深影迷：观看视频或分享80次', 80, 120],
      ['金牌影评人：观看视频或分享200次', 200, 240],
      ['电影节评委：观看视频或分享500次', 500, 500],
    ],
  },
  {
    icon: 'task/gun.png',
    goals: [
      ['新手匠人：合成5级枪', 5, 10],
      ['车间学徒：合成10级枪', 10, 25],
      ['改装能手：合成18级枪', 18, 60],
      ['武器大师：合成28级枪', 28, 120],
      ['火力收藏家：合成38级枪', 38, 240],
      ['金龙传人：合成50级枪', 50, 600],
    ],
  },
  {
    icon: 'task/kill.png',
    goals: [
      ['热身运动：击败100个僵尸', 100, 10],
      ['清扫街道：击败500个僵尸', 500, 25],
      ['越战越勇：击败2000个僵尸', 2000, 60],
      ['一夫当关：击败8000个僵尸', 8000, 120],
      ['横扫千军：击败30000个僵尸', 30000, 260],
      ['天下太平：击败100000个僵尸', 100000, 600],
    ],
  },
];

export const achievements: readonly AchievementRecord[] = chains.flatMap(({ icon, goals }, chain) =>
  goals.map(([name, need, award], i) => {
    const type = chain + 1;
    // The hundreds are the chain and the rest is the place in it, so the second goal of the first
    // chain gets 102 and the last of the fifth 506. Putting a chain or goal in the middle
    // renumbers those after it; add at the end to keep the ids.
    const id = type * 100 + i + 1;
    // Links stay within a chain, and 0 means there is no neighbour: 101 has prevId 0 and nextId
    // 102, while 106 has prevId 105 and nextId 0.
    return { id, prevId: i > 0 ? id - 1 : 0, nextId: i < goals.length - 1 ? id + 1 : 0, type, name, need, award, icon };
  }),
);

/**
 * Good for this table only: in rewards.ts diamonds are 2.
 */
const DIAMONDS = 1;

export const dailyTasks: readonly DailyTaskRecord[] = [
  { id: 1, name: '合成枪支20次', need: 20, awardType: DIAMONDS, award: 10, icon: 'task/gun.png' },
  { id: 2, name: '观看视频或分享3次', need: 3, awardType: DIAMONDS, award: 20, icon: 'task/video.png' },
  { id: 3, name: '转动幸运转盘3次', need: 3, awardType: DIAMONDS, award: 15, icon: 'task/wheel.png' },
  { id: 4, name: '完成5场战斗', need: 5, awardType: DIAMONDS, award: 15, icon: 'task/stage.png' },
  { id: 5, name: '领取空投礼包2次', need: 2, awardType: DIAMONDS, award: 15, icon: 'task/air-gift.png' },
  { id: 6, name: '开启双倍收益1次', need: 1, awardType: DIAMONDS, award: 10, icon: 'task/double.png' },
];

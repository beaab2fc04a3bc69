/** How one step of the tutorial shows the thing to press. */
export interface GuideStepOptions {
  /** Eight ways, clockwise from 1, above. */
  readonly arrowRotation: number;
  /** From the middle of the target. */
  readonly arrowOffset: readonly [x: number, y: number];
  /** What the hero says; without it there is no panel. */
  readonly speakStr: string;
  /** From the middle of the stage, and from the middle of the target. */
  readonly speakOffset: readonly [x: number, y: number];
  /** What the lesson leads to: 1 the first pet, 2 a hundred diamonds. */
  readonly awardTip: 0 | 1 | 2;
  /** How long the lesson waits until it shows. */
  readonly delay?: number;
  /** Dragging instead of pressing: from the target onto its neighbour, with these words below. */
  readonly dragTip?: string;
}

const UP = 1;
const DOWN = 5;
const PET = 1;
const DIAMONDS = 2;

const arrow = (arrowRotation: number, x: number, y: number) =>
  ({ arrowRotation, arrowOffset: [x, y], speakStr: '', speakOffset: [0, 0], awardTip: 0 }) as const;

/** What the hero says, so far below the target. */
const speech = (awardTip: 1 | 2, y: number, speakStr: string) => ({ awardTip, speakStr, speakOffset: [0, y] }) as const;

/** All lessons, by what the player is to do. */
export const lessons = {
  start: { ...arrow(UP, -30, 100), ...speech(PET, 310, '最近院子里又来僵尸了!\n跟我来消灭他们！') },
  move: { ...arrow(DOWN, 0, -200), ...speech(PET, -410, '用手指拖动摇杆\n控制英雄移动，\n注意躲避僵尸！') },
  skill: {
    ...arrow(DOWN, 0, -100),
    ...speech(PET, -410, '点击释放技能‘双倍射速！’\n      僵尸很多时\n      可以快速消灭他们！'),
  },
  claim: { ...arrow(UP, 0, 100), delay: 1000 },
  buy: {
    ...arrow(DOWN, 0, -120),
    ...speech(PET, -320, '快速购买新的枪！\n枪等级越高收益越高！\n放置越多，收益越多！'),
  },
  merge: { ...arrow(DOWN, 0, 0), dragTip: '拖动相同等级的枪，合成新枪' },
  fightAgain: {
    ...arrow(UP, -30, 100),
    ...speech(PET, 310, '我们来试试这把枪的威力!\n通过这一关就可获得萌宠！'),
  },
  pet: { ...arrow(DOWN, 0, -120), ...speech(DIAMONDS, -320, '宠物功能已解锁！\n它可以帮助你消灭僵尸！') },
  equipPet: { ...arrow(UP, 0, 150), ...speech(DIAMONDS, 370, '点击可以装备宠物') },
  upgradePet: { ...arrow(UP, 0, 100), ...speech(DIAMONDS, 320, '这里可以升级宠物\n等级越高，宠物越强') },
} satisfies Record<string, GuideStepOptions>;

export type Lesson = keyof typeof lessons;

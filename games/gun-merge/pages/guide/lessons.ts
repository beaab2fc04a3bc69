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

const up = 1;
const down = 5;

/** All lessons, by what the player is to do. */
export const lessons = {
  start: {
    arrowRotation: up,
    arrowOffset: [-30, 100],
    speakStr: '最近院子里又来僵尸了!\n跟我来消灭他们！',
    speakOffset: [0, 310],
    awardTip: 1,
  },
  move: {
    arrowRotation: down,
    arrowOffset: [0, -200],
    speakStr: '用手指拖动摇杆\n控制英雄移动，\n注意躲避僵尸！',
    speakOffset: [0, -410],
    awardTip: 1,
  },
  skill: {
    arrowRotation: down,
    arrowOffset: [0, -100],
    speakStr: '点击释放技能‘双倍射速！’\n      僵尸很多时\n      可以快速消灭他们！',
    speakOffset: [0, -410],
    awardTip: 1,
  },
  claim: { arrowRotation: up, arrowOffset: [0, 100], speakStr: '', speakOffset: [0, 0], awardTip: 0, delay: 1000 },
  buy: {
    arrowRotation: down,
    arrowOffset: [0, -120],
    speakStr: '快速购买新的枪！\n枪等级越高收益越高！\n放置越多，收益越多！',
    speakOffset: [0, -320],
    awardTip: 1,
  },
  merge: {
    arrowRotation: down,
    arrowOffset: [0, 0],
    speakStr: '',
    speakOffset: [0, 0],
    awardTip: 0,
    dragTip: '拖动相同等级的枪，合成新枪',
  },
  fightAgain: {
    arrowRotation: up,
    arrowOffset: [-30, 100],
    speakStr: '我们来试试这把枪的威力!\n通过这一关就可获得萌宠！',
    speakOffset: [0, 310],
    awardTip: 1,
  },
  pet: {
    arrowRotation: down,
    arrowOffset: [0, -120],
    speakStr: '宠物功能已解锁！\n它可以帮助你消灭僵尸！',
    speakOffset: [0, -320],
    awardTip: 2,
  },
  equipPet: {
    arrowRotation: up,
    arrowOffset: [0, 150],
    speakStr: '点击可以装备宠物',
    speakOffset: [0, 370],
    awardTip: 2,
  },
  upgradePet: {
    arrowRotation: up,
    arrowOffset: [0, 100],
    speakStr: '这里可以升级宠物\n等级越高，宠物越强',
    speakOffset: [0, 320],
    awardTip: 2,
  },
} as const satisfies Record<string, GuideStepOptions>;

export type Lesson = keyof typeof lessons;

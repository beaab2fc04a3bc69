import { type CharacterRecord, characterLayout } from '../records';

/** A hero without any bonus; each has one. */
const plain = { ...characterLayout.blank, hp: 4, speed: 175, maxLevel: 10 };

type Hero = Partial<CharacterRecord> & Pick<CharacterRecord, 'name' | 'desc' | 'type' | 'res' | 'starCnt'>;

const CHECK_IN = 1;
const WHEEL = 0;

/** By their ids. */
const heroes: Readonly<Record<number, Hero>> = {
  1: {
    name: '阿橙',
    // Orange hair, headphones.
    res: 'hero-orange',
    desc: '打弹弓长大的邻家少年，更容易打出暴击。',
    type: CHECK_IN,
    critRateAdd: 0.2,
    starCnt: 1,
  },
  2: {
    name: '小紫',
    // Violet ponytail, light shoes.
    res: 'hero-violet',
    desc: '街舞社社长，步子轻快，常常躲开攻击。',
    type: WHEEL,
    speed: 185,
    miss: 0.06,
    starCnt: 2,
  },
  3: {
    name: '阿勇',
    // Red racing helmet with a cushion on top.
    res: 'hero-helmet',
    desc: '卡丁车手，专给武器换大号零件，打得更疼。',
    type: CHECK_IN,
    damageAdd: 0.08,
    adCnt: 2,
    starCnt: 2,
  },
  4: {
    name: '豆博士',
    // Big round glasses, wild white hair, lab coat.
    res: 'hero-doctor',
    desc: '发明过自动叠被机，技能冷却得特别快。',
    type: WHEEL,
    skillCDTimeReduce: 0.1,
    starCnt: 2,
  },
  5: {
    name: '阿莲',
    // Two buns, a fan behind the ear, kung-fu jacket.
    res: 'hero-kungfu',
    desc: '茶馆里的功夫高手，专打要害，暴击更狠。',
    type: WHEEL,
    hp: 5,
    critDamageAdd: 0.25,
    starCnt: 3,
  },
  6: {
    name: '星星队长',
    // Space suit with a glowing star, helmet under the arm.
    res: 'hero-space',
    desc: '迷路的宇航员，随身带着外星弹药，威力惊人。',
    type: WHEEL,
    hp: 5,
    speed: 185,
    damageAdd: 0.2,
    starCnt: 3,
  },
};

export const characters: readonly CharacterRecord[] = Object.entries(heroes).map(([id, hero]) => ({
  ...plain,
  id: Number(id),
  icon: `hero/${id}.png`,
  headIcon: `hero/head_${id}.png`,
  ...hero,
}));

/*
 * Describes the screen of a battle as plain data: gains and progress along the top, joystick and
 * skills near the bottom, and notices between them. Small builders make the parts that occur more
 * than once, so that these differ only in name, picture and place. Locks, waiting times, boss bars
 * and both notices start hidden and have to be shown by whoever runs the battle. The exported
 * screen type is derived from the layout, so renaming an id changes the type too.
 */
import type { Screen } from '#engine/screens/screen';
import { page } from './pieces';

/** From the bottom edge to the middles of the joystick and of the three skills. */
const STICK = 150;
/**
 * Neighbouring middles are 118 apart, which leaves 14 between buttons of 104. The keys are also
 * the only ids that the builder below accepts, so a further skill starts with an entry here.
 */
const SKILLS = { ImgSkill1: 334, ImgSkill2: 216, ImgSkill3: 98 } as const;
/**
 * Has to stay below the 118 between two middles, or neighbouring buttons overlap and a thumb could
 * hit the wrong one.
 */
const SKILL_SIZE = 104;

/**
 * The box wants the distance to the button's lower edge, so half the size comes off the middle:
 * ImgSkill1 gets 334 - 52 = 282. The pictures on top are ghosts, and the glow of 164 reaches 30
 * beyond the button on each side.
 */
const skill = <const I extends keyof typeof SKILLS>(id: I, src: string) =>
  ({
    k: 'btn',
    id,
    box: { r: 10, b: SKILLS[id] - SKILL_SIZE / 2, w: SKILL_SIZE, h: SKILL_SIZE },
    kids: [
      { k: 'img', id: 'ImgGlow', src: 'battle/skill-glow', ghost: true, box: { cx: 0, cy: 0, w: 164, h: 164 } },
      { k: 'img', id: 'ImgFace', src, ghost: true, box: { cx: 0, cy: 0, w: SKILL_SIZE, h: SKILL_SIZE + 4 } },
      { k: 'grp', id: 'Wait', ghost: true, box: { cx: 0, cy: 0, w: 0, h: 0 } },
      { k: 'num', id: 'LabelTime', size: 46, hidden: true, box: { cx: 0, cy: 0 } },
      { k: 'img', id: 'ImgLock', src: 'icon/lock', ghost: true, hidden: true, box: { cx: 0, cy: 0, w: 48, h: 48 } },
    ],
  }) as const;

/**
 * Takes the middle and sets the top half a height above it: coins at 76 reach from 55 to 97,
 * diamonds at 128 from 107 to 149, with 10 left between them. The number starts at 44, just short
 * of the icon's right edge at 45.
 */
const gain = <const I extends string>(id: I, src: string, middle: number) =>
  ({
    k: 'img',
    id,
    src: 'ui/counter',
    ghost: true,
    box: { l: 24, t: middle - 21, w: 126, h: 42 },
    kids: [
      // "999.9ab" still fits.
      { k: 'num', id: 'LabelNum', size: 23, box: { l: 44, r: 2, cy: 0 } },
      { k: 'img', id: 'Img', src, box: { l: -3, cy: 0, w: 48, h: 48 } },
    ],
  }) as const;

/** A boss's life, too large to be missed. */
const boss = <const I extends string>(id: I, index: number) =>
  ({
    k: 'img',
    id,
    src: 'ui/bar',
    ghost: true,
    hidden: true,
    box: { cx: 0, t: 154 + index * 36, w: 330, h: 32 },
    kids: [
      { k: 'bar', id: 'Life', src: 'ui/fill-red', box: { l: 4, r: 4, t: 5, h: 22 } },
      { k: 'img', src: 'icon/boss', box: { l: -26, cy: -2, w: 50, h: 46 } },
      { k: 'txt', id: 'Name', size: 21, face: 'plain', box: { l: 30, r: 30, cy: 0 } },
    ],
  }) as const;

/** The battle's edges inform and its thumbs steer; the middle belongs to the fight. */
export const gamingLayout = page([
  gain('ImgCoin', 'icon/coin', 76),
  gain('ImgDiamond', 'icon/diamond', 128),
  {
    k: 'img',
    id: 'ImgBarBg',
    src: 'ui/bar',
    ghost: true,
    box: { l: 168, t: 45, w: 237, h: 32 },
    kids: [
      { k: 'bar', id: 'ImgProgress', src: 'ui/fill-red', box: { l: 4, t: 5, w: 229, h: 22 } },
      { k: 'grp', id: 'Flags', box: { l: 4, t: 0, w: 229, h: 32 } },
      { k: 'img', src: 'icon/skull', box: { r: -28, cy: -1, w: 50, h: 50 } },
      { k: 'img', id: 'ImgIcon', src: 'ui/token', box: { l: -10, cy: 0, w: 28, h: 28 } },
    ],
  },
  { k: 'grp', id: 'Hearts', ghost: true, box: { cx: 0, t: 90, w: 0, h: 36 } },
  boss('Boss1', 0),
  boss('Boss2', 1),
  { k: 'img', id: 'ImgJoystickBg', src: 'battle/stick', ghost: true, box: { cx: 0, b: STICK - 84, w: 168, h: 168 } },
  { k: 'img', id: 'ImgJoystickBtn', src: 'ui/token', ghost: true, box: { cx: 0, b: STICK - 38, w: 76, h: 76 } },
  skill('ImgSkill1', 'battle/skill-rage'),
  skill('ImgSkill2', 'battle/skill-frost'),
  skill('ImgSkill3', 'battle/skill-bombs'),
  {
    k: 'img',
    id: 'ImgWait',
    src: 'ui/button-quiet',
    ghost: true,
    hidden: true,
    box: { cx: 0, b: STICK + 104, w: 330, h: 70 },
    kids: [{ k: 'txt', text: '按住屏幕，接着打！', size: 28, face: 'plain', box: { l: 16, r: 16, cy: -2 } }],
  },
  {
    k: 'grp',
    id: 'ImgEffectRoot',
    ghost: true,
    hidden: true,
    // Below the hero, who still has to fight.
    box: { cx: 0, cy: 130, w: 420, h: 260 },
    kids: [
      { k: 'img', src: 'ui/rays', box: { cx: 0, cy: -30, w: 420, h: 420 }, alpha: 0.8 },
      { k: 'img', id: 'ImgBoss', src: 'icon/boss', box: { cx: 0, cy: -46, w: 156, h: 140 } },
      { k: 'txt', text: 'BOSS来袭', size: 72, shine: ['#ffb3a0', '#f4493f'], box: { cx: 0, cy: 76 } },
    ],
  },
]);

/** The page, as its parts see it. */
export type GamingScreen = Screen<typeof gamingLayout>;

/*
 * Drives the wave bar, skill buttons, lessons and joystick without a drawn page, and checks the
 * state that they keep. The bar is tested alone; the others run inside a battle whose time the
 * tests move on by hand, because cooldowns and lessons depend on timers.
 */
import { expect, it } from 'vitest';
import { emptyField, newBattle, pass } from '../../testing/new-battle';
import { noPages } from '../../testing/no-pages';
import { WaveBar } from './wave-bar';

it('fills the wave bar flag by flag, and to the end only with the victory', () => {
  const bar = new WaveBar();
  bar.initProgress([0, 10, 0.5]);
  const after = (spawns: number): number => {
    for (let i = 0; i < spawns; i++) bar.onNotInfiniteEnemyOut();
    return bar.progressV;
  };
  // One wave of 10 with its flag at 0.5: the first spawn gives 0.05, the tenth 0.5, and one more
  // adds a tenth of the remaining 0.5. The calls run from left to right and their spawns add up.
  expect([after(1), after(9), after(1)]).toEqual([0.05, 0.5, 0.55]);
  bar.onEnemyOutFinish();
  expect(bar.progressV).toBe(1);
});

it('counts a skill down in whole seconds, less for a hero who is quick', () => {
  const toasts: string[] = [];
  const tip = { ...noPages.tip, showTipAndClearOtherTips: (text: string) => toasts.push(text) };
  const game = emptyField({ screens: { tip } });
  const [rage, frost] = game.hud.skills;
  game.hero.characterConfig!.skillCDTimeReduce = 0.1;
  rage!.press();
  expect(rage).toMatchObject({ cooldown: 27, isShortened: true });
  rage!.press();
  frost!.press();
  expect(toasts).toEqual(['技能冷却中...', '在关卡 6 解锁 冰冻 技能']);
  // Skills cool down while the battle stands still.
  game.pauseBattle(true);
  pass(game, 26.5);
  // 26 whole ticks have passed, and 27 - 26 = 1; the half second counts only once it is complete.
  expect(rage!.cooldown).toBe(1);
  pass(game, 1);
  expect(rage!.cooldown).toBe(0);
});

it('starts every battle with ready skills', () => {
  const game = emptyField();
  game.hud.skills[0]!.press();
  game.outcome.finishTest();
  // Too short for the cooldown to run out by itself.
  pass(game, 3);
  game.startBattle();
  expect(game.hud.skills[0]!.cooldown).toBe(0);
});

it('teaches a new player to walk, then to use the first skill', () => {
  const lessons: string[] = [];
  const guide = { ...noPages.guide, showSkillLesson: () => lessons.push('skill') };
  const game = newBattle({ screens: { guide } });
  const { player, hud, hero, enemies } = game;
  game.startBattle();
  player.newbieGuideStep = 2;
  game.stopUpdate = true;
  hud.joystick.press({ x: 281, y: 1000 });
  expect(game.stopUpdate).toBe(false);
  expect([hero.HERO_NOT_BE_HURT, enemies.ENEMY_NOT_BE_HURT]).toEqual([true, true]);
  hud.skills[0]!.press();
  expect(hud.skills[0]!.cooldown).toBe(0);
  // Six seconds of walking and another half second before the skill lesson, with a little to
  // spare.
  pass(game, 6.6);
  expect(lessons).toEqual(['skill']);
  expect(game.stopUpdate).toBe(true);
  hud.skills[0]!.press();
  expect(game).toMatchObject({ stopUpdate: false });
  expect(hud.skills[0]!.cooldown).toBeGreaterThan(0);
  expect([hero.HERO_NOT_BE_HURT, enemies.ENEMY_NOT_BE_HURT]).toEqual([false, false]);
});

it('lets go of the hero when the battle ends, and takes no new touch', () => {
  const game = emptyField();
  const { joystick } = game.hud;
  joystick.press({ x: 100, y: 900 });
  joystick.move({ x: 200, y: 900 });
  pass(game, 0.5);
  expect(game.steering.dragging).toBe(true);
  // This costs more hearts than he has, so the battle is lost while the thumb is still on the
  // stick.
  game.hero.onBeAttack(9);
  expect(joystick.knob).toBeNull();
  expect(game.steering.dragging).toBe(false);
  joystick.press({ x: 100, y: 900 });
  expect(joystick.knob).toBeNull();
});

/*
 * Plays battles through the battle() helper and checks what comes of them: the fall of the fence
 * and the new try after it, the counting of skills and the videos that pay for more, and what a
 * pause stops. The tests move time on with stepped.run() and stepped.until(), and end a video
 * themselves with stepped.portal.answer(). Many checks therefore come in pairs, one just before
 * and one just after the moment that matters.
 */
import { describe, expect, it } from 'vitest';
import { STEP_MS } from '#engine/time/step';
import { SkillType } from '../../shell/constant';
import { groundRect, laneX } from '../../shell/places';
import { battle } from '../../testing/battle';
import type { GuankaFailDialog } from '../dialogs/guanka-fail-dialog';

describe('the fence', () => {
  // The monster starts 10 px below the fence's edge, just short of the 20 px at which monsters
  // stop, so the blows begin soon.
  const besieged = (level: number, videos = false) => {
    const played = battle(level, {}, { videos });
    played.alone();
    played.monster(10101, 1, groundRect.y + 10);
    return played;
  };

  it('cannot fall on level 5', () => {
    const { stepped, game } = besieged(5);
    stepped.run(30_000);
    expect(game.ground).toMatchObject({ isGameOver: false, currHp: 4 });
  });

  it('falls with the fourth blow on level 6, and a revive brings the wave again', () => {
    const { stepped, game, field, bullet, dialog, monster } = besieged(6, true);
    stepped.until(() => game.ground.isGameOver);
    expect(game.ground.currHp).toBe(0);
    // The dialog must not come at once: after 990 ms there is still none, and 3000 ms later there
    // is exactly one.
    stepped.run(990);
    expect(game.layers.dialogs).toEqual([]);
    stepped.run(3000);
    expect(game.layers.dialogs.length).toBe(1);
    const lost = dialog<GuankaFailDialog>();
    expect(lost.tip).toMatch(/^tip:/);
    lost.onShare();
    stepped.portal.answer();
    // The revive gives back all 4 hit points, starts the wave's count of dead monsters at 0 and
    // clears the field, so the besieger cannot strike again at once.
    expect(game.ground).toMatchObject({ isGameOver: false, currHp: 4 });
    expect(game.levels).toMatchObject({ currTurn: 1, monsterDeadCount: 0 });
    expect(field.monsterList).toEqual([]);
    // The plants are angry now.
    const target = monster(10301, 4, 300);
    bullet(10101, 4);
    stepped.run(500);
    // A bullet's damage is its row's dps times its strength, which contains turnAddDpsFactor. The
    // result is a product of fractions, hence the comparison with toBeCloseTo.
    expect(target.maxHp - target.hp).toBeCloseTo(6.5);
    field.removeMonster(target);
    // With the target gone, the one monster left belongs to the wave that has begun again.
    expect(field.monsterList.length).toBe(1);
    // The same video ends once more, in a wave that goes well.
    stepped.portal.answer();
    // A second revive would have emptied the field as the first one did, so the count of 1 shows
    // that the late answer changes nothing.
    expect(field.monsterList.length).toBe(1);
  });

  it('is not won any more once it has fallen, and the lost wave sends no monster into the next try', () => {
    const { stepped, game, field, dialog } = besieged(6);
    game.spawner.init(game.confings.getGuankaById(601)!);
    stepped.until(() => game.ground.isGameOver);
    // Reports ten deaths although the fence is already down. They must not turn the lost wave into
    // a won one, so the only dialog afterwards is the one for the defeat.
    for (let death = 0; death < 10; death++) game.messages.dispatch('monster_dead_update');
    stepped.run(1100);
    expect(game.layers.dialogs.length).toBe(1);
    dialog<GuankaFailDialog>().close();
    stepped.run(1800);
    expect(game.levels).toMatchObject({ currTurn: 1 });
    // The wait after closing gives anything left over from the lost wave time to appear.
    expect(field.monsterList).toEqual([]);
  });

  it('is hurt when a blow ends, also while a dialog is open; a dead monster does no harm', () => {
    const { stepped, game, field, monster } = besieged(6);
    const [attacker] = field.monsterList;
    stepped.until(() => attacker!.skeleton.clip === 'atk');
    field.pauseGame();
    // The blow has begun but not ended, so the fence still has its 4 hit points. The next 600 ms
    // pass during the pause, and the blow lands all the same.
    expect(game.ground.currHp).toBe(4);
    stepped.run(600);
    expect(game.ground.currHp).toBe(3);
    field.recoveryGame();
    stepped.until(() => attacker!.skeleton.clip === 'atk');
    // A positive number takes hit points away. The monster dies in the middle of its blow, so the
    // fence has to stay at 3.
    attacker!.changeBlood(1000);
    expect(attacker!.skeleton.clip).toBe('dead');
    stepped.run(2000);
    expect(game.ground.currHp).toBe(3);
    expect(field.monsterList).toEqual([]);
    expect(monster(10501, 0, 500).x).toBe(laneX(0));
  });

  it('stops all monsters: 20 px below its edge, a boss at 70 px', () => {
    const { stepped, field, alone, monster } = battle(5);
    alone();
    const both = [monster(10201, 1, 560), monster(10501, 0, 560)];
    stepped.run(20_000);
    // Both start above their stopping places and have 20 seconds to walk. Rounding removes the
    // fraction of a step by which they may differ.
    expect(both.map(({ y }) => Math.round(y - groundRect.y))).toEqual([20, 70]);
    expect(field.monsterList.length).toBe(2);
  });
});

describe('skills', () => {
  it('meteors take 80 % of every monster after 1200 ms, and half of a boss', () => {
    const { stepped, game, alone, monster } = battle(8);
    alone();
    const both = [monster(10101, 1, 0), monster(10501, 3, 0)];
    game.scene.skills[SkillType.YunShi]!.useSkill();
    stepped.run(1180);
    expect(both.map(({ hp, maxHp }) => hp / maxHp)).toEqual([1, 1]);
    stepped.run(40);
    // The two runs end at 1180 and 1220 ms, on either side of the strike. What remains is 0.2 of
    // the monster's hit points and 0.5 of the boss's, rounded to three places against
    // floating-point noise.
    expect(both.map(({ hp, maxHp }) => Number((hp / maxHp).toFixed(3)))).toEqual([0.2, 0.5]);
  });

  it('two fast taps use one, and ask for no video', () => {
    const { stepped, game } = battle(8, {}, { videos: true });
    const meteors = game.scene.skills[SkillType.YunShi]!;
    meteors.useSkill();
    stepped.run(300);
    // This tap comes 300 ms after the first and is ignored, although the count is already 0. The
    // third one, at 600 ms, is taken seriously and asks for a video.
    meteors.useSkill();
    expect([meteors.count, stepped.portal.asked.length]).toEqual([0, 0]);
    stepped.run(300);
    meteors.useSkill();
    expect(stepped.portal.asked.length).toBe(1);
  });

  it('are not wasted in the moment between the fall of the fence and the dialog', () => {
    const { stepped, game } = battle(8);
    const ice = game.scene.skills[SkillType.Ice]!;
    // With 1 hit point left, a single reported blow brings the fence down without waiting for a
    // monster.
    game.ground.currHp = 1;
    game.messages.dispatch('groud_hp_update');
    stepped.run(500);
    ice.useSkill();
    // At 500 ms no dialog is open yet, but the skill must already refuse. Once the dialogs are
    // closed, the same tap does use it up.
    expect(ice.count).toBe(1);
    stepped.run(1000);
    for (const dialog of game.layers.dialogs) dialog.close();
    ice.useSkill();
    expect(ice.count).toBe(0);
  });

  it('cost a video twice a page once they are used up; a failed one leaves the battle running', () => {
    const { stepped, game, field } = battle(8, {}, { videos: true });
    const ice = game.scene.skills[SkillType.Ice]!;
    const tips: string[] = [];
    game.core.shown.on(tips, (text) => tips.push(text));
    ice.useSkill();
    stepped.until(() => ice.timeout < 0);
    ice.useSkill();
    // The free use is gone, so this tap opens a video, and the battle stands still until the video
    // is over.
    expect(field.running).toBe(false);
    stepped.portal.answer(10010);
    expect([field.running, ice.freeSkill, ice.timeout < 0]).toEqual([true, 2, true]);
    // This portal never reports how the video went.
    ice.useSkill();
    stepped.run(1000);
    // With no answer from the portal, a touch is what sets the battle going again.
    game.videos.touched();
    expect(field.running).toBe(true);
    // Two paid uses still work here, so neither the failed video nor the unreported one has
    // counted against the limit.
    for (let use = 0; use < 2; use++) {
      ice.useSkill();
      stepped.portal.answer();
      expect(ice.timeout).toBeGreaterThan(0);
      stepped.until(() => ice.timeout < 0);
    }
    ice.useSkill();
    stepped.run(1000);
    // Both videos are used up, so this tap brings only the tip that no ice is left.
    expect(tips.at(-1)).toBe('冰冻技能不足');
  });
});

it('a dialog stops monsters, not messages', () => {
  const { stepped, game, field, alone, monster } = battle(8);
  alone();
  const walker = monster(10101);
  const shown: number[] = [];
  field.pauseGame();
  const asked = field.onlineTime;
  // onlineTime runs on during the pause, which makes it fit to time the messages.
  game.core.shown.on(shown, () => shown.push(Math.round(field.onlineTime + STEP_MS - asked)));
  for (const text of ['一', '二', '三']) game.core.tipMsg(text);
  stepped.run(2000);
  expect(shown).toEqual([100, 500, 1000]);
  for (let tap = 0; tap < 20; tap++) game.core.tipMsg('位置已满，请调整后购买');
  stepped.run(10_000);
  // Twenty equal messages add only three to the three before, 3 + 3 = 6, so fast tapping cannot
  // build up a long queue.
  expect(shown.length).toBe(6);
  expect(walker.y).toBe(300);
});

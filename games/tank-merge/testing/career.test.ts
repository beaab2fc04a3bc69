/*
 * Plays long careers step by step: a Player acts on a SteppedGame while a listener on the field's
 * `breached` signal counts lost lines. The two tests differ in when the player dares to rise. Each
 * first plays 12 minutes, so that later counts are compared with what had happened by then.
 */
import { expect, it } from 'vitest';
import { Player } from './player';
import { SteppedGame } from './stepped-game';

const LEARNT = { customData: { GameOnEnterGuide_Step: 99 } };

/** A game whose player rises as `dares` says, and how many lines were lost. */
function career(dares: (game: SteppedGame['game']) => boolean) {
  const one = new SteppedGame({ role: LEARNT });
  const { game } = one;
  const found = { game, player: new Player(one, () => dares(game)), lost: 0 };
  game.field.breached.on(found, () => found.lost++);
  return found;
}

it('gives close fights to players who rise with the recommended power, and hardly a lost line', () => {
  const careful = career(({ field, ranks }) => field.PlayerPower() >= ranks.next.rightPower);
  const { player } = careful;
  player.play(12);
  const before = player.closeFights;
  /** Minutes without a close fight. */
  const quiet = [0];
  for (let minute = 12; minute < 85; minute++) {
    const { closeFights } = player;
    player.play(1);
    // The streak grows by one after a minute without a new close fight and falls back to 0
    // otherwise: counts of 4, 4, 4, 5 add 1, 2, 0.
    quiet.push(player.closeFights === closeFights ? quiet.at(-1)! + 1 : 0);
  }
  expect(player.closeFights - before).toBeGreaterThan(30);
  expect(Math.max(...quiet)).toBeLessThan(18);
  expect(careful.lost).toBeLessThanOrEqual(7);
});

it('lets the line hold again for players who rose too early, once they wait', () => {
  const eager = career(({ data }) => data.role.lv < 7);
  eager.player.play(12);
  expect([eager.game.data.role.lv, eager.lost > 0]).toEqual([7, true]);
  const { lost } = eager;
  eager.player.play(10);
  expect(eager.lost).toBe(lost);
});

import { expect, it } from 'vitest';
import { Player } from './player';
import { SteppedGame } from './stepped-game';

const LEARNT = { customData: { GameOnEnterGuide_Step: 99 } };

/** A game whose player rises as `dares` says, and his lost lines. */
function career(dares: (game: SteppedGame['game']) => boolean) {
  const one = new SteppedGame({ role: LEARNT });
  const { game } = one;
  const found = { game, player: new Player(one, () => dares(game)), lost: 0 };
  game.field.breached.on(found, () => found.lost++);
  return found;
}

it('gives close fights to players who rise with the recommended power, and hardly a lost line', () => {
  const careful = career(({ field, ranks }) => field.PlayerPower() >= ranks.next.rightPower);
  careful.player.play(12);
  const before = careful.player.closeFights;
  careful.player.play(48);
  expect(careful.player.closeFights - before).toBeGreaterThan(12);
  expect(careful.lost).toBeLessThanOrEqual(5);
});

it('lets the line hold again for players who rose too early, once they wait', () => {
  const eager = career(({ data }) => data.role.lv < 7);
  eager.player.play(12);
  expect([eager.game.data.role.lv, eager.lost > 0]).toEqual([7, true]);
  const { lost } = eager;
  eager.player.play(10);
  expect(eager.lost).toBe(lost);
});

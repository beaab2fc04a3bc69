import type { Behaviour, Enemy } from '../enemy';
import { faceHero, move } from '../moves';

/** It flies one way until its first strike, stands still for a moment, and flies on. */
const LEFT = 0;
const RIGHT = 1;
const LEFT_HOLD = 2;
const RIGHT_HOLD = 3;
const LEFT_AGAIN = 4;
const RIGHT_AGAIN = 5;

/** Flies across the screen and back, over everything, and strikes as it passes the hero. */
export const flyer: Behaviour = (enemy, dt) => {
  turnAround(enemy);
  if (isFlying(enemy) && enemy.isInRange && enemy.attackTime <= 0) strafe(enemy);
  if (!isFlying(enemy) && enemy.catchHoldTime < 0) {
    enemy.s.play('walk', { again: true });
    enemy.attackState = enemy.attackState === LEFT_HOLD ? LEFT_AGAIN : RIGHT_AGAIN;
  }
  const { moveDelta, config, s, size } = enemy;
  moveDelta.put(0, 0);
  if (isFlying(enemy)) {
    const side = goesRight(enemy) ? 1 : -1;
    moveDelta.x = side * dt * config.speed;
    s.scale.x = -side * size;
  } else faceHero(enemy);
  move(enemy);
};

const goesRight = ({ attackState }: Enemy): boolean => attackState === RIGHT || attackState === RIGHT_AGAIN;
const isFlying = ({ attackState }: Enemy): boolean => attackState !== LEFT_HOLD && attackState !== RIGHT_HOLD;

function strafe(enemy: Enemy): void {
  const { game, config, attackState } = enemy;
  const { role } = game.hero;
  enemy.catchHoldTime = 1;
  enemy.attackTime = config.attackFreq;
  enemy.s.play('attack', { again: true });
  if (attackState === LEFT) enemy.attackState = LEFT_HOLD;
  if (attackState === RIGHT) enemy.attackState = RIGHT_HOLD;
  game.effects.play('kuangbao_icon', role.x, role.y, { scale: 1.2 });
  game.player.playSound('flamethrower_gun1');
  game.hero.onBeAttack(config.damage);
}

/** Far past the hero it comes back at another height. */
function turnAround(enemy: Enemy): void {
  const { s, game } = enemy;
  const ahead = s.x - game.hero.role.x;
  const isRight = goesRight(enemy);
  if (!isFlying(enemy) || (isRight ? ahead <= 550 : ahead >= -400)) return;
  enemy.attackState = isRight ? LEFT : RIGHT;
  comeFrom(enemy, isRight ? 1 : -1, 450);
  enemy.s.play('walk', { again: true });
  if (isRight) game.player.playSound('planeFly');
}

/** Puts it beside the screen, at some height. */
export function comeFrom({ s, game }: Enemy, side: 1 | -1, lowest: number): void {
  const { role } = game.hero;
  const x = role.x + side * (300 + game.randomInteger(50, 200));
  s.put(x, role.y + game.randomInteger(-300, lowest));
}

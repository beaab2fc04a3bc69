import { GameDefine } from '../shell/game-define';
import type { MathUtil } from '../shell/math-util';
import { SoundDefine } from '../shell/sound-define';
import { ResConfigData } from '../tables/res-config-data';
import { drawnSpeed, PlayerScript } from './player-script';
import type { Race, RaceNeeds } from './race';
import type { Block } from './road';
import { AI_NAME_NUM } from './skin-manager';

const { AI_COUNT, FALL_BACK_LENGTH, FORWARD_LENGTH, REBORN_POS } = GameDefine;
const SIDESTEP = 0.2;
const FORESIGHT = 5;
const NAMES = Array.from({ length: AI_NAME_NUM }, (_, name) => name);

/** The balls that steer themselves. */
export class Rivals {
  readonly balls: readonly PlayerScript[];

  constructor(
    private readonly race: Race,
    private readonly needs: RaceNeeds,
    private readonly dice: MathUtil,
  ) {
    this.balls = Array.from({ length: AI_COUNT }, () => new PlayerScript(true, needs.random()));
    for (const ball of this.balls) ball.trailIndex = dice.pick(ResConfigData.trailSkin).id;
  }

  /** To the left and right of the player's ball, and this far apart, as new opponents. */
  lineUp(apart: number): void {
    for (const [place, ball] of this.balls.entries()) {
      ball.put(place % 2 === 0 ? 1 : -1, this.race.player.z - 2 - apart * place);
      this.disguise(ball);
      ball.isExceed = true;
      ball.isDead = false;
      ball.nameShown = false;
    }
  }

  drawSpeeds(): void {
    for (const ball of this.balls) ball.speed = drawnSpeed(this.needs.random());
  }

  /** No opponent wears the ball that the player has just put on. */
  changeTwins(): void {
    for (const ball of this.balls) if (ball.skinIndex === this.race.player.skinIndex) this.disguise(ball);
  }

  /** Another ball under another name, and never the player's own. */
  disguise(ball: PlayerScript): void {
    const skins = ResConfigData.ballSkin.slice(1).map(({ id }) => id - 1);
    ball.skinIndex = this.dice.pick(skins.filter((skin) => skin !== this.race.player.skinIndex));
    const free = NAMES.filter((name) => this.balls.every((each) => each.name !== name));
    ball.name = this.dice.pick(free);
  }

  step(ms: number): void {
    for (const ball of this.balls) this.drive(ball, ms);
  }

  /**
   * A computer ball looks only a little ahead, minds blocks that are long behind it, and walks sideways in steps that
   * never quite add up: its crashes are most of what there is to win.
   */
  private drive(ball: PlayerScript, ms: number): void {
    const { race, dice } = this;
    const { player } = race;
    ball.destPosX = processBeHitAIBall(ball.x, blockedBefore(ball, race.road.blocks));
    const way = ball.destPosX - ball.x;
    ball.slowDown(ms / 1000);
    if (Math.abs(way) >= 0.05) ball.x += way > 0 ? SIDESTEP : -SIDESTEP;
    ball.rollOn(ms / 1000);

    if (ball.z - player.z < FORWARD_LENGTH) {
      ball.isExceed = false;
      this.reappear(ball, player.z + FALL_BACK_LENGTH - 3 * dice.random(0, 1));
    }
    this.countOvertakes(ball);
    const fellBack = ball.z - player.z > FALL_BACK_LENGTH;
    if (!ball.isDead && !fellBack) return;
    if (!fellBack) {
      this.needs.sound.play(SoundDefine.DEAD);
      race.createDeadPoint(ball);
    }
    ball.isExceed = true;
    this.reappear(ball, player.z - REBORN_POS + 3 * dice.random(0, 1));
  }

  private countOvertakes(ball: PlayerScript): void {
    const behind = ball.z - this.race.player.z;
    if (behind > 0 && ball.isExceed) {
      ball.isExceed = false;
      this.race.countPassed();
    } else if (behind < 0 && !ball.isExceed) {
      ball.isExceed = true;
      this.race.countOvertaken();
    }
  }

  /** Elsewhere on the road, as another opponent. The outer right lane is never taken. */
  private reappear(ball: PlayerScript, z: number): void {
    // No streak joins the two places of a ball that leaps.
    ball.trailShown = false;
    this.needs.timers.after(ball, 50, () => (ball.trailShown = true), { name: 'trail' });
    ball.put(this.dice.randomInt(-2, 1), z);
    ball.isDead = false;
    this.disguise(ball);
  }
}

/** The lane to make for: the ball's own, else the first free one from the left. */
export function processBeHitAIBall(x: number, blocked: readonly number[]): number {
  const free = [-2, -1, 0, 1, 2].filter((lane) => !blocked.includes(lane));
  // A hair below a lane counts as the lane on its left.
  const own = Math.floor(x);
  return free.includes(own) ? own : (free[0] ?? 0);
}

/** The places of blocks on the ground. Those between lanes block no lane, and the second cube of a slider is ignored. */
const blockedBefore = (ball: PlayerScript, blocks: readonly Block[]): number[] =>
  blocks.filter(({ y, z }) => y < 1 && z > ball.z - FORESIGHT).map(({ x }) => x);

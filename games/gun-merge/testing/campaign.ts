import { Fighter } from './fighter';
import type { TestBattle } from './new-battle';

/** How one battle went. */
export interface BattleReport {
  stage: number;
  isBoss: boolean;
  gun: number;
  isWin: boolean;
  seconds: number;
  kills: number;
  heartsLost: number;
  /** Ids of the enemies that came, and the kinds of what they threw. */
  enemies: ReadonlySet<number>;
  bullets: ReadonlySet<number>;
}

/** In seconds. With the first gun a boss may take twenty minutes. */
const LONGEST = 1800;

/** Fights the player's present stage to its end, without a revive. */
export function fight(game: TestBattle, reaction?: number): BattleReport {
  const { player, engine, hero, enemies, enemyBullets, outcome } = game;
  const { stageId: stage, stageMode, carId: gun } = player;
  game.startBattle();
  const fighter = new Fighter(game, reaction);
  const came = new Set<number>();
  const thrown = new Set<number>();
  let heartsLost = 0;
  let steps = 0;
  for (; game.gameStatus === 1; steps++) {
    if (steps > LONGEST * 60) throw new Error(`Stage ${stage} never ends`);
    const { hp } = hero;
    fighter.play();
    engine.step();
    heartsLost += Math.max(0, hp - hero.hp);
    for (const { config } of enemies.enemyArr) came.add(config.id);
    for (const { config } of enemyBullets.bltArr) thrown.add(config.bltType);
  }
  const { killEnemyCount: kills, isPreWin: isWin } = outcome;
  const seconds = Math.round(steps / 60);
  return { stage, isBoss: stageMode === 1, gun, isWin, seconds, kills, heartsLost, enemies: came, bullets: thrown };
}

/** Fights stage after stage, again and again where it is lost. Before each battle the player takes a gun. */
export function* campaign(
  game: TestBattle,
  lastStage: number,
  gunFor: (stage: number) => number,
): Generator<BattleReport> {
  const { player } = game;
  player.newbieGuideStep = 0;
  while (player.stageId <= lastStage) {
    player.changeUseCar(gunFor(player.stageId));
    yield fight(game);
  }
}

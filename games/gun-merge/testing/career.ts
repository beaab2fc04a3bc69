import { fight } from './campaign';
import { pass, type TestBattle } from './new-battle';
import { DAY, keepPark, sleepOver } from './park-keeper';

/** Seconds between two battles. */
const AT_HOME = 40;

export interface CareerOptions {
  /** The player never takes another gun than this one. */
  onlyGun?: number;
  /** See `Fighter`. */
  reaction?: number;
}

/** How a player got past a battle, or didn't. */
export interface CareerStep {
  stage: number;
  isBoss: boolean;
  /** False when it took longer than a day: there the career ends. */
  isWon: boolean;
  tries: number;
  gun: number;
  /** Minutes of play that it took, with all defeats and stays at home, and minutes since the start. */
  took: number;
  at: number;
}

/** An average player who never watches a video: fights, goes home, buys and merges, and fights again. */
export function* career(game: TestBattle, { onlyGun = 0, reaction }: CareerOptions = {}): Generator<CareerStep> {
  const { player, tables } = game;
  const pet = tables.pet.FIRST_PET;
  player.newbieGuideStep = 0;
  for (let [at, began, tries, days] = [0, 0, 0, 1]; ; ) {
    if (onlyGun > 0) player.changeUseCar(onlyGun);
    tables.skill.checkUnlockSkill();
    const { stage, isBoss, isWin, gun, seconds } = fight(game, reaction);
    at += seconds / 60;
    tries += 1;
    const took = at - began;
    if (isWin || took > DAY) yield { stage, isBoss, isWon: isWin, tries, gun, took, at };
    if (isWin) [began, tries] = [at, 0];
    else if (took > DAY) return;

    // The last coins are still on their way.
    pass(game, 1);
    player.givePet(pet);
    player.setPetId(pet);
    keepPark(player, AT_HOME);
    at += AT_HOME / 60;
    if (at < days * DAY) continue;
    days += 1;
    sleepOver(player);
  }
}

/*
 * Reads the table texts as the game does and looks for rows that its rules couldn't work with.
 * Each check is a generator that yields one sentence per problem and goes on, so a single run
 * lists as many problems as it can find. The checks don't depend on each other, and their results
 * are joined in a fixed order. Both the writer and its test call this, and the writer refuses to
 * go on unless the list is empty.
 */
import { leastCoins } from '../../../games/gun-merge/player/wheel-draw';
import { pointInPolygon } from '../../../games/gun-merge/shell/geometry';
import { GROUND } from '../../../games/gun-merge/tables/map-pictures';
import type { GunRecord, Point } from '../../../games/gun-merge/tables/records';
import { type Tables, type TableTexts, tablesOf } from '../../../games/gun-merge/tables/tables';

/** What the rules take for granted, and the tables don't keep. Empty when all is well. */
export function complaints(texts: TableTexts): string[] {
  // Reading the tables asks for a function that returns the player. This one throws, so a check
  // that comes to depend on a player's state fails at once.
  const noPlayer = () => {
    throw new Error('No player is needed to read tables');
  };
  const tables = tablesOf(texts, Math.random, noPlayer);
  // Complaints keep the order of this list and of the yields within each check, which the test
  // compares exactly.
  return [checkGuns, checkEnemies, checkHeroesAndPets, checkMaps, checkRewards].flatMap((check) => [...check(tables)]);
}

type Complaints = Generator<string>;

function* checkGuns({ gun: table }: Tables): Complaints {
  const guns = table.getAllConfig();
  if (guns.length < 50) yield `Only ${guns.length} guns`;
  for (const [i, gun] of guns.entries()) {
    const says = (text: string) => `Gun ${gun.id} ${text}`;
    // Id, level and place in the table must agree: the first gun has id 1 and level 1, and so on
    // without gaps.
    if (gun.id !== i + 1 || gun.level !== gun.id) yield says('breaks the row of levels');
    if (!gun.name || !gun.desc) yield says('has no words');
    // Compared without tolerance, so the column must hold the very quotient: 10 gold every 4
    // seconds needs 2.5, and a rounded third fails.
    if (gun.output_gold_second !== gun.output_gold / gun.gold_interval) yield says('pays another sum while away');
    if (gun.coinPrice >= 1e27) yield says('costs more than the labels can tell');
    if (gun.sellCoin >= gun.coinPrice) yield says('can be sold at a profit');
    // Time in flight times speed is how far a bullet gets.
    if (gun.duration * gun.bltSpeed < 330) yield says('shoots less far than the hero aims');
    yield* checkSale(gun).map(says);
  }
}

/** What the shop sells while this is the player's best gun. */
function checkSale({ level, coinLevel, diamondLevel }: GunRecord): string[] {
  // Guns below level 6 must have 0 here, which the rules further down would reject, hence the
  // early return.
  if (level < 6) return diamondLevel === 0 ? [] : ['sells for diamonds too early'];
  const found: string[] = [];
  // Together these rules leave a narrow range. At level 10, coinLevel may be 5 to 7, and
  // diamondLevel must lie above it but not over 8.
  if (diamondLevel <= coinLevel) found.push('leaves nothing for diamonds');
  if (diamondLevel > level - 2) found.push('sells guns that are too good');
  if (coinLevel + 1 > level - 2) found.push('gives away a gun that is not for sale');
  if (level >= 10 && coinLevel < 5) found.push('recommends guns below the first');
  return found;
}

const BEHAVIOURS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const PROJECTILES = [0, 1, 2, 3, 5, 6, 7, 8, 9];
/**
 * These kinds of projectile need a childId, where 0 means none.
 */
const CHILD_CARRIERS = [1, 9];
/** Enemies that orbit must reach the hero from there, or must break off to reach him. */
const ORBIT = { near: 150 ** 2, far: 224 ** 2 };

function* checkEnemies({ enemy: table }: Tables): Complaints {
  const enemies = table.getAllConfig();
  if (enemies.length < 25) yield `Only ${enemies.length} enemies`;
  for (const type of BEHAVIOURS) if (!enemies.some((enemy) => enemy.type === type)) yield `No enemy behaves as ${type}`;
  for (const kind of PROJECTILES) if (!enemies.some((enemy) => enemy.bltType === kind)) yield `No enemy shoots ${kind}`;
  for (const enemy of enemies) {
    const says = (text: string) => `Enemy ${enemy.id} ${text}`;
    if (!enemy.name || !enemy.desc || !enemy.res) yield says('lacks words or a figure');
    // NaN has to be caught here, since comparisons with it are false and the range checks below
    // would let it pass.
    if (!Object.values(enemy).every((value) => typeof value === 'string' || Number.isFinite(value))) {
      yield says('has a column that is no number');
    }
    if (enemy.childId !== 0 && !table.getConfig(enemy.childId)) yield says('carries an unknown child');
    if (CHILD_CARRIERS.includes(enemy.bltType) && enemy.childId === 0) yield says('throws no child');
    if (enemy.type === 2 && enemy.closeToSqr >= ORBIT.near) yield says('strikes from its orbit');
    // closeToSqr is a squared distance, so it is held against 224 ** 2 = 50176. These types must
    // strike from beyond the far edge, while type 2 must come nearer than 150.
    if ([5, 7, 9].includes(enemy.type) && enemy.closeToSqr <= ORBIT.far) yield says('never strikes from its orbit');
    for (const marks of [enemy.descHp, enemy.descSpeed]) if (marks < 1 || marks > 3) yield says(`shows ${marks} marks`);
  }
}

function* checkHeroesAndPets({ character, pet }: Tables): Complaints {
  const heroes = character.getAllConfig();
  const pets = pet.getAllConfig();
  if (heroes.length < 6 || pets.length < 6) yield 'Six heroes and six pets are promised';
  // An empty table ends up here too, as undefined is not 1.
  if (heroes[0]?.type !== 1 || heroes[0].adCnt !== 0) yield 'The first hero is not there from the start';
  if (character.getConfig(3)?.type !== 1 || character.getConfig(3)?.adCnt !== 2) yield 'Hero 3 misses the second day';
  if (heroes.every((hero) => hero.type === 1)) yield 'The wheel has no hero to give';
  for (const hero of heroes) {
    const { miss, skillCDTimeReduce, critDamageAdd, damageAdd, critRateAdd } = hero;
    // Exactly one of the five may be above zero; none at all is as wrong as two.
    const bonuses = [miss, skillCDTimeReduce, critDamageAdd, damageAdd, critRateAdd].filter((bonus) => bonus > 0);
    if (bonuses.length !== 1) yield `Hero ${hero.id} has ${bonuses.length} bonuses`;
  }
  if (pets[0]!.adCnt < 1) yield 'The first pet comes before its lesson';
}

function* checkMaps({ map }: Tables): Complaints {
  const start = { x: 0, y: -100 };
  const screen = { width: 562, height: 1311 };
  if (map.getAllConfigMap().length < 7) yield 'Seven maps are promised';
  for (const { id, maps } of map.getAllConfigMap()) {
    const says = (text: string) => `Map ${id} ${text}`;
    // A map without blocks counts as one without walkable ground, and is reported instead of
    // stopping the run.
    const blocks = map.getConfigBlock(id)?.blocks ?? [];
    const walkable = blocks.filter(({ type }) => type === -1);
    if (maps.length === 0 || !map.getConfigTile(id) || walkable.length !== 1) yield says('is not complete');
    for (const { type, points } of blocks) {
      // The start must lie inside the walkable outline, type -1, and outside every other block.
      if (pointInPolygon(start.x, start.y, points) !== (type === -1)) yield says('has no room for the hero');
      // Corners are enough: the hero stays within the outline, and the ground is a rectangle, so a
      // view that fits at all corners fits anywhere between them.
      for (const corner of type === -1 ? points : []) {
        if (!isGroundAround(corner, start, screen)) yield says(`ends in sight of ${corner.x}, ${corner.y}`);
      }
    }
  }
}

/** The hero stands on the screen as far above its middle as he starts above the map's. */
function isGroundAround(hero: Point, start: Point, screen: { width: number; height: number }): boolean {
  // For a corner at y = 0 the view starts at 0 + 100 - 655.5 = -555.5 and ends 1311 further down,
  // at 755.5. The ground must cover both.
  const top = hero.y - start.y - screen.height / 2;
  return (
    hero.x - screen.width / 2 >= GROUND.left &&
    hero.x + screen.width / 2 <= GROUND.left + GROUND.width &&
    top >= GROUND.top &&
    top + screen.height <= GROUND.top + GROUND.height
  );
}

function* checkRewards({ prize, checkIn, airGift, onlinePrize, dailyTask, achievement }: Tables): Complaints {
  const prizes = prize.getAllConfig();
  // Joining the ids checks their number, values and order in one go.
  if (prizes.map(({ id }) => id).join() !== '1,2,3,4,5,6,7,8') yield 'The wheel needs the prizes 1 to 8';
  if (prize.getConfigById(7)?.weight !== 0) yield 'The hero can be drawn by chance';
  if (![1, 2, 3, 4].includes(prize.getConfigById(8)?.type ?? 0)) yield 'Prize 8 must be coins or diamonds';
  for (const { id, type, count } of prizes) {
    // Prizes of an odd type look up their least amount by count, so a new count needs an entry
    // there first.
    if (type % 2 === 1 && !leastCoins[count]) yield `Prize ${id} needs a least amount in wheel-draw.ts`;
  }
  if (checkIn.MAX_DAY !== 7) yield 'A week has seven check-ins';
  if (airGift.getAllConfig().length < 6) yield 'Too few air gifts';
  if (onlinePrize.getAllConfig().some(({ id }, i) => id !== i + 1)) yield 'Online prizes have a gap';
  if (
    dailyTask
      .getAllConfig()
      .map(({ id }) => id)
      .join() !== '1,2,3,4,5,6'
  )
    yield 'Daily tasks are 1 to 6';
  for (const type of [1, 2, 3, 4, 5]) {
    const goals = achievement.getAllConfig().filter((goal) => goal.type === type);
    // Needs must rise strictly in table order: 5, 10, 10 fails at the third.
    if (goals.length < 6 || goals.some((goal, i) => i > 0 && goal.need <= goals[i - 1]!.need)) {
      yield `The achievements of type ${type} don't rise`;
    }
  }
}

import type { Headless } from '#engine/headless';
import type { Watch } from '#kit/testing/watch';
import type { GunMerge } from '../gun-merge';
import type { GameManager } from '../rules/game-manager';
import { numberToString } from '../shell/number-text';
import { Newcomer } from './newcomer';

/** Nobody is ever so far from the hero, and there are never so many of a kind. */
const FARTHEST = 1500;
const CROWD = 50;

/** Something lies over home or over the fight, and the player's hands are for that. */
const isCovered = ({ pages, guide, block }: GunMerge): boolean =>
  pages.screens.in('dialog').length > 0 || guide.isGuiding || block.visible;

/** Once a second: all who fight are where they may be, the park shows what it holds, and nobody waits in vain. */
export function lookAt(game: GunMerge, watch: Watch): void {
  const { gameManager: battle, block } = game;
  lookAtField(battle, watch);
  lookAtPark(game, watch);
  lookAtPrice(game, watch);
  watch.never('A fight goes on without the thumb', battle.isFought && isCovered(game));
  watch.never('All stand still, and nothing is open', battle.stopUpdate && !isCovered(game), 1);
  // A spin of the wheel takes five seconds, and the next may follow at once.
  watch.never('No touch comes through', block.visible, 20);
}

function lookAtField({ hero, pet, ground, enemies, enemyBullets, bullets }: GameManager, watch: Watch): void {
  const { x, y } = hero.role;
  watch.never('The hero has left the field', ground.isPointInBlockArea(x, y), 0, () => [ground.stage, x, y]);
  const others = [...enemies.enemyArr, ...(pet ? [pet] : [])];
  const areNear = others.every(({ s }) => Math.hypot(s.x - x, s.y - y) < FARTHEST);
  watch.never('Somebody is far off', !areNear);
  const most = Math.max(others.length, enemyBullets.bltArr.length, bullets.bltArray.length, pet?.bltArr.length ?? 0);
  watch.never('The field is crowded', most > CROWD);
}

/** What falls or merges is hidden for less than a second, and the next merge may follow at once. */
function lookAtPark({ pages, playerData }: GunMerge, watch: Watch): void {
  for (const { index, car } of pages.page('PageMain').park.slots) {
    const isFull = playerData.getCarIdByIdx(index) > 0 || playerData.isBonusPark(index);
    const differs = isFull !== (car.visible && car.alpha > 0);
    watch.never(`Slot ${index} hides what it holds`, pages.isPageVisible('PageMain') && differs, 3);
  }
}

function lookAtPrice({ pages, playerData, tables }: GunMerge, watch: Watch): void {
  const { 'ImgBuy/LabelPrice': label, 'ImgBuy/ImgCar': gun } = pages.page('PageMain').parts;
  const { level, res } = tables.gun.getConfig(playerData.curRecommendCarId)!;
  const price = numberToString(tables.gun.getPrice(level).price);
  const differs = label.text !== price || gun.src !== res;
  watch.never('The buy button sells something else', pages.isPageVisible('PageMain') && differs, 0, () => [
    label.text,
    price,
  ]);
}

/** An adult closes what is open. Then a thumb leads the hero, or home opens the shop and the way into a fight. */
export function goesOn(engine: Headless, game: GunMerge): void {
  clearTheWay(engine, game);
  if (game.gameManager.isFought) {
    lead(engine, game.gameManager);
    return;
  }
  const { pages } = game;
  for (const [button, page] of [['ImgShop', 'PageShop'] as const, ['ImgStartGame', 'PageGaming'] as const]) {
    engine.drive.tap(button);
    engine.drive.step(30);
    if (!pages.isPageVisible(page)) throw new Error(`${button} does nothing`);
    pages.hidePage('PageShop');
    engine.drive.step(30);
  }
}

function clearTheWay(engine: Headless, game: GunMerge): void {
  const adult = new Newcomer(engine, game);
  // What comes by itself needs a moment.
  for (let [left, calm] = [60, 0]; ; left--) {
    const isFree = !isCovered(game) && (game.gameManager.isFought || game.pages.isPageVisible('PageMain'));
    calm = isFree ? calm + 1 : 0;
    if (calm === 2) return;
    if (left === 0) throw new Error(`No way leads out of ${game.pages.openPages().map(({ pageName }) => pageName)}`);
    if (!isFree) adult.playOn();
    for (let steps = 60; steps > 0; steps--) {
      if (!isFree) adult.play();
      engine.step();
    }
  }
}

function lead(engine: Headless, battle: GameManager): void {
  const { currTime } = battle.enemyOutManager;
  engine.touches.report({ kind: 'down', id: 1, x: 281, y: 700 });
  engine.touches.report({ kind: 'move', id: 1, x: 300, y: 700 });
  engine.drive.step(5);
  const goes = battle.steering.dragging && battle.enemyOutManager.currTime > currTime;
  // Unless he has fallen just now.
  if (!goes && !battle.isFinish) throw new Error('The hero follows no thumb');
  engine.touches.cancelAll();
}

import { expect } from 'vitest';
import type { Button } from '#engine/controls/button';
import type { Headless } from '#engine/headless';
import { buttonsIn } from '#engine/headless/buttons-in';
import type { Screens } from '#engine/screens/screens';
import type { Watch } from '#kit/testing/watch';
import type { GGuide } from '../pages/guide/g-guide';
import type { GZombie } from '../rules/g-zombie';
import type { Point } from '../shell/point';
import { FIELD, places } from '../tables/places';
import type { TankMerge } from '../tank-merge';

/** Seconds after which whatever moves, merges or grows dark has come to its end. */
const MOVES = 3;
/** The player is back from a video at his next touch, and may look on until then. */
const LOOKS_ON = 15;
const [MOST_ZOMBIES, MOST_SHOTS] = [150, 1000];
/** A shot turns round so far beside the field. */
const BESIDE = 60;

const isAt = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) < 1;

const isOnField = ({ x }: Pick<Point, 'x'>, beside = 0): boolean => x >= -beside && x <= FIELD.width + beside;

const isWell = (zombie: GZombie, deckY: number): boolean =>
  isOnField(zombie) && zombie.y <= deckY + 1 && zombie.hp > 0 && zombie.hp <= zombie.hpMax;

/** The game as the player has it before him. */
interface Seen {
  readonly game: TankMerge;
  readonly guide: GGuide;
  readonly screens: Screens;
}

/**
 * Plants and boxes are where they may be, also while bosses are fought elsewhere; so are zombies and shots, and the
 * battle moves on unless a page or a lesson holds it.
 */
export function lookAt({ game, guide, screens }: Seen, watch: Watch): void {
  const { ads, data, field, gbattle, time } = game;
  const { boxes, inHand, levels, tanks } = field;
  const { deckY, pools, waves } = gbattle;
  const isFree = screens.in('dialog').length === 0 && !guide.stage.isLit;
  for (const [slot, tank] of tanks.entries()) {
    const isAway = tank !== undefined && !inHand.has(tank) && (!isAt(tank, places[slot]!) || tank.lockTouch);
    watch.never(`Plant ${slot} doesn't come to its place`, isFree && isAway, MOVES);
    watch.never(`Place ${slot} and the record differ`, isFree && (tank?.lv ?? 0) !== (levels[slot] ?? 0), MOVES);
    watch.never(`A box lies on plant ${slot}`, tank !== undefined && boxes.boxList.has(slot));
  }
  const lent = [...field.pools.tanks.all()].filter(({ used }) => used).length;
  watch.never('There are plants without a place', lent !== tanks.filter(Boolean).length, LOOKS_ON);
  const shots = [...pools.bullets.all()].filter(({ used }) => used);
  watch.never('A shot is lost', !shots.every((shot) => isOnField(shot, BESIDE)));
  watch.never('Shots pile up', shots.length > MOST_SHOTS, 0, () => shots.length);
  watch.never('A zombie is not well', !waves._enemys.every((zombie) => isWell(zombie, deckY)));
  watch.never('Zombies pile up', waves._enemys.length > MOST_ZOMBIES, 0, () => waves._enemys.length);
  const { exp, money, money2, star } = data.role;
  watch.never('A purse holds no amount', ![exp, money, money2, star].every((sum) => sum >= 0 && Number.isFinite(sum)));
  const isWaiting = ads._VideoADLock;
  watch.never('A video is on its way for ever', isWaiting, LOOKS_ON);
  watch.never('The battle stands still', isFree && !isWaiting && (time._pause || gbattle.pause), MOVES);
}

const DOORS = ['btnShop', 'btnTask', 'btnLuckyWheel', 'btnPig', 'btnStars', 'btnSpdup', 'btnAuto', 'btnDungeon'];
const WAYS_OUT = ['btnClose', 'btnBack', 'btnCancel', 'btnCANCEL', 'btnOK', 'btnGetReward'];
/** Half a second for each tap. Some ways out come late, and one page follows another. */
const [STEPS, MOST_TAPS] = [30, 120];

/** An adult has the phone: he closes whatever is open, zombies come, and the buttons of the field open their pages. */
export function goesOn({ drive, sound, stage, touches }: Headless, { game, guide, screens }: Seen): void {
  const { field } = game;
  const pages = (): string[] => screens.in('dialog').map((page) => page.constructor.name);
  const wayOut = (): Button | undefined => {
    const front = screens.in('dialog').at(-1);
    const buttons = front ? buttonsIn(front.root) : [];
    return WAYS_OUT.map((way) => buttons.find(({ label }) => label === way)).find(Boolean);
  };
  const tap = ({ x, y }: Point): void => {
    for (const kind of ['down', 'up'] as const) touches.report({ kind, id: 1, x, y, isSure: true });
    drive.step(STEPS);
  };
  /** Lessons first: they may point at something on a page. Where nothing is open he touches the field. */
  const leave = (): void => {
    if (drive.tap('skipGuide') || (pages().length === 0 && drive.tap('btnBack'))) drive.step(STEPS);
    else tap(wayOut()?.middleIn(stage.root) ?? { x: FIELD.width / 2, y: field.deckY - 1 });
  };
  const until = (isSo: () => boolean, hope: string): void => {
    for (let taps = 0; taps < MOST_TAPS && !isSo(); taps++) leave();
    expect([isSo(), pages()], hope).toEqual([true, []]);
  };
  let isNew = false;
  field.came.on(until, () => {
    isNew = true;
  });
  until(() => isNew && guide.isFree && !sound.musicPaused && !sound.muted, 'zombies come, and music');
  field.came.off(until);
  expect([sound.track, sound.tension], 'what is heard').toEqual(['Battle', 0]);
  for (const door of DOORS) {
    until(() => guide.isFree, `all is closed before ${door}`);
    // The first tap may only shut the drawer.
    for (let taps = 0; taps < 2 && pages().length === 0; taps++) {
      drive.tap(door);
      drive.step(STEPS);
    }
    expect(pages().length, door).toBeGreaterThan(0);
  }
}

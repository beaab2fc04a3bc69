/*
 * Opens one dialog after another in a fresh game and checks that a patient player gets back out
 * without asking the portal for a video. Each row supplies `show`, which opens its dialog by id
 * or, for the award, through `awards.give`; the loop then taps exits until only grounds are left.
 */
import { expect, it } from 'vitest';
import { TestPortal } from '#kit/testing/test-portal';
import type { BallRunner } from '../ball-runner';
import { EnumAward } from '../shell/enums';
import { UIID } from '../shell/uiid';
import { newGame } from '../testing/by-hand';

/** The buttons that decline a video. */
const exits = ['btnClose', 'btnBack', 'item0', 'btnGet'];
/** Those under which the game goes on. */
const grounds: readonly UIID[] = [UIID.IndexView, UIID.GameView, UIID.MatchDialog];

const open =
  (id: UIID) =>
  ({ uiCenter }: BallRunner): void =>
    uiCenter.openUI(id);

it.each([
  { dialog: 'the sign-in', show: open(UIID.Sign) },
  { dialog: 'the settings', show: open(UIID.SettingDialog) },
  { dialog: 'the wardrobe', show: open(UIID.SkinDialog) },
  { dialog: 'the ticket dialog', show: open(UIID.Ticket) },
  { dialog: 'the revive', show: open(UIID.Relive) },
  { dialog: 'the result', show: open(UIID.Result) },
  { dialog: 'the diamond result', show: open(UIID.DiamondResult) },
  { dialog: 'a ball on offer', show: open(UIID.ShowBall) },
  { dialog: 'the tap game', show: open(UIID.Faker) },
  { dialog: 'an award', show: ({ awards }: BallRunner) => awards.give(EnumAward.Diamond, 200) },
])('lets a player out of $dialog who taps once in two seconds and watches no video', ({ show }) => {
  const portal = new TestPortal();
  const { engine, game, step } = newGame({ portal });
  const isOpen = (): boolean => Object.values(UIID).some((id) => !grounds.includes(id) && game.uiCenter.isOpen(id));
  show(game);
  // A dialog that never opened would pass the rest of the test unnoticed.
  expect(isOpen()).toBe(true);
  for (let taps = 0; taps < 15 && isOpen(); taps++) {
    step(120);
    // `some` stops at the first exit whose tap succeeds, so each round makes one tap at most, in
    // the order of `exits`.
    exits.some((exit) => engine.drive.tap(exit));
    step();
  }
  expect([isOpen(), portal.asked.length]).toEqual([false, 0]);
});

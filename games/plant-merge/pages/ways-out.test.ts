/*
 * Opens every listed dialog state in one running game and taps its exits until nothing is open.
 * Afterwards no video may have been asked for, and every scene must have been opened at least
 * once, so a new scene without a state fails here too.
 */
import { expect, it } from 'vitest';
import { TestPortal } from '#kit/testing/test-portal';
import { scenes } from '../rules/dialogs/layer-root';
import { openedPage } from '../testing/opened-page';
import { dialogStates } from '../testing/page-states';

/** What a player presses who wants no video. */
const exits = ['closeBtn', 'getBtn', 'mainBtn'];

it('no dialog holds a player who taps once in two seconds and watches no video', async () => {
  const portal = new TestPortal(true);
  const { engine, game } = await openedPage({}, portal);
  const { drive } = engine;
  drive.step(40);
  game.guide.hideGuide();
  const untried = new Set<string>(Object.keys(scenes));
  for (const [name, show] of Object.entries(dialogStates)) {
    // The battle behind may have opened something meanwhile.
    for (const dialog of game.layers.dialogs) dialog.close();
    // Keeps the battle from opening a dialog of its own, which would upset the counts below.
    game.gameControl.running = false;
    show(game);
    drive.step();
    expect([name, game.layers.dialogs.length]).toEqual([name, 1]);
    untried.delete(game.layers.dialogs[0]!.path);
    // Four taps are the limit, which leaves room for a dialog that leads to another.
    for (let taps = 0; taps < 4 && game.layers.dialogs.length > 0; taps++) {
      drive.step(120);
      // `some` stops at the first exit that takes the tap, so each round presses one button at
      // most.
      exits.some((exit) => drive.tap(exit));
      drive.step();
    }
    expect([name, game.layers.dialogs.length]).toEqual([name, 0]);
  }
  expect([portal.asked, [...untried]]).toEqual([[], []]);
});

/*
 * Checks what those who ask for videos are told, and in which order, when players tap twice, come
 * back early or get late and repeated answers. Most tests drive a clock by hand and let a test
 * host or portal answer through the real player classes, then compare the list of calls. The last
 * one runs on a headless engine instead, with real touches and a button.
 */
import { expect, it, vi } from 'vitest';
import { Button } from '#engine/controls/button';
import { Headless } from '#engine/headless';
import { SetClock } from '#engine/seams/wall-clock';
import { SilentSound } from '#engine/sound/silent-sound';
import { TestHost } from '../testing/test-host';
import { TestPortal } from '../testing/test-portal';
import { HostPlayer } from './host-player';
import { PortalPlayer } from './portal-player';
import { type VideoPlayer, type VideoRequest, Videos } from './videos';

/** Videos, and all that those who ask for them are told. */
function heard(makePlayer: (clock: SetClock) => VideoPlayer, countDown?: (pay: () => void) => void) {
  const clock = new SetClock(0);
  const sound = new SilentSound();
  const videos = new Videos({ clock, sound }, makePlayer(clock), countDown);
  const calls: string[] = [];
  // Each callback writes its name into one common list, so the order between requests can be
  // checked too. `owes` hands back the function that settles the debt.
  const request = (name: string): VideoRequest => ({
    pay: () => calls.push(`pay ${name}`),
    back: () => calls.push(`back ${name}`),
    failed: () => calls.push(`failed ${name}`),
    owes: () => {
      calls.push(`owe ${name}`);
      return () => calls.push(`settle ${name}`);
    },
  });
  /** What was said since the last look. */
  const news = (): string[] => calls.splice(0);
  // Taking the news empties the list, so a later check sees only what was said after it.
  return { clock, sound, videos, request, news };
}

const onPortal = (portal: TestPortal, countDown?: (pay: () => void) => void) =>
  heard((clock) => new PortalPlayer(() => portal, clock), countDown);

it('pays each request once, the newest first, though every close is told to whoever asked last', () => {
  const host = new TestHost();
  const { clock, videos, request, news } = heard(() => new HostPlayer(host));
  for (const name of ['first', 'second']) {
    videos.ask(request(name));
    // Far more than the second that must pass before a touch counts as the player's return.
    clock.pass(5000);
    videos.touched();
  }
  expect(news()).toEqual(['back first', 'back second']);
  // Each `play` puts its own answer into the page's single slot, so all three closes reach the
  // second request. The first close pays it, the next one pays the request still open, and the
  // third finds nobody left to pay.
  for (let close = 0; close < 3; close++) host.close();
  expect(news().filter((call) => call.startsWith('pay'))).toEqual(['pay second', 'pay first']);
});

it('takes two quick taps for one, and a later one for the same wish', () => {
  const portal = new TestPortal();
  const { clock, videos, request, news } = onPortal(portal);
  const wish = request('wish');
  videos.ask(wish);
  videos.ask(wish);
  videos.ask(request('neighbour'));
  expect(portal.asked).toHaveLength(1);
  // Nothing seems to come.
  clock.pass(1000);
  videos.touched();
  videos.ask(wish);
  // This ends the later of the two videos, and a code without an entry in the player's table
  // counts as failed. The wish must still be paid by the earlier video, and only once, though
  // three more ends follow.
  portal.answer(10010);
  for (const video of [0, 0, 1]) portal.answer(10001, video);
  const calls = news();
  expect(calls.filter((call) => call === 'pay wish')).toHaveLength(1);
  expect(calls).not.toContain('pay neighbour');
  expect(calls).toContain('back neighbour');
});

it('is silent until the player is back: when the host says so, or at a touch that is not the tap that asked', () => {
  const portal = new TestPortal();
  const { clock, sound, videos, request, news } = onPortal(portal);
  videos.ask(request('a'));
  // The limit is exact: a touch after 999 ms may still belong to the tap that asked, one after
  // 1000 ms means that the player is back.
  clock.pass(999);
  videos.touched();
  expect([sound.muted, news()]).toEqual([true, []]);
  clock.pass(1);
  videos.touched();
  expect([sound.muted, news()]).toEqual([false, ['back a']]);
  portal.answer(10010);
  expect(news()).toEqual(['failed a']);
  // It has failed once and for all.
  portal.answer();
  expect(news()).toEqual([]);
  videos.ask(request('b'));
  // The phone's clock is set back meanwhile.
  clock.pass(-3_600_000);
  // The clock now reads an hour earlier than when `b` was asked for. The touch has to count all
  // the same, or the game would stay silent until the clock had caught up.
  videos.touched();
  expect([sound.muted, news()]).toEqual([false, ['back b']]);
});

it('fails at once where no video can play, and asks again after the last one', () => {
  const portal = new TestPortal();
  const { sound, videos, request, news } = onPortal(portal);
  videos.ask(request('last'));
  portal.hasVideos = false;
  // No time passes on the clock here, so an answer kept for a second would still hold. The player
  // forgets it with every result, and so `canPlay` sees at once that there are no more videos.
  portal.answer();
  expect(videos.canPlay).toBe(false);
  news();
  videos.ask(request('none'));
  // The one request is that for `last`; `none` never gets as far as the portal.
  expect([sound.muted, news(), portal.asked.length]).toEqual([false, ['failed none', 'back none'], 1]);
});

it('owes a reward while the game counts down to it', () => {
  const portal = new TestPortal();
  const ends: (() => void)[] = [];
  const { clock, sound, videos, request, news } = onPortal(portal, (pay) => ends.push(pay));
  videos.ask(request('a'));
  portal.answer();
  expect([sound.muted, news()]).toEqual([true, ['owe a']]);
  clock.pass(2000);
  // Asking again cuts the countdown of `a` short: it is settled and paid before anything is said
  // of `b`.
  videos.ask(request('b'));
  portal.answer();
  expect(news()).toEqual(['settle a', 'pay a', 'back a', 'back b', 'owe b']);
  // The countdown of `a` ends here as well, but it has been paid already, so only `b` is.
  for (const end of ends) end();
  expect(news()).toEqual(['settle b', 'pay b']);
});

it('hears touches by itself where there is a screen, and the one that shows the player presses no button', () => {
  const portal = new TestPortal();
  const engine = new Headless({ design: { width: 100, height: 100, fit: 'width' }, log: { note() {}, error() {} } });
  const videos = new Videos(engine, new PortalPlayer(() => portal, engine.clock));
  const button = new Button(engine, { skin: 'video' });
  const again = vi.fn();
  button.fit(100, 100);
  button.onTap(again);
  engine.stage.root.addChild(button);
  const tap = (): void => {
    for (const kind of ['down', 'up'] as const) engine.touches.report({ kind, id: 1, x: 50, y: 50 });
    // At 60 steps a second, 61 steps are just over the second after which a touch counts.
    engine.drive.step(61);
  };
  videos.ask({ pay() {} });
  engine.drive.step(61);
  tap();
  expect([engine.sound.muted, again.mock.calls.length]).toEqual([false, 0]);
  tap();
  expect(again).toHaveBeenCalledOnce();
});

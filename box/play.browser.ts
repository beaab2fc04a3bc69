import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { gameFrame } from '#tools/browser/game-frame';
import { openPage } from '#tools/browser/open-page';
import { firstFiles } from '#tools/site/first-files';
import { gameNames, games } from './games';

/** Hides or shows a page, as a phone does with its screen. */
const turn = (hidden: boolean): void => {
  // The value on the document itself hides the browser's own. It must stay configurable, or the
  // second call would throw. As the function runs inside the page, it can use nothing from around
  // it here.
  Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
};

const written = gameNames.filter((name) => existsSync(`games/${name}/page.ts`));

test.each(written)('%s starts, rests while it is hidden, and stores what it has put off', async (name) => {
  const faults: string[] = [];
  const page = await openPage('', {
    async before(context) {
      // Faults are gathered from the whole context, so those from inside the game's frame count as
      // well. They are looked at only at the very end.
      context.on('weberror', (fault) => faults.push(String(fault.error())));
      context.on('response', (reply) => reply.status() >= 400 && faults.push(reply.url()));
    },
  });
  await page.click(`.card[href="#${name}"]`);
  const game = await gameFrame(page);
  await game.evaluate(() => window.drive!.ready);

  await game.evaluate(turn, true);
  const steps = await game.evaluate(async () => {
    const { engine } = window.drive!;
    const before = engine.steps;
    // What was put off has to be carried out although the page is hidden, or this would wait
    // forever. The 200 ms after it would reveal a game that still takes steps.
    await new Promise((stored) => engine.later.call({}, () => stored(true)));
    await new Promise((done) => setTimeout(done, 200));
    return engine.steps - before;
  });
  expect(steps).toBe(0);
  await game.evaluate(turn, false);
  await game.waitForFunction(
    (start) => window.drive!.engine.steps > start,
    await game.evaluate(() => window.drive!.engine.steps),
  );

  await game.evaluate(() => {
    const { engine } = window.drive!;
    // With the game paused, its steps can't carry out the put-off call. Only leaving is left to do
    // it, before the frame is gone.
    window.drive!.pause();
    engine.later.call({}, () => engine.storage.set('test.late', 'stored'));
  });
  await page.click('.leave');
  await page.waitForSelector('.card.last');
  // Read from the outer page, since the frame no longer exists. Both share one storage.
  expect(await page.evaluate(() => localStorage.getItem('test.late'))).toBe('stored');
  expect(faults).toEqual([]);
});

const withFiles = written.filter((name) => firstFiles[name].length > 0);

test.each(withFiles)("%s asks at once for what a newcomer's start needs, and for nothing else", async (name) => {
  const page = await openPage(games[name].page);
  const game = await gameFrame(page);
  await game.evaluate(() => window.drive!.ready);
  const asked = await game.evaluate(() => {
    const links = [...document.querySelectorAll<HTMLLinkElement>('body link[rel=preload]')].map(({ href }) => href);
    // The links hold full addresses and the table holds paths, so each path is resolved before
    // they are compared. The result is the names under which the engine knows the files.
    const files = Object.entries(fileAddresses!).filter(([, path]) =>
      links.includes(new URL(path, location.href).href),
    );
    // The pictures of a sheet come with it.
    return files.map(([name]) => name).filter((name) => !name.endsWith('-0.webp'));
  });
  // An empty list would pass the check below without having shown anything.
  expect(asked.length).toBeGreaterThan(1);
  const unused = await game.evaluate(
    (asked) => asked.filter((name) => !window.drive!.engine.files.isLoaded(name)),
    asked,
  );
  expect(unused).toEqual([]);
});

test.each(written)('in %s the way back lies in the corner that games leave free, or beside the game', async (name) => {
  const page = await openPage(`#${name}`);
  const game = await gameFrame(page);
  await game.evaluate(() => window.drive!.ready);
  for (const [width, height] of [
    [320, 568],
    [390, 844],
    [768, 1024],
    [1280, 800],
  ] as const) {
    await page.setViewportSize({ width, height });
    await game.waitForFunction((height) => innerHeight === height, height);
    // The game hears of it before the next frame.
    await game.evaluate(() => new Promise(requestAnimationFrame));
    const leave = (await page.locator('.leave').boundingBox())!;
    const phone = (await page.locator('.phone').boundingBox())!;
    // Here the button ends left of the game's column and can't cover it, so the corner doesn't
    // matter.
    if (leave.x + leave.width <= phone.x) continue;
    const { right, bottom } = await game.evaluate(() => {
      const { stage } = window.drive!.engine;
      const { column, hostCorner, view, scale } = stage;
      // From the stage's units to pixels in the frame: take off where the view begins, scale, add
      // where the column begins. With a corner at 100, a view from -20, a scale of 0.5 and a
      // column at 0 the edge lies at 60.
      return {
        right: column.left + (hostCorner.right - view.x) * scale,
        bottom: column.top + (hostCorner.bottom - view.y) * scale,
      };
    });
    // The button is measured from the window's edge and the corner from the frame's, so the left
    // side of `.phone` is taken off first.
    expect(leave.x + leave.width - phone.x).toBeLessThanOrEqual(right);
    expect(leave.y + leave.height).toBeLessThanOrEqual(bottom + 0.5);
  }
});

test('who leaves while a game loads has not been away, and a new player still gets his lessons', async () => {
  let release = (): void => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  const page = await openPage(games['gun-merge'].page, {
    // Holding this one picture keeps the game in its loading state for as long as the test needs.
    before: (context) => context.route('**/ui-0.webp*', (route) => released.then(() => route.continue())),
  });
  await page.waitForFunction(() => window.drive?.find('LabelLoading'));
  const times = await page.evaluate(() => localStorage.getItem('logouttime'));
  // A page that was opened in the background is shown without ever having been hidden.
  for (const hidden of [false, true]) await page.evaluate(turn, hidden);
  // Hiding the page during loading must leave the stored time as it was. A time written here would
  // make the new player look like one who returns.
  expect(await page.evaluate(() => localStorage.getItem('logouttime'))).toBe(times);
  await page.evaluate(turn, false);
  release();
  await page.evaluate(() => window.drive!.ready);
  expect(
    await page.evaluate(() => (window.drive!.game.PlayerData as { newbieGuideStep: number }).newbieGuideStep),
  ).toBe(1);
});

test.each(written)('%s looks the same once a lost graphics card is back', async (name) => {
  const page = await openPage(games[name].page);
  const game = await gameFrame(page);
  await game.evaluate(async () => {
    await window.drive!.ready;
    window.drive!.pause();
    window.drive!.step(60);
  });
  const draw = async (): Promise<Buffer> => {
    await game.evaluate(() => window.drive!.step(0));
    return page.screenshot();
  };
  // Pictures that arrive between the shots would change what is seen.
  await game.waitForFunction(() => window.drive!.engine.files.coming === 0);
  const before = await draw();
  // The canvas gives back the context that the game already draws with. The handle is kept because
  // the same object must both lose and restore it.
  const card = await game.evaluateHandle(
    () => document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!,
  );
  // There is a draw after each of the two calls, so the game also has to get through a step while
  // its context is lost.
  for (const turn of ['loseContext', 'restoreContext'] as const) {
    await card.evaluate((each, call) => each[call](), turn);
    await page.waitForTimeout(200);
    await draw();
  }
  // Its pictures are unpacked once more.
  await expect.poll(async () => (await draw()).equals(before), { timeout: 30_000 }).toBe(true);
});

test('a game can be driven from outside, but not on the site that players get', async () => {
  const page = await openPage(games['gun-merge'].page, { size: [1280, 800] });
  await page.waitForFunction(() => window.drive);
  const { numbers, passed, button } = await page.evaluate(async () => {
    const drive = window.drive!;
    await drive.ready;
    drive.pause();
    const { engine } = drive;
    // The same seed must give the same number, so the two 7s agree and the 8 differs.
    const numbers = [7, 7, 8].map((seed) => {
      drive.seed(seed);
      return engine.random();
    });
    drive.now(1e12);
    // Sixty steps must move the clock by 1000 ms, so one step stands for a sixtieth of a second.
    drive.step(60);
    return { numbers, passed: engine.clock.now() - 1e12, button: drive.find('ImgStartGame')! };
  });
  expect(numbers[0]).toBe(numbers[1]);
  expect(numbers[0]).not.toBe(numbers[2]);
  expect(passed).toBeCloseTo(1000);

  // A test that drives the game holds the time, also after the page was hidden.
  for (const hidden of [true, false]) await page.evaluate(turn, hidden);
  const moved = await page.evaluate(async () => {
    const { engine } = window.drive!;
    const before = engine.steps;
    await new Promise((done) => setTimeout(done, 200));
    return engine.steps - before;
  });
  expect(moved).toBe(0);

  expect(button.text).toContain('开始战斗');
  await page.mouse.click(button.x + button.width / 2, button.y + button.height / 2);
  // The click is only taken in when the game moves, and the game is paused, so it is stepped
  // before the button is looked for again.
  const home = await page.evaluate(() => {
    window.drive!.step(60);
    return window.drive!.find('ImgStartGame');
  });
  expect(home).toBeNull();

  const plain = await openPage(games['gun-merge'].page, { site: 'standIns' });
  const scripts = await plain.evaluate(async () => {
    const links = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
    const texts = await Promise.all([...links].map(async ({ href }) => (await fetch(href)).text()));
    return texts.join();
  });
  // Shows that the scripts were really read. With an empty text the next check would pass for
  // nothing.
  expect(scripts).toContain('requestAnimationFrame');
  expect(scripts).not.toContain('window.drive');
});

/*
 * Checks the road by screenshots of the running game in a real browser. openRoad() strips the page
 * down to ground, sky and whatever a test adds; change() takes a shot on either side of one
 * alteration, and difference() tells where the two differ, so anything else that moves in between
 * would spoil the result. Callbacks given to evaluate() run inside the page and can't see the
 * variables of a test: values go in as arguments, and the scene is reached through window. The
 * last tests look at the home screen instead, drawn over the road.
 */
import type { Sprite, Texture } from 'pixi.js';
import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { openPage } from '#tools/browser/open-page';
import type { UIModule } from '../pages/ui-module';
import type { GameScene } from '../rules/game-scene';
import { pausedHome } from '../testing/paused-home';
import { difference, type Rgb, type Shot, shot } from '../testing/shot';

const PAGE = 'game/zombie4/gameIndex4.html';
/** The stage of 750 x 1334 at half its size. */
const HALF = [375, 667] as const;

declare global {
  interface Window {
    scene: GameScene;
  }
}

/** The game with its home screen away and all balls but the player's out of sight, on a road that stays as it is. */
async function openRoad(size: readonly [number, number]): Promise<Page> {
  const page = await openPage(PAGE, { size });
  await page.waitForFunction(() => window.drive);
  await page.evaluate(() => window.drive!.ready);
  // What arrives between two shots would count as a change.
  await page.waitForFunction(() => window.drive!.engine.files.coming === 0);
  // The order counts: the steps after home is closed have to outlast the 500 ms in which RoadView
  // lets the road sink, or the view would still be shifted. The ground's planes are put back after
  // the clear, since the tests need something to look at. Ahead is towards negative z, so the
  // course's marks at -1e6 lie far beyond anything in sight.
  await page.evaluate(async () => {
    const drive = window.drive!;
    await drive.ready;
    drive.pause();
    // At home the road lies higher.
    (drive.game.UIModule as UIModule).closeUI('IndexView');
    drive.step(40);
    const scene = drive.game.GameScene as GameScene;
    window.scene = scene;
    for (const screen of drive.engine.stage.root.children.slice(1)) screen.visible = false;
    for (const ball of scene.aiBalls) ball.shown = ball.nameShown = false;
    const { planes } = scene.road;
    scene.road.clear();
    scene.road.planes = planes;
    Object.assign(scene.course, { blockPosZ: -1e6, accPosZ: -1e6, buildPosZ: -1e6, planePosZ: -1e6 });
    drive.step(2);
  });
  return page;
}

/** Shots before and after something has changed on the road. */
async function change(page: Page, make: (given: number) => void, given = 0): Promise<readonly [Shot, Shot]> {
  const before = await shot(page);
  await page.evaluate(make, given);
  // Twice, so that nothing is shown on its way.
  await page.evaluate(() => window.drive!.step(2));
  return [before, await shot(page)];
}

describe('the road', () => {
  it('bends by the square of the distance', async () => {
    const page = await openRoad(HALF);
    // The bend is set and the old diamond removed before the first shot, so that the new diamond
    // alone makes the difference.
    const seen = async (away: number, bend: number): Promise<number> => {
      await page.evaluate((x) => {
        window.scene.bend.x = x;
        window.scene.road.diamonds = [];
        window.drive!.step(2);
      }, bend);
      const shots = await change(
        page,
        (far) => {
          window.scene.road.diamonds.push({ kind: 'diamond', x: 0, y: 0.5, z: window.scene.camera.z - far });
        },
        away,
      );
      return difference(...shots).middle;
    };
    // A shift that grows with the square of the distance is divided by the distance in
    // perspective, so on screen it grows evenly: 111 / 20 and 280 / 50 are both about 5.6. The
    // shots have half the size of the stage, hence the factor of 2.
    for (const [away, way] of [
      [20, 111],
      [50, 280],
    ] as const) {
      expect(Math.abs(2 * ((await seen(away, 150)) - (await seen(away, 0))) - way)).toBeLessThan(3);
    }
  });

  it('shows what only the bend brings into sight', async () => {
    const page = await openRoad(HALF);
    await page.evaluate(() => {
      window.scene.bend.x = 150;
      window.drive!.step(2);
    });
    // At 30 away the view reaches 30 * tan(30°) * 375 / 667, about 9.7, to each side. At -12 the
    // diamond is outside until the bend brings it in, so it would be missing if its unbent place
    // decided what is drawn.
    const shots = await change(page, () => {
      window.scene.road.diamonds.push({ kind: 'diamond', x: -12, y: 0.5, z: window.scene.camera.z - 30 });
    });
    expect(difference(...shots).middle).toBeGreaterThan(20);
  });

  it('fades into the night: a black ground is 30 % fog at 20, 76 % at 40', async () => {
    const page = await openRoad(HALF);
    await page.evaluate(() => {
      Object.assign(window.scene.road.planes[0]!.colour, { r: 0, g: 0, b: 0 });
      window.drive!.step(2);
    });
    const seen = await shot(page);
    // RoadView puts -0.05 beside 1 in the camera's quaternion, which is a turn by twice the arc
    // tangent of 0.05, about 5.7°. The two numbers have to change together.
    const down = 2 * Math.atan(0.05);
    // The row in which the ground lies at this depth below the camera, which stands 1.5 above it.
    const row = (depth: number): number => {
      // How far the ground lies above the camera's axis at this depth: about 0.5 at 20 and 2.5 at
      // 40, which gives rows 319 and 297 of 667.
      const up = (depth * Math.sin(down) - 1.5) / Math.cos(down);
      return (HALF[1] / 2) * (1 - up / depth / Math.tan(Math.PI / 6));
    };
    const fog: Rgb = [0x49, 0x3d, 0x63];
    // Both shares follow 1 - exp(-(0.03 * depth)²): 1 - exp(-0.36) is 0.302 and 1 - exp(-1.44) is
    // 0.763. As the ground is black, a channel divided by that of the fog is the share itself.
    for (const [depth, share] of [
      [20, 0.302],
      [40, 0.763],
    ] as const) {
      const colour = seen.at(HALF[0] / 2, row(depth));
      for (const [i, value] of colour.entries()) expect(Math.abs(value / fog[i]! - share)).toBeLessThan(0.04);
    }
    expect(seen.at(20, 20)).toEqual(fog);
  });

  it.each([
    [390, 844],
    [360, 800],
  ])('shows the whole ball in both outer lanes at %i x %i', async (...size) => {
    const page = await openRoad(size);
    for (const lane of [-2, 2]) {
      // The ball has to be shown again here, because the round before ended by hiding it.
      await page.evaluate((x) => {
        const { player, camera } = window.scene;
        Object.assign(player, { x, shown: true });
        camera.follow(player, 100);
        window.drive!.step(2);
      }, lane);
      const shots = await change(page, () => {
        window.scene.player.shown = false;
      });
      const { left, right } = difference(...shots);
      // A ball that touched the first or the last column could be cut off there.
      expect(left).toBeGreaterThan(0);
      expect(right).toBeLessThan(size[0] - 1);
    }
  });

  it('carries what lies on it, also uphill and downhill', async () => {
    const page = await openRoad(HALF);
    for (const bend of [0, 150, -60]) {
      await page.evaluate((y) => {
        window.scene.bend.y = y;
        window.scene.road.splats = [];
        window.drive!.step(2);
      }, bend);
      const shots = await change(page, () => {
        const colour = { r: 1, g: 1, b: 0 };
        // At size 1 the splat is past the 0.1 below which RoadView lets drops fly; those would
        // widen the box of what has changed.
        window.scene.road.splats.push({ x: 0, y: 0.005, z: window.scene.camera.z - 14, colour, size: 1 });
      });
      // A blot fills more than half of the box around it, unless the road swallows some of it.
      expect(difference(...shots).filled).toBeGreaterThan(0.5);
    }
  });
});

it("has the picture of the player's ball when home is seen first", async () => {
  const page = await pausedHome({
    size: HALF,
    // A picture that is unpacked once more comes too late.
    before: (context) =>
      context.addInitScript(() => {
        // The first call for a packed picture goes through, and a second one for the same gets a
        // promise that never settles. Set.add() returns the set, which is truthy, so the && passes
        // the picture on.
        const unpack = window.createImageBitmap;
        const known = new Set<unknown>();
        window.createImageBitmap = (packed: ImageBitmapSource) =>
          known.has(packed) ? new Promise(() => {}) : unpack(known.add(packed) && packed);
      }),
  });
  await page.evaluate(() => window.drive!.step(40));
  // It is yellow, and without its picture black.
  const [red, green] = (await shot(page)).at(HALF[0] / 2, HALF[1] - 300);
  // 300 above the lower edge is the 600 stage pixels at which RoadView holds the ball at home.
  // Yellow needs both red and green, so the weaker of the two decides.
  expect(Math.min(red, green)).toBeGreaterThan(80);
});

describe('pictures over the road', () => {
  /** The start button behind a mask, which PixiJS draws by way of a filter. */
  async function openMasked(): Promise<Page> {
    const page = await pausedHome({ size: HALF });
    await page.evaluate(() => {
      const drive = window.drive!;
      const { stage } = drive.engine;
      const road = stage.root.children[0] as Sprite;
      // The page offers no import of PixiJS, so its classes are taken from living objects: the
      // road's own class extends Sprite, which makes Sprite the prototype of its constructor.
      const PlainSprite: typeof Sprite = Object.getPrototypeOf(road.constructor);
      const { WHITE } = road.texture.constructor as typeof Texture;
      const button = stage.root.getChildByLabel('btnStart', true)!;
      const mask = new PlainSprite({ texture: WHITE, x: 40, y: 30, width: 320, height: 70 });
      button.addChild(mask);
      button.mask = mask;
      // Until the button's beat is over.
      drive.step(60);
    });
    return page;
  }

  const showRoad = (page: Page, visible: boolean): Promise<void> =>
    page.evaluate((shown) => {
      window.drive!.engine.stage.root.children[0]!.visible = shown;
      window.drive!.step(1);
    }, visible);

  it('look as they do without it', async () => {
    const page = await openMasked();
    const withRoad = await shot(page);
    await showRoad(page, false);
    const without = await shot(page);
    const button = await page.evaluate(() => window.drive!.find('btnStart')!);
    // At half size the mask spans 20 to 180 across and 15 to 50 down. The loops stay 2 pixels
    // inside, clear of its edges, while the point at (10, 35) further down lies outside it.
    for (let x = button.x + 22; x < button.x + 178; x++) {
      for (let y = button.y + 17; y < button.y + 48; y++) expect(withRoad.at(x, y)).toEqual(without.at(x, y));
    }
    // What the mask cuts off shows the road.
    expect(withRoad.at(button.x + 10, button.y + 35)).not.toEqual(without.at(button.x + 10, button.y + 35));
  });

  it('come back with the road when the browser has taken the graphics context away', async () => {
    const page = await openMasked();
    // Pictures that arrive between the shots would change what is seen.
    await page.waitForFunction(() => window.drive!.engine.files.coming === 0);
    const draw = async (): Promise<Shot> => {
      await page.evaluate(() => window.drive!.step(0));
      return shot(page);
    };
    let before = await draw();
    // Each call compares with the shot before it and keeps the new one, until two in a row are
    // alike: left at the full width and right at -1 is an empty range. The last of them is what
    // the restored picture has to match.
    const settled = async (): Promise<number[]> => {
      const last = before;
      before = await draw();
      const { left, right } = difference(last, before);
      return [left, right];
    };
    await expect.poll(settled, { timeout: 30_000 }).toEqual([before.width, -1]);
    await page.evaluate(async () => {
      const drive = window.drive!;
      // Asking a canvas for the kind of context that it already has returns that same one, so this
      // takes away the game's own.
      const context = document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
      const aMoment = () => new Promise((done) => setTimeout(done, 200));
      context.loseContext();
      // The loss is reported by an event that comes later, and a context can't be restored until
      // that has been handled.
      await aMoment();
      // A drawing while the context is gone has to pass without an error too.
      drive.step(0);
      context.restoreContext();
    });
    // Unlike settled(), this leaves the earlier shot in place, so each try is measured against the
    // picture from before the loss.
    const changed = async (): Promise<number[]> => {
      const { left, right } = difference(before, await draw());
      return [left, right];
    };
    // Its pictures are unpacked once more.
    await expect.poll(changed, { timeout: 30_000 }).toEqual([before.width, -1]);
  });
});

/*
 * Drives whole races by hand, step by step, and checks positions, speeds, scores and events
 * against worked numbers. The cases get a scene from newGame or newRace, set the state they need
 * straight on its objects, run some steps and read the result. Helpers strip a race down to the
 * one thing under test: a road with nothing on it, rivals that cannot interfere, a rival at a
 * chosen distance, or a player just revived. The player travels towards negative z, and sixty
 * steps make a second.
 */
import { describe, expect, it } from 'vitest';
import { EGameState, EnumLvModel } from '../shell/enums';
import { newGame, newRace } from '../testing/by-hand';
import type { GameScene } from './game-scene';
import { patterns } from './patterns';
import { processBeHitAIBall } from './rivals';
import type { Place } from './road';

/**
 * Since z falls along the way, the largest value in such a list is the nearest thing ahead.
 */
const places = (things: readonly Place[]) => things.map(({ z }) => z);
/**
 * At y 0.5 the block reaches from the ground to 1, so a ball at height 0.25 has no vertical
 * distance to it and only x and z decide a contact.
 */
const block = (x: number, z: number) => ({ kind: 'block', x, y: 0.5, z, slides: null, rider: null, look: 0 }) as const;

/** Lets the others roll along right behind the player, where they do nothing. */
function keepCompany({ player, aiBalls }: GameScene): void {
  // Hidden balls are skipped by findContacts, and isExceed false means that they no longer count
  // as ahead, so leaving them behind brings no point.
  for (const ball of aiBalls)
    Object.assign(ball, { speed: player.speed, z: player.z + 1, shown: false, isExceed: false });
}

/** An empty road, and no rival to pass. */
function alone() {
  const made = newRace();
  made.scene.road.clear();
  // Marks a million units ahead are never within sight, so layRoad adds nothing to the cleared
  // road.
  Object.assign(made.scene.course, { blockPosZ: -1e6, accPosZ: -1e6, buildPosZ: -1e6, planePosZ: -1e6 });
  keepCompany(made.scene);
  return made;
}

describe('the road', () => {
  it('is laid while the player waits for the start', () => {
    const { game, step } = newGame();
    // A step lays at most one pair of buildings, so the seven pairs need seven steps; the rest
    // show that laying stops. The next pair at -70 would be 73.5 ahead, beyond the sight of 70.
    step(20);
    const { road, gameState, player } = game.gameScene;
    expect(gameState).toBe(EGameState.WAIT);
    expect(player.z).toBe(3.5);
    expect(places(road.planes)).toEqual([-40]);
    expect(Math.max(...places(road.blocks))).toBe(-55);
    expect(places(road.buildings)).toEqual([0, 0, -10, -10, -20, -20, -30, -30, -40, -40, -50, -50, -60, -60]);
    expect(places(road.pads)).toEqual([-7, -27, -47]);
  });

  it('leaves two lanes free in every row, side by side where a wall has a gap', () => {
    const { dice } = newGame().game;
    for (const [type, { lay }] of Object.entries(patterns)) {
      for (let draw = 0; draw < 50; draw++) {
        // Only the ground level counts, because beams and roofs lie higher and a ball rolls below
        // them. A slider is judged where it starts.
        const cubes = lay(dice).filter(({ level }) => level === 0);
        const taken = cubes.flatMap(({ lane, double }) => (double ? [lane, lane + 1] : [lane]));
        const free = [-2, -1, 0, 1, 2].filter((lane) => !taken.includes(lane));
        expect(free.length).toBeGreaterThanOrEqual(2);
        // The pattern keys come back as strings. Comparing the whole list also proves that exactly
        // two lanes are free: a gap drawn at -2 gives -2 and -1.
        if (type === '8') expect(free).toEqual([free[0], free[0]! + 1]);
      }
    }
  });

  it('begins with the others 4 apart, and 2 apart from the second race on', () => {
    const { game } = newGame();
    const { player, aiBalls } = game.gameScene;
    expect([player.z, ...places(aiBalls)]).toEqual([3.5, 1.5, -2.5, -6.5, -10.5]);
    game.gameModule.event('back');
    expect([player.z, ...places(aiBalls)]).toEqual([3.5, 1.5, -0.5, -2.5, -4.5]);
  });

  it('keeps roofs away from the first twelve rows, and the camera ducks below them', () => {
    for (let seed = 1; seed <= 10; seed++) {
      const { scene, step } = newRace({ seed });
      scene.exceedNum = 130;
      for (const ball of scene.aiBalls) ball.speed = 0;
      let rows = new Set<number>();
      while (scene.course.cameraDownPosZ === 100) {
        rows = new Set([...rows, ...places(scene.road.blocks)]);
        // A contact sets gameOver at the end of a step and the next step would turn it into a
        // crash. Clearing it in between lets the unsteered ball run through blocks.
        scene.player.gameOver = false;
        step();
      }
      expect(rows.size).toBeGreaterThanOrEqual(12);
      let lowest = 1.5;
      // Runs until the ball is 14 beyond the roof row, so the whole approach is seen. Within 15 of
      // it the headroom is 0.5, and 1.5 * 0.5 gives 0.75.
      while (scene.player.z > scene.course.cameraDownPosZ - 14) {
        scene.player.gameOver = false;
        step();
        lowest = Math.min(lowest, scene.camera.y);
      }
      expect(lowest).toBeCloseTo(0.75);
    }
  });
});

describe('the player', () => {
  // Each row gives the drag in pixels, the steps its frame took, the steps to run and the expected
  // x. With 200 pixels over two steps each takes 100, which is below the leap and worth one lane.
  it.each([
    ['199 px', 199, 1, 1, 1.99],
    ['200 px in one step, which is a leap', 200, 1, 1, 0],
    ['200 px of a frame that took two steps', 200, 2, 1, 1],
    ['and its second step', 200, 2, 2, 2],
    ['as far as the edge', 190, 1, 1, 1.9],
  ])('goes along with a drag of %s', (_, way, steps, run, x) => {
    const { scene, step } = alone();
    scene.finger.press(300);
    scene.finger.move(300 + way, steps);
    step(run);
    expect(scene.player.x).toBeCloseTo(x);
  });

  it('hears the finger again after a leap, and not what it did before the start', () => {
    const { scene, step } = alone();
    scene.finger.press(100);
    scene.finger.move(500);
    // The 400 pixels count as a leap and are dropped, so the next way is measured from 500: 50
    // back, or half a lane.
    step();
    scene.finger.move(450);
    step();
    expect(scene.player.x).toBeCloseTo(-0.5);
    scene.gameState = EGameState.WAIT;
    scene.finger.move(600);
    // Outside the running game each step calls the finger's rest. Without that, the 150 pixels
    // would move the ball by 1.5 once the game goes on.
    step();
    scene.gameState = EGameState.GAME;
    step();
    expect(scene.player.x).toBeCloseTo(-0.5);
  });

  it('gains 10.8 from a pad, once, wherever and however fast it crosses', () => {
    // The faster runs start at 31 because 31 + 10.8 stays just below the top speed of 42, which
    // would otherwise cut the gain.
    for (const [speed, start, x] of [
      [15, -0.1, 0],
      [15, -0.2, 0.4],
      [31, -0.3, 0],
      [31, -0.6, -0.45],
    ] as const) {
      const { scene, step } = alone();
      Object.assign(scene.player, { speed, x, z: start });
      scene.road.pads.push({ kind: 'Accelerate', x: 0, y: 0, z: -3 });
      const gains: number[] = [];
      for (let i = 0; i < 30; i++) {
        const before = scene.player.speed;
        step();
        if (scene.player.speed > before) gains.push(scene.player.speed - before);
      }
      expect(gains).toHaveLength(1);
      // The loose precision allows for the wear of 0.054 that comes off in the same step before
      // the pad is felt.
      expect(gains[0]).toBeCloseTo(10.8, 0);
    }
  });

  it('loses the speed of the pads in 8.3 s, and its view opens above 33', () => {
    const { scene, step } = alone();
    scene.player.speed = 42;
    const views: number[] = [];
    let steps = 0;
    while (scene.player.speed > 15) {
      step();
      views.push(scene.camera.fieldOfView);
      steps += 1;
    }
    // 27 units of speed at 3.24 a second take 8.33 s, or 500 steps.
    expect(steps / 60).toBeCloseTo(8.3, 1);
    expect(views.slice(0, 16)).toEqual([...Array.from({ length: 15 }, (__, i) => 62 + 2 * i), 90]);
    // The view closes by 0.36 as long as it is above 60, so 84 steps from 90 end a little below
    // it.
    expect(views.at(-1)).toBeCloseTo(59.76);
  });

  // The block's half width of 0.5 and the radius of 0.25 meet at 0.75, so the two rows lie just
  // inside and just outside.
  it.each([
    [0.74, true],
    [0.76, false],
  ])('%s beside a block crashes: %s', (x, crashes) => {
    const { scene, game, step } = alone();
    let deaths = 0;
    game.gameModule.on('dead', game, () => deaths++);
    Object.assign(scene.player, { x, z: -8 });
    scene.road.blocks.push(block(0, -10));
    step(30);
    expect([deaths, scene.gameState]).toEqual(crashes ? [1, EGameState.GAME_OVER] : [0, EGameState.GAME]);
  });
});

describe('a computer ball', () => {
  // A negative z puts the rival ahead of the player. It is still hidden and counted as passed, as
  // keepCompany left it, so a case that needs more must set it.
  const withRival = (z: number) => {
    const made = alone();
    const ball = made.scene.aiBalls[0]!;
    ball.speed = 15;
    ball.z = made.scene.player.z + z;
    return { ...made, ball, away: () => ball.z - made.scene.player.z };
  };

  it('reappears behind when it is too far ahead, for no point', () => {
    const { ball, scene, step, away } = withRival(-61);
    // Starting from 5 shows a change in either direction, whereas a score of 0 could not fall.
    scene.exceedNum = 5;
    step();
    expect(away()).toBeGreaterThanOrEqual(7);
    expect(away()).toBeLessThanOrEqual(10);
    expect([scene.exceedNum, ball.isExceed]).toEqual([5, false]);
  });

  it('reappears ahead when it has fallen back', () => {
    const { ball, scene, step, away } = withRival(10.5);
    ball.isExceed = false;
    step();
    expect(away()).toBeGreaterThanOrEqual(-60);
    expect(away()).toBeLessThanOrEqual(-57);
    expect([scene.exceedNum, scene.road.splats.length]).toEqual([0, 0]);
  });

  it('is a point and a whoosh when it is passed, and takes the point when it passes', () => {
    const { ball, scene, step, engine } = withRival(-1);
    const whooshes = () => engine.sound.played.filter(({ name }) => name === 'pass').length;
    scene.player.speed = 42;
    // At 42 against 15 the player gains 0.45 a step, so five steps are enough to make up the
    // distance of 1.
    step(5);
    expect([scene.exceedNum, whooshes()]).toEqual([1, 1]);
    ball.speed = 42;
    scene.player.speed = 15;
    step(10);
    expect([scene.exceedNum, whooshes()]).toEqual([0, 1]);
  });

  it('never wears the ball of the player', () => {
    const { game } = newGame();
    const { gameScene, storageData } = game;
    const [rival, ...others] = gameScene.aiBalls;
    for (let skin = 0; skin < 37; skin++) {
      // The rival wears the skin before the player changes to it, so each change begins with a
      // clash that must be resolved.
      rival!.skinIndex = skin;
      storageData.skinIndex = skin + 1;
      for (const other of others) gameScene.rivals.disguise(other);
      expect(gameScene.player.skinIndex).toBe(skin);
      expect(gameScene.aiBalls.map(({ skinIndex }) => skinIndex)).not.toContain(skin);
    }
  });

  it('leaves a splat in its own colour, worth a point as the camera passes it', () => {
    const { ball, scene, step, engine } = withRival(-20);
    // Texture 30 is the first in the wardrobe's order, 0 the 19th.
    ball.skinIndex = 30;
    // It has to be shown, since a hidden ball would pass through the block.
    Object.assign(ball, { shown: true, x: 0 });
    // It looks 5 ahead and has no time left.
    scene.road.blocks.push(block(0, ball.z - 0.8));
    step(3);
    const [splat] = scene.road.splats;
    expect(splat?.colour).toMatchObject({ r: 0x5a / 255, g: 0x05 / 255, b: 0x16 / 255 });
    expect(engine.sound.played.map(({ name }) => name)).toContain('dead');
    // The player rolls on the same lane. If the block stayed, the player would crash, the camera
    // would stop short of the splat and the loop below would not end.
    scene.road.blocks = [];
    while (scene.road.splats.length > 0) step();
    expect(scene.camera.z).toBeLessThan(splat!.z);
    expect(scene.exceedNum).toBe(1);
  });

  it.each([
    ['keeps a free lane', 1, [0, 2], 1],
    ['takes the leftmost free lane', 1, [1, -2], -1],
    ['counts as left of a lane that it misses by a hair', -1.0000000000000002, [], -2],
    ['ignores blocks between lanes', 0, [0.051], 0],
    ['gives up in the middle', 2, [-2, -1, 0, 1, 2], 0],
  ])('%s', (_, x, blocked, lane) => {
    expect(processBeHitAIBall(x, blocked)).toBe(lane);
  });
});

describe('diamond mode', () => {
  it('changes the crates that were laid while the player waited', () => {
    const { game, step } = newGame();
    step(5);
    const looks = () => new Set(game.gameScene.road.blocks.map(({ look }) => look));
    expect(looks()).toEqual(new Set([0]));
    game.gameModule.lvModel = EnumLvModel.Diamond;
    game.gameModule.event('start');
    expect(looks()).toEqual(new Set([1]));
  });

  // Makes the same choice as layRoad for one score after another in a single race, and returns for
  // each the diamonds added and the length of road used.
  const lay = (scores: readonly number[]) => {
    const { scene, step } = newRace({ mode: EnumLvModel.Diamond });
    const { course, road } = scene;
    return scores.map((score) => {
      const [before, from] = [road.diamonds.length, course.blockPosZ];
      scene.exceedNum = score;
      scene.diamondControl.isDiamonds(score)
        ? scene.diamondControl.update()
        : scene.diamondControl.singleDiamonds(score);
      step(0);
      return [road.diamonds.length - before, from - course.blockPosZ];
    });
  };

  it('lays a field at each award score and a single diamond at each other fifth', () => {
    const [none, single, field, back] = lay([3, 5, 10, 5]);
    expect([none, single, back]).toEqual([
      [0, 0],
      [1, 10],
      [0, 0],
    ]);
    // Four repeats of 12 diamonds make 48; the one formation with 22 makes 88.
    expect([48, 88]).toContain(field![0]);
    // Four times six rows of 3 are 72, and the gaps of 10 before and behind make 92.
    expect(field![1]).toBe(92);
  });

  it('misses no field when two points come at once', () => {
    expect(lay([9, 11])[1]![1]).toBe(92);
  });
});

describe('a revive', () => {
  const revived = () => {
    const made = newRace({ seed: 4 });
    const { scene, game, step } = made;
    scene.player.speed = 42;
    while (scene.gameState === EGameState.GAME) step();
    const splats = scene.road.splats.length;
    game.gameModule.event('revive');
    return { ...made, splats };
  };
  // With no things at all the distance is infinite, so an empty road passes these checks too.
  const nearest = (scene: GameScene, things: readonly Place[]) => scene.player.z - Math.max(...places(things));

  it('clears the road and lets the ball run on at 42 after 3 s', () => {
    const { scene, step } = revived();
    expect(nearest(scene, scene.road.blocks)).toBeGreaterThan(60);
    expect(nearest(scene, scene.road.pads)).toBeGreaterThan(30);
    // 3000 ms are 180 steps, so one step before the end the ball must still be waiting.
    step(179);
    expect(scene.gameState).toBe(EGameState.GAME_OVER);
    step();
    expect(scene.gameState).toBe(EGameState.GAME);
    expect([scene.player.x, scene.player.shown]).toEqual([0, true]);
    expect(scene.player.speed).toBeGreaterThan(41.9);
  });

  it('is forgotten when the player goes home', () => {
    const { scene, game, step } = revived();
    game.gameModule.event('back');
    // Longer than the 180 steps of the countdown, so a timer that survived the reset would have
    // started the game.
    step(200);
    expect([scene.gameState, scene.player.z]).toEqual([EGameState.WAIT, 3.5]);
  });

  it("makes a point of the player's own splat", () => {
    const { scene, step } = revived();
    // The crash adds the player's splat last, so this keeps that one alone.
    scene.road.splats = scene.road.splats.slice(-1);
    step(180);
    // Must follow the countdown, because only then does the player have the speed that the others
    // copy.
    keepCompany(scene);
    const before = scene.exceedNum;
    // The camera is 4 behind the ball and moves about 0.7 a step, so ten steps take it past the
    // splat.
    step(10);
    expect(scene.exceedNum - before).toBe(1);
  });
});

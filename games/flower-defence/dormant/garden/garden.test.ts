/*
 * Plays the garden on a stepped game whose time the tests move by hand. The helper builds a save,
 * starts the game on it, makes the rooms and enters the garden, so the effects of the entry are
 * already there when a test begins. Tests then press, wait or send events, and compare states,
 * drops and records. Where it matters what was saved, a second game starts from a copy of the
 * storage.
 */
import { describe, expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { PlantsCardConfig } from '../../tables/records';
import { SteppedGame, saved } from '../../testing/stepped-game';
import { Rooms } from '../rooms';
import type { GardenBlock } from './garden-block';
import { EnumGardenDropEventType } from './garden-mgr';
import { EnumPlantGardenState as Mood } from './garden-plant';
import { EPotDropType } from './pot-drop';

/**
 * Sleep and absence in the saves are reckoned from this moment, so it has to agree with the time
 * at which the stepped game starts.
 */
const NOW = Date.UTC(2026, 0, 5, 4);
const MINUTE = 60_000;

/** A garden with plants on its first plots, and the player in it. */
function garden({ plants = [1], data = {}, player = {}, block = {}, storage }: Given = {}) {
  // At guide 14 the ground takes presses, at 13 it doesn't yet. A test can overrule it through
  // player.
  const stored = saved({ level: 5, player: { guide: 14, ...player } });
  // The plot with the number of a plant points at that plant's item, and the plots after them are
  // empty. The block given by a test changes only the first plot; data comes last and can replace
  // whole lists.
  const gardenData = {
    itemList: plants.map((configid, index) => ({ index, configid, usedid: 1 })),
    blockList: Array.from({ length: 6 }, (_, index) => ({
      index,
      itemindex: index < plants.length ? index : null,
      ...(index === 0 && block),
    })),
    ...data,
  };
  const GAMEDATA = JSON.stringify({ ...JSON.parse(stored.GAMEDATA!), gardenData });
  // A storage that is handed in wins, and then the save built above isn't used.
  const stepped = new SteppedGame({ storage: storage ?? new MemoryStorage({ GAMEDATA }) });
  const rooms = new Rooms(stepped.game);
  rooms.visit.enter();
  const [first] = rooms.land.BlockList as [GardenBlock];
  // A function, so that each call reads the drops that lie there at that moment.
  const kinds = () => rooms.drops.items.map(({ ConfData }) => ConfData.type);
  /** Presses in the middle of a place, moves, and lets go. */
  const drag = (place: { x: number; y: number; width: number; height: number }, x: number, y = 0): void => {
    // Halfway across and 4 px above the lower edge. The x and y of drag are a shift from there,
    // not a target.
    const from = { x: place.x + place.width / 2, y: place.y + place.height - 4 };
    rooms.land.press(from);
    rooms.land.move({ x: from.x + x, y: from.y + y });
    // False: the finger isn't over the storehouse, so nothing dragged this way is stored.
    rooms.land.drop(false);
  };
  return { ...stepped, stepped, rooms, first, kinds, drag };
}

/**
 * A storage makes the other settings idle, apart from plants and the rest being read for the
 * unused save.
 */
interface Given {
  readonly plants?: readonly number[];
  readonly data?: object;
  readonly player?: object;
  readonly block?: object;
  readonly storage?: MemoryStorage;
}

describe('a plant', () => {
  it('sings when it is happy, throws loot for a minute, and sleeps for five', () => {
    const { first, kinds, rooms, stepped } = garden({ block: { happyvalue: 95 } });
    const { Time1 } = rooms.game.config.GetDataList(PlantsCardConfig)[0]!;
    let bursts = 0;
    // Wrapped to count the bursts. The real method is still called, with the block as its this, so
    // loot falls as usual.
    const { dropOneItem } = first;
    first.dropOneItem = () => {
      bursts += 1;
      dropOneItem.call(first);
    };
    first.click();
    // One tap adds 10 to 15, so 95 ends between 105 and 110.
    expect([first.PlantState, first.happiness[1] >= 105]).toEqual([Mood.Happy, true]);
    stepped.wait(400);
    // A second tap while the plant is still happy adds nothing: the value stays within what one
    // tap can give.
    first.click();
    expect([bursts, first.data.happyvalue >= 105 && first.data.happyvalue <= 110]).toEqual([0, true]);
    // Half a second after the first tap the happiness is used up, and the first burst comes with
    // the excitement.
    stepped.wait(100);
    expect([bursts, first.PlantState, first.data.happyvalue]).toEqual([1, Mood.Exciting, 0]);
    stepped.wait(500);
    expect(kinds()).toEqual([expect.stringMatching(/goldInGarden|diamondInGarden/), 'ExpInGarden']);
    // Half a second of the interval is already over, so this ends just Time1 seconds after the
    // first burst, when the second is due.
    stepped.wait(1000 * Time1 - 500);
    expect(bursts).toBe(2);
    // With the waits before, this makes exactly one minute since the excitement began.
    stepped.wait(60_000 - 1000 * Time1);
    expect(first.PlantState).toBe(Mood.Sleep);
    const all = bursts;
    first.click();
    // Stops one second before the five minutes are over: the tap neither woke the plant nor
    // brought loot.
    stepped.wait(5 * MINUTE - 1000);
    expect([first.PlantState, bursts]).toEqual([Mood.Sleep, all]);
    stepped.wait(2000);
    expect(first.PlantState).not.toBe(Mood.Sleep);
  });

  it('sleeps on its plot, which can be moved, and neither wakes nor leaves it', () => {
    // One of two minutes of sleep has passed at the start, which is the share of 50 below.
    const asleep = { sleepstart: NOW - MINUTE, sleepend: NOW + MINUTE };
    const { drag, first, rooms, stepped } = garden({ block: asleep });
    const { x } = first;
    // Pulls at the plant, far enough to be a drag, and it stays asleep on its plot.
    drag(first.touchplant, 0, -300);
    expect([first.PlantState, first.sleep.share]).toEqual([Mood.Sleep, 50]);
    // Pulls at the plot itself, which moves by just the shift and leaves nothing in the hand.
    drag(first.touchview, 60);
    expect([first.x - x, rooms.land.carried]).toEqual([60, null]);
    stepped.wait(MINUTE + 1000);
    expect(first.PlantState).toBe(Mood.Normal);
  });

  it('speaks every ten seconds, unless it has something better to do', () => {
    const { first, rooms, stepped } = garden();
    // Just past the first turn of the timer that lets one plant speak.
    stepped.wait(10_100);
    expect(rooms.garden.plantSayList1).toContain(first.saying);
    stepped.wait(3000);
    expect(first.saying).toBe(null);
    // The sun excites the plant. The timer's next turn, at 20 seconds, falls into the wait below
    // and finds nobody free to speak.
    rooms.sunshine.grant();
    stepped.wait(10_000);
    expect(first.saying).toBe(null);
  });
});

describe('the ground', () => {
  it('takes 10 px for a tap and 11 px for a drag', () => {
    const { drag, first } = garden({ plants: [1, 2] });
    const { x } = first;
    // Exactly the limit, which still is a tap: the plot stays, and its plant is glad.
    drag(first.touchview, 10);
    expect([first.x, first.PlantState]).toEqual([x, Mood.Happy]);
    // One pixel more moves the plot, and its record takes the new place, too.
    drag(first.touchview, 11);
    expect([first.x, first.data.posx]).toEqual([x + 11, x + 11]);
  });

  // 2000 px leads far off the ground on either side. The plot stops at 0, or at the ground's size
  // less its own, which is 504 and 480 here.
  it.each([
    ['right and below', 2000, 2000, 504, 480],
    ['left and above', -2000, -2000, 0, 0],
  ])('keeps a plot that is let go beyond it, %s, also after a reload', (_, x, y, ...place) => {
    const { drag, first, stepped } = garden();
    drag(first.touchview, x, y);
    expect([first.x, first.y]).toEqual(place);
    // The copy holds only what has reached the storage, so a step comes first.
    stepped.step();
    const again = garden({ storage: stepped.engine.storage.copy() });
    expect([again.first.x, again.first.y]).toEqual(place);
  });

  it('can’t be touched during lessons, below a window or behind the shelf, and gives back what was held', () => {
    const { first, rooms, stepped } = garden();
    const { land, game } = rooms;
    const { x, y } = first;
    const middle = { x: x + 100, y: y + 150 };
    expect(land.press(middle)).toBe(true);
    // The carried corner is its home plus the way of the finger: x + 400 - (x + 100) is 300,
    // wherever the plot stood.
    land.move({ x: 400, y: 100 });
    expect([first.carried, land.carried?.x]).toEqual(['plot', 400 - 100]);
    // The hand is emptied by the land's check in the next step, not by the window itself.
    game.windows = { ...game.windows, isCovered: true };
    stepped.step();
    expect([first.carried, land.carried, land.press(middle)]).toEqual([null, null, false]);
    // The pick is gone, so this release neither moves the plot nor counts as a tap; a tap would
    // have made the plant happy.
    land.drop(false);
    expect([first.x, first.y, first.PlantState]).toEqual([x, y, Mood.Normal]);
    game.windows = { ...game.windows, isCovered: false };
    rooms.isShelfOpen = true;
    expect(land.press(middle)).toBe(false);
    rooms.isShelfOpen = false;
    // One below the number with which the garden began, and the ground is closed again.
    game.gameMgr.data.playerData.guide = 13;
    expect(land.press(middle)).toBe(false);
  });

  it('has one jar, which the first visit adds, and which opens the bank', () => {
    const { drag, rooms, stepped } = garden();
    // The plant has index 0, so the jar gets 1, the length of the list before it was added.
    const jar = { index: 1, configid: 9_999_999, usedid: 1 };
    expect(rooms.game.gameMgr.data.gardenData.itemList).toMatchObject([{ configid: 1 }, jar]);
    // This picture means some gems, but fewer than the most the jar can hold.
    expect(rooms.land.jars[0]!.icon).toBe('pingzi2');
    // No shift at all, so the press is a tap and opens the window.
    drag(rooms.land.jars[0]!.touchview, 0);
    expect(stepped.opened.at(-1)).toBe('WinGardenBank');
    stepped.step();
    const again = garden({ storage: stepped.engine.storage.copy() });
    // The plant and the same jar: the second start finds the saved one and adds none.
    expect(again.rooms.game.gameMgr.data.gardenData.itemList).toHaveLength(2);
  });

  it('shows what others put there, and sends decorations to the storehouse', () => {
    const { rooms } = garden({ plants: [] });
    const { game, land } = rooms;
    const { events, gameMgr } = game;
    const flown: string[] = [];
    land.stored.on(flown, (icon) => flown.push(icon));
    const block = { ...rooms.garden.getBlockByIndex(3)!, itemindex: 0 };
    // Without plants the jar took index 0. Its entry is swapped for a plant's, so that the
    // itemindex 0 of the block leads to configid 7.
    gameMgr.data.gardenData.itemList.splice(0, 1, { index: 0, configid: 7, usedid: 1, posx: null, posy: null });
    events.event('GARDEN_PUTDOWN_PLANT', block);
    // The very record that came with the event, as the land keeps it and makes no copy.
    expect(rooms.garden.getBlockByPlantID(7)).toBe(block);
    const decoration = { index: 1, configid: 10_001, usedid: 1, posx: null, posy: null };
    events.event('GARDEN_PUTDOWN_DECORAT', decoration);
    expect(land.decorations.map(({ icon }) => icon)).toEqual(['Dress1']);
    events.event('GARDEN_RETURN_DECORAT', decoration);
    expect(land.decorations).toEqual([]);
    const drops = [
      { type: EPotDropType.GardenSeed, cnt: 1, id: 10_002 },
      { type: EPotDropType.GardenDecorate, cnt: 1, id: 20_001 },
      { type: EPotDropType.Gold, cnt: 1 },
    ];
    // The array is spread over the handler's two parameters, the record and the drops.
    events.event('GARDEN_BLOCKDROP', [block, drops]);
    // Only the drop that is a decoration in the sheet as well flies; the coins have no id and are
    // passed over.
    expect(flown).toEqual(['Dress2']);
  });
});

describe('a visit', () => {
  // Sets the last leaving back from the start. It replaces any data in given.
  const away = (ms: number, given: Given = {}) => garden({ ...given, data: { lastLeaveGardenTime: NOW - ms } });

  // 120 minutes bring 15 drops and not 20, because the shortest absence is taken off first and
  // leaves less than two hours.
  it.each([
    [5, 0, 0, Mood.Normal],
    [20, 10, 1, Mood.Normal],
    [120, 15, 1, Mood.Exciting],
    [600, 30, 1, Mood.Exciting],
  ])('after %i minutes finds %i coin drops', (minutes, coins, experience, mood) => {
    const { first, rooms } = away(minutes * MINUTE);
    // The visit scatters its coins first, then the experience. An excited plant may add loot after
    // them, so only the front of the list is looked at.
    const scattered = rooms.drops.items.slice(0, coins + experience).map(({ ConfData }) => ConfData.type);
    expect(scattered.filter((type) => type === 'goldInGarden')).toHaveLength(coins);
    expect(scattered.filter((type) => type === 'ExpInGarden')).toHaveLength(experience);
    expect(first.PlantState).toBe(mood);
  });

  it('has paid all coins when the page closes before they have arrived, and none twice', () => {
    const { rooms, stepped } = away(20 * MINUTE);
    const { player } = rooms.game;
    // Read after the entry: the coins on the ground are owed by now but not yet in this count.
    const before = player.Coin;
    const worth = rooms.drops.items.reduce(
      (sum, { ConfData: { type, count } }) => sum + (type === 'goldInGarden' ? count : 0),
      0,
    );
    stepped.step();
    // A game started from the storage after a single step already has the whole sum, though no
    // drop has arrived.
    expect(new SteppedGame({ storage: stepped.engine.storage.copy() }).game.player.Coin).toBeCloseTo(before + worth);
    stepped.wait(1000);
    // Twice on the same drop, as with a double tap; the sum below shows that it is paid once.
    rooms.drops.items[0]!.Move();
    rooms.drops.items[0]!.Move();
    stepped.wait(2000);
    expect([player.Coin, rooms.drops.items.length]).toEqual([expect.closeTo(before + worth), 0]);
  });

  it('offers the sun twice a day, three minutes apart', () => {
    const { rooms, stepped } = garden();
    const offered = (ms: number): boolean => {
      stepped.engine.clock.pass(ms);
      // Emptied each time, so that only windows opened by this check count.
      stepped.opened.length = 0;
      rooms.visit._checkSunshine();
      return stepped.opened.includes('WinGardenSunshine');
    };
    // The second check is a millisecond early and starts the wait anew, so the third needs three
    // full minutes. The fourth is late enough, but two offers are used up; a day later the count
    // begins again.
    const waits = [0, 3 * MINUTE - 1, 3 * MINUTE, 3 * MINUTE, 24 * 60 * MINUTE];
    expect(waits.map(offered)).toEqual([true, false, true, false, true]);
  });

  it('keeps the battle still, whatever lets it go on', () => {
    const { rooms, stepped } = garden();
    const { game } = rooms;
    // The battle gets a reason to go on, and the pause still holds while the visit is among those
    // that stop it.
    game.enemies.announced();
    stepped.step();
    expect([game.gameMgr.IsPause, game.policy.isMain()]).toEqual([true, false]);
    rooms.visit.leave();
    expect(game.policy.isMain()).toBe(true);
  });
});

it('lets the sun shine for two minutes from the last time on, also while the player is away', () => {
  // The plant would sleep for five minutes, but the sun wakes it at once.
  const { first, rooms, stepped } = garden({ block: { sleepstart: NOW, sleepend: NOW + 5 * MINUTE } });
  rooms.sunshine.grant();
  expect(first.PlantState).toBe(Mood.Exciting);
  rooms.visit.leave();
  stepped.wait(MINUTE);
  // A minute after the first time. The two minutes count from here, so the sun sets three minutes
  // after the first grant.
  rooms.sunshine.grant();
  stepped.wait(2 * MINUTE - 100);
  expect([rooms.garden.isSunShine, first.PlantState]).toEqual([true, Mood.Exciting]);
  // A tenth of a second past the end. The saved sleep would last two minutes longer, yet the plant
  // is awake.
  stepped.wait(200);
  expect([rooms.garden.isSunShine, first.PlantState]).toEqual([false, Mood.Normal]);
});

describe('the garden manager', () => {
  it('draws from the sheet of drops, zombies only when enough have fallen', () => {
    const { rooms } = garden();
    const { config, prices } = rooms.game;
    // No dice are thrown, so LeastDrop alone makes it two drops, and as only Weight4 counts, both
    // are coins. Chance has no say in it.
    const row = {
      UnlockLevel: 0,
      DiceTime: 0,
      Probability: 0,
      LeastDrop: 2,
      Weight1: 0,
      Weight2: 0,
      Weight3: 0,
      Weight4: 1,
    };
    // The sheet is replaced for this game. Rain needs level 6, and the save stands at 5.
    config.AllConfig['GardenDrop_Sheet1.json'] = [
      { ...row, ID: EnumGardenDropEventType.KillZombie, KillCount: 3 },
      { ...row, ID: EnumGardenDropEventType.Rain, UnlockLevel: 6 },
    ];
    const kill = () => rooms.garden.GetDropByType(EnumGardenDropEventType.KillZombie);
    expect([kill().length, kill().length]).toEqual([0, 0]);
    expect(kill()).toEqual(Array(2).fill({ type: EPotDropType.Gold, cnt: prices.GetMaxADPlantPrice() / 7 }));
    // The third kill has set the count back, so the fourth is again one of three and brings
    // nothing.
    expect([kill(), rooms.garden.GetDropByType(EnumGardenDropEventType.Rain)]).toEqual([[], []]);
  });

  it('adds up what the levels give, and says so', () => {
    const { garden: manager } = garden().rooms;
    // The rows of levels 1 to 3 together, in one list.
    const buffs = manager.getGardenLevelBuffByLevel(3);
    expect(buffs.map((buff) => manager.getBuffText(buff))).toEqual(['攻击力+5%', '金币收益+5%', '攻击速度+2%']);
    // 0.1234 becomes 123.4, is rounded to 123 and shown as 12.3%.
    expect(manager.getBuffText({ key: 1, value: 0.1234 })).toBe('攻击力+12.3%');
  });
});

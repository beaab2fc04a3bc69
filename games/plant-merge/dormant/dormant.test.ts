import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { SetClock } from '#engine/seams/wall-clock';
import { SilentSound } from '#engine/sound/silent-sound';
import { Timers } from '#engine/time/timers';
import { plantMergeTables } from '#tools/tables/plant-merge/tables';
import { IceBuff } from '../rules/battle/buffs';
import { battle } from '../testing/battle';
import { SteppedGame } from '../testing/stepped-game';
import { AudioInfo } from './audio-info';
import { AudioManager } from './audio-manager';
import { AccociatedArray, HandyArray } from './collections';
import { filtered, matrices } from './colours';
import { coreTools } from './core-tools';
import { DateUtil } from './dates';
import { digestMD5 } from './digest';
import { joinBattleEvents } from './events';
import { createChildBullet } from './fragments';
import { SeekingPlayer } from './frame-player';
import { Friends } from './friends';
import { type Host, HostPlatform } from './host-platform';
import { AwardView } from './idle-gold';
import { ImgAni } from './img-ani';
import { loginTo } from './login';
import { joinOperators } from './operators';
import { NamedObjectPool, ObjectPool } from './pools';
import { ResConfig } from './res-config';
import { logLines, Settings } from './settings';

/**
 * Takes the place of a log where a part wants one, and drops what it is told.
 */
const quiet = { note() {}, error() {} };

it('knows where files lie', () => {
  const { getMainUrl, getSkeletonUrl, getSound } = ResConfig;
  expect([getMainUrl('vupra_icon_8'), getSound('bgm'), getSkeletonUrl('shamojiangshi')]).toEqual([
    'main/vupra_icon_8.png',
    'sound/bgm.mp3',
    'subpackages/package1/bones/shamojiangshi.sk',
  ]);
});

it('shows numbered pictures, all but the last', () => {
  const timers = new Timers(quiet);
  // Six pictures at 100 ms each: numbers 0 to 4 are seen, and the fifth step already leaves no
  // picture.
  const ani = new ImgAni(timers, 'hecheng/car2Shinning02_', 6, 100);
  const seen = [ani.skin];
  for (let i = 0; i < 6; i++) {
    timers.step(100);
    seen.push(ani.skin);
  }
  const name = (index: number) => `hecheng/car2Shinning02_${index}.png`;
  expect(seen).toEqual([name(0), name(1), name(2), name(3), name(4), undefined, undefined]);
});

it('goes to any picture of an effect, at any pace, and tells the end of each pass', () => {
  // Ten pictures a second means 100 ms for each, so a single update of 100 shows the one at index
  // 2.
  const player = new SeekingPlayer({ frame: 10, skins: ['a', 'b', 'c', 'd'] });
  const ends: string[] = [];
  player.onceCallBack = () => ends.push('pass');
  player.completeCallBack = () => ends.push('all');
  player.gotoPlay(2, 2);
  player.updateLogic(100);
  expect(player.picture).toBe('c');
  // The rate is capped at 60, which makes a picture last about 16.7 ms. Each step of 17 ms
  // therefore moves on by one.
  player.frameRate = 75;
  // A sixtieth of a second for each step: one ends the pass, three show pictures, one ends the next pass.
  for (let step = 0; step < 5; step++) player.updateLogic(17);
  // On the last pass "all" comes before "pass": the base class completes inside super.updateLogic,
  // and onceCallBack runs only after that returns.
  expect(ends).toEqual(['pass', 'all', 'pass']);
  // A rate of 0 is raised to 1, so a picture lasts a full second: 990 ms fall short and ten more
  // reach it. A loop count of 0 plays one pass.
  player.frameRate = 0;
  player.play(0);
  player.updateLogic(990);
  expect(player.picture).toBe('c');
  player.updateLogic(10);
  expect(player.picture).toBe('a');
});

it('counts days and hours, and writes texts in lines', () => {
  // Half an hour before a new year, so that day, month and year all turn over together. Months
  // count from 0, so 11 is December.
  const now = new Date(2026, 11, 31, 23, 30).getTime();
  const dates = new DateUtil(new SetClock(now));
  expect([15, 0, 75].map((seconds) => dates.formatSecondsTime1(seconds))).toEqual(['00:15', '00:00', '01:15']);
  // Midnight is 30 minutes off. The hour 23 has already begun, so the next one is tomorrow's, 23.5
  // hours away.
  expect([dates.toNextHoursTime(0), dates.toNextHoursTime(23)]).toEqual([30 * 60_000, 23.5 * 3_600_000]);
  // This one takes seconds, while dateTotimeStamp in the next line gives milliseconds.
  expect(dates.timestampToTime(now / 1000)).toBe('2026-12-31 23:30:0');
  expect(dates.dateTotimeStamp('2026-12-31 23:30:00')).toBe(now);
  expect(dates.makeTime(now)).not.toBe(dates.makeTime(now + 1_800_000));
  // Neighbouring strings are joined into one line. The number gets a line of its own and so parts
  // "ab" from "c".
  expect(logLines(['a', 'b', 5, 'c'])).toEqual(['[Log]> ab', '[Log]> 5', '[Log]> c']);
});

it('mixes colours and digests texts', () => {
  // Black comes out as 50, so the matrix must add a constant: factors alone would leave 0.
  expect(filtered(matrices.flash, [0, 0, 0, 255])).toEqual([50, 50, 50, 255]);
  expect(filtered(matrices.gray, [255, 0, 0, 255])[0]).toBeCloseTo(91.8);
  // A hundred letters take 109 bytes with the least padding, hence two blocks. No other text here
  // carries the state from one block into the next.
  expect(['', 'abc', 'x'.repeat(100)].map(digestMD5)).toEqual([
    'd41d8cd98f00b204e9800998ecf8427e',
    '900150983cd24fb0d6963f7d28e17f72',
    'aed563ecafb4bcc5654c597a421547b2',
  ]);
});

it('keeps places, grows rows, and uses things again', () => {
  const places = new AccociatedArray<number>();
  expect(['a', 'b', 'c'].map((id, index) => places.set(id, index))).toEqual([0, 1, 2]);
  places.remove('b');
  // Removing "b" frees place 1 without moving "c", and "d" takes that place. Setting "a" again
  // overwrites place 0.
  expect([places.add('d', 7), places.set('a', 9), places.arrar]).toEqual([1, 0, [9, 7, 2]]);

  // The row may grow: the eleventh push doubles its capacity from 10 to 20. Offset 0 from the
  // right is the newest item, and dequeue takes the oldest.
  const row = new HandyArray<number>(10, true);
  for (let i = 0; i < 11; i++) row.push(i);
  expect([row.capacity, row.get_at(0), row.atOffsetR(0), row.dequeue()]).toEqual([20, 0, 10, 0]);
  // Ten items are left after the dequeue, so 9 is the last valid index.
  expect(() => row.get_at(10)).toThrow('IndexOutOfRangeException');
  // Without leave to grow, a full row refuses the item and returns false.
  expect(new HandyArray<number>(0).push(1)).toBe(false);

  class Thing {
    uses = 0;
    onPickUp(): void {
      this.uses += 1;
    }
  }
  const pool = new ObjectPool();
  const thing = pool.pickUp(Thing);
  pool.putDown(thing);
  // The array is filled from left to right: the second pickUp happens before uses is read, which
  // makes it 2.
  expect([pool.pickUp(Thing) === thing, thing.uses]).toEqual([true, 2]);
  const named = new NamedObjectPool();
  named.putDown(named.pickUp('plays', Thing)!);
  // A name that has nothing stored and comes without a class gives undefined.
  expect([named.getCount('plays'), named.pickUp('others')]).toEqual([1, undefined]);
});

it('keeps switches until they are saved, and survives nonsense', () => {
  // The stored text is broken JSON. Reading it in init must neither throw nor wipe the switch that
  // was set before.
  const storage = new MemoryStorage({ setting: '{"half' });
  const settings = new Settings(storage, quiet);
  settings.setSetting('music_mute', true);
  settings.init();
  expect(settings.getSetting('music_mute')).toBe(true);
  settings.saveSetting();
  // A second object on the same storage sees only what saveSetting has written.
  const next = new Settings(storage, quiet);
  next.init();
  expect(next.getSetting('music_mute')).toBe(true);
});

it('turns music and effects by themselves', () => {
  const sound = new SilentSound();
  const settings = new Settings(new MemoryStorage(), quiet);
  const audio = new AudioManager(sound, quiet, settings);
  audio.init();
  // Three requests in a row with no time between them: two get ids, the third is turned down.
  expect([sound.track, ...[1, 2, 3].map(() => audio.playSound('hit'))]).toEqual(['bgm', 1, 2, undefined]);
  audio.muteSound = true;
  expect([sound.effectsOn, sound.musicOn]).toEqual([false, true]);
  audio.muteMusic = true;
  audio.muteSound = false;
  expect([sound.effectsOn, sound.musicOn]).toEqual([true, false]);
  expect(['sound_mute', 'music_mute'].map((key) => settings.getSetting(key))).toEqual([false, true]);
  // Muting everything silences both kinds and is also written to the setting of the effects.
  audio.muteAudio = true;
  expect([sound.effectsOn, sound.musicOn, settings.getSetting('sound_mute')]).toEqual([false, false, true]);
  audio.muteAudio = false;
  const info = new AudioInfo(sound);
  info.playMusic('bgm');
  info.play('hit', true);
  // Stopping ends the running effect as well as the track. Resuming then brings back the track by
  // the name AudioInfo has kept.
  info.stop();
  expect([sound.track, sound.played.at(-1)!.over]).toEqual([undefined, true]);
  info.resume();
  expect(sound.track).toBe('bgm');
  info.destroy();
});

it('knows no host', () => {
  const { isIOS, isTishen } = coreTools(new SteppedGame().game);
  expect([isTishen(), isIOS(), isIOS('iOS 14.2')]).toEqual([false, false, true]);
});

it('hits, freezes and shields by events', () => {
  const { alone, game, monster, stepped } = battle(3, { 2: 10101 });
  // Must come before the monster is made: beHit is wrapped as createMonster returns, so a monster
  // born earlier would not send its hits.
  joinBattleEvents(game);
  alone();
  const target = monster(10101);
  const dispatch = game.messages.dispatch.bind(game.messages) as (name: string, data: unknown) => void;
  // Sent by hand, without a collider. The listener calls beHit of the prototype, not the wrapped
  // one, so the hit is dealt once and not sent again.
  dispatch('monster_behit_event', { monster: target, damage: 5 });
  dispatch('allmonster_addbuff', new IceBuff(1, 1000));
  expect([target.maxHp - target.hp, target.isIce]).toEqual([5, true]);
  const hits: { monster: object; damage: number }[] = [];
  game.messages.addListener('monster_behit_event' as never, (hit) => hits.push(hit), hits);
  // Now a bullet has to hit by itself. The health lost is then the 5 from before plus the damage
  // this event carries.
  stepped.until(() => hits.length > 0);
  expect([hits[0]!.monster === target, target.maxHp - target.hp]).toEqual([true, 5 + hits[0]!.damage]);
});

it('remembers the last hundred things that players did', () => {
  const { game } = battle(8, {}, { videos: true });
  game.scene.openSkillBox();
  game.scene.skills[0]!.useSkill();
  expect(game.reports.all.map(({ event }) => event)).toEqual(['flyboxdianji', 'skill1']);
  for (let i = 0; i < 120; i++) game.reports.add('more', { i });
  // 122 reports were made and 100 are kept. The two from the battle and i from 0 to 19 have
  // dropped out, so 20 comes first.
  expect([game.reports.all.length, game.reports.all[0]]).toEqual([100, { event: 'more', values: { i: 20 } }]);
});

it('scatters the fragments of a bullet', () => {
  const tables = plantMergeTables();
  const row = tables.Bullet.find(({ id }) => id === 10101)!;
  // No row of the table splits, so a copy is added that does: three pieces, up to 40 away, with
  // the impact of bullet 10101.
  const given = { tables: { ...tables, Bullet: [...tables.Bullet, { ...row, id: 99, split: '3,40,10101' }] } };
  const { bullet, game, stepped } = battle(3, { 2: 10101 }, given);
  bullet(99);
  stepped.step();
  const burst = game.gameControl.bulletList.find(({ cfg }) => cfg.id === 99)!;
  const pieces = createChildBullet(burst);
  expect(pieces).toHaveLength(3);
  for (const { from, to } of pieces) expect(Math.hypot(to.x - from.x, to.y - from.y)).toBeLessThan(40);
  // Longer than the 300 ms of flight, so all three impacts have begun. Other effects may be
  // playing too, hence "at least".
  stepped.run(320);
  expect(game.effects.playing.size).toBeGreaterThanOrEqual(3);
});

it('lets gold gather, and friends be invited', () => {
  const stepped = new SteppedGame({ record: { guanka: 8 } });
  const { game } = stepped;
  stepped.run(300);
  const award = new AwardView(game);
  award.updateLogic(60_000);
  expect(award.gold).toBe(300);
  // One minute brought 300. A further hour would add 18000, but the gold stops at 9000, the worth
  // of half an hour.
  award.updateLogic(3_600_000);
  expect(award.gold).toBe(9000);
  game.messages.dispatch('award_get_succ');
  expect(award.gold).toBe(0);

  const turned: string[] = [];
  const friends = new Friends(game, { postMsg: ({ command }) => turned.push(command) });
  friends.onPre();
  friends.onNext();
  const row = friends.invitation(0);
  row.invite();
  // Nobody has come for this place yet, so it offers the button and has no head to show.
  expect([turned, row.shareBtn, row.headImg]).toEqual([['pre', 'next'], true, false]);
  expect(game.reports.all.at(-1)!.event).toBe('zuliyaoqinganniu');
  joinOperators(game, 'https://example.org');
  expect(loginTo(game).login_url).toBe('https://example.org/telmoq/login.action');
});

it('plays videos and asks for the player on a host platform', async () => {
  const stepped = new SteppedGame();
  const { game } = stepped;
  // Keeps the callbacks that the platform registers, by name, so that the test can play the host
  // and fire them.
  const hears = new Map<string, (answer: never) => void>();
  let made = 0;
  let style = {};
  const host = {
    getSystemInfoSync: () => ({ SDKVersion: '2.10.1', windowWidth: 400, windowHeight: 800 }),
    createRewardedVideoAd() {
      made += 1;
      const hear = (name: string) => (run: (answer: never) => void) => void hears.set(name, run);
      return {
        load: () => Promise.resolve(),
        show() {},
        onClose: hear('close'),
        onError: hear('error'),
        offClose() {},
        offError() {},
      };
    },
    createUserInfoButton: (asked: { style: object }) => {
      style = asked.style;
      return { onTap: (run: (answer: never) => void) => void hears.set('tap', run), show() {}, hide() {} };
    },
  } as unknown as Host;
  const platform = new HostPlatform(game, host);
  expect(platform.getSDKVersion()).toBe(210);

  const ends: unknown[] = [];
  for (const isEnded of [true, false]) {
    platform.showRewardAd(
      'unit',
      (watched) => ends.push(watched),
      () => ends.push('failed'),
    );
    // load answers with a resolved promise. One turn of the microtask queue lets what waits on it
    // run before the video is closed.
    await Promise.resolve();
    hears.get('close')!({ isEnded } as never);
  }
  // A video closed early still goes to the first callback, with false; the other is for failures.
  // Both showings share one ad object.
  expect([ends, made]).toEqual([[true, false], 1]);

  game.confings.getAppCfg = () => ({ shareSuccTime: 0, getuserinfo: 1 });
  let begun = 0;
  platform.createUserInfoButton({ x: 320, y: 568, width: 64, height: 142 }, () => begun++);
  stepped.run(220);
  expect(begun).toBe(0);
  // Places are scaled to the window separately in each direction: 320 across becomes 200 (times
  // 400/640), and 568 down becomes 400 (times 800/1136).
  expect(style).toEqual({ left: 200, top: 400, width: 40, height: 100 });
  hears.get('tap')!({ errMsg: 'getUserInfo:ok', userInfo: { nickName: '花' } } as never);
  expect([begun, game.gameData.userData.userInfo]).toEqual([1, { nickName: '花' }]);
});

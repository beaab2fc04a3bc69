/*
 * Checks the table of names for callers from outside: what they write and call must show in the
 * running game. Tests with battle build the table from a stepped battle without a screen; those
 * with openedPage take page.classes and drive the page by frames and taps. Several tests gather
 * results in one list, told, and some cut entries off its end with splice, so the steps within a
 * test depend on their order.
 */
import { Container, Graphics } from 'pixi.js';
import { expect, it } from 'vitest';
import { MemoryStorage } from '#engine/seams/storage';
import { handlersOf } from '#engine/touch/touch';
import type { Dialog } from '../rules/dialogs/dialog';
import type { FreeGoldDialog } from '../rules/dialogs/free-gold-dialog';
import type { GuankaWinDialog } from '../rules/dialogs/guanka-win-dialog';
import { battle } from '../testing/battle';
import { openedPage } from '../testing/opened-page';
import { progress } from '../testing/page-states';
import { classesOf } from './classes';

it('reads, writes and calls every part of the game by its name', () => {
  const { stepped, game, dialog } = battle(8, {}, { videos: true });
  const { GameControl, GameData, LayerRoot, StringUtil } = classesOf(game) as {
    GameControl: { currTurn: number; monsters: unknown[]; fuhuo(): void };
    GameData: { gold: number; loginDay: number; turnRelifeCount: number; hasEmptySlot(): boolean };
    LayerRoot: { openScene(path: string, closeOthers?: boolean, parameter?: unknown): void };
    StringUtil: { decimalFormat(amount: number): string };
  };
  GameControl.fuhuo();
  expect([GameControl.currTurn, GameControl.monsters, game.gameData.turnRelifeCount]).toEqual([1, [], 1]);
  // One write reaches two records: gold and turnRelifeCount are read back from gameData, loginDay
  // from userData.
  Object.assign(GameData, { gold: 20, loginDay: 3, turnRelifeCount: 0 });
  expect([`${game.gameData.gold}`, game.gameData.turnRelifeCount, GameData.hasEmptySlot()]).toEqual(['20', 0, true]);
  expect(game.gameData.userData.loginDay).toBe(3);
  // An empty path is no known scene and must open nothing, or the count of dialogs below would not
  // be 1.
  LayerRoot.openScene('');
  LayerRoot.openScene('dialog/FreeGold.scene', false);
  stepped.step();
  expect([game.layers.dialogs.length, dialog<FreeGoldDialog>().timesLeft]).toEqual([1, 10]);
  LayerRoot.openScene('dialog/LuckyPlantBox.scene', false, [2]);
  stepped.step();
  dialog<Dialog>().close();
  // One dialog is left after one close, so opening the second had not closed the first.
  expect(game.layers.dialogs).toHaveLength(1);
  // Digits are cut off, not rounded: 86.499 thousand would round to 86.5K.
  expect(StringUtil.decimalFormat(86499)).toBe('86.4K');
});

it('opens dialogs and views by their names', async () => {
  const { engine, page } = await openedPage({ storage: new MemoryStorage(progress) });
  const { drive } = engine;
  const { AwardView, GuankaWinDialog, LeftView, NewGuankaView, PlantFactory } = page.classes as {
    AwardView: { visible: boolean };
    GuankaWinDialog: { open(given: unknown): void; instance: GuankaWinDialog | null };
    LeftView: { showOrHide(): void };
    NewGuankaView: { show(level: number, done: () => void): void };
    PlantFactory: { create(type: number): object | undefined };
  };
  expect([PlantFactory.create(1) !== undefined, PlantFactory.create(9)]).toEqual([true, undefined]);
  drive.step(60);
  // Taking x out as a number keeps the place from before the move; below, the button is looked up
  // again.
  const { x } = drive.find('showOrHideBtn')!;
  LeftView.showOrHide();
  drive.step(30);
  expect(drive.find('showOrHideBtn')!.x).toBeGreaterThan(x);
  expect(drive.find('awardCon')).toBeNull();
  AwardView.visible = true;
  drive.step();
  expect(drive.find('awardCon/goldTxt')?.text ?? drive.find('goldTxt')?.text).toBe('0');
  let done = 0;
  NewGuankaView.show(7, () => done++);
  drive.step(115);
  expect([done, drive.find('awardCon')]).toEqual([1, null]);
  GuankaWinDialog.open([1200]);
  drive.step(2);
  expect(GuankaWinDialog.instance?.gold).toBe(1200);
});

it('finds the parts of every dialog by name, open or not', async () => {
  const { engine, page } = await openedPage({ storage: new MemoryStorage(progress) });
  // biome-ignore lint/suspicious/noExplicitAny: callers from outside have no types
  const { ButtonClick, FreeGoldDialog, LayerRoot, ui } = page.classes as Record<string, any>;
  FreeGoldDialog.open();
  engine.drive.step(170);
  const { bestCost, btn_get, mainBtn, txt_gold } = FreeGoldDialog.instance;
  // The amount is one and a half times bestCost, rounded down: 101 would give +151. btn_get is the
  // name in the dialog, shareBtn the label of the node it stands for.
  expect([txt_gold.text, btn_get.label]).toEqual([`+${Math.floor(1.5 * bestCost)} 金币`, 'shareBtn']);
  const told: unknown[] = [];
  const node = new Graphics({ label: 'node' }).rect(0, 0, 90, 90).fill('#ffffff');
  LayerRoot.addToGuideLayer(node);
  for (const [index, button] of [mainBtn, node].entries()) {
    // push needs told as its object and gets the list as one argument, so told holds [0] and [1];
    // spread out, they would be 0 and 1.
    new ButtonClick(button).setCallBack(told.push, told, [index]);
    engine.drive.tap(button.label);
    engine.drive.step();
  }
  expect(told).toEqual([[0], [1]]);
  for (const Looks of Object.values<new () => { root: Container }>(ui.dialog)) {
    expect(new Looks().root.children.length).toBeGreaterThan(0);
  }
});

it('takes what callers from outside hand over', async () => {
  const { engine, page } = await openedPage({ storage: new MemoryStorage(progress) });
  // biome-ignore lint/suspicious/noExplicitAny: callers from outside have no types
  const classes = page.classes as Record<string, any>;
  const { AudioManager, ColorFilterTool, CoreFunction, FramePlayer, ImgAni, LayerRoot, MessageCenter } = classes;
  const { Confings, Delegate, GameData, ResConfig, Settings, SoundManager } = classes;
  const told: unknown[] = [];

  const node = new Container({ filters: ColorFilterTool.gray() });
  LayerRoot.addToGuideLayer(node);
  const figure = CoreFunction.getSkeleton('walker', node, 2, 3, () => told.push('figure'));
  CoreFunction.releaseSkeleton(figure);
  // The elements are worked out in order: the children are counted before the second call asks for
  // a figure, and that call gives back the very object that was released.
  expect([node.children.length, CoreFunction.getSkeleton('walker', node) === figure]).toEqual([0, true]);

  LayerRoot.openScene('dialog/PlayTips.scene', false, null, (dialog: Dialog) => told.push(dialog.isOpen));
  engine.drive.step();
  expect(told).toEqual(['figure', true]);

  // Calls without a method, a name or an object must pass without effect; told shows no trace of
  // them below.
  MessageCenter.addListener('game_over', undefined, told);
  MessageCenter.addListener('', () => told.push('nothing'), told);
  MessageCenter.dispatch('');
  MessageCenter.removeByThisObj();
  const hear = () => told.push('heard');
  // undefined and null both stand for the same shared object, so adding hear twice still gives one
  // 'heard', and it can be removed without naming an object.
  for (const nobody of [undefined, null]) MessageCenter.addListener('no_ad', hear, nobody);
  MessageCenter.dispatch('no_ad');
  MessageCenter.removeListener('no_ad', hear);
  MessageCenter.dispatch('no_ad');
  expect(told.splice(2)).toEqual(['heard']);

  expect([Confings.getPlantsByType(9), Confings.getGuankaTurns(0), Confings.getDiamondUnlockPlantById(0)]).toEqual(
    Array(3).fill(undefined),
  );
  const listener = new Delegate();
  listener.run('nobody');
  // A plain function, since an arrow function would not take told as its `this`.
  listener.init(function (this: unknown[], ...given: unknown[]) {
    this.push(...given);
  }, told);
  GameData.login(() => listener.run('logged', 'in'));
  expect(told.splice(2)).toEqual(['logged', 'in']);

  const player = new FramePlayer();
  // Without pictures an update must pass quietly; the round that counts starts once skins are set.
  player.play(1).updateLogic(100);
  player.skins = ['a', 'b'];
  player.completeCallBack = (ended: unknown) => told.push(ended === player);
  player.play(1);
  // Two updates of 100 end the single round of two pictures: the callback comes once, with the
  // player, and the first picture shows again.
  for (let step = 0; step < 2; step++) player.updateLogic(100);
  expect([player.picture, ...told]).toEqual(['a', 'figure', true, true]);
  expect(new ImgAni('spark', 2).skin).toBe('spark0.png');

  AudioManager.playSound(ResConfig.getSound('win'));
  expect(engine.sound.played.at(-1)!.name).toBe('win');
  SoundManager.muteAudio = true;
  expect([Settings.getSetting('music_mute'), Settings.getSetting('sound_mute')]).toEqual([true, true]);
});

it('lets callers from outside bring plants, bullets and buffs of their own', () => {
  const { alone, field, game, monster, stepped } = battle(8, { 12: 10101 });
  // biome-ignore lint/suspicious/noExplicitAny: callers from outside have no types
  const classes = classesOf(game) as Record<string, any>;
  const { AttackSpeedBuff, BuffManager, BulletFactory, DefenseBuff, EffectView, FramePlayerManager } = classes;
  const { GameControl, IceBuff, MoveSpeedBuff, PlantFactory, PlantView } = classes;
  alone();

  const pace = new AttackSpeedBuff(0.5, 20);
  BuffManager.addBuff(pace);
  for (let step = 0; step < 2; step++) stepped.step();
  BuffManager.removeBuff(pace);
  stepped.step();
  // Two steps of a sixtieth of a second make 33.3 ms, more than the buff's 20; the step after
  // removeBuff no longer counts. 3 times 0.5 gives 1.5.
  expect([pace.calculate(3), pace.active, pace.passtime]).toEqual([1.5, false, expect.closeTo(100 / 3)]);
  const shield = new DefenseBuff(50);
  shield.defenseHp = -5;
  expect([shield.defenseHp, shield.active, shield.hpprogress]).toEqual([0, false, 0]);

  const target = monster(10101, 2, 300);
  GameControl.addBuffAllMonster(new MoveSpeedBuff(0.5, 1000));
  expect(target.buffs).toEqual({});
  GameControl.addBuffAllMonster(new IceBuff(1, 10_000));
  expect(target.isIce).toBe(true);
  GameControl.hitMonster({ monster: target, damage: 1 });
  expect(target.maxHp - target.hp).toBe(1);

  const plant = PlantView.addItem(PlantFactory.create(1), game.confings.getPlantById(10101));
  expect([plant.type, plant.index, field.plantList.includes(plant), plant.buffActive(1)]).toEqual([1, 0, true, false]);
  // The plants are stopped so that the hit points lost below come from the bullet alone.
  for (const each of field.plantList) Object.assign(each, { stop: true });

  const bullet = BulletFactory.create(0);
  bullet.initData(game.confings.getBulletById(10101), 0, 3);
  GameControl.addBullet(bullet);
  // With index 3 the bullet isn't taken onto the field; with 12, the place of the plant given to
  // battle, it is.
  expect(field.bulletList).toEqual([]);
  bullet.initData(game.confings.getBulletById(10101), 0, 12);
  // Set after initData, which copies a fresh bullet's fields over this one and would undo it.
  bullet.damage = 2;
  GameControl.addBullet(bullet);
  expect([bullet.type, bullet.index, bullet.damage, field.bulletList]).toEqual([0, 12, 2, [bullet]]);
  stepped.until(() => !bullet.active);
  // 1 from hitMonster and 2 from the bullet make 3.
  expect(target.maxHp - target.hp).toBe(3);

  const boom = FramePlayerManager.create('starRockBoom');
  EffectView.addEffect(boom, 100, 100);
  expect([...game.effects.playing].at(-1)).toMatchObject({ player: boom, x: 100 });
  stepped.until(() => game.effects.playing.size === 0);
});

it('gives callers from outside skills and buttons', () => {
  const { game, stepped } = battle(8, { 12: 10101 });
  // biome-ignore lint/suspicious/noExplicitAny: callers from outside have no types
  const { ButtonClick, PlantView, SkillButton } = classesOf(game) as Record<string, any>;
  const [ice] = SkillButton;
  ice.doShareOrVideoCallback(false);
  expect([ice.count, ice.timeout]).toEqual([1, -1]);
  ice.doShareOrVideoCallback(true);
  expect([ice.count, SkillButton.freeSkill[0], ice.timeout]).toEqual([0, 2, 15_000]);
  ice.doShareOrVideoCallback(true);
  // The first success took count to 0 and started 15 seconds; the second leaves count at 0 and
  // takes freeSkill from 2 to 1.
  expect([ice.count, SkillButton.freeSkill[0]]).toEqual([0, 1]);
  expect(PlantView.getEmptyPos().index).toBe(0);

  const told: unknown[] = [];
  const node = new Container();
  const button = new ButtonClick(node);
  // A text works too, since ButtonClick turns it into a number before comparing it with 1.
  button.effType = '1';
  // With null as the object a click does nothing, so 3 doesn't get into told.
  button.setCallBack((given: unknown) => told.push(given), null, 3);
  button.onClick();
  button.setCallBack((given: unknown) => told.push(given), told, [1, 2]);
  button.onClick();
  expect(told).toEqual([[1, 2]]);
  stepped.step();
  expect(node.scale.x).toBeGreaterThan(1);
  // The handler is called directly with an empty touch, which press doesn't read.
  handlersOf(node)[0]!.press!({} as never);
  expect(node.scale.x).toBe(0.85);
});

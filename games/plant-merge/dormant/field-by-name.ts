/*
 * Offers the battle, the grid and the effects as a set of named managers, for callers that bring
 * their own objects. Its methods hold no state: they pass calls on to the game's own parts, or put
 * a new bullet, plant or effect into the collections those parts use. Nodes are looked up by label
 * on the screen, and without a screen those lookups give undefined while the rest still works.
 */
import type { Engine } from '#engine/engine';
import type { PlantMerge } from '../plant-merge';
import { PlantMax, POT } from '../player/plant-slot-vo';
import type { BaseBuff } from '../rules/battle/buffs';
import type { BaseBullet } from '../rules/battle/bullets/base-bullet';
import type { FramePlayer } from '../rules/battle/frame-player';
import type { BasePlant } from '../rules/battle/plants/base-plant';
import { type Point, slotPlace } from '../shell/places';
import type { GuankaCfg, PlantCfg } from '../tables/rows';
import type { Hit } from './events';

/**
 * Pulls any slot into the grid: -3 becomes 0, and PlantMax becomes PlantMax - 1.
 */
const inGrid = (slot: number): number => Math.min(PlantMax - 1, Math.max(0, slot));

/** The field and the grid as callers from outside use them: they bring plants, bullets, buffs and effects of their own. */
export function fieldByName(
  { effects, engine, framePlayers, gameControl, gameData, grid, levels, messages, pots, spawner }: PlantMerge,
  screen?: Engine,
) {
  const node = (name: string) => screen?.stage.root.getChildByLabel(name, true) ?? undefined;
  const getPosBySlot = (slot: number) => node(`pos_${inGrid(slot)}`);
  // Compares with undefined because slot 0 is a valid place.
  const place = (index: number | undefined) => (index === undefined ? undefined : { index, slot: getPosBySlot(index) });
  const enter = (bullet: BaseBullet, { x, y }: Point): void => {
    Object.assign(bullet, { x, y });
    // A new array takes the place of the old one, so a loop still running over the old list is not
    // disturbed. The position is set before the bullet starts to move.
    gameControl.bulletList = [...gameControl.bulletList, bullet];
    bullet.startMove();
  };
  const createItem = (plant: BasePlant, cfg: PlantCfg, slot: number, bianyiId = 0): BasePlant => {
    // A plant that is already listed is only placed again, not listed twice.
    if (!gameControl.plantList.includes(plant)) gameControl.plantList = [...gameControl.plantList, plant];
    grid.createItem(plant, cfg, slot, bianyiId);
    return plant;
  };
  return {
    GameControl: {
      // Read afresh at each access, so a caller sees the current list even after it was replaced.
      get monsters() {
        return gameControl.monsterList;
      },
      get Owner() {
        return node('view');
      },
      get recoverBtn() {
        return node('recoverBtn');
      },
      /** Without a plant in its slot a bullet has nowhere to come from. */
      addBullet(bullet: BaseBullet, atPlant = true): void {
        const index = bullet.shot?.index;
        if (index === undefined || !grid.plantAt(index)) return;
        const { x, y } = slotPlace(index);
        // At the plant means 50 less in y than the slot's place. Otherwise the bullet starts from
        // the x and y it already has.
        enter(bullet, atPlant ? { x, y: y - 50 } : bullet);
      },
      // Needs no plant, unlike addBullet, and enters through engine.later instead of directly.
      addBulletByPos: (bullet: BaseBullet, place: Point) => engine.later.call(bullet, () => enter(bullet, place)),
      createPlantBySlot: (cfg: PlantCfg, slot: number, bianyiId = 0) =>
        gameControl.createPlantBySlot(cfg, slot, bianyiId),
      removePlant(plant: BasePlant): void {
        if (gameControl.plantList.includes(plant)) gameControl.removePlant(plant);
      },
      hitMonster: ({ monster, collider, damage, buff, bianyiBuff }: Hit) =>
        monster.beHit(collider, damage, buff, bianyiBuff),
      // The listener of joinBattleEvents takes it from here and lets only Ice and YunShi buffs
      // through.
      addBuffAllMonster: (buff: BaseBuff) => messages.dispatch('allmonster_addbuff' as never, buff as never),
      startNextGame: () => levels.resetGame(),
    },
    MonsterManager: {
      /** Without a wave the last one goes on. */
      init(wave?: GuankaCfg): void {
        if (wave) spawner.init(wave);
      },
    },
    PlantBoxManager: {
      createPlantBox: (index: number) => ({ index }),
    },
    PlantView: {
      createItem,
      getPosBySlot,
      getEmptyPos: () => place(grid.getEmptyPos()),
      getMaxLvPos: () => place(grid.getMaxLvPos()),
      /** In the first free slot, if there is one. */
      addItem(plant: BasePlant, cfg: PlantCfg): BasePlant | undefined {
        const slot = grid.getEmptyPos();
        return slot === undefined ? undefined : createItem(plant, cfg, slot, gameData.slots[slot]!.bianyiId);
      },
      addLuckyBoxAtSlot(_pot: unknown, slot: number): void {
        const record = gameData.slots[inGrid(slot)]!;
        // Set before the signal goes out, so that whoever hears it finds the pot in the slot.
        record.id = POT;
        pots.appeared.send(record.slot);
      },
    },
    EffectView: {
      /** Plays once. It is released at its end. */
      addEffect(player: FramePlayer | undefined, x: number, y: number): void {
        if (!player) return;
        const effect = { player: player.play(1), x, y, scale: 1, angle: 0, below: false };
        effects.playing.add(effect);
        // Replaces any callback the caller had set. The effect leaves the playing set before its
        // player is released for other uses.
        player.completeCallBack = () => {
          effects.playing.delete(effect);
          framePlayers.release(player);
        };
      },
    },
  };
}

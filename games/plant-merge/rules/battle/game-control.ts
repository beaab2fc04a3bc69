import { getSkillState } from '../../player/skills';
import { SkillType } from '../../shell/constant';
import { overlap, type Point, type Rect } from '../../shell/places';
import type { BulletCfg, PlantCfg, ShuZhiCfg } from '../../tables/rows';
import type { Battle } from './battle';
import type { BaseBuff, DefenseBuff } from './buffs';
import type { BaseBullet, Shot } from './bullets/base-bullet';
import { bulletKind } from './bullets/bullet-kinds';
import type { BaseMonster } from './monsters/base-monster';
import { monsterKinds } from './monsters/monster-kinds';
import { BasePlant } from './plants/base-plant';

const without = <T>(list: readonly T[], one: T): T[] => list.filter((each) => each !== one);

interface Clocked {
  updateLogic(dt: number): void;
}

/** What the field takes from the game around it. */
interface Surroundings extends Battle {
  /** Where the host shows its banner. */
  readonly portal: () => PortalApi | undefined;
  readonly layers: Battle['layers'] & { readonly dialogs: readonly { readonly pauses: boolean }[] };
  readonly spawner: Clocked & { stop(): void };
  readonly hints: { updateLogic(): void };
  readonly pots: Clocked;
  readonly scene: Clocked;
}

/** The field: plants, monsters and bullets, and the steps in which they act. */
export class GameControl {
  plantList: readonly BasePlant[] = [];
  /** Also those that are falling. The one furthest up acts first. */
  monsterList: readonly BaseMonster[] = [];
  bulletList: readonly BaseBullet[] = [];
  /** Milliseconds since the game began. They also pass while the battle is paused. */
  onlineTime = 0;
  /** Whether the battle goes on. */
  running = false;
  private started = false;
  /** Bullets that come onto the field with the next step. */
  private coming: BaseBullet[] = [];

  constructor(private readonly game: Surroundings) {
    game.messages.addListener('hehceng_new_plant', this.newPlantUnlock, this);
  }

  step(ms: number): void {
    this.onlineTime += ms;
    // Figures finish what they have begun, also while the battle is paused.
    for (const { skeleton } of this.monsterList) skeleton.step(ms);
    const born = this.coming;
    this.coming = [];
    for (const bullet of born) this.place(bullet);
    if (this.running) this.updateLogic(ms);
  }

  /** A level has ended, a video runs, or a dialog covers the field. Before the start nothing is paused. */
  get isPaused(): boolean {
    return this.started && !this.running;
  }

  /** The first level begins. Until then nothing can pause, but a dialog may already be open. */
  start(): void {
    this.started = this.running = true;
    if (this.isCovered) this.pauseGame();
  }

  /** The host shows its banner meanwhile, and may count: it hears once of each pause and once of its end. */
  pauseGame(): void {
    if (!this.running) return;
    this.running = false;
    this.game.portal()?.showBannerAd?.();
  }

  /** The battle goes on, unless another dialog still covers the field: then it waits for that one, too. */
  recoveryGame(): void {
    if (!this.isPaused || this.isCovered) return;
    this.running = true;
    this.game.portal()?.hideBannerAd?.();
  }

  private get isCovered(): boolean {
    return this.game.layers.dialogs.some(({ pauses }) => pauses);
  }

  private newPlantUnlock(plant: PlantCfg): void {
    this.game.news.tell('dialog/UnlockPlant.scene', [[plant]], { about: plant.type });
  }

  /** A new plant for the first free slot. */
  createPlant(cfg: PlantCfg): void {
    const slot = this.game.grid.getEmptyPos();
    if (slot !== undefined) this.createPlantBySlot(cfg, slot, 0);
  }

  /** A slot that has been filled meanwhile keeps its plant; the new one takes another, or is sold where none is left. */
  createPlantBySlot(cfg: PlantCfg, slot: number, bianyiId: number): void {
    const { gameData, grid } = this.game;
    const place = grid.hasRoom(slot) ? slot : grid.getEmptyPos();
    if (place === undefined) gameData.addGold(cfg.sale);
    else grid.createItem(this.addPlant(), cfg, place, bianyiId);
  }

  /** Puts the plants of the record back on the grid. A quick player may have bought one already. */
  initSlotPlants(): void {
    const { confings, gameData, grid } = this.game;
    for (const { id, slot, bianyiId } of gameData.slots) {
      const cfg = confings.getPlantById(id);
      if (cfg && !grid.plantAt(slot)) grid.createItem(this.addPlant(), cfg, slot, bianyiId);
    }
  }

  removePlant(plant: BasePlant): void {
    this.plantList = without(this.plantList, plant);
    plant.recover();
  }

  createMonster(cfg: ShuZhiCfg | undefined, lane: number, bornY = 0): BaseMonster | undefined {
    const Kind = cfg && monsterKinds[cfg.type];
    if (!Kind) return undefined;
    const monster = new Kind(this.game, cfg, lane, bornY);
    this.monsterList = [...this.monsterList, monster];
    return monster;
  }

  removeMonster(monster: BaseMonster): void {
    if (!this.monsterList.includes(monster)) return;
    this.monsterList = without(this.monsterList, monster);
    monster.recover();
  }

  addBullet(cfg: BulletCfg, shot: Shot, from: Point): void {
    const Kind = bulletKind(cfg.type);
    this.place(new Kind(this.game, cfg, shot, from));
  }

  /** Children of a bullet. They join in with the next step. */
  addBulletByPos(cfg: BulletCfg, shot: Shot, from: Point, change: (bullet: BaseBullet) => void = () => {}): void {
    const Kind = bulletKind(cfg.type);
    const bullet = new Kind(this.game, cfg, shot, from);
    change(bullet);
    this.coming.push(bullet);
  }

  removeBullet(bullet: BaseBullet): void {
    this.bulletList = without(this.bulletList, bullet);
    bullet.active = false;
    this.game.engine.tweens.clear(bullet);
  }

  doAOE(area: Rect, damage: number): void {
    for (const monster of this.monsterList) if (overlap(monster.Rectangle, area)) monster.beHit(undefined, damage);
  }

  doAOEByPath(lane: number, damage: number): void {
    for (const monster of this.monsterList) if (monster.path === lane) monster.beHit(undefined, damage);
  }

  /** Shields for as many of the living, each for another one. */
  addBuffMonster(shields: readonly DefenseBuff[]): void {
    const living = this.monsterList.filter((monster) => !monster.isDead);
    for (const shield of shields) {
      const [monster] = living.splice(Math.floor(this.game.engine.random() * living.length), 1);
      monster?.addBuff(shield);
    }
  }

  /** Each living monster gets a buff of its own. */
  addBuffAllMonster(make: () => BaseBuff): void {
    for (const monster of this.monsterList) if (!monster.isDead) monster.addBuff(make());
  }

  /** Plants stay. */
  clear(): void {
    for (const monster of this.monsterList) this.removeMonster(monster);
    for (const bullet of this.bulletList) this.removeBullet(bullet);
    this.coming = [];
    this.game.effects.clear();
    this.game.spawner.stop();
  }

  private updateLogic(dt: number): void {
    const { buffs, framePlayers, gameData, hints, pots, scene, spawner } = this.game;
    hints.updateLogic();
    for (const plant of this.plantList) plant.updateLogic(dt);
    for (const monster of this.monsterList) monster.updateLogic(dt);
    this.monsterList = [...this.monsterList].sort((a, b) => a.y - b.y);
    for (const bullet of this.bulletList) {
      if (bullet.active) bullet.updateLogic(dt);
      if (bullet.active) bullet.meet(this.monsterList);
    }
    if (!getSkillState(gameData, SkillType.Ice)) spawner.updateLogic(dt);
    buffs.updateLogic(dt);
    framePlayers.updateLogic(dt);
    pots.updateLogic(dt);
    scene.updateLogic(dt);
  }

  private addPlant(): BasePlant {
    const plant = new BasePlant(this.game);
    this.plantList = [...this.plantList, plant];
    return plant;
  }

  private place(bullet: BaseBullet): void {
    this.bulletList = [...this.bulletList, bullet];
    bullet.startMove();
  }
}

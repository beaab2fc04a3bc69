import { defs, GameDef } from '../shell/game-def';
import { TimeBindType } from '../shell/time-mgr';
import { type EntityListInView, EntityMgr } from './entity-mgr';
import { type Bed, Plant } from './plant';
import { EnumPot } from './pot';

/** Makes the board's plants, and counts their frenzy: for a while all of them shoot twice as fast. */
export class PlantMgr extends EntityMgr<Plant> {
  /** Seconds of frenzy that are over, and all that were granted. */
  private passed = 0;
  private granted = 0;

  constructor(protected override readonly parts: Bed & { readonly entities: EntityListInView }) {
    super(defs.Plant, parts);
  }

  init(): void {
    this.parts.events.on('ADD_BUFF_TIME', this, (seconds = 0) => this.grant(seconds));
  }

  get violent(): boolean {
    return this.granted > 0;
  }

  /** Seconds that are left. */
  get violentCD(): number {
    return this.granted - this.passed;
  }

  startViolent(): void {
    this.grant(GameDef.VIOLENT);
  }

  get PlantListInView(): Plant[] {
    return this.GetListByType();
  }

  CreatePlantInViewByLevel(level: number, pot: EnumPot = EnumPot.NONE): Plant {
    const plant = new Plant(level, this.parts);
    if (pot !== EnumPot.NONE) plant.addPot(pot);
    return this.add(plant);
  }

  private grant(seconds: number): void {
    if (!(seconds > 0)) return;
    this.granted += seconds;
    this.parts.timer.addTimeEvent(1000, TimeBindType.Loop, this.count, this);
  }

  /** Seconds in which the battle stands still don't count. */
  private count(): void {
    const { gameMgr, timer } = this.parts;
    if (gameMgr.IsPause) return;
    this.passed += 1;
    if (this.passed < this.granted) return;
    timer.removeTimeEvent(this.count, this);
    this.passed = this.granted = 0;
    gameMgr.isBuffRed = false;
  }
}

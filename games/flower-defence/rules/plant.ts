import type { FlowerDefence } from '../flower-defence';
import { defs, GameDef } from '../shell/game-def';
import type { PlantsConfigRow } from '../tables/rows';
import type { MapData } from './board/map-data';
import { plantClips } from './clips';
import { Entity } from './entity';
import { EnumPot, Pot } from './pot';

export const EnumPlantState = {
  Idle: 0,
  Attack: 1,
  Pot: 2,
  /** Works the fire hydrant. */
  SpecailAtk1: 3,
  /** Works the popcorn machine. */
  SpecailAtk2: 4,
} as const;
export type EnumPlantState = (typeof EnumPlantState)[keyof typeof EnumPlantState];

/** From above onto its plot. */
const DROP_MS = 200;

type Parts = Pick<FlowerDefence, 'board' | 'config' | 'engine' | 'events' | 'policy' | 'windows'>;

/** A plant on the board. */
export class Plant extends Entity {
  readonly config: PlantsConfigRow;
  state: EnumPlantState = EnumPlantState.Idle;
  /** The plot on which it stands. */
  mapData: MapData | null = null;
  pot: Pot | null = null;
  /** On its way into another one, or another one on its way into this. */
  isMerge = false;
  /** Another plant of its level is in the player's hand. */
  isHinted = false;
  /** The pot has reached the ground and can be opened. */
  private hasLanded = false;

  constructor(
    readonly level: number,
    private readonly parts: Parts,
  ) {
    super(defs.Plant, plantClips);
    this.config = parts.config.GetPlantConfigByLevel(level)!;
    this.PlayAnimation('idle');
  }

  override UpdateFrame(): void {
    this.zOrder = this.y;
    if (this.parts.board.DraggingPlant !== this) return;
    this.setState(EnumPlantState.Idle);
    this.zOrder = GameDef.PLANT_DRAGING_zOrder;
  }

  /** What is in a pot stays in it until it is opened. */
  setState(state: EnumPlantState): void {
    if (state === this.state || this.state === EnumPlantState.Pot || state === EnumPlantState.Pot) return;
    this.state = state;
    this.PlayAnimation(state === EnumPlantState.Idle ? 'idle' : 'attack');
  }

  addPot(type: EnumPot): void {
    this.state = EnumPlantState.Pot;
    this.pot = new Pot(type);
  }

  /** Stands where it belongs. In a pot it comes down from above. */
  RefreshPosition(): void {
    const { mapData, pot } = this;
    if (!mapData) return;
    this.x = mapData.pos.x;
    this.y = this.zOrder = mapData.pos.y;
    if (!pot || this.hasLanded) return;
    const { timers } = this.parts.engine;
    timers.after(this, DROP_MS, () => {
      this.hasLanded = true;
      if (pot.type !== EnumPot.BOX) timers.after(this, GameDef.POT_TO_PLANT, () => this.removePot());
    });
  }

  /** A treasure box first asks whether the player wants what is in it. */
  removePot(): void {
    if (!this.hasLanded || !this.pot) return;
    this.hasLanded = false;
    this.parts.policy.playSound('OPEN');
    if (this.pot.type !== EnumPot.BOX) {
      this.leavePot();
      return;
    }
    this.parts.events.on('GET_LUCKYBOX', this, this.leaveBox);
    this.parts.windows.showWindow('WinLuckyBox', this);
  }

  override Dispose(): void {
    this.parts.engine.forget(this);
    this.parts.events.off('GET_LUCKYBOX', this, this.leaveBox);
  }

  private leaveBox(plant: Plant): void {
    if (plant !== this) return;
    this.parts.events.off('GET_LUCKYBOX', this, this.leaveBox);
    this.leavePot();
    if (this.mapData) this.parts.board.ChangePlantData(this, this.mapData.index);
  }

  private leavePot(): void {
    this.parts.engine.timers.clear(this);
    this.pot = null;
    this.state = EnumPlantState.Idle;
    this.PlayAnimation('idle', { again: true });
    this.parts.board.born.send(this);
  }
}

/*
 * Runs the two fixed weapons beside the board, which differ only in the data of their kind. Each
 * step reads the state of the plant on the plot, turns it into a battery state and, while
 * attacking, starts the attack clip at the plant's pace. The clip, not the step, lets the shot go:
 * its label calls the method that hits each zombie crossing one of the kind's lines. Damage starts
 * from the plant's own row and is scaled by the plot's row.
 */
import { Signal } from '#engine/signal';
import { CLOSE } from '#engine/time/step';
import type { Buffs } from '../player/buffs';
import type { Household } from '../player/household';
import { defs, GameDef, type Point } from '../shell/game-def';
import { CheckLineIntersect } from '../shell/math-utils';
import { MapUnlockConfigConfig } from '../tables/records';
import type { MapUnlockRow } from '../tables/rows';
import { strike } from './blows';
import { hydrantClips, popcornClips } from './clips';
import { type Enemy, EnumHitType } from './enemy';
import { Entity } from './entity';
import { EnumPlantState, type Plant } from './plant';

export const EnumSpecialBatterState = { Idle: 0, Attack: 1, Static: 2 } as const;
export type EnumSpecialBatterState = (typeof EnumSpecialBatterState)[keyof typeof EnumSpecialBatterState];

interface Field extends Household {
  readonly buffs: Buffs;
  readonly enemies: { readonly EnemyList: readonly Enemy[] };
  readonly plants: { readonly violent: boolean };
}

type Side = readonly [from: Point, to: Point];

/** What makes one battery differ from the other. */
interface BatteryKind {
  readonly plot: number;
  readonly place: Point;
  readonly clips: typeof hydrantClips | typeof popcornClips;
  /** The state of a plant that works it. */
  readonly works: EnumPlantState;
  /** Zombies on one of these lines are hit. */
  readonly sides: readonly Side[];
  readonly hit: EnumHitType;
  readonly sound: 'HYDRANT' | 'CANNON';
  /** What the battery itself does to some of them. It is heard once a shot. */
  readonly buff: (enemy: Enemy) => void;
  readonly buffSound: 'SLOWDOWN' | 'STUN';
  readonly chance: (buffs: Buffs) => number;
}

/** The two long sides of the jet, but not its ends. */
function jet(): readonly Side[] {
  // The second side is the first one moved by the width at a right angle. For a jet pointing along
  // x the angle is 0, so the shift is (0, -width).
  const { Bullet_Special1_Start: start, Bullet_Special1_End: end, Bullet_Special1_width: width } = GameDef;
  const angle = Math.atan2(end.y - start.y, end.x - start.x);
  const beside = ({ x, y }: Point): Point => ({ x: x + width * Math.sin(angle), y: y - width * Math.cos(angle) });
  return [
    [start, end],
    [beside(end), beside(start)],
  ];
}

/**
 * Three corners, joined below into a closed triangle.
 */
const [q0, q1, q2] = GameDef.Bullet_Special2_List as readonly [Point, Point, Point];

export const hydrantKind: BatteryKind = {
  plot: GameDef.Special_Map_Index1,
  place: GameDef.Battery_Special1_Point,
  clips: hydrantClips,
  works: EnumPlantState.SpecailAtk1,
  sides: jet(),
  hit: EnumHitType.Special1,
  sound: 'HYDRANT',
  buff: (enemy) => enemy.SetSlowBuff(GameDef.Bullet_Special1_SlowTime, GameDef.Bullet_Special1_Slowper, false),
  buffSound: 'SLOWDOWN',
  chance: (buffs) => buffs.getFirehydrantChanceIncreases(),
};

export const popcornKind: BatteryKind = {
  plot: GameDef.Special_Map_Index2,
  place: GameDef.Battery_Special2_Point,
  clips: popcornClips,
  works: EnumPlantState.SpecailAtk2,
  sides: [
    [q0, q1],
    [q1, q2],
    [q2, q0],
  ],
  hit: EnumHitType.Special2,
  sound: 'CANNON',
  buff: (enemy) => enemy.SetStunBuff(GameDef.Bullet_Special2_StunTime, false),
  buffSound: 'STUN',
  chance: (buffs) => buffs.getPopcornChanceIncreases(),
};

/** The fire hydrant or the popcorn machine. It has no strength of its own: the plant on its plot works it. */
export class Battery extends Entity {
  Plant: Plant | null = null;
  state: EnumSpecialBatterState = EnumSpecialBatterState.Static;
  /** The view draws its shots. */
  readonly fired = new Signal<[]>();
  /**
   * Milliseconds since the last attack began. It also grows while the battery rests.
   */
  private sinceAttack = 0;
  private row: MapUnlockRow | undefined;

  constructor(
    readonly kind: BatteryKind,
    private readonly parts: Field,
  ) {
    super(defs.Plant, kind.clips);
    this.x = kind.place.x;
    this.y = kind.place.y;
    // An attack only starts the clip; zombies are hit when the clip reaches its label. When a clip
    // ends the idle one follows, until the next attack is due.
    this.head.labelled.on(this, () => this.fire());
    this.head.ended.on(this, () => this.PlayAnimation('idle'));
    // Called directly, because the state is Static from the start and setState would return
    // without doing anything.
    this.hold();
  }

  get mapConfig(): MapUnlockRow {
    // Rows count from 1 and plots from 0, so plot 12 reads row 13. The row is looked up once and
    // then kept.
    this.row ??= this.parts.config.GetData(MapUnlockConfigConfig, this.kind.plot + 1)!;
    return this.row;
  }

  /** Whether a zombie stands where it hits. */
  reaches(enemy: Enemy): boolean {
    // Takes the box as four corners in order around it. The remainder joins the last to the first:
    // index 3 pairs with corner 0.
    const box = enemy.GetBoxList();
    return box.some((corner, index) =>
      this.kind.sides.some(([from, to]) => CheckLineIntersect(corner, box[(index + 1) % 4]!, from, to)),
    );
  }

  override UpdateFrame(ms: number): void {
    this.sinceAttack += ms;
    const { Plant: plant } = this;
    const isViolent = this.parts.plants.violent;
    // Entering Attack here fires up the clip at once and sets the time back to 0, so the check
    // below doesn't start it a second time in the same step.
    this.setState(plant ? this.stateFor(plant) : EnumSpecialBatterState.Static);
    this.head.rate = this.state === EnumSpecialBatterState.Static ? 0 : isViolent ? 2 : 1;
    if (!plant || this.state !== EnumSpecialBatterState.Attack) return;
    // Rpm works as shots per second here: Rpm 2 with AtkSpd 1.25 gives 1000 / 2.5 = 400 ms, or 200
    // ms while the plants are violent. The clip's rate doubles along with it.
    const interval = 1000 / (plant.config.Rpm * (this.mapConfig.AtkSpd ?? 1)) / (isViolent ? 2 : 1);
    if (this.sinceAttack + CLOSE >= interval) this.attack();
  }

  setState(state: EnumSpecialBatterState): void {
    // Without this return every step would start the attack clip anew, and the interval would
    // never count.
    if (state === this.state) return;
    this.state = state;
    if (state === EnumSpecialBatterState.Attack) this.attack();
    else if (state === EnumSpecialBatterState.Idle) this.PlayAnimation('idle');
    else this.hold();
  }

  /** A plant has come to its plot, or has left it. */
  put(plant: Plant | null): void {
    this.Plant = plant;
    // Only a first guess. The next step replaces it with what the plant's own state asks for, and
    // sets the clip's rate.
    this.setState(plant ? EnumSpecialBatterState.Idle : EnumSpecialBatterState.Static);
  }

  private stateFor({ state }: Plant): EnumSpecialBatterState {
    if (state === this.kind.works) return EnumSpecialBatterState.Attack;
    const isAwake = state === EnumPlantState.Idle || state === EnumPlantState.Pot;
    return isAwake ? EnumSpecialBatterState.Idle : EnumSpecialBatterState.Static;
  }

  /** No plant works it. */
  private hold(): void {
    this.PlayAnimation('idle', { again: true });
    this.head.rate = 0;
  }

  private attack(): void {
    // Starts from 0 and doesn't carry over what went beyond the interval.
    this.sinceAttack = 0;
    this.PlayAnimation('attack');
  }

  /** All zombies in its way are hit at once, the newest first. */
  private fire(): void {
    const { kind, parts, Plant: plant } = this;
    const { buffs, enemies, engine, gameMgr, policy } = parts;
    // The call comes from the clip, so pause and an empty plot are checked again here.
    if (gameMgr.IsPause || !plant) return;
    policy.playSound(kind.sound);
    this.fired.send();
    // Cards raise the chance in proportion: a base of 0.2 with an increase of 0.5 gives 0.3.
    const chance = GameDef.Bullet_Special_Buff_Chance * (1 + kind.chance(buffs));
    let isHeard = false;
    // Goes through a copy, since a blow may take a zombie off the list; those no longer in view
    // are skipped.
    for (const enemy of [...enemies.EnemyList].reverse()) {
      if (!enemy.isInViewList || !this.reaches(enemy)) continue;
      if (engine.random() < chance) {
        kind.buff(enemy);
        if (!isHeard) policy.playSound(kind.buffSound);
        isHeard = true;
      }
      // The kind's hit type isn't Normal, so cards don't raise the plant's own chances to slow,
      // stun or crit, though their attack bonus still counts. A factor of 0 or none becomes 1.
      strike(parts, enemy, plant.config, { type: kind.hit, factor: this.mapConfig.Atk || 1 });
    }
  }
}

/** How a plant of the garden feels. */
export const EnumPlantGardenState = {
  Normal: 0,
  Sing: 1,
  Exciting: 2,
  Sleep: 3,
  Happy: 4,
  Insecticidal: 5,
} as const;
export type EnumPlantGardenState = (typeof EnumPlantGardenState)[keyof typeof EnumPlantGardenState];

/** Pictures that float beside a plant. */
export type Mood = 'changge' | 'shuijiao' | 'xintao';

interface Look {
  /** How it moves: as ever, as if to a song, or hardly. */
  readonly way: 'idle' | 'hit' | 'sing' | 'sleep';
  /** None leaves the one that is there. */
  readonly mood?: Mood | null;
}

const looks: { readonly [S in EnumPlantGardenState]: Look } = {
  0: { way: 'idle', mood: null },
  1: { way: 'hit', mood: null },
  2: { way: 'sing', mood: 'changge' },
  3: { way: 'sleep', mood: 'shuijiao' },
  4: { way: 'hit', mood: 'xintao' },
  5: { way: 'idle' },
};

/** A plant on a plot of the garden. It doesn't shoot. */
export class GardenPlant {
  way: Look['way'] = 'idle';
  mood: Mood | null = null;
  /** Vermin is driven away. */
  isSprayed = false;
  private state: EnumPlantGardenState = EnumPlantGardenState.Normal;

  constructor(
    readonly level: number,
    private readonly isDebug = false,
  ) {}

  /** Forced, it begins anew with what it is doing already. */
  setGardenState(state: EnumPlantGardenState, force = false): void {
    if (!(state in looks)) {
      if (this.isDebug) throw new Error('Plant setGardenState error');
      return;
    }
    if (state === this.state && !force) return;
    this.state = state;
    const { way, mood } = looks[state];
    this.way = way;
    if (mood !== undefined) this.mood = mood;
  }

  getGardenState(): EnumPlantGardenState {
    return this.state;
  }

  SetKillAni(show: boolean): void {
    this.isSprayed = show;
  }
}

import type { Files } from './files/files';
import { guarded } from './seams/log';
import type { Random } from './seams/random';
import type { Seams } from './seams/seams';
import type { Storage } from './seams/storage';
import type { WallClock } from './seams/wall-clock';
import type { Sound } from './sound/sound';
import type { Stage } from './stage/stage';
import { Between } from './time/between';
import { Clockwork } from './time/clockwork';
import { Later } from './time/later';
import { STEP_MS } from './time/step';
import { Touches } from './touch/touches';

export interface EngineParts extends Seams {
  readonly stage: Stage;
  readonly files: Files;
  readonly sound: Sound;
}

/** What every game stands on. It knows no game and needs no screen. */
export class Engine extends Clockwork implements Seams {
  readonly random: Random;
  readonly clock: WallClock;
  readonly storage: Storage;
  /** The root of all that is shown, and its size. */
  readonly stage: Stage;
  readonly sound: Sound;
  /** Fingers on the glass. */
  readonly touches: Touches;
  /** Calls put off to the end of the step. */
  readonly later: Later;
  /** Nodes that are drawn between their last two steps. */
  readonly between = new Between();
  /** The sound of every button, if the game has one. */
  tapSound: string | undefined;
  /** Buttons sound as they are pressed, not as they act. */
  soundsOnPress = false;
  /** How many steps there have been. */
  steps = 0;
  /** The length of the last step. */
  lastMs = STEP_MS;
  /** After a hitch a frame takes several steps. What fingers did meanwhile comes with the first of them. */
  frameSteps = 1;
  /** How fast real time turns into steps. Below 1 a great moment lasts longer; the steps themselves stay the same. */
  pace = 1;
  private readonly updates: ((ms: number) => void)[] = [];
  private isResting = false;

  constructor({ random, clock, storage, log, stage, files, sound }: EngineParts) {
    super({ files, log });
    this.random = random;
    this.clock = clock;
    this.storage = storage;
    this.stage = stage;
    this.sound = sound;
    this.touches = new Touches(stage.root, log);
    this.later = new Later(log);
  }

  /** Adds the game's own update. It runs once a step, after touches, timers, tweens and figures. */
  onStep(update: (ms: number) => void): void {
    this.updates.push(update);
  }

  override step(ms: number = STEP_MS): void {
    this.steps += 1;
    this.lastMs = ms;
    this.between.remember();
    this.touches.step();
    if (this.isResting) return;
    super.step(ms);
    for (const update of this.updates) guarded(this.log, 'The update', () => update(ms));
    this.later.flush();
  }

  /** Everything stands still until the player touches the glass: he is just back, and his thumb isn't there yet. */
  rest(woken: () => void): void {
    if (this.isResting) return;
    this.isResting = true;
    this.touches.pressed.on(this, () => {
      this.isResting = false;
      this.touches.pressed.off(this);
      woken();
    });
  }

  /** A control was tapped. */
  click(): void {
    if (this.tapSound) this.sound.play(this.tapSound);
  }

  /** Ends everything that an object has set going. */
  override forget(owner: object): void {
    super.forget(owner);
    this.later.clear(owner);
    this.stage.resized.off(owner);
  }
}

/** What the rules take of the engine: chance, clocks, storage and sound, but nothing that is drawn. */
export type RulesEngine = Pick<
  Engine,
  'random' | 'clock' | 'storage' | 'log' | 'timers' | 'tweens' | 'later' | 'sound'
>;

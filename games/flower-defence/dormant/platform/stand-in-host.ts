import type {
  Canvas,
  Friend,
  OpenDataHost,
  OpenDataMessage,
  Picture,
  PotentialFriend,
  TouchListener,
} from '../open/host';
import type { Host, HostUser, Promotion, WorldEntry } from './host';

/** What creates canvases: a page, or Node. */
export interface Easel {
  createCanvas(): Canvas;
  createImage(): Picture;
}

type Finger = 'Start' | 'Move' | 'End';

/**
 * A mini-game host in memory, for tests and for the drive build. It answers with what it was given, and
 * remembers all that it is asked.
 */
export class StandInHost implements Host {
  /** The player; undefined until they have agreed to be known. */
  user: HostUser | undefined;
  friends: Friend[] = [];
  /** People who might like to play. */
  strangers: PotentialFriend[] = [];
  games: Promotion[] = [];
  world: WorldEntry[] = [];
  /** Answers wait until `answer()`. */
  isSlow = false;
  /** What it was asked for, by name, with all that was said. */
  readonly calls: (readonly [name: string, ...args: unknown[]])[] = [];
  readonly sharedCanvas: Canvas;
  /** What the ranking of friends sees of it, in its own context. */
  readonly openData: OpenDataHost;

  private readonly waiting: (() => void)[] = [];
  private readonly returns: (() => void)[] = [];
  private readonly messages: ((message: OpenDataMessage) => void)[] = [];
  private readonly fingers: Readonly<Record<Finger, Set<TouchListener>>> = {
    Start: new Set(),
    Move: new Set(),
    End: new Set(),
  };
  private frames = new Map<number, () => void>();
  private lastFrame = 0;

  constructor(easel: Easel) {
    this.sharedCanvas = easel.createCanvas();
    this.openData = this.openDataOn(easel);
  }

  // What happens to it.

  /** Gives all answers that were held back. */
  answer(): void {
    for (const run of this.waiting.splice(0)) run();
  }

  /** The player comes back from elsewhere. */
  comeBack(): void {
    for (const run of this.returns) run();
  }

  /** A finger on the screen, 360 wide. */
  touch(finger: Finger, clientX: number, clientY: number, timeStamp = 0): void {
    for (const run of [...this.fingers[finger]]) run({ changedTouches: [{ clientX, clientY }], timeStamp });
  }

  /** The ranking draws its next frame. */
  frame(): void {
    const { frames } = this;
    this.frames = new Map();
    for (const run of frames.values()) run();
  }

  /** What was said with each call of this name. */
  asked(name: string): unknown[][] {
    return this.calls.filter(([called]) => called === name).map(([, ...args]) => args);
  }

  // What the game sees of it.

  readonly Ad: Host['Ad'] = {
    getRecommendInfo: () => this.promise(() => this.games[0]),
    getSuggestList: () => this.promise(() => [...this.games]),
    getExcitationList: () => this.promise(() => [...this.games]),
    click: (...args) => this.note('click', ...args),
    clickSync: (game, place, answer) => {
      this.note('clickSync', game, place);
      this.reply(() => answer(true));
    },
  };

  readonly Account: Host['Account'] = {
    setAccountInfo: (user) => this.note('setAccountInfo', user),
    setAccountActive: (...args) => this.note('setAccountActive', ...args),
  };

  readonly SNS: Host['SNS'] = { rankList: () => this.promise(() => ({ rank: this.world })) };

  getUserInfo(): Promise<HostUser | undefined> {
    return this.promise(() => this.user);
  }

  postMessage(message: OpenDataMessage): void {
    this.note('postMessage', message);
    for (const run of this.messages) run(message);
  }

  onShow(run: () => void): void {
    this.returns.push(run);
  }

  private openDataOn(easel: Easel): OpenDataHost {
    const { fingers } = this;
    return {
      sharedCanvas: this.sharedCanvas,
      createCanvas: () => easel.createCanvas(),
      createImage: () => easel.createImage(),
      getSystemInfoSync: () => ({ windowWidth: 360, windowHeight: 640 }),
      requestAnimationFrame: (run) => {
        this.frames.set(++this.lastFrame, run);
        return this.lastFrame;
      },
      cancelAnimationFrame: (frame) => this.frames.delete(frame),
      onMessage: (run) => this.messages.push(run),
      getUserInfo: ({ success }) => this.reply(() => success({ data: this.user ? [this.user] : [] })),
      getFriendCloudStorage: ({ success }) => this.reply(() => success({ data: this.friends })),
      getPotentialFriendList: ({ success }) => this.reply(() => success({ data: this.strangers })),
      setMessageToFriendQuery: (query) => this.note('setMessageToFriendQuery', query),
      shareMessageToFriend: (message) => this.note('shareMessageToFriend', message),
      onTouchStart: (run) => fingers.Start.add(run),
      onTouchMove: (run) => fingers.Move.add(run),
      onTouchEnd: (run) => fingers.End.add(run),
      offTouchStart: (run) => fingers.Start.delete(run),
      offTouchMove: (run) => fingers.Move.delete(run),
      offTouchEnd: (run) => fingers.End.delete(run),
    };
  }

  private note(name: string, ...args: unknown[]): void {
    this.calls.push([name, ...args]);
  }

  private reply(run: () => void): void {
    if (this.isSlow) this.waiting.push(run);
    else run();
  }

  private promise<T>(value: () => T): Promise<T> {
    return new Promise((resolve) => this.reply(() => resolve(value())));
  }
}

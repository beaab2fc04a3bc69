import type { Log } from '#engine/seams/log';
import type { Kds, KitPlayer, NativeAnswer } from './kds';

/** What the operator enters for a channel: the ids there. */
export interface KdsIds {
  readonly gameId: string;
  readonly appId?: string;
  readonly videoId?: string;
  readonly bannerId?: string;
  readonly interId?: string;
  readonly nativeId?: string;
}

interface Place {
  readonly top: number;
  readonly left: number;
  readonly width: number;
}

interface KdsPlan {
  readonly channelName: string;
  /** What may come where, by the level of the strategy. The kit knows what the numbers mean. */
  readonly kdStrategy: readonly (readonly (readonly number[])[])[];
  readonly videoAutoLoad?: boolean;
  readonly interAutoLoad?: boolean;
  readonly bannerReborn?: boolean;
  readonly bannerLoadDelay?: number;
  readonly bannerStyle?: (screenWidth: number, screenHeight: number) => Place;
  /** The game is silent during a video without it. */
  readonly audioCtrl?: { play(): void; stop(): void };
}

const audioCtrl = { play() {}, stop() {} };
const always = [[1, 100]];
const often = [[100, 1]];

export const kdsPlans: Readonly<Record<number, KdsPlan>> = {
  2: {
    channelName: 'zeze',
    kdStrategy: [[[0, 3, 4, 5]], always, always, always],
    videoAutoLoad: false,
    bannerReborn: false,
    audioCtrl,
  },
  3: {
    channelName: 'qq',
    kdStrategy: [[[0, 1]], often, often, often],
    videoAutoLoad: false,
    bannerStyle: (_, height) => ({ top: height - 90, left: 20, width: 400 }),
  },
  4: {
    channelName: 'oppo',
    kdStrategy: [
      [[0, 1, 2, 3, 4, 5, 6]],
      [
        [0, 3, 5],
        [50, 2, 6],
      ],
      [[0, 3, 5]],
      [[0, 3, 5]],
    ],
    videoAutoLoad: false,
    interAutoLoad: false,
    bannerReborn: false,
  },
  5: {
    channelName: 'baidu',
    kdStrategy: [often, often],
    videoAutoLoad: true,
    bannerStyle: (width, height) => ({ top: height - 90, left: width / 2 - 180, width: 300 }),
    bannerLoadDelay: 5500,
  },
  6: { channelName: 'wx', kdStrategy: Array(7).fill([[30, 4, 6]]), videoAutoLoad: false },
  7: { channelName: 'toutiao', kdStrategy: [often, often, often, often], videoAutoLoad: true },
  8: { channelName: 'uc', kdStrategy: [always, always], audioCtrl },
};

/** What a kit with native adverts tells by itself. */
interface NativeHooks {
  readonly nativeOnLoad?: (loaded: NativeAnswer) => void;
  readonly nativeOnError?: () => void;
}

export interface KDSconfig extends KdsPlan, KdsIds, NativeHooks {}

/** How a kit starts. */
export interface KdsStart {
  /** Answers once, with a text when something went wrong. */
  init(config: KDSconfig, done: (error?: string) => void): void;
  onEvent(channelName: string, kind: string, event: string, run: () => void): void;
}

/** Starts the kit. If that fails, it is asked all the same: it may have something. */
export function InitKdsAD(
  GameChannel: number,
  kds: Partial<KdsStart> & Pick<Kds, 'closeBanner'>,
  player: KitPlayer,
  ids: KdsIds & NativeHooks,
  log: Pick<Log, 'note'>,
): void {
  const plan = kdsPlans[GameChannel];
  if (!plan || !kds.init) return;
  const { channelName } = plan;
  if (channelName === 'toutiao') player.toutiaoVideoIsLoad = false;
  kds.init({ ...plan, ...ids }, (error) => {
    if (error) {
      log.note(`初始化失败:${error}`);
      return;
    }
    if (channelName === 'toutiao') {
      kds.onEvent?.(channelName, 'video', 'load', () => {
        player.toutiaoVideoIsLoad = true;
      });
    }
    if (channelName === 'baidu') kds.onEvent?.(channelName, 'banner', 'error', () => kds.closeBanner());
  });
}

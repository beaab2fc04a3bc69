import type { Engine } from '#engine/engine';
import { PortalPlayer } from '#kit/videos/portal-player';

const steps: Readonly<Record<string, string>> = { 10000: '开始播放', 10001: '播放结束' };

/** Videos through the two functions that this game's page has for them. The console tells how each one goes. */
export const pagePlayer = ({ clock, log }: Pick<Engine, 'clock' | 'log'>): PortalPlayer =>
  new PortalPlayer(
    () => ({
      canPlayAd: () => window.h5_7152_IsShowVideo?.() ?? false,
      playAd: (answer) =>
        window.h5_7152_ShowVideo?.((result) => {
          log.note(`代码:${result.code},消息:${result.message}`);
          log.note(steps[result.code] ?? '广告异常');
          answer(result);
        }),
    }),
    clock,
  );

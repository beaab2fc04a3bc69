import { fromTemplate } from './template';

/**
 * Stands in for an advert: a panel over the game that counts down. Each request has one of its own, and `closed`
 * follows once for each, never within the call. A player who leaves the game meanwhile gets nothing.
 */
export function playTestVideo(place: HTMLElement, seconds: number, closed: () => void): void {
  const panel = fromTemplate('test-video');
  panel.style.setProperty('--seconds', `${seconds}s`);
  place.append(panel);

  const countdown = panel.querySelector('output')!;
  const tick = (left: number): void => {
    if (!panel.isConnected) return;
    if (left > 0) {
      countdown.textContent = String(Math.ceil(left));
      setTimeout(tick, Math.min(left, 1) * 1000, left - 1);
    } else {
      panel.remove();
      closed();
    }
  };
  setTimeout(tick, 0, seconds);
}

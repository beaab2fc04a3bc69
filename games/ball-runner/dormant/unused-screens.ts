import { Button } from '#engine/controls/button';
import type { BallRunner } from '../ball-runner';
import { close, fill, main, page, panel } from '../pages/pieces';
import type { UIID } from '../shell/uiid';
import { UIID as allScreens } from './names';

/** A ranking of friends, for hosts that know any. */
export const GameRankUI = page([
  panel('好友排行', 3, { cx: 0, cy: -60, w: 677, h: 667 }, [
    { k: 'btn', id: 'btnLastPage', skin: 'violet', label: '<', box: { l: 30, b: 30, w: 110, h: 84 } },
    { k: 'btn', id: 'btnNextPage', skin: 'violet', label: '>', box: { r: 30, b: 30, w: 110, h: 84 } },
  ]),
  main('btnShare', 'video', '炫耀一下'),
  close('btnClose'),
]);

/** Points at the host's own button for sharing. */
export const ShareToQZoneUI = page([
  { k: 'img', id: 'imgBg', src: 'ui/dark', box: fill },
  { k: 'img', src: 'icon/share', box: { cx: 0, t: 146, w: 160, h: 160 } },
]);

/** Home's button for the ranking. It stays hidden, since the ranking has no screen. */
export function rankButton({ engine, uiCenter }: BallRunner): Button {
  const button = new Button(engine, { skin: 'violet', label: '排行' });
  button.label = 'btnRank';
  button.visible = false;
  button.onTap(() => uiCenter.openUI(allScreens.GameRank as UIID));
  return button;
}

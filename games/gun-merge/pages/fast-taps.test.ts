import { expect, it } from 'vitest';
import { tapFast } from '#engine/headless/eager-thumb';
import { atHome } from '../testing/at-home';
import { pageStates } from '../testing/page-states';

/** Below each of these buttons something waits that costs, starts or gives away: a battle, a video, the next prize. */
it.each([
  { page: 'prize', button: 'ImgOK' },
  { page: 'new gun', button: 'ImgOK' },
  { page: 'offline', button: 'LabelReward' },
  { page: 'won', button: 'LabelReward' },
  { page: 'pets', button: 'BtnBuy' },
  { page: 'home', button: 'ImgPanel' },
])('a second tap on $button of "$page" changes nothing', async ({ page, button }) => {
  const after = async (taps: number) => {
    const { engine, game, host, pass, saved } = await atHome({ coinNum: '1e9', diamondNum: '1000' });
    pageStates[page]!(game);
    pass(6);
    tapFast(engine, button, taps);
    pass(2 - 0.15 * taps);
    return { open: game.pages.openPages().map(({ pageName }) => pageName), videos: host.asked, saved: saved().texts };
  };
  expect(await after(2)).toEqual(await after(1));
});

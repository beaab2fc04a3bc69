/*
 * Shows how much double speed is left and offers more, through a free go or a video. Both buttons
 * add time through the buffs and then close the page. Meanwhile update runs on the step timer and
 * brings the bar, the clock and the video button in line with the time left.
 */
import { component } from '#engine/layout/component';
import { GUtil } from '../shell/g-util';
import { aboveMain, close, main, page, panel, print, video, wideBar } from './pieces';
import { type Pages, UIBase } from './ui-base';

/** How long everything still runs twice as fast. */
export class UISpdUpSkin extends component(
  page([
    panel('gView', { title: '双倍速度', guest: 'chili', height: 490, foot: aboveMain }, [
      { k: 'img', src: 'page/dial', ghost: true, box: { cx: 0, t: 58, w: 240, h: 210 } },
      { ...print, text: '剩余时间', size: 36, box: { l: 84, t: 300, w: 240 } },
      { k: 'num', id: 'lLastTime', size: 56, align: 'center', box: { r: 84, t: 288, w: 240 } },
      wideBar('slider_486', 374),
    ]),
    video('btnVideoFree', '免费获得时间x2', undefined, 42),
    main('btnUseStar1', 'gold', '免费'),
    close('btnBack'),
  ]),
) {}

export class UISpdUp extends UIBase<typeof UISpdUpSkin> {
  constructor(pages: Pages) {
    super(pages, UISpdUpSkin, true);
    const { parts } = this;
    const { buffs, data } = pages.game;
    this.BandVideo(parts.btnVideoFree, () => {
      buffs.speedByVideo();
      this.CloseUI();
    });
    this.BandTap(parts.btnUseStar1, () => {
      buffs.speedFree();
      this.CloseUI();
    });
    // The free minute has the place until it is taken.
    parts.btnUseStar1.visible = data.GetSundat() > 0;
    this.holdBack(parts.btnBack);
    // Has to follow the line that sets btnUseStar1.visible, because update reads it to decide
    // about the video button.
    this.update();
    this.engine.timers.everySteps(this, 1, () => this.update());
  }

  private update(): void {
    const { parts } = this;
    const { ads, buffs, data } = this.pages.game;
    // Stops at 1 when speed that was won exceeds the usual limit; the text below still tells the
    // full time.
    parts.slider_486.value = buffs.speedLeft;
    parts.lLastTime.text = GUtil.FormatTime_HHMMSS(data.GetSpdUpDuration());
    // Room means more than one setting's worth below the limit, though a video adds two. With a
    // limit of 100 minutes and a setting of 10, the button shows below 90; at 85 a video would
    // make 105, and speedUp cuts that to 100.
    parts.btnVideoFree.visible = !parts.btnUseStar1.visible && buffs.hasRoomForSpeed && ads.canPlay;
  }
}

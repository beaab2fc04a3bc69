/*
 * Lets the player switch music and sounds separately. A tap asks for the opposite of the current
 * state, and turn() stores it, passes it to the audio and has the page redrawn. The pictures of
 * the switches follow what data reports, not the value that was just requested.
 */
import { component } from '#engine/layout/component';
import { close, fill, frame, page, panel, paper } from './pieces';
import { type Pages, UIBase } from './ui-base';

/**
 * The row has two ids: one for the button that takes the tap, one for the picture that shows the
 * state. Rows of 130 at 78 and 218 leave 10 between them.
 */
const choice = <const I extends string, const S extends string>(
  id: I,
  state: S,
  icon: string,
  text: string,
  t: number,
) =>
  ({
    k: 'btn',
    id,
    box: { l: 56, r: 56, t, h: 130 },
    kids: [
      { k: 'img', src: 'ui/row', ghost: true, box: fill },
      { k: 'img', src: icon, ghost: true, box: { l: 28, cy: -4, w: 76, h: 76 } },
      { k: 'txt', text, size: 42, ...paper, box: { l: 124, cy: -4, w: 200 } },
      { k: 'img', id: state, src: 'ui/toggle-on', ghost: true, box: { r: 28, cy: -4, w: 150, h: 75 } },
    ],
  }) as const;

export class UISettingSkin extends component(
  page([
    panel('panel', { title: '设 置', guest: 'carrot', height: 390, foot: frame.foot + 60 }, [
      choice('btnMusic', 'musicState', 'icon/music', '音乐：', 78),
      choice('btnSound', 'soundState', 'icon/sound', '音效：', 218),
    ]),
    close('btnBack'),
  ]),
) {}

/** Music and sounds, on or off. */
export class UISetting extends UIBase<typeof UISettingSkin> {
  constructor(pages: Pages) {
    super(pages, UISettingSkin, true);
    const { parts } = this;
    const { data } = pages.game;
    // Read inside the handler, so every tap reverses the state of that moment and not the one at
    // opening.
    this.BandTap(parts.btnMusic, () => this.turn('SettingMusic', !data.MusicOn()));
    this.BandTap(parts.btnSound, () => this.turn('SettingSound', !data.SoundOn()));
    this.UpdateView();
  }

  private turn(key: 'SettingMusic' | 'SettingSound', on: boolean): void {
    const { audio } = this.pages.game;
    this.engine.storage.set(key, on ? 'On' : 'Off');
    if (key === 'SettingSound') {
      audio.soundOn = on;
      // The tap itself was still silent.
      if (on) audio.PlaySoundByName('buttonclick', 1);
    } else {
      // The other way round, the place where it had stopped would sound for a moment.
      if (on && audio.bgmName) audio.PlayBGM(audio.bgmName);
      // Reached in both directions. Switching off only clears this flag, and so does switching on
      // set it alone while no track has a name.
      audio.bgmOn = on;
    }
    this.UpdateView();
  }

  private UpdateView(): void {
    const { parts } = this;
    const { data } = this.pages.game;
    parts.musicState.src = data.MusicOn() ? 'ui/toggle-on' : 'ui/toggle-off';
    parts.soundState.src = data.SoundOn() ? 'ui/toggle-on' : 'ui/toggle-off';
  }
}

/*
 * Lets the player switch sound and music and shows the version of the game. The page keeps no
 * state of its own: opening it reads both switches from the player data, and turning one calls
 * straight back into that data.
 */
import { type Around, PageBase } from '../page-base';
import { close, fill, page, panel, paper } from '../pieces';

/**
 * The literal types of both names survive into the page type, so a path such as
 * ImgBg/TextSound/ImgSound is checked when compiling.
 */
const line = <const I extends string, const S extends string>(
  id: I,
  part: S,
  icon: string,
  caption: string,
  t: number,
) =>
  ({
    k: 'grp',
    id,
    box: { l: 26, r: 26, t, h: 112 },
    kids: [
      { k: 'img', src: 'ui/row', box: fill },
      { k: 'img', src: icon, box: { l: 30, cy: -2, w: 60, h: 60 } },
      { k: 'txt', text: caption, size: 34, ...paper, box: { l: 116, cy: -2 } },
      { k: 'check', id: part, box: { r: 22, cy: -2 } },
    ],
  }) as const;

/**
 * Rows are 112 high: the first ends at 166 and the second begins at 174. A third at the same
 * distance would end at 406, beyond the panel's 360.
 */
const settings = page([
  panel('ImgBg', { title: '设置', guest: 'diver', height: 360 }, [
    line('TextSound', 'ImgSound', 'icon/sound', '音效', 54),
    line('TextMusic', 'ImgMusic', 'icon/music', '音乐', 174),
    { k: 'txt', id: 'TextVersion', size: 22, face: 'plain', fill: '#8a4a1e', outline: 'none', box: { cx: 0, b: 26 } },
  ]),
  close('ImgClose'),
]);

/** Sound and music. */
export class PageSetting extends PageBase<typeof settings> {
  constructor(game: Around) {
    super(game, settings);
    const { playerData } = game;
    this.parts['ImgBg/TextSound/ImgSound'].turned = (on) => (on ? playerData.soundOn() : playerData.soundOff());
    this.parts['ImgBg/TextMusic/ImgMusic'].turned = (on) => (on ? playerData.musicOn() : playerData.musicOff());
  }

  override onEnable(): void {
    const { playerData } = this.game;
    const { version, resVersion, buildNum } = playerData;
    this.parts['ImgBg/TextSound/ImgSound'].checked = playerData.isSoundOpen;
    this.parts['ImgBg/TextMusic/ImgMusic'].checked = playerData.isMusicOn;
    this.parts['ImgBg/TextVersion'].text = `版本号：v${version}_r${resVersion}b${buildNum}`;
  }
}

/*
 * Invites the player to the next boss fight and shows its boss walking. The fight costs a video,
 * which first admits the player to the level and then enters it. The battle is paused while the
 * page is open.
 */
import { component } from '#engine/layout/component';
import { figureOf, isBoss } from '../view/zombie-node';
import { aboveMain, beat, out, page, panel, print, video } from './pieces';
import { type Pages, UIBase } from './ui-base';

const OUT_AFTER_MS = 3000;
/**
 * Factor for masters that `isBoss` does not count as bosses.
 */
const GROWN = 1.5;

/** The next boss fight, for a video. */
export class UIEnterDungeonSkin extends component({
  ...page([
    panel('panel', { title: 'BOSS挑战', guest: 'dragonfruit', height: 616, foot: aboveMain }, [
      { k: 'img', src: 'page/stand', ghost: true, box: { cx: 0, t: 410, w: 420, h: 158 } },
      { k: 'fig', id: 'zombieView', scale: 0.8, box: { cx: 0, t: 476, w: 300, h: 0 } },
      { ...print, id: 'desc', size: 32, wrap: true, box: { l: 110, r: 110, t: 72, h: 96 } },
    ]),
    video('btnVideo', '去挑战'),
    out('btnClose', '不了，谢谢'),
  ]),
  moves: { call: beat('btnVideo') },
}) {}

export class UIEnterDungeon extends UIBase<typeof UIEnterDungeonSkin> {
  constructor(pages: Pages, text: string) {
    super(pages, UIEnterDungeonSkin, true);
    const { engine, parts } = this;
    const { data, dungeons } = pages.game;
    parts.desc.text = text;
    // There may be no row for the current level. The stand then stays empty, and the text and the
    // buttons work as usual.
    const row = data.allSeeds.dungeons[dungeons.current];
    if (row) {
      const master = dungeons.masterOf(row);
      const boss = engine.animations.figure(figureOf(master));
      // The first ones are ordinary zombies grown large.
      if (!isBoss(master)) boss.scale.set(GROWN);
      boss.play('walk');
      parts.zombieView.figure = boss;
    }
    this.BandVideo(parts.btnVideo, () => {
      // Admission comes before the check and does not depend on it, as the video has been watched.
      // Entering is left out when the player has already gone elsewhere.
      dungeons.admit();
      // With the page closed, the level is open all the same.
      if (this.isOpen) dungeons.EnterDungeon(dungeons.current);
    });
    // The way out comes after three seconds, later than the two that `holdBack` takes by default.
    this.holdBack(parts.btnClose, OUT_AFTER_MS);
    parts.call.loop();
  }
}

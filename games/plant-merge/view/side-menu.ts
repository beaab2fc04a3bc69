/*
 * Builds the drawer that waits outside the left edge of the window with only its handle showing,
 * and slides it in and out. The handle toggles it, and the buttons open their pages through the
 * game's layers. Any opened page or pointing hint sends it back, so both ways end in `slide`,
 * which keeps `shown` and `sliding` in step. Messages about the bestiary refresh the red dots.
 * `layInto` has to run before the first slide, as that counts from the resting place.
 */
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { type Built, build } from '#engine/layout/build';
import { type Box, layout } from '#engine/layout/layout';
import { dot } from '../pages/pieces';
import { hasTujianAward } from '../player/bestiary';
import type { Hints } from '../rules/flow/hints';
import type { Garden } from '../rules/garden';
import { menuHandle } from '../shell/places';

const WIDE = 122;
const SLIDE_MS = 200;

/**
 * Entries stand 102 apart: the fourth, with index 3, begins at 16 + 306 = 322. The id stays a
 * literal type, so that `parts` knows each button by name.
 */
const entry = <const I extends string>(id: I, icon: string, label: string, index: number) =>
  ({
    k: 'btn',
    id,
    box: { cx: 0, t: 16 + 102 * index, w: 88, h: 98 },
    kids: [
      { k: 'img', src: 'ui/token', ghost: true, box: { cx: 0, t: 0, w: 76, h: 76 } },
      { k: 'img', id: 'icon', src: icon, ghost: true, box: { cx: 0, t: 14, w: 46, h: 46 } },
      { k: 'txt', text: label, size: 23, face: 'plain', box: { cx: 0, b: 0 } },
      dot('dot', { r: 2, t: -4 }),
    ],
  }) as const;

/**
 * The background reaches 40 past the left side, so no gap opens there when the slide overshoots.
 */
const drawer = layout({
  size: [WIDE, 456],
  root: [
    { k: 'img', id: 'bg', src: 'main/drawer', touch: true, box: { l: -40, r: 0, t: 0, b: 0 } },
    entry('soundBtn', 'icon/sound', '声音', 0),
    entry('rankBtn', 'icon/trophy', '排行', 1),
    entry('playTipsBtn', 'icon/help', '玩法', 2),
    entry('tujianBtn', 'icon/bestiary', '图鉴', 3),
    // There is no login, so every player has the same one.
    { k: 'txt', id: 'openId', text: 'ID:000000', size: 16, face: 'plain', box: { cx: 0, b: 13 } },
    {
      k: 'btn',
      id: 'showOrHideBtn',
      box: { l: WIDE + menuHandle.x, t: 8, w: menuHandle.width, h: menuHandle.height },
      kids: [
        { k: 'img', src: 'main/drawer-tab', ghost: true, box: { l: 0, r: 0, t: 0, b: 0 } },
        { k: 'img', id: 'arrowImg', src: 'main/drawer-arrow', ghost: true, box: { cx: -2, cy: -2, w: 26, h: 30 } },
        dot('hongdianImg', { r: -8, t: -8 }),
      ],
    },
  ],
});

/** A drawer at the left edge with all that is seldom needed. */
export class SideMenu {
  private readonly built: Built<typeof drawer>;
  /**
   * Where the drawer is heading, set as a slide begins and not when it ends.
   */
  private shown = false;
  private sliding = false;

  constructor(
    private readonly engine: Engine,
    private readonly game: Garden,
    hints: Hints,
  ) {
    this.built = build(engine, drawer);
    const { layers, messages, sounds } = game;
    const { parts, root } = this.built;
    root.label = 'leftCon';
    // Taps on the handle are dropped during a slide; only an opened page or a hint may interrupt
    // one.
    parts.showOrHideBtn.onTap(() => this.sliding || this.slide(!this.shown));
    parts.soundBtn.onTap(() => {
      sounds.muteAudio = !sounds.muteAudio;
      parts['soundBtn/icon'].src = sounds.muteAudio ? 'icon/sound-off' : 'icon/sound';
    });
    parts.rankBtn.onTap(() => layers.openScene('dialog/Rank.scene'));
    parts.playTipsBtn.onTap(() => layers.openScene('dialog/PlayTips.scene'));
    parts.tujianBtn.onTap(() => layers.openScene('dialog/MonsterList.scene'));
    messages.addListener('monster_new_tujian', this.checkTujianAward, this);
    messages.addListener('get_tujain_award_succ', this.checkTujianAward, this);
    // The messages tell of changes only, so an award that already waits is looked up once here.
    this.checkTujianAward();
    // An open menu hides a lane, and has the sound where the hand would show its handle.
    for (const moment of [layers.opened, hints.pointed]) moment.on(this, () => this.shown && this.slide(false));
  }

  /** Behind the left edge of the window, which may show more than the stage. */
  layInto(screen: Area): void {
    const { root } = this.built;
    const { resized, view } = this.engine.stage;
    // The drawer rests one full width left of the window. The handle lies at `WIDE +
    // menuHandle.x`, 8 down, inside it, so it comes out exactly at `menuHandle` as counted from
    // the window's edge.
    const box = (): Box => ({ l: view.x - WIDE, t: menuHandle.y - 8, w: WIDE, h: drawer.size[1] });
    screen.lay(root, box());
    resized.on(this, () => root.moveTo(box()));
  }

  /** It turns back at once where something opens while it still comes out. */
  private slide(shown: boolean): void {
    this.sliding = true;
    this.shown = shown;
    const { tweens } = this.engine;
    const { parts, root } = this.built;
    // Counted from the resting place and not from the present x, so a slide that was cut short
    // still ends exactly.
    const x = root.rest.x + (shown ? WIDE : 0);
    tweens.clear(root);
    tweens.to(root, { x }, SLIDE_MS, {
      ease: 'backOut',
      done: () => {
        this.sliding = false;
        parts['showOrHideBtn/arrowImg'].scale.x = shown ? -1 : 1;
      },
    });
  }

  private checkTujianAward(): void {
    const { parts } = this.built;
    const waits = hasTujianAward(this.game.gameData);
    // The handle repeats the dot of the bestiary button, which can't be seen while the drawer is
    // shut.
    for (const dot of [parts['tujianBtn/dot'], parts['showOrHideBtn/hongdianImg']]) dot.visible = waits;
  }
}

/*
 * Puts a column of host-dependent buttons on a layer, halfway down the stage, and connects each to
 * what the caller's offers hold. The buttons start hidden, and an offer that is present reveals
 * its own. A promotion and the comments also add a component of their own to the layer. The
 * recorder is polled at each step, so its buttons follow its state without telling it who listens.
 */
import type { Container } from 'pixi.js';
import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { fill } from '../../pages/pieces';
import { UIBulletScreen } from '../ui-bullet-screen';
import { type Promotion, UIHts } from './promotion';
import type { Recorder } from './recorder';

/**
 * The id stays a literal type, so the label can be reached by name: btnToutiao holds
 * btnToutiaoText. Tops go up by 92, which is the height of 84 and a gap of 8.
 */
const button = <const I extends string>(id: I, text: string, t: number) =>
  ({
    k: 'btn',
    id,
    skin: 'blue',
    hidden: true,
    box: { l: 8, t, w: 130, h: 84 },
    kids: [{ k: 'txt', id: `${id}Text`, text, size: 30, box: fill }],
  }) as const;

class Buttons extends component({
  size: [150, 560],
  root: [
    button('btnLadder', '排行榜', 0),
    button('btnMoreGame', '更多', 92),
    button('btnBulletScreen', '弹幕', 184),
    button('btnToutiao', '录制', 276),
    button('btnToutiaoShare', '分享', 368),
  ],
}) {}

/** What a host offers besides. Where it has nothing, there is no button. */
interface Offers {
  readonly ladder?: () => void;
  readonly moreGames?: () => void;
  readonly promotion?: Promotion;
  readonly recorder?: Recorder;
  readonly hasComments?: boolean;
}

/** The display's buttons that only some channels have. */
export function addToDisplay(engine: Engine, layer: Container, offers: Offers): void {
  const { hasComments, ladder, moreGames, promotion, recorder } = offers;
  const buttons = layer.addChild(new Buttons(engine));
  const middle = engine.stage.height / 2;
  buttons.y = middle;
  const { btnBulletScreen, btnLadder, btnMoreGame, btnToutiao, btnToutiaoShare } = buttons;
  for (const [part, act] of [
    [btnLadder, ladder],
    [btnMoreGame, moreGames],
  ] as const) {
    part.visible = act !== undefined;
    if (act) part.onTap(act);
  }
  if (promotion) {
    const game = layer.addChild(new UIHts(engine, promotion));
    game.scale.set(0.5);
    game.position.set(64, middle - 138);
  }
  if (hasComments) {
    const comments = layer.addChild(new UIBulletScreen(engine));
    btnBulletScreen.visible = true;
    btnBulletScreen.onTap(() => {
      // The skin follows the state that the click returns, so no second flag can drift from it.
      btnBulletScreen.skin = comments.OnBtnBSClick() === 'check' ? 'blue' : 'grey';
    });
  }
  // Only recorder work may follow this return.
  if (!recorder) return;
  btnToutiao.visible = true;
  btnToutiao.onTap(() => recorder.toggle());
  btnToutiaoShare.onTap(() => recorder.share());
  engine.timers.everySteps(buttons, 1, () => {
    buttons.btnToutiaoText.text = recorder.label;
    buttons.btnToutiaoShareText.text = recorder.shareLabel;
    // Sharing stays hidden until a step finds that the recorder can share.
    btnToutiaoShare.visible = recorder.canShare;
  });
}

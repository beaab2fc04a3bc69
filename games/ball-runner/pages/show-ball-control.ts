/*
 * Offers the player one ball that isn't owned yet and shows it rolling along. On opening, a ball
 * is chosen by a family counter and a turn counter, put into a preview, and then moved on by a
 * timer at every step. A watched video gives the ball, while declining leads to the Faker screen,
 * as does having nothing left to offer. Choosing changes those counters, so opening the screen is
 * never without effect on the next offer.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { H5API } from '../platform/h5-api';
import type { CongratulationOpenParam } from '../player/congratulation-open-param';
import type { GameDataMoudle } from '../player/game-data-moudle';
import { EnumAward } from '../shell/enums';
import { type UICenter, UIID } from '../shell/uiid';
import { ResConfigData } from '../tables/res-config-data';
import { BallPreview, type BallStage } from './ball-preview';
import { backdrop, gold, mainBox, out, page, rays, video } from './pieces';
import { beckon, turnLight } from './widgets/key-frames';

/** What the ball and its ribbon may cover. */
const VIEW = { x: 0, y: 540, w: 750, h: 1100 };

const ShowBallUI = page([
  ...backdrop,
  rays(26),
  { k: 'grp', id: 'boxScene', ghost: true, box: { cx: 0, cy: VIEW.y + VIEW.h / 2 - 667, w: VIEW.w, h: VIEW.h } },
  {
    k: 'txt',
    id: 'tfDesc',
    text: '超值机会！\n限时免费解锁！！',
    size: 80,
    wrap: true,
    shine: gold,
    box: { t: 170, w: 700, h: 230 },
  },
  video('btnGet', '免费获得', mainBox()),
  out('btnClose', '放弃'),
]);

/** A ball that the player lacks rolls by. A video wins it; a player who declines gets a game of taps. */
export class ShowBallControl extends Screen<typeof ShowBallUI> {
  override readonly entrance = 'page';
  private ballId = 0;
  /**
   * An angle in degrees, whose sine is added to ball.x at each step. Starting at -90 makes the
   * ball swing about equally far to both sides, roughly 0.38; from 0 it would swing out to one
   * side only.
   */
  private speedX = -90;

  constructor(
    engine: Engine,
    private readonly uiCenter: UICenter,
    private readonly awards: CongratulationOpenParam,
    private readonly gameData: GameDataMoudle,
    private readonly h5: H5API,
    private readonly ballStage: BallStage,
  ) {
    super(engine, ShowBallUI);
    this.parts.btnGet.onTap(() => this.onGet());
    this.parts.btnClose.onTap(() => this.giveUp());
  }

  override opened(): void {
    const chosen = this.choose();
    if (chosen === undefined) {
      this.giveUp();
      return;
    }
    this.ballId = chosen;
    const preview = new BallPreview(this.ballId - 1, VIEW);
    preview.trailMs = 300;
    preview.zoom = 1.8;
    this.ballStage.show(preview, this.parts.boxScene);
    turnLight(this, this.parts.imgLight);
    beckon(this, this.parts.btnGet);
    this.engine.timers.everySteps(this, 1, () => this.onLoop(preview));
  }

  /** The balls of the present family take turns; when all are owned, the first that is missing anywhere, if any is. */
  private choose(): number | undefined {
    const { gameData } = this;
    const { storageData } = gameData;
    const locked = ResConfigData.pushData.filter(({ ballId }) => !storageData.isUnlockSkin(ballId));
    const family = locked.filter(({ genre }) => genre === storageData.genre);
    if (family.length > 0) {
      // The turn can point past the end, since the family shrinks when a ball is won and changes
      // when genre moves on. With three locked balls, pushIndex 2 gives the third and becomes 3;
      // the next call starts again at 0 and leaves 1.
      const turn = gameData.pushIndex < family.length ? gameData.pushIndex : 0;
      gameData.pushIndex = turn + 1;
      return family[turn]!.ballId;
    }
    // Later calls look in the next family, while this one falls back to the first locked ball of
    // the whole table.
    storageData.genre += 1;
    gameData.pushIndex = 0;
    return locked[0]?.ballId;
  }

  private onLoop(preview: BallPreview): void {
    const { ball, camera } = preview;
    this.speedX = (this.speedX + 3) % 360;
    ball.x += 0.02 * Math.sin((this.speedX * Math.PI) / 180);
    ball.z -= 0.2;
    ball.roll -= 8;
    camera.z = ball.z + 3.5;
    // The ribbon lags behind the ball: each step closes 2% of the gap to 1200 times x. With x at
    // 0.1 and bend at 0 the goal is 120, and the step adds 2.4.
    preview.bend += (1200 * ball.x - preview.bend) * 0.02;
  }

  private onGet(): void {
    const { h5, ballId } = this;
    h5.watch(this.parts.btnGet, {
      asker: this,
      failure: '视频播放失败，不能获得',
      pay: () => {
        // The video may be paid after the screen has closed. The ball is given even then, and only
        // the closing depends on isOpen.
        this.awards.give(EnumAward.Skin, ballId);
        if (this.isOpen) this.uiCenter.closeUI(UIID.ShowBall);
      },
      failed: () => {
        this.gameData.storageData.genre += 1;
      },
    });
  }

  private giveUp(): void {
    this.uiCenter.openUI(UIID.Faker);
    this.uiCenter.closeUI(UIID.ShowBall);
  }
}

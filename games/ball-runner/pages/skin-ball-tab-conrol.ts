/*
 * Runs the ball page of the wardrobe: a scrolling list of cells by family, a turning preview and
 * one button to buy or use. The constructor builds the page, and initialize must follow to create
 * the cells, listen for picks and start the preview. A tap on a cell sends an event, whose handler
 * sets the shown ball and redraws. Buying and using also end in a redraw, which derives the whole
 * look from the record and the shown ball, so no cell keeps state of its own.
 */
import type { Area } from '#engine/controls/area';
import { type Built, build } from '#engine/layout/build';
import type { Screen } from '#engine/screens/screen';
import type { BallRunner } from '../ball-runner';
import { EnumAward, EnumBallGenre, EnumCurrency } from '../shell/enums';
import { GameEvent } from '../shell/game-event';
import { formatNumber } from '../shell/number-texts';
import type { BallRow } from '../tables/balls';
import { ResConfigData } from '../tables/res-config-data';
import { BallPreview } from './ball-preview';
import { buyWare } from './buy-ware';
import { CYAN } from './pieces';
import { BallPageUI, BallTabUI, SkinItemUI } from './skin-dialog-ui';

/**
 * The order here is the order of the sections on the page. A ball whose genre isn't listed gets no
 * cell.
 */
const FAMILIES = [
  [EnumBallGenre.Normal, '最新推荐'],
  [EnumBallGenre.Colour, '文艺范'],
  [EnumBallGenre.Pattern, '狂酷炫'],
  [EnumBallGenre.Flower, '小清新'],
  [EnumBallGenre.Special, '我最萌'],
] as const;

const COLUMNS = 4;
/**
 * Four cells of width 134 at this pitch, starting at 28, end at 28 + 3 * 144 + 134 = 594. That
 * leaves 28 on the right of a 622 wide section as well.
 */
const PITCH = { x: 144, y: 178 };
const HEAD = 82;

interface Cell extends Built<typeof SkinItemUI> {
  readonly row: BallRow;
}

/** The balls of the wardrobe: the picked one turns on its pedestal, and one button buys it or puts it to use. */
export class SkinBallTabConrol {
  /** The ball that the page shows. */
  private curIndex: number;
  private readonly cells: Cell[] = [];
  private readonly preview: BallPreview;
  private readonly page: Built<typeof BallPageUI>;

  constructor(
    private readonly game: BallRunner,
    private readonly view: Screen,
    into: Area,
  ) {
    this.page = build(game.engine, BallPageUI);
    into.lay(this.page.root);
    this.curIndex = game.storageData.skinIndex;
    this.preview = new BallPreview(0, { x: 300, y: 188, w: 150, h: 150 });
    Object.assign(this.preview.ball, { y: 2.25 });
    Object.assign(this.preview.camera, { y: 1.2, z: 3, pitch: 0 });
    // The row is read at the tap, so the purchase is for the ball shown at that moment, even if
    // another is picked before a video is answered.
    this.page.parts.btnBuyBall.onTap(() => buyWare(game, view, EnumAward.Skin, this.row, () => this.update()));
    this.page.parts.btnUseBall.onTap(() => this.onClickUseBall());
  }

  initialize(): void {
    const { game, view, preview } = this;
    const { engine } = game;
    // The cells have to exist before update, which fills only those it finds in the list.
    this.initItem();
    this.update();
    game.gameModule.on(GameEvent.SelectedBall, view, ({ id }) => {
      this.curIndex = id;
      this.update();
    });
    game.ballStage.show(preview, this.page.parts.boxScene);
    engine.timers.everySteps(view, 1, () => {
      // Scaled by the time of the last frame, so the ball turns equally fast at any frame rate: 16
      // ms give 6.4.
      preview.ball.roll -= 0.4 * engine.lastMs;
    });
  }

  /** Redraws the page from the record. */
  update(): void {
    for (const cell of this.cells) this.fill(cell);
    this.showBall();
    const { imgRandom, boxScene } = this.page.parts;
    imgRandom.visible = this.curIndex === 0;
    boxScene.visible = !imgRandom.visible;
    // Ball 31 has texture 30. The random choice would give -1, so it is held at 0 while its
    // picture hides the preview.
    this.preview.texture = Math.max(0, this.curIndex - 1);
  }

  private initItem(): void {
    const { panelBalls } = this.page.parts;
    let top = 0;
    let chosen = 0;
    for (const [genre, title] of FAMILIES) {
      const rows = ResConfigData.ballSkin.filter((row) => row.genre === genre);
      // A family begins with two balls.
      if (rows.length < 2) continue;
      // Five balls need two rows: 82 + 2 * 178 + 22 = 460. The next family then begins 20 lower,
      // at 480 from this one's top.
      const high = HEAD + PITCH.y * Math.ceil(rows.length / COLUMNS) + 22;
      const { root, parts } = build(this.game.engine, BallTabUI);
      parts.tfTitle.text = title;
      panelBalls.holder.lay(root, { l: 0, r: 0, t: top, h: high });
      for (const [i, row] of rows.entries()) {
        const place = { l: 28 + PITCH.x * (i % COLUMNS), t: HEAD + PITCH.y * Math.floor(i / COLUMNS) };
        this.addCell(row, root, place);
        // Measured from the top of the whole list, not of the section. It stays 0 if the shown
        // ball has no cell.
        if (row.id === this.curIndex) chosen = top + place.t;
      }
      top += high + 20;
    }
    // The layout gives the list a content length of 0, so the real length is set before scrolling
    // to the chosen row.
    panelBalls.contentLength = top;
    panelBalls.scrollTo(chosen);
  }

  private addCell(row: BallRow, section: Area, place: { l: number; t: number }): void {
    const cell = { ...build(this.game.engine, SkinItemUI), row };
    const { root, parts } = cell;
    const [w, h] = SkinItemUI.size;
    section.lay(root, { ...place, w, h });
    parts['btnCell/imgSkin'].src = `index/skin${row.id}`;
    parts.btnCell.label = `ball${row.id}`;
    parts.btnCell.soundsOnPress = false;
    parts.btnCell.onTap(() => this.game.gameModule.event(GameEvent.SelectedBall, row));
    this.cells.push(cell);
  }

  private fill({ parts, row: { id, currency, param } }: Cell): void {
    const { storageData } = this.game;
    const isOwned = storageData.isUnlockSkin(id);
    const isUsed = storageData.skinIndex === id;
    // Balls that are neither owned nor sold for diamonds or videos show the number of login days
    // instead of a price.
    const isForSale = !isOwned && (currency === EnumCurrency.Diamonds || currency === EnumCurrency.Video);
    const isVideo = currency === EnumCurrency.Video;
    // The background tells which ball is shown, the check mark which one is in use, so both can
    // appear on different cells. Being shown comes before being owned.
    parts['btnCell/clipBg'].src = id === this.curIndex ? 'night/card-on' : isOwned ? 'night/card' : 'night/card-off';
    parts['btnCell/imgChoose'].visible = isUsed;
    parts['btnCell/imgLock'].visible = !isOwned;
    parts['btnCell/imgCurrency'].visible = parts['btnCell/tfDaimonds'].visible = isForSale;
    parts['btnCell/imgCurrency'].src = isVideo ? 'icon/film' : 'icon/diamond';
    // Videos count up to the price: 3 watched of 4 reads "3/4".
    parts['btnCell/tfDaimonds'].text = isVideo ? `${storageData.videoNums[id]}/${param}` : formatNumber(param);
    parts['btnCell/tfDesc'].fill = isUsed ? CYAN : '#ffffff';
    if (isUsed) parts['btnCell/tfDesc'].text = '已使用';
    else if (isOwned) parts['btnCell/tfDesc'].text = currency === EnumCurrency.Random ? '每局随机' : '已解锁';
    else parts['btnCell/tfDesc'].text = isForSale ? '' : `${param}日登陆`;
  }

  private get row(): BallRow {
    // Both the record's skinIndex and a picked id must be in the table, 0 included, as a failed
    // lookup isn't handled here.
    return ResConfigData.getBallConfigById(this.curIndex)!;
  }

  private showBall(): void {
    const { parts } = this.page;
    const { storageData } = this.game;
    const { id, currency } = this.row;
    const isOwned = storageData.isUnlockSkin(id);
    const isUsed = storageData.skinIndex === id;
    // The two buttons share one place in the layout, so exactly one of them may be visible.
    parts.btnUseBall.visible = isOwned;
    parts['btnUseBall/tfBallUseTxt'].text = isUsed ? '已使用' : '使 用';
    parts['btnUseBall/tfBallUseTxt'].fill = isUsed ? CYAN : '#ffffff';
    parts.btnUseBall.skin = isUsed ? 'quiet' : 'gold';
    parts.btnBuyBall.visible = !isOwned;
    const isDiamond = currency === EnumCurrency.Diamonds;
    const isVideo = currency === EnumCurrency.Video;
    parts.btnBuyBall.skin = isDiamond ? 'green' : isVideo ? 'video' : 'grey';
    parts['btnBuyBall/imgDiamond'].visible = isDiamond;
    parts['btnBuyBall/tfBallBuyDesc'].text = isDiamond ? '点击解锁' : isVideo ? '立即解锁' : '未获得';
    // The diamond ends at 44 + 64 = 108, so the words start at 112. Without a picture they go back
    // to the layout's 24.
    const left = isDiamond ? 112 : isVideo ? 106 : 24;
    parts.btnBuyBall.move(parts['btnBuyBall/tfBallBuyDesc'], { l: left, r: 24, cy: -6 });
  }

  private onClickUseBall(): void {
    this.game.storageData.skinIndex = this.curIndex;
    this.update();
  }
}

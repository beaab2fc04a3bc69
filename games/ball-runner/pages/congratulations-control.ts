/*
 * Presents the award that `awards` currently holds and hands it over on a tap. Title, kind and
 * amount are read from that shared object, and `take` on it does the paying; the screen itself
 * touches the record only when a video ends late. The constructor wires the buttons, and `opened`
 * fills in the picture and decides which of them can be seen.
 */
import type { Engine } from '#engine/engine';
import { Screen } from '#engine/screens/screen';
import type { H5API } from '../platform/h5-api';
import type { CongratulationOpenParam } from '../player/congratulation-open-param';
import type { StorageData } from '../player/storage-data';
import { EnumAward } from '../shell/enums';
import { SoundDefine } from '../shell/sound-define';
import { awardLook, CYAN, double, frame, gold, mainBox, moment, page, rays } from './pieces';
import { turnLight } from './widgets/key-frames';
import { WinRibbon } from './widgets/win-ribbon';

const CongratulationsUI = page([
  // Nothing of the screen below shines through, also while this one springs up.
  { k: 'img', src: 'ui/dark', alpha: 0.6, ghost: true, box: { l: -400, r: -400, t: -400, b: -400 } },
  rays(-120),
  moment([
    { k: 'txt', text: '恭喜获得', size: 112, shine: gold, box: { cy: -310, w: 680 } },
    { k: 'txt', id: 'tfTitle', size: 56, fill: CYAN, box: { cy: -200, w: 560 } },
    { k: 'img', id: 'imgType', large: /diamonds|skin[1-9]/, box: { cx: 0, cy: 10, w: 270, h: 270 } },
    { k: 'txt', id: 'tfAwardParam', face: 'number', size: 100, shine: gold, box: { cy: 230, w: 500 } },
    { k: 'img', id: 'imgItem', box: { cx: 0, cy: 20, w: 560, h: 255 } },
  ]),
  double('tfMoreNum'),
  {
    k: 'btn',
    id: 'btnSahre',
    skin: 'blue',
    box: { cx: 0, b: frame.main + 106, w: 340, h: 110 },
    kids: [
      { k: 'img', src: 'icon/share', box: { l: 26, cy: -6, w: 62, h: 62 } },
      { k: 'txt', text: '炫耀一下', size: 44, box: { l: 96, r: 24, cy: -6 } },
    ],
  },
  {
    k: 'btn',
    id: 'btnGet',
    skin: 'gold',
    box: mainBox(430),
    kids: [
      { k: 'txt', id: 'tfNormalGet', text: '领取奖励', size: 62, box: { l: 24, r: 24, cy: -6 } },
      {
        k: 'grp',
        id: 'boxNum',
        hidden: true,
        box: { cx: 0, cy: 28, w: 160, h: 46 },
        kids: [
          { k: 'num', id: 'tfNum', size: 38, align: 'right', box: { l: 0, cy: 0, w: 96 } },
          { k: 'img', id: 'imgDiam', src: 'icon/diamond', box: { r: 14, cy: 0, w: 46, h: 46 } },
        ],
      },
    ],
  },
]);

/** Hands over an award: diamonds, once or twice as many for a video, or something to wear. */
export class CongratulationsControl extends Screen<typeof CongratulationsUI> {
  constructor(
    engine: Engine,
    private readonly awards: CongratulationOpenParam,
    private readonly record: StorageData,
    private readonly h5: H5API,
  ) {
    super(engine, CongratulationsUI);
    const { parts } = this;
    parts.tfTitle.text = awards.title;
    parts.btnGet.onTap(() => awards.take());
    parts.btnMoreGet.onTap(() => this.onMoreGet());
    parts.btnSahre.onTap(() => h5.share());
  }

  override opened(): void {
    const { awards, h5, parts, engine } = this;
    const isDiamond = awards.goodsType === EnumAward.Diamond;
    this.present(awards);
    // The two extra buttons exclude each other: doubling is for diamonds when a video can play,
    // sharing for other awards when the host can share.
    parts.btnMoreGet.visible = isDiamond && h5.canPlayAd();
    parts.btnSahre.visible = !isDiamond && h5.canShare;
    turnLight(this, parts.imgLight, 85);
    WinRibbon.playRibbon(engine, 40, this.root);
    engine.sound.play(SoundDefine.Congratulations);
  }

  /**
   * Trails and scenes use the wide picture and have no text below it; other kinds use the square
   * one with `tfAwardParam`. Just one of the pictures is visible, and that one is passed to the
   * motion as `prize`.
   */
  private present({ goodsType, param }: CongratulationOpenParam): void {
    const { parts } = this;
    const isLarge = goodsType === EnumAward.Trail || goodsType === EnumAward.Scene;
    const prize = isLarge ? parts.imgItem : parts.imgType;
    [prize.src, parts.tfAwardParam.text] = awardLook(goodsType, param);
    parts.imgItem.visible = isLarge;
    parts.imgType.visible = parts.tfAwardParam.visible = !isLarge;
    parts['btnMoreGet/tfMoreNum'].text = String(2 * param);
    if (goodsType === EnumAward.Diamond) {
      parts['btnGet/boxNum'].visible = true;
      parts['btnGet/boxNum/tfNum'].text = String(param);
      // The amount takes the lower half of the button.
      parts.btnGet.move(parts['btnGet/tfNormalGet'], { cy: -32, w: 220 });
    }
    this.engine.motion.play('popupIn', { prize });
  }

  private onMoreGet(): void {
    const { awards, record, h5 } = this;
    // Kept from the moment of the tap: when a late video pays, `awards` may already hold the next
    // award.
    const { param } = awards;
    // Without a video at hand there is the plain amount.
    const times = h5.canPlayAd() ? 2 : 1;
    h5.watch(this.parts.btnMoreGet, {
      asker: this,
      failure: '播放广告失败，请重试',
      // With 50 diamonds, an open screen takes twice the amount, 100. If the player has taken the
      // plain 50 and the screen is gone, another 50 go straight to the record, so the sum is the
      // same and `take` is not called for an award that is no longer there.
      pay: () => {
        if (this.isOpen) awards.take(times);
        // The plain amount was taken meanwhile: here is the other half.
        else record.diamond += param;
      },
    });
  }
}

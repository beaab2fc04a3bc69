/*
 * Presents a plant the player has just gained: picture, level, attack, description and an amount
 * of gold. `discovery` holds the empty places and the constructor fills them once from
 * `dialog.cfg`. The heading, the shine and the buttons around them are passed to `MomentPage` as
 * options.
 */
import type { Engine } from '#engine/engine';
import type { UnlockPlantDialog } from '../rules/dialogs/unlock-plant-dialog';
import { Amount } from '../shell/amount';
import { decimalFormat } from '../shell/decimal-format';
import { MomentPage, things } from './moment-page';
import { amount, badges, leaf, paper, planted, print } from './pieces';

/**
 * The name ends at 30 + 270 = 300 and the attack begins at 530 - 16 - 150 = 364, so neither can
 * grow far without meeting the other.
 */
const discovery = things([
  planted('new', 250, { cx: 0, cy: -104 }),
  {
    k: 'img',
    src: 'ui/row',
    box: { cx: 0, cy: 130, w: 530, h: 138 },
    kids: [
      { k: 'txt', id: 'nameTxt', size: 38, ...paper, box: { l: 30, t: 16, w: 270 } },
      {
        k: 'grp',
        box: { r: 16, t: 14, w: 150, h: 48 },
        kids: [
          { k: 'img', src: 'icon/fire', box: { l: 0, cy: 0, w: 42, h: 42 } },
          { k: 'txt', id: 'zhanliTxt', size: 34, face: 'number', fill: '#ffb35a', box: { l: 48, cy: 0, w: 102 } },
        ],
      },
      { k: 'txt', id: 'descTxt', size: 26, ...print, box: { l: 30, r: 30, b: 20 } },
    ],
  },
  amount('goldTxt', 274),
]);

/** The player has never had this plant. */
export class UnlockPlantPage extends MomentPage<UnlockPlantDialog, typeof discovery> {
  constructor(engine: Engine, dialog: UnlockPlantDialog) {
    super(engine, dialog, discovery, {
      word: '解锁新植物',
      shine: leaf,
      isFeast: true,
      video: '三倍领取',
      isOnce: true,
      plain: '狠心放弃',
    });
    const { attack, desc, level, name, newTurret, pic, type } = dialog.cfg;
    const { parts } = this;
    // Parts inside `planted` are reached by path, beginning with the id `new` given in the layout.
    parts['new/plant'].src = `plant/${pic}`;
    parts['new/badge'].src = badges[type];
    parts['new/badge/level'].text = `${level}`;
    parts.nameTxt.text = name;
    parts.zhanliTxt.text = decimalFormat(new Amount(attack));
    parts.descTxt.text = desc;
    // The plain amount from the table: the triple that the video button names is not multiplied in
    // here.
    parts.goldTxt.text = `+${decimalFormat(new Amount(newTurret))}`;
  }
}

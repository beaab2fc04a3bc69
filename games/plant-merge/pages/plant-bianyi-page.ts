/*
 * Announces that a merge has brought a mutation: the plant before and after, the sign of the
 * mutation, its name and what it does. The constructor fills everything from the dialog and also
 * lays a button over the whole page, so that a tap anywhere closes it. MomentPage adds the word
 * and the usual buttons.
 */
import { Button } from '#engine/controls/button';
import type { Engine } from '#engine/engine';
import type { PlantBianyiDialog } from '../rules/dialogs/plant-bianyi-dialog';
import { describe } from './marked-label';
import { MomentPage, things } from './moment-page';
import { fill, framed, onDark, rose } from './pieces';

const mutation = things([
  { k: 'img', id: 'leftIcon', whole: 'foot', large: /tur/, alpha: 0.9, box: { cx: -180, cy: -20, w: 170, h: 180 } },
  { k: 'img', src: 'page/arrow-right', box: { cx: -36, cy: 0, w: 84, h: 84 } },
  { k: 'img', id: 'rightIcon', whole: 'foot', large: /tur/, box: { cx: 136, cy: -40, w: 240, h: 250 } },
  framed('ui/token-gold', { cx: 236, cy: 60, w: 96, h: 96 }, 'flagImg', 62),
  { k: 'txt', text: '变异后', size: 34, box: { cx: 136, cy: 120 } },
  { k: 'txt', id: 'nameTxt', size: 50, box: { cx: 0, cy: 178, w: 480 } },
  { k: 'grp', id: 'desc', box: { cx: 0, cy: 262, w: 520, h: 80 } },
  { k: 'txt', text: 'tip：植物合成有概率触发变异~', size: 24, ...onDark, box: { cx: 0, cy: 342, w: 560 } },
]);

/** A merge has made more than a plant. */
export class PlantBianyiPage extends MomentPage<PlantBianyiDialog, typeof mutation> {
  constructor(engine: Engine, dialog: PlantBianyiDialog) {
    // No video is named here, and the bare label of the plain way closes the dialog, just as a tap
    // beside it does.
    super(engine, dialog, mutation, { word: '植物变异', shine: rose, plain: '变异合成' });
    const { parts } = this;
    // Mutations come often: a tap anywhere is enough.
    const anywhere = new Button(engine, {});
    anywhere.onTap(() => dialog.close());
    // At index 0, and after super has laid the rest, this button lies behind everything else, so
    // the visible buttons still get their own taps.
    this.root.lay(anywhere, fill, 0);
    const { mutation: change, plant } = dialog;
    // Both sides show the same picture, since the plant itself stays the same; the sign beside the
    // right one tells them apart.
    if (plant) for (const icon of [parts.leftIcon, parts.rightIcon]) icon.src = `plant/${plant.pic}`;
    // Without a mutation the sign, name and description are left as the layout made them.
    if (!change) return;
    parts.flagImg.src = `plant/${change.icon}`;
    parts.nameTxt.text = change.name;
    describe(parts.desc, change.dsc, { size: 28, fill: '#ffffff', strong: '#ffd23f', align: 'center' });
  }
}

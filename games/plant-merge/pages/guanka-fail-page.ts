/*
 * Shows a lost level: up to three kinds of the monsters on the field walk behind a broken fence,
 * with the dialog's tip below. The constructor does all the work, reading the monsters from the
 * game at that moment; MomentPage adds the word and the buttons.
 */
import type { Engine } from '#engine/engine';
import type { GuankaFailDialog } from '../rules/dialogs/guanka-fail-dialog';
import { MomentPage, things } from './moment-page';
import { cold, paper } from './pieces';

/** A monster that every player has met. */
const MUMMY = 'shamojiangshi';

/**
 * Later pieces are painted over earlier ones: the big figure stands before the two at its sides,
 * and the fence lies in front of all three.
 */
const lost = things([
  { k: 'fig', id: 'left', scale: 1, box: { cx: -120, cy: 20, w: 10, h: 10 } },
  { k: 'fig', id: 'right', scale: 1, box: { cx: 120, cy: 20, w: 10, h: 10 } },
  { k: 'fig', id: 'first', scale: 1.16, box: { cx: 0, cy: 66, w: 10, h: 10 } },
  { k: 'img', src: 'page/broken-fence', box: { cx: 0, cy: 40, w: 580, h: 150 } },
  {
    k: 'img',
    id: 'anger',
    src: 'ui/row-ready',
    box: { cx: 0, cy: 190, w: 400, h: 92 },
    kids: [
      { k: 'img', src: 'icon/fire', box: { l: 30, cy: -2, w: 58, h: 58 } },
      { k: 'txt', text: '攻击力', size: 36, ...paper, box: { l: 100, cy: -2, w: 120 } },
      { k: 'txt', text: '+30%', size: 48, face: 'number', fill: '#5ac92f', box: { r: 34, cy: -2, w: 130 } },
    ],
  },
  { k: 'txt', id: 'tipsTxt', size: 26, face: 'plain', fill: '#e9dcff', box: { cx: 0, cy: 286, w: 580 } },
]);

const places = ['first', 'left', 'right'] as const;

/** The fence has fallen, and the monsters that broke it march through. */
export class GuankaFailPage extends MomentPage<GuankaFailDialog, typeof lost> {
  constructor(engine: Engine, dialog: GuankaFailDialog) {
    super(engine, dialog, lost, { word: '栅栏被攻破', shine: cold, video: '免费复活', plain: '关闭页面' });
    this.parts.tipsTxt.text = dialog.tip;
    // It comes with the revive.
    this.parts.anger.visible = dialog.hasVideo;
    const { monsterList } = dialog.game.gameControl;
    // Each kind counts once, however many of it are on the field. With two kinds a and b the
    // places first, left and right get a, b and a, since index 2 wraps round to 0. An empty field
    // would leave nothing to choose from, so the mummy fills all three places.
    const bones = monsterList.length > 0 ? [...new Set(monsterList.map(({ monsterCfg }) => monsterCfg.bone))] : [MUMMY];
    places.forEach((place, index) => {
      this.parts[place].figure = engine.animations.figure(bones[index % bones.length]!).play('walk');
    });
  }
}

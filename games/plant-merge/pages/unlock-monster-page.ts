import { Container, Sprite } from 'pixi.js';
import type { Engine } from '#engine/engine';
import type { UnlockMonsterDialog } from '../rules/dialogs/unlock-monster-dialog';
import { menuHandle, middleOf } from '../shell/places';
import { describe } from './marked-label';
import { MomentPage, things } from './moment-page';
import { rose } from './pieces';

/** So long it stays behind when the dialog has gone, and so long it flies. */
const STAYS_MS = 1000;
const FLIES_MS = 800;

const stranger = things([
  { k: 'img', src: 'page/soil', box: { cx: 0, cy: 116, w: 300, h: 100 } },
  { k: 'fig', id: 'figure', scale: 1, box: { cx: 0, cy: 110, w: 10, h: 10 } },
  { k: 'txt', id: 'nameTxt', size: 56, box: { cx: 0, cy: 204, w: 520 } },
  {
    k: 'img',
    src: 'ui/button-quiet',
    box: { cx: 0, cy: 296, w: 560, h: 96 },
    kids: [{ k: 'grp', id: 'descTxt', box: { l: 20, r: 20, t: 6, b: 14 } }],
  },
]);

/** A monster that comes for the first time. */
export class UnlockMonsterPage extends MomentPage<UnlockMonsterDialog, typeof stranger> {
  constructor(engine: Engine, dialog: UnlockMonsterDialog) {
    super(engine, dialog, stranger, { word: '新的僵尸', shine: rose, plain: '关 闭' });
    const { monster } = dialog;
    if (!monster) return;
    this.parts.figure.figure = engine.animations.figure(monster.bone).play('walk');
    this.parts.nameTxt.text = monster.name;
    describe(this.parts.descTxt, monster.desc, { size: 27, fill: '#ffffff', strong: '#ffd23f', align: 'center' });
  }

  /** It flies to the side menu, where the bestiary is. Its light tells it from those that attack. */
  override closed(): void {
    const { figure } = this.parts.figure;
    if (!figure) return;
    const { files, tweens } = this.engine;
    // Over this page, and behind any that opens meanwhile.
    const pages = this.root.parent!;
    const guest = new Container({ eventMode: 'none' });
    guest.position.copyFrom(pages.toLocal({ x: 0, y: 0 }, figure));
    figure.position.set(0);
    const light = new Sprite({ texture: files.picture('main/aura'), anchor: 0.5, y: -100, scale: 3.2, alpha: 0 });
    guest.addChild(light, figure);
    pages.addChild(guest);
    tweens.to(light, { alpha: 1 }, 200);
    const flight = { delay: STAYS_MS, ease: 'sineIn', owner: guest } as const;
    tweens.to(guest, middleOf(menuHandle), FLIES_MS, { ...flight, done: () => guest.destroy({ children: true }) });
    tweens.to(guest.scale, { x: 0.1, y: 0.1 }, FLIES_MS, flight);
  }
}

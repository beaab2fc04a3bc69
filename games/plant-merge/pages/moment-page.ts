import type { Engine } from '#engine/engine';
import { type Built, build } from '#engine/layout/build';
import type { Layout, Node } from '#engine/layout/layout';
import { glow } from '#kit/moments/glow';
import type { Dialog } from '../rules/dialogs/dialog';
import { Scraps } from '../view/scraps';
import { DialogPage } from './dialog-page';
import { dot, fill, frame, main, out, page, video } from './pieces';

interface Choice {
  readonly label: string;
  act(): void;
}

export interface Moment {
  /** One great word above everything. */
  readonly word: string;
  readonly shine: readonly [top: string, bottom: string];
  /** Paper flies for what was earned, not for what is only offered. */
  readonly isFeast?: boolean;
  /** Offered while a video can play. A label alone stands for the dialog's own offer. */
  readonly video?: string | Choice;
  /** Its button has a red point: the offer comes once. */
  readonly isOnce?: boolean;
  /** The next step, where there is one without a video. */
  readonly next?: Choice;
  /** The plain way out. A label alone closes the dialog. */
  readonly plain: string | Choice;
}

const BECKONS_EVERY_MS = 2400;

/** Between the money and the main button. Parts count from its middle; the word stands at its upper edge. */
const middle = { l: 0, r: 0, t: 104, b: frame.main + 74 } as const;

/** What a moment is about, from 250 above its middle to 370 below. */
export const things = <const K extends readonly Node[]>(kids: K) =>
  page([{ k: 'grp', ghost: true, box: middle, kids }]);

const backdrop = (word: string, shine: Moment['shine']) =>
  things([
    { k: 'img', id: 'light', src: 'ui/rays', box: { cx: 0, cy: 20, w: 1000, h: 1000 } },
    { k: 'img', id: 'sparks', src: 'page/sparks', box: { cx: 0, cy: 20, w: 500, h: 430 } },
    { k: 'txt', id: 'word', text: word, size: 98, shine, box: { cx: 0, cy: -316, w: 560 } },
  ]);

/** In the place of the film where friends are asked in place of a video. */
const friends = { k: 'img', id: 'shareImg', whole: 'middle', box: { l: 24, cy: -5, w: 76, h: 76 } } as const;

const ways = (share: Choice, plain: Choice, next: Choice) =>
  page([
    { ...video('shareBtn', share.label), kids: [friends, dot('hongdian', { r: -6, t: -10 })] },
    out('getBtn', plain.label),
    main('mainBtn', 'green', next.label),
  ]);

const choice = (given: string | Choice, usual: () => void): Choice =>
  typeof given === 'string' ? { label: given, act: usual } : given;

/** A dialog about one thing: rays, a great word, the thing itself, and what can be done with it. */
export class MomentPage<D extends Dialog & { onShare?(): void }, L extends Layout> extends DialogPage<D, L> {
  private readonly backdrop: Built<ReturnType<typeof backdrop>>;
  private readonly ways: Built<ReturnType<typeof ways>>;

  constructor(
    engine: Engine,
    dialog: D,
    things: L,
    private readonly moment: Moment,
  ) {
    super(engine, dialog, things);
    this.backdrop = build(engine, backdrop(moment.word, moment.shine));
    const share = choice(moment.video ?? '', () => dialog.onShare?.());
    const plain = choice(moment.plain, () => dialog.close());
    const next = moment.next ?? plain;
    this.ways = build(engine, ways(share, plain, next));
    this.root.lay(this.backdrop.root, fill, 0);
    this.root.lay(this.ways.root, fill);
    const { getBtn, mainBtn, shareBtn, 'shareBtn/hongdian': point } = this.ways.parts;
    point.visible = moment.isOnce ?? false;
    shareBtn.onTap(share.act);
    getBtn.onTap(plain.act);
    mainBtn.onTap(next.act);
  }

  override opened(): void {
    super.opened();
    const { motion } = this.engine;
    const { light, sparks, word } = this.backdrop.parts;
    glow(this, light, sparks);
    motion.play('popupIn', { prize: word });
    if (this.moment.isFeast) this.throwPaper();
    this.engine.timers.every(this, BECKONS_EVERY_MS, () => this.beckon());
  }

  /** The button that most players want nods now and then. */
  private beckon(): void {
    const { mainBtn, shareBtn } = this.ways.parts;
    this.engine.motion.play('nod', { number: shareBtn.visible ? shareBtn : mainBtn });
  }

  /** From both lower corners up over the prize. */
  private throwPaper(): void {
    const { engine, root } = this;
    const scraps = new Scraps(engine);
    root.addChild(scraps.layer);
    for (const side of [0.08, 0.92]) scraps.burst('paper', { x: root.wide * side, y: root.high * 0.56 });
    engine.timers.everySteps(this, 1, () => scraps.update(engine.lastMs));
  }

  /** The loud button is for the video, else for the next step. Where there is neither, it is the plain way out. */
  override refresh(): void {
    const { canClose, hasVideo, isVideo } = this.dialog;
    const { getBtn, mainBtn, shareBtn } = this.ways.parts;
    const hasNext = this.moment.next !== undefined;
    shareBtn.visible = hasVideo;
    if (!isVideo) {
      shareBtn.skin = 'blue';
      this.ways.parts['shareBtn/shareImg'].src = 'icon/friends';
    }
    getBtn.visible = canClose && (hasVideo || hasNext);
    mainBtn.visible = !hasVideo && (canClose || hasNext);
  }
}

import type { Container } from 'pixi.js';
import { Area } from '#engine/controls/area';
import { Digits } from '#engine/controls/digits';
import { Label } from '#engine/controls/label';
import { Picture } from '#engine/controls/picture';
import type { Headless } from '#engine/headless';

/** Something that the player pays with, or is paid in. */
export interface Money {
  /** The picture beside its prices. */
  readonly icon: RegExp;
  has(): number;
  /** Won, and still on its way: coins that fly, the prize of a wheel that turns. Each debt, and how much it is. */
  owed?(): readonly (readonly [debt: unknown, amount: number])[];
  /** How the game writes an amount. A price is less than nothing. */
  text(change: number): string;
}

/** What the player had before him when he tapped a control. */
interface Seen {
  readonly control: string;
  readonly page: Container;
  readonly texts: string[];
  /** Those of each money: on the control, or around it if it names none. */
  readonly prices: ReadonlyMap<RegExp, readonly string[]>;
}

/** It came, and no text has told of it yet. */
interface Gain {
  readonly isIn: (texts: readonly string[]) => boolean;
  readonly pages: readonly Container[];
  readonly story: string;
  /** By this step the player has to know. */
  readonly due: number;
}

/** Sums are only so exact. */
const EXACT = 2 ** -50;
/** Videos end late: what is paid now may have been offered so many videos ago. */
const OFFERS = 40;
/** So long after a page has opened its numbers are what they say. */
const RUN_UP_MS = 1200;
/** Wheels turn, and windows wait for each other. */
const [PATIENCE, LOOK_EVERY] = [900, 10];

/**
 * Whether each tap, and each video, takes and brings what the player is shown: a price on the button, a gain on the
 * page or on one that follows. Only what changes within the call counts, so no income of the same step gets in.
 */
export class Shown {
  private offers: readonly Seen[] = [];
  private gains: readonly Gain[] = [];
  private fault = '';

  constructor(
    private readonly engine: Headless,
    private readonly moneys: readonly Money[],
  ) {
    const { sound, touches } = engine;
    engine.onStep(() => this.look());
    const tell = touches.tell.bind(touches);
    touches.tell = (control, event, ...rest) => {
      const hear = (): void => tell(control, event, ...rest);
      if (event !== 'tap') return hear();
      const seen = this.see(control);
      const wasMuted = sound.muted;
      this.compare([seen], hear);
      // For a video the game falls silent.
      if (sound.muted && !wasMuted) this.remember(seen);
    };
  }

  /** A reward may come within this call. */
  videoEnds(close: () => void): void {
    this.compare(this.offers, close);
  }

  /** After each step. */
  check(): void {
    if (this.fault) throw new Error(this.fault);
  }

  private remember(offer: Seen): void {
    this.offers = [offer, ...this.offers].slice(0, OFFERS);
    // Whoever taps fast sees numbers that still run up.
    this.engine.timers.after(offer, RUN_UP_MS, () => offer.texts.push(...textsIn(offer.page)));
  }

  private look(): void {
    const { stage, steps } = this.engine;
    if (this.gains.length === 0 || steps % LOOK_EVERY > 0) return;
    const texts = textsIn(stage.root);
    // A number may still run up while its page closes.
    this.gains = this.gains.filter(({ isIn, pages }) => !isIn([...texts, ...pages.flatMap(textsIn)]));
    const late = this.gains.find(({ due }) => steps > due);
    if (late) this.fault ||= late.story;
  }

  private see(control: Container): Seen {
    let page = control;
    // The root holds layers, and these hold pages.
    while (page.parent?.parent?.parent) page = page.parent;
    const prices = new Map<RegExp, string[]>();
    for (const node of [control, page]) {
      if (prices.size > 0) break;
      for (const { icon } of this.moneys) {
        const found = pricesIn(node, icon);
        if (found.length > 0) prices.set(icon, found);
      }
    }
    return { control: textsIn(control).join(' '), page, texts: textsIn(page), prices };
  }

  private compare(seen: readonly Seen[], act: () => void): void {
    const count = () => this.moneys.map((money) => ({ money, has: money.has(), owed: new Map(money.owed?.()) }));
    const before = count();
    act();
    for (const [index, { money, has, owed }] of count().entries()) {
      const { has: had, owed: owedBefore } = before[index]!;
      this.judge(money, had, has, seen);
      // What was on its way may have arrived.
      for (const [debt, amount] of owed) {
        this.judge(money, Math.min(amount, owedBefore.get(debt) ?? 0), amount, seen, debt);
      }
    }
  }

  private judge(money: Money, had: number, has: number, seen: readonly Seen[], debt?: unknown): void {
    const { icon, text } = money;
    const { steps } = this.engine;
    const change = has - had;
    const noise = Math.max(had, has) * EXACT;
    if (Math.abs(change) <= 1000 * noise) return;
    const written = (times = 1): string[] => [-noise, 0, noise].map((off) => text((change + off) / times));
    const where = seen.map(({ control, texts }) => `"${control}" on "${texts.join(' ').slice(0, 300)}"`).join(', ');
    const what = `${text(change)} (${icon.source})`;
    if (change > 0) {
      // What is owed may have grown before a page tells of it.
      const grown = (): string[] =>
        (money.owed?.() ?? []).flatMap(([each, amount]) => (each === debt && amount > change ? [text(amount)] : []));
      this.expect(seen, written, grown, `Nothing tells of ${what} that came after ${steps} steps by ${where}`);
      return;
    }
    const isShown = seen.some(({ prices }) => prices.get(icon)?.some((price) => written().includes(price)));
    if (!isShown) this.fault ||= `${what} went by ${where}`;
  }

  private expect(
    seen: readonly Seen[],
    written: (times: number) => string[],
    grown: () => readonly string[],
    story: string,
  ): void {
    // Some give more than their button says, and the first part may have been taken before.
    const least = Math.min(...seen.flatMap(({ control }) => timesIn(control)));
    const times = [1, 2, 3, 4, 5].filter((each) => each >= least - 1);
    const amounts = new Set([1, ...times].flatMap(written));
    const isIn = (texts: readonly string[]): boolean => {
      const told = new Set([...amounts, ...grown()]);
      return texts.some((text) => HEAP.test(text) || text.match(AMOUNT)?.some((amount) => told.has(amount)));
    };
    if (isIn(seen.flatMap(({ texts }) => texts))) return;
    const pages = seen.map(({ page }) => page);
    this.gains = [...this.gains, { isIn, pages, story, due: this.engine.steps + PATIENCE }];
  }
}

const AMOUNT = /\d[\d.]*[a-z]*/gi;
/** A prize that nobody has counted. */
const HEAP = /大量/;
const SIGNS: Readonly<Record<string, number>> = { 双: 2, 三: 3 };
/** How many times the prize a button promises. */
const timesIn = (text: string): number[] =>
  [...text.matchAll(/([双三\d])倍/g)].map(([, sign]) => SIGNS[sign!] ?? Number(sign));

const isText = (node: Container): node is Label | Digits => node instanceof Label || node instanceof Digits;

function textsIn(node: Container): string[] {
  if (!node.visible) return [];
  return isText(node) ? [node.text] : node.children.flatMap(textsIn);
}

/** Texts that lie beside such a picture. */
function pricesIn(node: Container, icon: RegExp): string[] {
  if (!node.visible) return [];
  const own = node instanceof Area ? node.laid.map((each) => each.node).filter(({ visible }) => visible) : [];
  const isPrice = own.some((each) => each instanceof Picture && icon.test(each.src));
  return [
    ...(isPrice ? own.filter(isText).flatMap(({ text }) => text.match(AMOUNT) ?? []) : []),
    ...node.children.flatMap((child) => pricesIn(child, icon)),
  ];
}

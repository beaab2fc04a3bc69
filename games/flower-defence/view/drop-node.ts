import { Container, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import { becomesWindow, type DropItem } from '../rules/loot/drop-item';
import { changeCompanyNumber } from '../shell/math-utils';

/** Gold doesn't always look the same. */
const GOLD = 3;
let fallen = 0;

/** Purses and packets catch the eye among coins. */
const RARE = 1.4;

/** The room of an amount. */
const AMOUNT = { wide: 96, high: 34 } as const;

/** Something that has sprung out of hamster or thief, and what it is worth. */
export class DropNode extends Container {
  private worth: Digits | undefined;

  constructor(
    engine: Engine,
    private readonly item: DropItem,
    picture: string = item.ConfData.type,
  ) {
    super({ label: 'drop', eventMode: 'none' });
    const { type, count } = item.ConfData;
    fallen += 1;
    const name = picture === 'gold' || picture === 'gold_big' ? `gold-${1 + (fallen % GOLD)}` : picture;
    const scale = becomesWindow(type) ? RARE : 0.8;
    this.addChild(new Sprite({ texture: engine.files.picture(`drop/${name}`), anchor: 0.5, scale }));
    if (count > 0 && type !== 'purse') {
      this.worth = new Digits({ size: 24, align: 'center', fill: '#fff2a0' }, `+${changeCompanyNumber(count)}`);
      this.worth.fit(0, 0);
      this.worth.y = 38;
      this.addChild(this.worth);
    }
    engine.between.add(this);
  }

  /** Its amount can be read. */
  get isRead(): boolean {
    return this.worth?.visible ?? false;
  }

  /** Its amount would lie on that of the other. */
  covers({ x, y }: DropNode): boolean {
    return Math.abs(this.x - x) < AMOUNT.wide && Math.abs(this.y - y) < AMOUNT.high;
  }

  /** Keeps its amount for itself from now on. */
  hush(): void {
    this.worth?.destroy({ children: true });
    this.worth = undefined;
  }

  update(): void {
    const { x, y, alpha, scale, isFalling } = this.item;
    this.position.set(x, y);
    this.scale.set(scale);
    this.alpha = alpha;
    if (this.worth) this.worth.visible = isFalling;
  }
}

/** Where much falls at once, the last amount is read, and none lies on another. */
export function tidyAmounts(drops: readonly DropNode[]): void {
  const read = drops.filter(({ isRead }) => isRead);
  for (const [index, node] of read.entries()) {
    if (read.slice(index + 1).some((newer) => newer.covers(node))) node.hush();
  }
}

import { Picture } from '#engine/controls/picture';
import type { GamingScreen } from '../gaming-layout';
import { Alarm } from './alarm';

const HEART = 36;
/** Steps from one beat of the last heart to the next. */
const BEAT = 50;

interface Life {
  readonly hp: number;
  readonly hpMax: number;
}

/** The hero's hearts over a battle. */
export class HeartRow {
  private readonly hearts: Picture[] = [];
  private readonly alarm: Alarm;
  /** So many were full when it was last drawn. */
  private shown = 0;

  constructor(private readonly page: GamingScreen) {
    this.alarm = new Alarm(page.engine, page.root);
  }

  begin({ hp }: Life): void {
    this.shown = hp;
  }

  /** A hero who is tried for one battle may have another number of hearts. */
  show({ hp, hpMax }: Life): void {
    const { engine, parts } = this.page;
    while (this.hearts.length > hpMax) this.hearts.pop()!.destroy({ children: true });
    while (this.hearts.length < hpMax) {
      const heart = new Picture(engine.files, 'battle/heart');
      heart.fit(HEART, HEART);
      this.hearts.push(parts.Hearts.addChild(heart));
    }
    for (const [i, heart] of this.hearts.entries()) {
      heart.x = (i - (hpMax - 1) / 2) * (HEART + 4);
      heart.src = i < hp ? 'battle/heart' : 'battle/heart-lost';
    }
    if (hp < this.shown) this.loseHeart(hp);
    this.shown = hp;
    if (hp === 1 && engine.steps % BEAT === 0) engine.motion.play('count', { number: this.hearts[0] });
  }

  /** The heart tears itself off, and the edges of the screen glow red. */
  private loseHeart(index: number): void {
    const { engine, parts } = this.page;
    const lost = this.hearts[index];
    if (!lost) return;
    const heart = new Picture(engine.files, 'battle/heart');
    heart.fit(HEART, HEART);
    heart.position.copyFrom(lost);
    parts.Hearts.addChild(heart);
    engine.motion.play('shed', { thing: heart }, () => heart.destroy({ children: true }));
    this.alarm.ring();
  }
}

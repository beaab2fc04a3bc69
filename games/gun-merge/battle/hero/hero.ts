import { Container, Sprite } from 'pixi.js';
import type { Figure } from '#engine/figures/figure';
import type { CharacterRecord } from '../../tables/records';
import type { GameManager } from '../game-manager';
import { GROUND_ZORDER } from '../ground/depths';
import { Hearts } from './hearts';
import { HeroLooks } from './hero-looks';

/** Battle seconds after a hit in which no other one counts. */
const HURT_PAUSE = 2;
const REVIVE_PROTECTION = 3;
const CLOSE = 1e-6;

/** The figures' animations by number. */
export const STAND = 0;
export const WALK = 1;

/** The hero: who he is, his hearts, and what hits do to him. */
export class Hero {
  /** Stands on the map with his feet at its place, and carries body, head, gun and shadow. */
  readonly role = new Container({ label: 'hero', sortableChildren: true, scale: 0.7 });
  readonly hearts: Hearts;
  characterConfig: CharacterRecord | null = null;
  hp = 4;
  hpMax = 4;
  invincibleTime = 0;
  /** Set during the first lessons. */
  HERO_NOT_BE_HURT = false;
  currAniIdx = STAND;
  readonly roleHead = new Sprite();
  private hurtPause = 0;
  private body: Figure | null = null;
  readonly looks: HeroLooks;

  constructor(private readonly game: GameManager) {
    const { engine, effects, ground } = game;
    ground.map.addChild(this.role);
    engine.between.add(this.role);
    effects.picture('battle/shadow', 0, 0, GROUND_ZORDER, this.role);
    this.hearts = new Hearts(game);
    this.looks = new HeroLooks(game, this.role);
  }

  /** Another character takes over, with full hearts. */
  setRole(id: number): void {
    const { engine, tables } = this.game;
    const record = tables.character.getConfig(id);
    if (!record || this.characterConfig?.id === id) return;
    this.characterConfig = record;
    this.hpMax = record.hp;
    this.hp = record.hp;
    if (this.game.gameStatus === 1 && this.game.tryCharacterId !== 0) this.initHeart();

    this.looks.calm();
    const body = engine.animations.figure(record.res);
    body.play(this.currAniIdx, { loop: true });
    this.moveHead(body, `${record.res}/head`);
    this.body?.destroy();
    this.body = this.role.addChildAt(body, 0);
  }

  /** The head turns by itself, to where the gun points. It takes the place of the figure's own one. */
  private moveHead(body: Figure, picture: string): void {
    const texture = this.game.engine.files.picture(picture);
    this.roleHead.texture = texture;
    this.roleHead.anchor.copyFrom(texture.defaultAnchor ?? { x: 0.5, y: 0.8 });
    body.dress('head', null);
    body.bone('head').addChild(this.roleHead);
  }

  /** Starts to stand or to walk, unless he does so already. */
  play(animation: typeof STAND | typeof WALK): void {
    if (this.currAniIdx === animation) return;
    this.currAniIdx = animation;
    this.body?.play(animation, { loop: true });
  }

  set playbackRate(rate: number) {
    if (this.body) this.body.head.rate = rate;
  }

  standAt(x: number, y: number): void {
    this.role.position.set(x, y);
    this.role.zIndex = y;
    this.hearts.follow();
  }

  update(dt: number): void {
    this.invincibleTime -= dt;
    this.hurtPause -= dt;
    this.looks.turnGlow(dt, this.invincibleTime > 0);
  }

  initHeart(): void {
    this.hearts.build(this.hp);
  }

  /** A hit that costs so many hearts, if it counts. */
  onBeAttack(damage: number): void {
    const { game } = this;
    if (game.gameStatus === 0 || game.isFinish || this.hp <= 0) return;
    if (this.invincibleTime > 0 || this.HERO_NOT_BE_HURT) return;
    // Nobody dies while he still learns how to play.
    if (game.player.newbieGuideStep > 0 && game.player.stageId <= 2 && this.hp - damage <= 0) return;
    if (this.hurtPause > CLOSE) return;
    const { miss } = this.characterConfig!;
    if (miss > 0 && game.engine.random() <= miss) {
      this.looks.showDodge();
      return;
    }
    this.hurtPause = HURT_PAUSE;
    this.hp -= damage;
    this.hearts.refresh(this.hp, true);
    game.player.playSound('man_hurt');
    if (this.hp <= 0) {
      this.hp = 0;
      game.outcome.onFinish(false);
    }
    this.looks.blink();
  }

  /** Back on his feet, with full hearts. */
  standUp(): void {
    this.hp = this.hpMax;
    this.hearts.refresh(this.hp);
    this.invincibleTime = REVIVE_PROTECTION;
    this.looks.showGlow();
  }
}

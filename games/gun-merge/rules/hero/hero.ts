import { Container, type PointData, Sprite } from 'pixi.js';
import type { Figure } from '#engine/figures/figure';
import type { CharacterRecord } from '../../tables/records';
import { Hearts } from '../../view/hearts';
import { HeroLooks } from '../../view/hero-looks';
import type { GameManager } from '../game-manager';
import { GROUND_ZORDER, SKY_LOWER_ZORDER } from '../ground/depths';

/** Battle seconds after a hit in which no other one counts. */
const HURT_PAUSE = 2;
const REVIVE_PROTECTION = 3;
const CLOSE = 1e-6;
const CHEST = 'torso';
/** He is all white for a moment when he is hit. */
const FLASH_MS = 80;
/** So long it shows in his face. */
const OUCH_MS = 700;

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
  /** Counts from the hero's feet, like everything on him, and sways with his chest. */
  readonly hands = new Container({ label: 'hands' });
  /** He lies on the ground. */
  isDown = false;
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
    this.looks.turnGlow(0, false);
    const body = engine.animations.figure(record.res).play(this.currAniIdx, { loop: true });
    this.dress(body);
    this.body?.destroy();
    this.body = this.role.addChildAt(body, 0);
    this.isDown = false;
  }

  /**
   * The head turns by itself, to where the gun points, and takes the place of the figure's own one. What the hands hold
   * sways with the chest and lies between face and front arm.
   */
  private dress(body: Figure): void {
    this.pull('head');
    body.dress('head', null);
    const [neck, chest] = [body.bone('head'), body.bone(CHEST)];
    neck.addChild(this.roleHead);
    chest.addChild(this.hands);
    body.setChildIndex(chest, body.getChildIndex(neck));
    const { x, y } = restOf(body, CHEST);
    this.hands.position.set(-x, -y);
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

  /** How far his chest leans, in degrees. */
  get lean(): number {
    const { a, b } = this.hands.parent?.localTransform ?? { a: 1, b: 0 };
    return (Math.atan2(b, a) * 180) / Math.PI;
  }

  standAt(x: number, y: number): void {
    this.role.position.set(x, y);
    this.findDepth();
    this.hearts.follow();
  }

  update(dt: number): void {
    this.invincibleTime -= dt;
    this.hurtPause -= dt;
    this.findDepth();
    this.looks.turnGlow(dt, this.invincibleTime > 0);
    const isDown = this.game.gameStatus === 1 && this.hp <= 0;
    if (isDown === this.isDown || !this.body) return;
    this.isDown = isDown;
    this.game.engine.motion.play(isDown ? 'topple' : 'getUp', { figure: this.body });
    if (!isDown) this.pull('head');
  }

  /** Just revived, the hero is drawn in front of all enemies, so that the player finds him. */
  private findDepth(): void {
    this.role.zIndex = this.invincibleTime > 0 ? SKY_LOWER_ZORDER : this.role.y;
  }

  initHeart(): void {
    this.hearts.build(this.hp);
  }

  /** A hit that costs so many hearts, if it counts. */
  onBeAttack(damage: number): void {
    const { game } = this;
    if (game.gameStatus === 0 || game.isFinish || this.hp <= 0) return;
    if (this.invincibleTime > 0 || this.HERO_NOT_BE_HURT) return;
    // The first lessons can't be lost.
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
    this.flash();
    game.ground.shake('jolt');
    if (this.hp > 0) this.looks.blink();
  }

  /** He has won. */
  cheer(): void {
    if (this.body) this.game.engine.motion.play('cheer', { figure: this.body });
  }

  private flash(): void {
    const { files, timers } = this.game.engine;
    this.body?.flash(FLASH_MS);
    this.roleHead.texture = files.white(`${this.characterConfig!.res}/head`);
    timers.after(this.roleHead, FLASH_MS, () => this.pull('ouch'));
    timers.after(this.roleHead, OUCH_MS, () => this.isDown || this.pull('head'));
  }

  /** Another face. */
  private pull(face: 'head' | 'ouch'): void {
    const texture = this.game.engine.files.picture(`${this.characterConfig!.res}/${face}`);
    this.roleHead.texture = texture;
    this.roleHead.anchor.copyFrom(texture.defaultAnchor ?? { x: 0.5, y: 0.8 });
  }

  /** Back on his feet, with full hearts. */
  standUp(): void {
    this.hp = this.hpMax;
    this.hearts.refresh(this.hp);
    this.invincibleTime = REVIVE_PROTECTION;
    this.looks.showGlow();
  }
}

/** Where a bone stands before any clip moves it. */
function restOf({ data }: Figure, name: string): PointData {
  const place = { x: 0, y: 0 };
  for (let at: string | undefined = name; at !== undefined; ) {
    const bone = data.rig.bones.find((each) => each.name === at);
    place.x += bone?.x ?? 0;
    place.y += bone?.y ?? 0;
    at = bone?.parent;
  }
  return place;
}

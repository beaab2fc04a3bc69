import { Container, type PointData, Sprite } from 'pixi.js';
import type { Figure } from '#engine/figures/figure';
import { seeded } from '#engine/seams/random';
import type { Body } from '../rules/body';
import { GROUND_ZORDER, SKY_LOWER_ZORDER } from '../rules/ground/depths';
import type { CharacterRecord } from '../tables/records';
import { Facing } from './facing';
import { GunNode } from './gun-node';
import { Hearts } from './hearts';
import type { Scene } from './scene';

const CHEST = 'torso';
/** He is all white for a moment when he is hit. */
const FLASH_MS = 80;
/** Milliseconds for which he makes a face. */
const OUCH_MS = 700;
/** Degrees by which his head turns up and down at most. */
const NECK = 25;
/** He looks at the ground before him rather than at the sky. */
const NOD = 10;
/** Degrees a second. */
const GLOW_TURN = 250;
/** From his feet, as he is drawn. */
const MIDDLE = 118;

/** The hero as he is seen: body, head, gun and shadow, and the hearts above him. */
export class HeroNode extends Container {
  private readonly roleHead = new Sprite();
  /** The face that he makes, never seen here: it holds its sheet on the graphics card, or a hit would find no head. */
  private readonly ouch = new Sprite({ alpha: 0 });
  /** Counts from the hero's feet, like everything on him, and sways with his chest. */
  private readonly hands = new Container({ label: 'hands' });
  readonly gun: GunNode;
  readonly hearts: Hearts;
  private readonly facing = new Facing();
  private readonly random = seeded(5);
  private body: Figure | null = null;
  private character: CharacterRecord | null = null;
  private clip: Body['clip'] | null = null;
  private invincibleEffect: Sprite | null = null;
  private isDown = false;
  /** Hearts when he was last drawn. */
  private hp = 0;
  /** Seconds until the next puff of dust. */
  private smokeTi = 0;

  constructor(private readonly scene: Scene) {
    super({ label: 'hero', sortableChildren: true });
    const { between } = scene.engine;
    scene.map.addChild(this);
    between.add(this);
    scene.picture('battle/shadow', 0, 0, GROUND_ZORDER, this);
    this.addChild(this.ouch);
    this.gun = new GunNode(scene, this.hands);
    this.hearts = new Hearts(scene);
    scene.game.hero.won.on(this, () => this.move('cheer'));
  }

  update(dt: number): void {
    const { hero, heroGun } = this.scene.game;
    const { role, hp, invincibleTime, characterConfig, isDown, playbackRate } = hero;
    if (characterConfig && characterConfig !== this.character) this.become(characterConfig);
    this.position.copyFrom(role);
    this.facing.show(this, role.scale);
    // Just revived, he is drawn in front of all enemies, so that the player finds him.
    this.zIndex = invincibleTime > 0 ? SKY_LOWER_ZORDER : role.y;
    if (this.body && role.clip !== this.clip) this.body.play(role.clip.name, { loop: true });
    this.clip = role.clip;
    if (this.body) this.body.head.rate = playbackRate;
    if (isDown !== this.isDown) this.move(isDown ? 'topple' : 'getUp');
    // On the ground he makes a face. On his feet again he has his own one.
    if (this.isDown && !isDown) this.pull('head');
    this.isDown = isDown;
    if (hp < this.hp) this.showHurt(hp);
    this.hp = hp;
    this.shine(dt, invincibleTime > 0);
    this.raiseDust(dt);
    this.roleHead.angle = -Math.max(-NECK, Math.min(NECK, heroGun.pitch)) - NOD;
    this.gun.update(this.lean);
    this.hearts.update();
  }

  /** Another character takes over. */
  private become(record: CharacterRecord): void {
    const { animations } = this.scene.engine;
    this.character = record;
    this.ouch.texture = this.scene.engine.files.picture(`${record.res}/ouch`);
    this.calm();
    const body = animations.figure(record.res);
    this.dress(body);
    this.body?.destroy();
    this.body = this.addChildAt(body, 0);
    this.clip = null;
    this.isDown = false;
    this.hp = 0;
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

  /** How far his chest leans, in degrees. */
  private get lean(): number {
    const { a, b } = this.hands.parent?.localTransform ?? { a: 1, b: 0 };
    return (Math.atan2(b, a) * 180) / Math.PI;
  }

  private move(movement: 'topple' | 'getUp' | 'cheer'): void {
    if (this.body) this.scene.engine.motion.play(movement, { figure: this.body });
  }

  /** He is white for a moment, makes a face, and fades twice. */
  private showHurt(hp: number): void {
    const { files, timers, tweens } = this.scene.engine;
    this.body?.flash(FLASH_MS);
    this.roleHead.texture = files.white(`${this.character!.res}/head`);
    timers.after(this.roleHead, FLASH_MS, () => this.pull('ouch'));
    timers.after(this.roleHead, OUCH_MS, () => this.isDown || this.pull('head'));
    if (hp === 0) return;
    this.calm();
    const legs = [0.3, 1, 0.3, 1].map((alpha) => ({ to: { alpha }, ms: 400 }));
    tweens.line<Container>(this, legs);
  }

  private calm(): void {
    this.scene.engine.tweens.clear(this);
    this.alpha = 1;
  }

  /** Another face. */
  private pull(face: 'head' | 'ouch'): void {
    const texture = this.scene.engine.files.picture(`${this.character!.res}/${face}`);
    this.roleHead.texture = texture;
    this.roleHead.anchor.copyFrom(texture.defaultAnchor ?? { x: 0.5, y: 0.8 });
  }

  /** While nothing can hurt him. */
  private shine(dt: number, isInvincible: boolean): void {
    if (!isInvincible) {
      this.invincibleEffect?.destroy();
      this.invincibleEffect = null;
      return;
    }
    if (!this.invincibleEffect) {
      this.invincibleEffect = this.scene.picture('battle/glow', 0, -MIDDLE, 999, this);
      this.invincibleEffect.scale.set(2.2);
      this.invincibleEffect.alpha = 0.8;
    }
    this.invincibleEffect.angle += GLOW_TURN * dt;
  }

  private raiseDust(dt: number): void {
    const { steering, gameStatus } = this.scene.game;
    const { tweens } = this.scene.engine;
    if (!steering.dragging) return;
    this.smokeTi -= dt;
    const { x, y } = steering.draggingDir;
    if (this.smokeTi >= 0 || x * x + y * y <= 0.01) return;
    this.smokeTi = gameStatus === 0 ? 0.33 : 0.15;
    const smoke = this.scene.picture('battle/smoke', this.x, this.y, GROUND_ZORDER);
    smoke.scale.set(0.8);
    smoke.angle = this.random() * 360;
    tweens.to(smoke, { alpha: 0 }, 750);
    tweens.to(smoke.scale, { x: 0.4, y: 0.4 }, 750, { owner: smoke, done: () => smoke.destroy() });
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

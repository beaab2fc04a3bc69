/*
 * Shows one plant by copying its state into sprites whenever update runs. The node remembers the
 * last table id and shot count it has seen and compares them with the plant's: another id changes
 * the pictures and the level, another count starts a squash. Growing and squashing both scale the
 * body under the same owner, so starting one ends the other.
 */
import { Container, Sprite } from 'pixi.js';
import { Digits } from '#engine/controls/digits';
import type { Engine } from '#engine/engine';
import type { BasePlant } from '../battle/plants/base-plant';
import { PlantType, SkillType } from '../constant';
import { getSkillState } from '../data/skills';

const badges = {
  [PlantType.Single]: 'ui/badge-blue',
  [PlantType.Range]: 'ui/badge-red',
  [PlantType.Buff]: 'ui/badge-violet',
};

/** A plant with its level and its mutation. It squashes when it shoots, and grows out of the ground when it is new. */
export class PlantNode extends Container {
  private readonly body: Sprite;
  private readonly badge: Sprite;
  private readonly level = new Digits({ size: 20 });
  private readonly mutation = new Sprite({ x: -34, y: -2, scale: 0.8 });
  private shots = 0;
  /**
   * Starts at 0, so the first update finds any other id different and dresses the plant.
   */
  private id = 0;

  constructor(
    private readonly engine: Engine,
    private readonly plant: BasePlant,
  ) {
    super({ label: 'plant' });
    this.body = new Sprite({ label: 'icon', y: 8 });
    this.badge = new Sprite({ x: 34, y: 2, scale: 0.78 });
    this.level.position.set(34, 0);
    this.addChild(this.body, this.mutation, this.badge, this.level);
    engine.between.add(this);
  }

  update(): void {
    const { bianyiId, data, game, index, shots, speedBuff, x, y } = this.plant;
    const carried = game.grid.carried?.plant === this.plant;
    this.position.set(x, y);
    // Plants lower on the field cover those above them, and a carried one lies over them all as
    // long as y stays below a million.
    this.zIndex = carried ? 1e6 : y;
    this.badge.visible = this.level.visible = !carried;
    if (data.id !== this.id) this.dress();
    const mark = game.confings.getBianyiById(bianyiId);
    this.mutation.visible = mark !== undefined && !carried;
    if (mark) wear(this.mutation, this.engine, `plant/${mark.icon}`);
    const angry = getSkillState(game.gameData, SkillType.AtkSpeedUp) || game.gameData.turnRelifeCount > 0;
    // Blue wins over yellow: a buff of 1.5 gives blue even while the skill runs, whereas a buff of
    // 1 or less gives yellow, just as the skill does.
    this.body.tint = speedBuff && speedBuff.value > 1 ? '#9ccbff' : angry || speedBuff ? '#fff0a0' : '#ffffff';
    if (shots !== this.shots && index >= 0) this.squash();
    // Taken over even when no squash ran, so shots counted while the index was negative are not
    // made up for later.
    this.shots = shots;
  }

  /** Comes out of the ground. */
  arrive(): void {
    const { tweens } = this.engine;
    tweens.clear(this.body);
    this.body.scale.set(0);
    tweens.line(
      this.body.scale,
      [
        { to: { x: 1.15, y: 1.15 }, ms: 250, ease: 'backOut' },
        { to: { x: 1, y: 1 }, ms: 50 },
      ],
      { owner: this.body },
    );
  }

  override destroy(options?: Parameters<Container['destroy']>[0]): void {
    this.engine.between.remove(this);
    super.destroy(options);
  }

  private dress(): void {
    const { id, level, pic, type } = this.plant.data;
    this.id = id;
    wear(this.body, this.engine, `plant/${pic}`);
    wear(this.badge, this.engine, badges[type]);
    this.level.text = `${level}`;
    this.level.fit(0, 0);
  }

  /**
   * The body goes back to full size first, or a shot in the middle of a squash would start from a
   * flattened one. The two legs last 280 ms together.
   */
  private squash(): void {
    const { tweens } = this.engine;
    tweens.clear(this.body);
    this.body.scale.set(1);
    const legs = [{ to: { x: 1.1, y: 0.8 }, ms: 120 }, { to: { x: 1, y: 1 }, ms: 160, ease: 'backOut' } as const];
    tweens.line(this.body.scale, legs, { owner: this.body });
  }
}

/** Shows a picture by name, around its own anchor. */
export function wear(sprite: Sprite, { files }: Engine, name: string): void {
  // Cheap to call on each update: if the sprite has this texture already, nothing more happens.
  // The anchor changes together with the picture, and a texture without one of its own hangs by
  // its middle.
  const texture = files.picture(name);
  if (sprite.texture === texture) return;
  sprite.texture = texture;
  sprite.anchor.copyFrom(texture.defaultAnchor ?? { x: 0.5, y: 0.5 });
}

import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { onTouch } from '#engine/touch/touch';
import { Rocking } from '../pages/restless';
import { design } from '../shell/design';

/** The stage as hosts know it. */
export const GameConfig = {
  width: design.width,
  height: design.height,
  scaleMode: 'fixedwidth',
  screenMode: 'vertical',
  alignV: 'top',
  alignH: 'left',
  startScene: 'uipage/PageMain.scene',
  sceneRoot: '',
  debug: false,
  stat: false,
  physicsDebug: false,
  exportSceneToJson: true,
} as const;

/** A part that gives way under the finger. The game's own buttons do so by themselves. */
export class ClickScaleEffect {
  readonly scaleTime = 100;
  readonly scaleToValue = 0.9;
  readonly scaleFromValue: number;
  private deafen: (() => void) | null = null;

  constructor(
    private readonly engine: Engine,
    private readonly owner: Area,
  ) {
    this.scaleFromValue = owner.scale.x;
  }

  onEnable(): void {
    const back = (): void => this.grow(this.scaleFromValue);
    this.deafen ??= onTouch(this.owner, { press: () => this.grow(this.scaleToValue), release: back, cancel: back });
  }

  onDisable(): void {
    this.deafen?.();
    this.deafen = null;
  }

  private grow(to: number): void {
    const { engine, owner } = this;
    engine.tweens.clear(owner);
    engine.tweens.to(owner.scale, { x: to, y: to }, this.scaleTime, { owner });
  }
}

/** A picture that rocks from side to side for as long as it is enabled. */
export class ShakeEffect {
  readonly time = 200;
  readonly rotationValue = 15;
  private readonly rocking: Rocking;

  constructor(engine: Engine, owner: Area) {
    this.rocking = new Rocking(engine, owner);
  }

  onEnable(): void {
    this.rocking.on = true;
  }

  onDisable(): void {
    this.rocking.on = false;
  }
}

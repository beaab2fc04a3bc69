import type { Engine } from '#engine/engine';
import type { FlowerDefence } from '../flower-defence';
import type { Plant } from '../rules/plant';
import type { Point } from '../shell/game-def';
import { changeCompanyNumber } from '../shell/math-utils';
import { picturedPlant } from '../view/plant-figure';
import { fui_MainScene } from './components/main-scene';
import { SceneBase } from './scene-base';

/** The bin and the lowest row take turns; the bin stays a moment longer than the finger. */
const SLIDE_MS = 300;
const LINGER_MS = 100;
/** From this plant on there is something to throw away. */
const BIN_FROM = 3;
/** The bin grows below a plant. */
const EAGER = 0.05;

/** On taller phones the lowest row shares what is free below the batteries with the edge. */
const SHORTEST = 1280;
const MOST_UP = 48;

/** Everything around the board. */
export class MainScene extends SceneBase<typeof fui_MainScene> {
  private isBinOut = false;
  private isOverBin = false;

  constructor(
    engine: Engine,
    private readonly game: FlowerDefence,
  ) {
    super(engine, fui_MainScene);
    const { btn_BuyPlant, setting } = this.parts;
    const { buying, events } = game;
    btn_BuyPlant.onTap(() => {
      if (!buying.buy()) engine.motion.play('refuse', { button: btn_BuyPlant });
    });
    setting.btn_Sound.onTap(() => this.switchSound());
    events.on('GET_PLANTS', this, this.offer);
    events.on('UNLOCK_NEW_PLANT', this, () => {
      buying.update();
      this.offer();
    });
    events.on('DRAGSTART', this, this.showBin);
    events.on('DRAGEND', this, ({ plant }) => this.throwAway(plant));
    engine.stage.resized.on(this, () => this.arrange());
    this.arrange();
    this.offer();
  }

  override show(): void {
    this.game.gameMgr.IsPause = false;
    this.touched();
  }

  /** The plant in the player's hand is here. */
  carry(pointer: Point): void {
    if (!this.isBinOut) return;
    const isOver = this.isOnBin(pointer);
    if (isOver === this.isOverBin) return;
    this.isOverBin = isOver;
    const { removeComp } = this.parts;
    this.engine.tweens.to(removeComp.scale, scaled(isOver ? 1 + EAGER : 1), 80, { owner: removeComp });
  }

  /** A finger is on the glass. */
  touched(): void {
    const { btn_BuyPlant } = this.parts;
    const { timers, tweens } = this.engine;
    tweens.clear(btn_BuyPlant.scale);
    btn_BuyPlant.scale.set(1);
    timers.after(this, IDLE_MS, () => tweens.line(btn_BuyPlant.scale, breath, { loop: true }), { name: 'idle' });
  }

  private arrange(): void {
    const up = Math.min(MOST_UP, Math.max(0, this.engine.stage.height - SHORTEST) / 5);
    this.parts.group_lowestBtn.moveTo({ l: 0, r: 0, b: up, h: 102 });
  }

  /** What the button sells next, and for how much. */
  private offer(): void {
    const { box_plant, label_gold } = this.parts.btn_BuyPlant;
    const { level, price } = this.game.buying;
    if (box_plant.figure?.label !== `${level}`) {
      box_plant.figure = picturedPlant(this.engine, level);
      box_plant.figure.label = `${level}`;
    }
    label_gold.text = changeCompanyNumber(price);
  }

  private switchSound(): void {
    const { policy, common } = this.game;
    const isOn = common.sound.soundState === 0;
    common.sound.soundState = common.sound.bgmState = Number(isOn);
    if (isOn) policy.playMusic();
    else policy.stopMusic();
    this.parts.setting.n22.src = isOn ? 'icon/sound' : 'icon/silent';
  }

  private showBin(): void {
    if (this.game.player.GetMaxUnlockPlantLevel() < BIN_FROM) return;
    this.isBinOut = true;
    this.slide();
  }

  private throwAway(plant: Plant): void {
    if (!this.isBinOut) return;
    if (this.isOverBin) this.game.board.RemovePlant(plant);
    this.engine.timers.after(
      this,
      LINGER_MS,
      () => {
        this.isBinOut = this.isOverBin = false;
        this.slide();
      },
      { name: 'bin' },
    );
  }

  private slide(): void {
    const { group_lowestBtn, removeComp } = this.parts;
    const { tweens } = this.engine;
    this.engine.timers.clear(this, 'bin');
    for (const [part, way] of [
      [removeComp, this.isBinOut ? -124 : 0],
      [group_lowestBtn, this.isBinOut ? 180 : 0],
    ] as const) {
      tweens.clear(part);
      tweens.to(part, { y: part.rest.y + way }, SLIDE_MS, { ease: 'cubicOut' });
    }
    removeComp.scale.set(1);
  }

  /** Once it has grown it reaches a little farther. */
  private isOnBin({ x, y }: Point): boolean {
    const { removeComp } = this.parts;
    const { wide, high } = removeComp;
    const more = this.isOverBin ? EAGER : 0;
    const place = removeComp.parent!;
    const left = place.x - wide * more;
    const top = place.y + removeComp.y - removeComp.rest.y - 2 * high * more;
    return x >= left && x <= left + wide * (1 + 2 * more) && y >= top && y <= top + high * (1 + 3 * more);
  }
}

/** The loud button breathes when nobody has touched anything for a while. */
const IDLE_MS = 1500;
const breath = [
  { to: { x: 1.05, y: 1.05 }, ms: 600, ease: 'sineInOut' },
  { to: { x: 1, y: 1 }, ms: 600, ease: 'sineInOut' },
] as const;

const scaled = (size: number) => ({ x: size, y: size });

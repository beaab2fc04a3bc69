import { Container, FillGradient, Graphics, Sprite } from 'pixi.js';
import type { Picture } from '#engine/controls/picture';
import type { Engine } from '#engine/engine';
import type { Row } from '#engine/motion/recipes';
import { Screen } from '#engine/screens/screen';
import { ease } from '#engine/time/tweens';
import { minutesText } from '#kit/words/clock-text';
import { checkDiamondBuy } from '../player/diamond-offers';
import { checkZhuanPanOpen } from '../player/gates';
import { getBuyPlantByType, getBuyPlantCost, isPlantUnlock } from '../player/prices';
import type { Fence } from '../rules/battle/fence';
import type { Hints } from '../rules/flow/hints';
import type { Levels } from '../rules/flow/levels';
import type { StartScene } from '../rules/flow/start-scene';
import type { Garden } from '../rules/garden';
import { type PlantType, plantTypes } from '../shell/constant';
import { priceFormat } from '../shell/decimal-format';
import { GameConfig } from '../shell/places';
import { FenceSign } from './fence-sign';
import { hangTop, underTop } from './hang-top';
import { mainLayout } from './main-layout';
import { RecycleBin } from './recycle-bin';
import { SideMenu } from './side-menu';

/** The upper edge of the dock with the buy buttons. */
const DOCK = 978;

/** The flying box comes down by so much and stays clear of the plants. */
const BOX_SINKS = 210;

/** How far the light behind a skill swells. */
const GLOW = 1.2;

/** A buy button swells from the size that it has: it may still be below the finger, or swell already. */
const beckons = (size: number): readonly Row<'button'>[] => [
  ['button', 'scale', size, 1.3, 0, 300, ease.sineInOut],
  ['button', 'scale', 1.3, 1, 300, 200, ease.sineInOut],
];

const PRICE = '#fff3a0';
const TOO_DEAR = '#ff9080';

/** The light that a skill throws over everything when it begins. */
const lights = ['#9fe4ff', '#ff8a3a', '#fff08a'] as const;

/** In the order of the kinds of plants, and of the skills. */
const buyButtons = ['buyBtn1', 'buyBtn2', 'buyBtn3'] as const;
const skillButtons = ['skillCon/btnSkill1', 'skillCon/btnSkill2', 'skillCon/btnSkill3'] as const;

/** What can be done from here. */
interface Controls extends Garden {
  readonly ground: Fence;
  readonly hints: Hints;
  readonly levels: Levels;
  readonly scene: StartScene;
}

/** Buy buttons, skills and the ways to everything else, over the field. */
export class MainScreen extends Screen<typeof mainLayout> {
  override readonly entrance = 'none';
  private readonly bin: RecycleBin;
  private readonly sign: FenceSign;

  constructor(
    engine: Engine,
    private readonly game: Controls,
  ) {
    super(engine, mainLayout);
    const { messages, scene } = game;
    this.root.addChildAt(this.dock(), 0);
    this.shade();
    new SideMenu(engine, game, game.hints).layInto(this.root);
    const { parts } = this;
    this.bin = new RecycleBin(engine, game.grid, parts.recoverBtn);
    this.sign = new FenceSign(engine, game.ground, game.layers, parts);
    this.wireButtons();
    this.wireSkills();

    messages.addListener('buy_plant_update', this.updatePlant, this);
    messages.addListener('unlock_plant_update', this.updatePlant, this);
    messages.addListener('diamond_update', this.checkShopHongdian, this);
    messages.addListener('gold_update', this.updateBuyBtns, this);
    scene.boxChanged.on(this, () => this.showBox());
    hangTop(this, this.parts.topCon, 76);
    this.updateBuyBtns();
    this.checkShopHongdian();
  }

  update(): void {
    const { gameData, levels, scene } = this.game;
    const { parts } = this;
    parts['topCon/turnBar'].value = levels.progress;
    parts['topCon/turnClip'].text = `第${Math.min(levels.currTurn, Math.max(1, levels.maxTurn))}波`;
    parts['topCon/guankaClip'].text = `关卡 ${levels.guanka}`;
    this.bin.update();
    this.sign.update();
    parts.skillCon.visible = scene.skillsVisible;
    if (parts.skillCon.visible) this.updateSkills();
    parts['topCon/zhanpanBtn'].visible = scene.wheelVisible;
    parts['topCon/zhanpanBtn/zhuanpanHongDian'].visible = scene.hasSpins;
    parts['topCon/playTipsOutBtn'].visible = !checkZhuanPanOpen(gameData);
  }

  private wireButtons(): void {
    const { parts } = this;
    const { layers, scene } = this.game;
    plantTypes.forEach((type, index) => {
      parts[buyButtons[index]!].onTap(() => scene.onBuyPlant(type));
    });
    parts.shopBtn.onTap(() => layers.openScene('dialog/Shop.scene'));
    parts.boxBtn.onTap(() => scene.openSkillBox());
    parts['topCon/zhanpanBtn'].onTap(() => scene.openWheel());
    parts['topCon/playTipsOutBtn'].onTap(() => layers.openScene('dialog/PlayTips.scene'));
    const invited = parts['topCon/inviteNewBtn/inviteNewHongDian'];
    invited.visible = true;
    parts['topCon/inviteNewBtn'].onTap(() => {
      invited.visible = false;
      layers.openScene('dialog/InviteNewPlayer.scene');
    });
  }

  /** Some plant can be had for the player's diamonds. */
  private checkShopHongdian(): void {
    this.parts['shopBtn/shopHongDian'].visible = checkDiamondBuy(this.game.gameData);
  }

  private updatePlant({ type, level }: { readonly type: PlantType; readonly level: number }): void {
    this.checkShopHongdian();
    this.updateBuyBtns();
    // A new kind of plant asks to be tried.
    const button = this.parts[buyButtons[plantTypes.indexOf(type)]!];
    if (level === 1 && type !== plantTypes[0]) this.engine.motion.run(beckons(button.scale.x), { button });
  }

  /** What is on sale, and for how much. A price that the player cannot pay yet is red. */
  private updateBuyBtns(): void {
    const { gameData } = this.game;
    const { parts } = this;
    plantTypes.forEach((type, index) => {
      const plant = getBuyPlantByType(gameData, type);
      if (!plant) return;
      const name = buyButtons[index]!;
      const { [name]: button, [`${name}/buyCostTxt` as const]: price, [`${name}/icon` as const]: icon } = parts;
      const cost = getBuyPlantCost(gameData, plant.id)!;
      const isOpen = isPlantUnlock(gameData, plant.id);
      price.text = priceFormat(cost);
      price.fill = gameData.gold.lt(cost) ? TOO_DEAR : PRICE;
      icon.src = `plant/${plant.pic}`;
      icon.alpha = isOpen ? 1 : 0.5;
      parts[`${name}/lock`].visible = !isOpen;
      // Gold comes all the time, also while a finger is on the button.
      if (button.enabled !== isOpen) button.enabled = isOpen;
    });
  }

  private wireSkills(): void {
    const { parts } = this;
    this.game.scene.skills.forEach((skill, index) => {
      const name = skillButtons[index]!;
      parts[`${name}/iconImg`].src = `main/${skill.cfg.pic}`;
      parts[name].onTap(() => skill.useSkill());
      skill.glowed.on(this, () => this.glow(parts[`${name}/effImg`]));
      skill.begun.on(this, () => this.lighten(lights[index]!));
    });
  }

  private lighten(colour: string): void {
    const { stage, tweens } = this.engine;
    const { x, y, width, height } = stage.view;
    const light = new Graphics({ eventMode: 'none', alpha: 0.55 }).rect(x, y, width, height).fill(colour);
    this.root.addChildAt(light, 0);
    tweens.to(light, { alpha: 0 }, 450, { done: () => light.destroy() });
  }

  /** "Use me": the light behind a skill swells twice. */
  private glow(light: Picture): void {
    const { tweens } = this.engine;
    tweens.clear(light);
    light.visible = true;
    const pulses = [GLOW, 1, GLOW, 1].map((size) => ({ to: { x: size, y: size }, ms: 200 }));
    tweens.line(light.scale, pulses, {
      owner: light,
      done: () => {
        light.visible = false;
      },
    });
  }

  private updateSkills(): void {
    this.game.scene.skills.forEach((skill, index) => {
      const name = skillButtons[index]!;
      const { [`${name}/countTxt` as const]: count, [`${name}/freeImg` as const]: free } = this.parts;
      const time = this.parts[`${name}/timeTxt`];
      const isOn = skill.timeout > 0;
      time.visible = isOn;
      time.text = minutesText(skill.timeout / 1000);
      free.visible = !isOn && skill.isFree;
      this.parts[`${name}/freeImg/way`].src = skill.isVideo ? 'icon/film' : 'icon/friends';
      this.parts[`${name}/countImg`].visible = count.visible = !isOn && !skill.isFree;
      count.text = `${skill.count}`;
    });
  }

  /** It grows high over the field and sinks to where a thumb can catch it. */
  private showBox(): void {
    const { tweens } = this.engine;
    const { boxBtn } = this.parts;
    const { boxVisible } = this.game.scene;
    if (boxVisible && !boxBtn.visible) {
      tweens.clear(boxBtn);
      boxBtn.scale.set(0.1);
      boxBtn.y = boxBtn.rest.y;
      tweens.to(boxBtn.scale, { x: 1, y: 1 }, 500, { owner: boxBtn });
      tweens.to(boxBtn, { y: boxBtn.rest.y + BOX_SINKS }, 700, { delay: 1500, ease: 'sineOut' });
    }
    boxBtn.visible = boxVisible;
  }

  /** Monsters that come in behind the counters come out of the shade. */
  private shade(): void {
    const shade = new Graphics({ eventMode: 'none' });
    const colorStops = [0.9, 0.84, 0.68, 0.39, 0].map((alpha, index) => ({
      offset: index / 4,
      color: `rgba(91,58,74,${alpha})`,
    }));
    const dusk = new FillGradient({ end: { x: 0, y: 1 }, colorStops });
    this.root.addChildAt(shade, 0);
    const { stage } = this.engine;
    const draw = (): void => {
      const { x, y, width } = stage.view;
      const high = underTop(this.engine) + 40 - y;
      shade.clear().rect(x, y, width, high).fill(dusk);
    };
    stage.resized.on(this, draw);
    draw();
  }

  /** Behind the buy buttons, down to the edge of any window. */
  private dock(): Container {
    const dock = new Container({ label: 'bottomCon', eventMode: 'none' });
    const wood = new Graphics().rect(-200, DOCK + 60, GameConfig.width + 400, 700).fill('#8f4f33');
    const hedge = new Sprite({ x: GameConfig.width / 2, y: DOCK, texture: this.engine.files.picture('main/dock') });
    hedge.anchor.set(0.5, 0);
    dock.addChild(wood, hedge);
    return dock;
  }
}

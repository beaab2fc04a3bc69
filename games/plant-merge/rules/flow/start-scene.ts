import { Signal } from '#engine/signal';
import { buyPlant } from '../../player/buy-plant';
import { checkSkillOpen, checkZhuanPanOpen, isNewModule } from '../../player/gates';
import { getBuyPlantByType } from '../../player/prices';
import { type PlantType, skillTypes } from '../../shell/constant';
import type { PlantCfg } from '../../tables/rows';
import { SkillButton } from '../battle/skill-button';
import { adMaxTimes, freeMaxTimes } from '../dialogs/zhuan-pan-dialog';
import type { Garden } from '../garden';

const FIRST_BOX_MS = 40_000;
const NEXT_BOX_MS = 70_000;
const BOX_STAYS_MS = 30_000;

/** What the main screen does, apart from its looks: purchases, skills, and the box that flies by. */
export class StartScene {
  readonly skills: readonly SkillButton[];
  /** Whether the flying box can be caught. */
  boxVisible = false;
  /** The box has come or gone. */
  readonly boxChanged = new Signal<[]>();
  private nextBox = 0;

  constructor(private readonly game: Garden) {
    this.skills = skillTypes.map((type) => new SkillButton(game, type));
    game.messages.addListener('no_ad', this.setNoAd, this);
  }

  get skillsVisible(): boolean {
    return checkSkillOpen(this.game.gameData) && this.game.videos.canPlay;
  }

  get wheelVisible(): boolean {
    return checkZhuanPanOpen(this.game.gameData) && this.game.videos.canPlay;
  }

  /** The buy button of a kind. */
  onBuyPlant(type: PlantType): void {
    const plant = getBuyPlantByType(this.game.gameData, type);
    if (plant) this.buy(plant);
  }

  /** One finger at a time: no purchase with a plant in the hand. */
  buy(plant: PlantCfg): boolean {
    const { gameControl, gameData, grid } = this.game;
    const isBought = !grid.inHand && buyPlant(gameData, plant);
    if (isBought) gameControl.createPlant(plant);
    return isBought;
  }

  openWheel(): void {
    const { core, layers } = this.game;
    if (this.wheelVisible) layers.openScene('dialog/ZhuanPan.scene');
    else core.tipMsg('今日转盘次数已用完');
  }

  /** There are turns of the wheel left today. */
  get hasSpins(): boolean {
    const { zhuanpanAdTimes, zhuanpanFreeTimes } = this.game.gameData.userData;
    return this.wheelVisible && (zhuanpanFreeTimes < freeMaxTimes || zhuanpanAdTimes < adMaxTimes);
  }

  /** At the start and with each level: tells what is new. */
  checkSystemOpen(): void {
    const { gameData, news } = this.game;
    if (checkSkillOpen(gameData) && isNewModule(gameData, 'skill')) news.tell('dialog/UnlockNewModule.scene', []);
  }

  updateLogic(dt: number): void {
    for (const skill of this.skills) skill.updateLogic(dt);
    if (this.skillsVisible) this.checkSkillBox();
  }

  openSkillBox(): void {
    this.game.reports.add('flyboxdianji');
    this.game.layers.openScene('dialog/FlySkillBox.scene');
  }

  /** Its prize was taken. */
  hideSkillBox(): void {
    this.showBox(false);
    this.nextBox = this.game.gameControl.onlineTime + FIRST_BOX_MS;
  }

  /** The box has nothing to give without a video. */
  private setNoAd(): void {
    this.showBox(false);
  }

  private checkSkillBox(): void {
    const now = this.game.gameControl.onlineTime;
    this.nextBox ||= now + FIRST_BOX_MS;
    if (now <= this.nextBox) return;
    this.nextBox = now + NEXT_BOX_MS;
    this.showBox(true);
    this.game.reports.add('flyboxchuxian');
    this.game.engine.timers.after(this, BOX_STAYS_MS, () => this.showBox(false), { name: 'box' });
  }

  private showBox(visible: boolean): void {
    this.boxVisible = visible;
    this.boxChanged.send();
  }
}

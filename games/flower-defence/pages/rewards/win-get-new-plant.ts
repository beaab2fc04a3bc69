/*
 * Presents a plant, with a prize if one is stored for its level, and moves the money tree's
 * progress on. The type decides nearly everything: only type 0 looks up a prize, feeds the
 * progress, plays the second sound and brings the late single button. Show fills the whole window
 * at each opening because the instance is used again, and it leaves the pages of its controls in a
 * state that the window row reads later. Closing reports the red money together with the level.
 */
import { comeLate } from '#kit/moments/come-late';
import { glow } from '#kit/moments/glow';
import type { NewPlantPrize } from '../../player/new-plants';
import { FLORAL_SKES } from '../../player/welfare/fairies';
import { GameDef } from '../../shell/game-def';
import { changeCompanyNumber } from '../../shell/math-utils';
import { EGEM_ADD } from '../../shell/report-def';
import type { Windows } from '../../shell/windows';
import { picturedPlant } from '../../view/plant-figure';
import { fui_getNewPlant } from '../components/rewards';
import { type Around, RewardWindow } from '../reward-window';
import type { WindowRow } from '../window-rows';

type Param = Windows['WinGetNewPlant'];

/** Below this plant no share is asked for. */
const SHARES_FROM = 3;

/** A plant in a ray of light. One that was reached for the first time pays coins and gems, the others only show themselves. */
export class WinGetNewPlant extends RewardWindow<Param, typeof fui_getNewPlant> {
  protected readonly prizeIcon = this.parts.t_des1;
  protected override readonly gemIcon = this.parts.t_des2;
  private prize: NewPlantPrize | undefined;

  constructor(around: Around) {
    super(around, fui_getNewPlant);
    const { btn_get, btn_getDouble, btn_singleGet } = this.parts;
    btn_get.onTap(() => this.collect());
    btn_singleGet.onTap(() => this.collect());
    // Without a stored prize the double is undefined, and that is what watch receives.
    btn_getDouble.onTap(() => this.watch(2, this.prize?.double, EGEM_ADD.GEM_PLANT_VIDEO));
  }

  override Show(param: Param): void {
    const { level, type, isFloral = false } = param;
    // A level that has no entry gives undefined too; the window then opens with an empty reward
    // and shows x0 for both amounts.
    const prize = type === 0 ? this.game.newPlants.prizes.get(level) : undefined;
    super.Show(param);
    this.present(prize?.reward ?? this.game.win({}));
    this.prize = prize;
    const { btn_getDouble, btn_singleGet, c1, cpt_title, light_parent, n25: gainWord, n46: sparks } = this.parts;
    const { plant_parent, singleState, t_des1, t_des2 } = this.parts;
    c1.page = type;
    // The two pages are opposites. With a highest unlocked level of 2, singleState is on page 0
    // and the button on page 1; from level 3 on it is the other way round.
    singleState.page = Number(this.game.player.GetMaxUnlockPlantLevel() >= SHARES_FROM);
    btn_getDouble.state.page = 1 - singleState.page;
    cpt_title.c1.page = Number(isFloral);
    cpt_title.visible = type === 0 || isFloral;
    // Title and gain word exclude each other: a plant of another type that isn't floral gets the
    // word.
    gainWord.visible = !cpt_title.visible;
    // Floral levels count from 1, the list from 0: level 1 takes the first entry. A level outside
    // the list would give undefined, which the assertion hides from the type checker.
    const figure = isFloral ? FLORAL_SKES[level - 1]! : level;
    plant_parent.figure = picturedPlant(this.engine, figure);
    this.label(figure, isFloral);
    const { coins = 0, gems = 0 } = prize?.reward.prize ?? {};
    t_des1.text = `x${changeCompanyNumber(coins)}`;
    t_des2.text = `x${changeCompanyNumber(gems)}`;
    this.showTree(type === 0 ? level : 0);
    glow(this, light_parent, sparks);
    this.engine.motion.play('born', { thing: plant_parent });
    this.game.policy.playSound('OPEN');
    if (type === 0) this.game.policy.playSound('NEW_PLANT');
    // Hidden at first for every type. Type 0 brings it back after the delay; for the others a
    // timer left from an earlier opening is cleared, so that it can't appear.
    btn_singleGet.visible = false;
    if (type === 0) comeLate(this, btn_singleGet, GameDef.GetOneRewardBtn_DelayTime);
    else this.engine.timers.clear(this, `late ${btn_singleGet.uid}`);
  }

  protected override get row(): WindowRow {
    // Page 0 means the player is still below SHARES_FROM, and the share entry is taken out of the
    // row.
    return this.parts.singleState.page === 0 ? { ...super.row, share: undefined } : super.row;
  }

  override closed(): void {
    super.closed();
    const { gameMgr, player, redService } = this.game;
    redService.report(player.RedMoney, gameMgr.level);
  }

  /**
   * For a floral plant the number is the one found in FLORAL_SKES, not the level that Show was
   * given.
   */
  private label(plant: number, isFloral: boolean): void {
    const { level, n47: levelSign, t_des3 } = this.parts;
    t_des3.text = isFloral ? '花仙子' : (this.game.config.GetPlantConfigByLevel(plant)?.Name ?? '');
    level.text = `${plant}`;
    levelSign.visible = !isFloral;
  }

  /** Each new plant brings the money tree nearer. */
  private showTree(level: number): void {
    const { cpt_welfare } = this.parts;
    const { fairies } = this.game.welfare;
    // Progress is added before it is read, so the plant that brings it to 100 already hides the
    // panel. A progress of 45 shows as 45% and sets the bar to 0.45.
    if (level > 0) fairies.addProgress(level);
    cpt_welfare.visible = level > 0 && fairies.progress < 100;
    cpt_welfare.label_level.text = `距离可以获得“摇钱树”还差${GameDef.Red_Plant_Max - level}级`;
    cpt_welfare.label_progress.text = `${fairies.progress}%`;
    cpt_welfare.bar.value = fairies.progress / 100;
  }
}

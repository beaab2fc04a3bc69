/*
 * Shows the daily missions, their total and the achievements, each with its progress and a button
 * for the reward. `refreshList` takes sorted copies from the missions, and the two lists draw
 * their rows from these copies by index. Any MISSION_UPDATE while the window is open draws
 * everything anew, so a tap on a reward only has to ask the missions and changes nothing here
 * itself. A timer renews the countdown to the next day each second.
 */
import { hoursText } from '#kit/words/clock-text';
import { type MissionData, MissionTargetType, MissionType } from '../../player/mission-mgr';
import { changeCompanyNumber } from '../../shell/math-utils';
import { fui_render_mission, fui_winmission } from '../components/mission';
import { tie } from '../tie';
import { type Around, WindowBase } from '../window-base';

const { TOTAL, MERGE, PASS, AD, GETAIR, HAMSTER } = MissionTargetType;

const icons: Readonly<Record<MissionTargetType, string>> = {
  [TOTAL]: 'duozuanshi',
  [MERGE]: 'mission_img_icon2',
  [PASS]: 'mission_img_icon4',
  [AD]: 'mission_img_icon1',
  [GETAIR]: 'mission_img_icon3',
  [HAMSTER]: 'mission_img_icon5',
};

/** Those that pay come first, those that have paid last. */
const order = ({ complete, hasGot }: MissionData): number => (hasGot ? 2 : 0) - Number(complete);

/** What there is to do today, and for good. */
export class WinMission extends WindowBase<undefined, typeof fui_winmission> {
  /**
   * Sorted copies, replaced as a whole by `refreshList`. Their length must match the count given
   * to the list, as rows look up their mission by index.
   */
  private dailies: MissionData[] = [];
  private achieves: MissionData[] = [];
  private readonly turn: (page: number) => void;

  constructor(around: Around) {
    super(around, fui_winmission);
    const { btn_achieve, btn_close, btn_daily, list_achieve, list_daily, state } = this.parts.cpt;
    btn_close.onTap(() => this.Hide());
    this.turn = tie([btn_daily, btn_achieve], state);
    list_daily.show(fui_render_mission, 0, ({ parts }, index) => this.render(parts, this.dailies[index]!));
    list_achieve.show(fui_render_mission, 0, ({ parts }, index) => this.render(parts, this.achieves[index]!));
    // Skipped while closed, since `Show` refreshes anyway.
    this.game.events.on('MISSION_UPDATE', this, () => this.isOpen && this.refreshList());
  }

  override Show(): void {
    super.Show(undefined);
    const { missions } = this.game;
    const { list_achieve, list_daily, state } = this.parts.cpt;
    // Comes before the choice of page, which looks at the length of `dailies`.
    this.refreshList();
    // A daily reward that waits wins, then an achievement's, or the achievements if no dailies are
    // left. Otherwise the page stays as the player left it.
    if (missions.hasFinshDaily()) this.turn(0);
    else if (missions.hasFinshAchieve() || this.dailies.length === 0) this.turn(1);
    else this.turn(state.page);
    list_daily.offset = list_achieve.offset = 0;
    this.engine.timers.every(this, 1000, () => this.count(), { name: 'count' });
  }

  private refreshList(): void {
    const { missions } = this.game;
    const { btn_achieve, btn_daily, list_achieve, list_daily, render_total } = this.parts.cpt;
    // `sort` works in place, so it gets a copy and the missions keep their own order. Ready ones
    // give -1, unfinished ones 0, and taken ones 1 or 2; equal ones stay in their order.
    const sorted = (list: MissionData[]): MissionData[] => [...list].sort((a, b) => order(a) - order(b));
    this.dailies = sorted(missions.daily);
    this.achieves = sorted(missions.achieve);
    list_daily.setCount(this.dailies.length);
    list_achieve.setCount(this.achieves.length);
    btn_daily.redPointState.page = Number(missions.hasFinshDaily());
    btn_achieve.redPointState.page = Number(missions.hasFinshAchieve());
    const total = missions.getDailyTotal();
    if (total) this.render(render_total, total);
    this.count();
  }

  private render(row: fui_render_mission, mission: MissionData): void {
    const { cur, hasGot, id, quest, reward, rewardType, targetType, type } = mission;
    const { btn_get, cpt_progress, n36: plate } = row;
    const isDaily = type === MissionType.DAILY;
    // A mission that has been taken is shown as full, whatever its counter says.
    const done = hasGot ? quest : cur;
    const isOver = done >= quest;
    row.c1.page = targetType === TOTAL ? 3 : isDaily ? 1 : 2;
    row.label_daily.text = row.label_achieve.text = getMissionText(mission);
    if (isDaily) row.img_icon.src = icons[targetType];
    if (targetType !== TOTAL) plate.src = isOver && !hasGot ? 'ui/row-ready' : 'ui/row';
    // 3 of 5 gives a bar of 0.6. The quest must be above 0.
    cpt_progress.img_bar.value = done / quest;
    cpt_progress.label_progress.text = `${done}/${quest}`;
    row.label_hasGot.visible = hasGot;
    btn_get.visible = !hasGot;
    btn_get.c1.page = rewardType === 'gold' ? 0 : 1;
    btn_get.isOver.page = btn_get.btnComp.c1.page = 0;
    btn_get.isOver.page = Number(isOver);
    btn_get.btnComp.c1.page = Number(!isOver);
    // Only a finished mission can be tapped for its reward.
    btn_get.enabled = isOver;
    btn_get.label_reward.text = changeCompanyNumber(reward);
    btn_get.onTap(() => this.game.missions.getMissionReward(id));
  }

  private count(): void {
    // Milliseconds become seconds here: 2000 left reads 00:00:02.
    this.parts.cpt.render_total.end_time_txt.text = `刷新时间：${hoursText(this.game.missions.untilTomorrow / 1000)}`;
  }
}

export function getMissionText({
  limit,
  quest,
  targetType,
}: Pick<MissionData, 'limit' | 'quest' | 'targetType'>): string {
  if (targetType === TOTAL) return '完成所有每日任务';
  // Limit 7 and quest 10 give 合成7级的植物10次. Without a limit, or with 0, the words about the level
  // are left out.
  if (targetType === MERGE) return `合成${limit ? `${limit}级的` : ''}植物${quest}次`;
  if (targetType === PASS) return `完成${limit ? `${limit}级以上的` : ''}关卡${quest}次`;
  if (targetType === GETAIR) return `使用${quest}次蜜蜂空投`;
  // Whatever no line above has caught is taken for the hamster, so a new target type needs its own
  // line before this one.
  return targetType === AD ? `看视频${quest}次` : `打${quest}次地鼠`;
}

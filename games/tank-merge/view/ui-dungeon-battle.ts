/*
 * Shows one boss fight on a fixed layout: level, remaining strength and a back button. The
 * constructor takes the fight and writes in what stays the same while the screen lives, and hands
 * taps on the button to the caller's leave. Strength is not pushed here: UpdateUI has to be called
 * for it to appear and again whenever it may have changed.
 */
import type { Engine } from '#engine/engine';
import { component } from '#engine/layout/component';
import { Screen } from '#engine/screens/screen';
import { fill } from '../pages/pieces';
import type { BossFight } from '../rules/boss-fight';
import { GUtil } from '../shell/g-util';
import { FIELD } from '../tables/places';
import { MOONLIGHT } from './scenery';

/** Over a boss fight: how strong they still are, and the way back. */
export class UIDungeonBattleSkin extends component({
  size: [FIELD.width, FIELD.height],
  root: [
    {
      k: 'grp',
      box: { l: 0, r: 0, t: 0, h: 248 },
      kids: [
        { k: 'img', id: 'imgUp', src: 'hud/front', ghost: true, box: fill },
        { k: 'img', src: 'crew/boss', ghost: true, whole: 'foot', box: { l: 72, t: 24, w: 140, h: 118 } },
        { k: 'txt', id: 'lLv', size: 36, box: { l: 62, t: 140, w: 160, h: 50 } },
        {
          k: 'img',
          id: 'expBorder',
          src: 'ui/bar',
          ghost: true,
          box: { l: 250, t: 84, w: 284, h: 76 },
          kids: [{ k: 'bar', id: 'slider_281', src: 'ui/fill-red', value: 1, box: { l: 10, r: 10, t: 11, b: 13 } }],
        },
        { k: 'num', id: 'lHp', size: 44, align: 'center', box: { l: 260, t: 96, w: 264 } },
      ],
    },
    {
      k: 'btn',
      id: 'btnBack',
      box: { r: 14, t: 254, w: 84, h: 84 },
      kids: [
        { k: 'img', src: 'ui/token', ghost: true, box: { cx: 0, cy: 0, w: 92, h: 92 } },
        {
          k: 'img',
          src: 'icon/arrow',
          ghost: true,
          whole: 'middle',
          angle: 180,
          box: { cx: -2, cy: -1, w: 62, h: 62 },
        },
      ],
    },
  ],
}) {}

export class UIDungeonBattle extends Screen<typeof UIDungeonBattleSkin> {
  override readonly entrance = 'none';

  constructor(
    engine: Engine,
    private readonly fight: BossFight,
    leave: () => void,
  ) {
    // The parts exist only once the base class has been given the skin, so nothing can be filled
    // in before this.
    super(engine, UIDungeonBattleSkin);
    const { parts } = this;
    parts.imgUp.colour = MOONLIGHT;
    // Read once, so the fight needs its dungeon row by the time the screen is made.
    parts.lLv.text = `第${fight.battle.dungeonSD!.lvId}关`;
    parts.btnBack.onTap(leave);
  }

  /**
   * Asks the fight anew each time and keeps nothing itself. With 300 of 1200 left the bar stands
   * at 0.25.
   */
  UpdateUI(): void {
    const { fight, parts } = this;
    const [hp, hpMax] = fight.strength;
    parts.lHp.text = GUtil.BigNumber(hp);
    parts.slider_281.value = hp / hpMax;
  }
}

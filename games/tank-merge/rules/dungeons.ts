import { Signal } from '#engine/signal';
import type { ADSDK } from '../platform/adsdk';
import type { GAudio } from '../shell/g-audio';
import type { SD_DungeonLv, SD_Zombie } from '../tables/sd-rows';
import { BossFight, ENTRY } from './boss-fight';
import { GBattle } from './g-battle';
import type { GTime } from './g-time';
import type { World } from './world';

/** After a fight the field's music comes up softly. */
const RISE_S = 2;

interface Around extends World {
  readonly audio: GAudio;
  readonly ads: Pick<ADSDK, 'canPlay'>;
  readonly time: Pick<GTime, 'Pause' | 'Resume'>;
}

/** Boss fights: which ones are open, the way there, and the way back. */
export class Dungeons {
  /** The one for which the main field was left. */
  fight: BossFight | undefined;
  /** Another battlefield is shown now. */
  readonly changed = new Signal<[]>();
  /** The screen is turning black, or light again: a second tap starts nothing. */
  private isOnWay = false;

  constructor(
    private readonly world: Around,
    private readonly field: GBattle,
  ) {}

  /** The next level to win. */
  get current(): number {
    return Math.max(1, this.world.data.role.currentDungeonId);
  }

  /** The largest boss of a level. */
  masterOf({ bossIds, bossSizes }: SD_DungeonLv): SD_Zombie {
    return this.world.data.allSeeds.zombies[bossIds[bossSizes.indexOf(Math.max(...bossSizes))]!]!;
  }

  /** A tap on a level: a cleared one opens at once, the next one for a video. */
  choose(lvId: number): void {
    const { ads, data, ui } = this.world;
    if (lvId > this.current) return;
    if (lvId < this.current || data.GetCustomData(ENTRY) > 0) this.EnterDungeon(lvId);
    else if (ads.canPlay) ui.UIEnterDungeon.Show('正在前往BOSS挑战，是否获得挑战次数？');
    else ui.UIPopTips.ShowTips('暂时没有广告');
  }

  /** A player who has grown stronger is asked to the next fight. */
  invite(text: string): void {
    const { ads, data, ui } = this.world;
    const isReady = data.GetCustomData('GameOnEnterGuide_Step') >= 1 && !this.isOnWay && !this.fight;
    if (isReady && ads.canPlay && data.allSeeds.dungeons[this.current]) ui.UIEnterDungeon.Show(text);
  }

  /** The video was watched. It opens the next level until that fight has ended, also after a new start. */
  admit(): void {
    this.world.data.SetCustomData(ENTRY, 1);
    this.world.data.SaveGame();
  }

  EnterDungeon(lvId: number): void {
    const { audio, data, time, ui } = this.world;
    const row = data.allSeeds.dungeons[lvId];
    if (!row || this.isOnWay || this.fight) return;
    this.isOnWay = true;
    // Nothing comes down on a field out of sight.
    time.Pause(this);
    audio.PauseBGM();
    ui.BlackMark.InOut(() => this.StartDungeon(row), this.arrive);
  }

  StartDungeon(row: SD_DungeonLv): BossFight {
    const { field, world } = this;
    field.pause = true;
    // What moves there stays there.
    const fight = new BossFight(new GBattle(world, { ...world.data.role.tanks }, row), world, () => this.leave());
    this.fight = fight;
    this.changed.send();
    world.time.Resume(this);
    world.audio.PlayBGM('MoonPond_mp3');
    return fight;
  }

  /** Back to the field, at any moment. A victory is told first. */
  leave(): void {
    const { fight, world } = this;
    if (!fight || this.isOnWay || fight.tellResult()) return;
    this.isOnWay = true;
    fight.close();
    world.audio.PauseBGM();
    world.ui.BlackMark.InOut(() => this.ResumeBattle_UIDungeon(), this.arrive);
  }

  private ResumeBattle_UIDungeon(): void {
    this.fight = undefined;
    this.changed.send();
    this.world.audio.PlayBGM('Battle_mp3', RISE_S);
    this.world.ui.UIDungeon.Show();
  }

  private readonly arrive = (): void => {
    this.isOnWay = false;
    if (!this.fight) this.field.pause = false;
  };
}

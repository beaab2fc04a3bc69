/*
 * Starts the game in stages and then passes each step of the engine to the rules and the view. The
 * figures come first, since the rules are built from them; the player's saved role then tells
 * which pictures are needed. Only when these are there are the game and its view kept and the
 * steps begun. Sounds and later pictures follow without being waited for.
 */
import type { Engine } from '#engine/engine';
import type { Game } from '#engine/game';
import { LatePictures } from '#kit/pictures/late-pictures';
import type { VideoPlayer } from '#kit/videos/videos';
import { expectPlant } from './pages/portrait';
import type { EffectName } from './shell/g-audio';
import { FIELD } from './tables/places';
import { TankMerge } from './tank-merge';
import { GameView } from './view/game-view';
import { UILoading } from './view/loading';
import { laterPictures, neededPictures } from './view/pictures';

/** As wide as the screen; taller phones show more of the field. */
export const design = { ...FIELD, fit: 'width', shortest: 5 / 3 } as const;

const SEEDS = 'data/SD_AllSeeds.json';

/** The game with its looks: loads it, draws it, and hands it the fingers. */
export class TankMergePage implements Game {
  private game: TankMerge | undefined;
  private view: GameView | undefined;

  constructor(
    private readonly engine: Engine,
    private readonly player: VideoPlayer,
  ) {}

  async start(): Promise<void> {
    const { engine, player } = this;
    const loading = new UILoading(engine);
    await Promise.all([loading.showField(), engine.files.load([SEEDS])]);
    const game = new TankMerge(engine, engine.files.json(SEEDS), player);
    const { missing } = await engine.files.load(neededPictures(game.data.role), (share) => loading.onProgress(share));
    // Thrown before `this.game` is set, so after a failed start `hide` and `comeBack` do nothing
    // and `classes` stays empty.
    if (missing.length > 0) throw new Error(`No pictures: ${missing.join(', ')}`);
    this.game = game;
    engine.tapSound = 'buttonclick' satisfies EffectName;
    const view = new GameView(engine, game);
    this.view = view;
    // Rules go first, so the view updates from the state of this same step.
    engine.onStep((ms) => {
      game.step();
      view.update(ms);
    });
    loading.close();
    game.StartGame();
    view.guide.OnEnterGame();
    // The game starts without sounds and without what later ranks show.
    void engine.sound.load('sound-tank-merge.json');
    expectPlant(engine, game.data.role.highestTank + 1);
    void new LatePictures(engine).load(laterPictures);
  }

  /**
   * May be called while pictures still load; there is no game to pause then.
   */
  hide(): void {
    this.game?.OnPauseGame();
  }

  comeBack(): void {
    this.game?.OnEnterGame();
  }

  /** By their names in the rules. */
  get classes(): Readonly<Record<string, unknown>> {
    // Empty until the pictures are loaded. Pages are spread in last, so a page would win over an
    // entry of the same name.
    const { game } = this;
    if (!game) return {};
    const { data, time, util, audio, ads, gbattle, ui } = game;
    return {
      game,
      GGuide: this.view?.guide,
      Screens: this.view?.screens,
      MainData: data,
      GTime: time,
      GUtil: util,
      GAudio: audio,
      ADSDK: ads,
      GBattle: gbattle,
      ...ui,
    };
  }
}

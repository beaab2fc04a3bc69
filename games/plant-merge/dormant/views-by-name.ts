/*
 * Gathers the award view, the banners, the tips, the pots and the making of monsters in one
 * object, each handing its calls on to the game. The engine is optional: without it the award view
 * isn't drawn and `showOrHide` does nothing, while the rest needs the game alone.
 */
import { Drive } from '#engine/drive';
import type { Engine } from '#engine/engine';
import type { PlantMerge } from '../plant-merge';
import type { ShuZhiCfg } from '../tables/rows';
import { AwardView } from './idle-gold';

/** The small views of the main screen, for callers from outside. Those that are seen need the screen. */
export function viewsByName(game: PlantMerge, engine?: Engine) {
  const { banners, core, gameControl, pots } = game;
  const awardView = new AwardView(game);
  if (engine) awardView.draw(engine);
  return {
    AwardView: awardView,
    LeftView: { showOrHide: () => engine && new Drive(engine).tap('showOrHideBtn') },
    BossJingBaoView: { show: (done = () => {}) => banners.show('boss', done) },
    GoldMonsterTipView: { show: (done = () => {}) => banners.show('gold', done) },
    NewGuankaView: { show: (level: number, done = () => {}) => banners.show('level', done, level) },
    TipMsg: { setMsg: (text: string) => core.tipMsg(text) },
    MonsterView: {
      // Without a lane, one from 0 to 4 is drawn at random.
      addItem: (cfg: ShuZhiCfg, lane = Math.floor(5 * game.engine.random())) => gameControl.createMonster(cfg, lane),
    },
    PlantBoxView: pots,
  };
}

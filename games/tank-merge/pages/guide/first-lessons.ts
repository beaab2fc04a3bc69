import { FIRING, PLACES } from '../../tables/places';
import { UINewTank } from '../ui-new-tank';
import { UIRank } from '../ui-rank';
import { GUIDE_DATANAME, type GuideStage, LEARNT } from './guide-stage';
import type { Script } from './script';

/** A new plant has the stage for itself for so long. */
const MOMENT_MS = 1500;
/** For so long the first zombies are announced. */
const TOAST_MS = 1300;
const [LEFT, RIGHT] = [FIRING, FIRING + 1];
/** The middle pot. */
const POT = 2;

/** Two plants are bought, merged and put in front, while nothing comes and nothing is saved. */
export function* firstMinutes(stage: GuideStage): Script {
  const { audio, data, field, ui } = stage.pages.game;
  const { btnBuy } = stage.parts;
  data.record.isHeld = true;
  field._guide_lockSale = true;
  stage.holdTime();
  audio.StopBGM();
  yield* stage.pause();
  stage.show(btnBuy, { say: '点击购买两个植物', call: 'buy', hand: 'tap' });
  yield () => field.tanks[LEFT] !== undefined && field.tanks[RIGHT] !== undefined;
  yield* stage.pause();
  field._guide_lockTankComposeOnly = true;
  stage.show(stage.places(LEFT, RIGHT), {
    say: '拖拽将相同植物合并升级',
    call: 'merge',
    hand: [stage.places(LEFT), stage.places(RIGHT)],
  });
  yield () => stage.HasUI(UINewTank) !== undefined;
  field._guide_lockTankComposeOnly = false;
  yield* stage.pause(MOMENT_MS);
  const plant = stage.HasUI(UINewTank);
  if (plant) {
    // The words take the place of a button that can't be touched now. All else goes on shining.
    plant.parts.btnVideo.visible = false;
    stage.show(plant.parts.btnClose, { say: '点击获得奖励', call: 'take', hand: 'tap', rest: 'bright' });
  }
  yield () => !stage.HasUI(UINewTank);
  yield* stage.pause();
  const best = field.tanks.findIndex((tank) => tank?.lv === field.GetTankMaxLV());
  stage.show(stage.places(0, PLACES - 1), {
    say: '将植物放入花盆就可以迎战僵尸了！',
    call: 'plant',
    hand: [stage.places(best), stage.places(POT)],
  });
  yield () => field.tanks.slice(0, FIRING).some(Boolean);
  yield* stage.pause(1000);
  stage.show(btnBuy, { say: '购买更多植物迎战僵尸！', hand: 'tap' });
  yield stage.scripts.tapped(btnBuy);
  yield* stage.pause();
  stage.hide();
  stage.letTimeRun();
  field._guide_lockSale = false;
  data.SetCustomData(GUIDE_DATANAME, 1);
  data.record.isHeld = false;
  data.SaveGame();
  audio.PlaySoundByName('bigwave_m4a', 1);
  audio.PlayBGM('Battle_mp3');
  ui.UIPopTips.ShowTips('僵尸大军正在来袭！');
  yield stage.scripts.after(TOAST_MS);
  if (data.CanSign()) ui.UISignDay.Show();
  yield* firstRank(stage);
}

/** The bar is full for the first time. */
export function* firstRank(stage: GuideStage): Script {
  const { data, ranks } = stage.pages.game;
  const { btnBuy, btnRankUp } = stage.parts;
  const hasRisen = (): boolean => data.role.maxPlayerRank > 1;
  stage.canSkip = true;
  yield () => stage.isCalm && (ranks.progress === 1 || hasRisen());
  if (!hasRisen()) {
    stage.holdTime();
    yield* stage.pause();
    stage.show(btnRankUp, { say: '经验满了,点这里提升段位', call: 'rise', hand: 'tap' });
    yield () => stage.HasUI(UIRank) !== undefined;
    stage.hide();
    stage.letTimeRun();
    yield hasRisen;
    yield* stage.newRank();
    stage.show(btnBuy, { say: '购买更多植物迎战僵尸！', hand: 'tap' });
    yield stage.scripts.tapped(btnBuy);
  }
  data.SetCustomData(GUIDE_DATANAME, LEARNT);
  stage.close();
  data.SaveGame();
}

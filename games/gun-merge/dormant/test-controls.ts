import type { GunMerge } from '../gun-merge';

const BEST_GUN = 50;
const ALMOST = 49;
/** The stages behind the six buttons for boss fights. */
const bosses = [4, 7, 10, 13, 16, 19];

/**
 * Shortcuts for testers, by the caption of their control. Clearing all data isn't among it: the
 * other games of the box would lose theirs, too.
 */
export function testControls({ playerData: player, tables, tip, gameManager: battle, pages }: GunMerge) {
  let isAutomatic = true;
  const start = (stage: number, mode: 0 | 1): void => {
    player.stageMode = mode;
    player.setStageId(stage);
    player.saveStageModeData();
    pages.page('PageMain').onClickStartBtn();
  };
  return {
    '金币+1M': () => player.addCoinNum(tables.gun.getConfigByLv(BEST_GUN)!.coinPrice),
    '钻石+10K': () => player.addDiamondNum(10_000),
    升到49级() {
      player.carMaxLvl = ALMOST;
      tables.achievement.checkGunUnlock();
      player.saved.write('gunMaxLvl', ALMOST);
      tip.showTip(`当前最高枪等级=${ALMOST}`);
    },
    解锁所有车手() {
      for (const { id } of tables.character.getAllConfig()) player.giveCharacter(id);
      tip.showTip('获得了所有车手');
    },
    用户ID: '玩家：001',
    /** A number in the field starts that stage. */
    InputTest(text: string) {
      if (Number(text) > 0) start(Number(text), 0);
    },
    /** Each with its boss. */
    ...Object.fromEntries(bosses.map((stage, i) => [`BtnBoss${i + 1}` as const, () => start(stage, 1)])),
    setStageTest: (stage: number) => start(stage, 1),
    /** Answers with its new caption. */
    自动射击() {
      isAutomatic = !isAutomatic;
      return isAutomatic ? '自动射击开' : '自动射击关';
    },
    /** The number of enemies ends the battle when it is tapped, but in no lesson. */
    LabelCnt() {
      const { newbieGuideStep: step } = player;
      if (step <= 0 || step >= 5) battle.outcome.finishTest();
    },
  };
}

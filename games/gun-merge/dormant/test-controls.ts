import type { GunMerge } from '../gun-merge';

const BEST_GUN = 50;
const ALMOST = 49;

/**
 * What whoever tries the game out wants at once, by the caption of its control. Clearing all data isn't among it: the
 * other games of the box would lose theirs, too.
 */
export function testControls({ playerData: player, tables, tip, gameManager: battle }: GunMerge) {
  let isAutomatic = true;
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

import { elder, guard, king, mummy, pharaoh } from './court';
import { luckyCat, treasurer } from './riches';
import { brain, flyer, spirit } from './wonders';

/** Monsters from the desert, by their names in the monster table. */
export const desert = {
  shamojiangshi: mummy,
  gaosujiangshi: pharaoh,
  nadunjiangshi: guard,
  shunyijiangshi: flyer,
  fazhangjiangshi: king,
  aijijiangshi: elder,
  dengshenjiangshi: spirit('#7f9cf0', '#a35cf0', false),
  dengshenjiangshi_1: spirit('#8fd8f0', '#ff7ab0', true),
  yinshenjiangshi: brain,
  zhaocaijiangshi: luckyCat,
  jinbaojiangshi: treasurer,
};

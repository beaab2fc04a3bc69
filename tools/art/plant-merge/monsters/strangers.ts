import { biker, bugler, clown, knight, landlord } from './fairground';
import { auntie, clerk, patient, priest, runner, visitor } from './townsfolk';

/** Monsters from elsewhere, by their names in the monster table. */
export const strangers = {
  xiaochoujiangshi: clown,
  nongchangjiangshi: landlord,
  motuojiangshi: biker,
  jichujiangshi_2: clerk,
  jichujiangshi_1: runner,
  damajiangshi: auntie,
  daoshijiangshi: priest,
  diaopingjiangshi: patient,
  boshijiangshi: visitor,
  qishijiangshi: knight,
  haojiaojiangshi: bugler,
};

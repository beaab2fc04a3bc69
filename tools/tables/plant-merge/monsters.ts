/*
 * Turns a compact list of monsters into the rows of the game's table. Each tuple holds what
 * differs from monster to monster; monsters() adds the id, the prefixes of the picture and sound
 * names, and the attack pause that all share. It builds new rows at every call and keeps nothing.
 */
import type { Voice } from '../../../games/plant-merge/shell/sound-names';
import type { MonsterCfg } from '../../../games/plant-merge/tables/rows';
import { marked } from './marked';

type Row = readonly [
  name: string,
  /** The number of its portrait, 0 for none. */
  icon: number,
  bone: string,
  hpratio: number,
  damageVoice: Voice,
  deathVoice: 1 | 2,
  desc: string,
];

/**
 * The position is the identity: the first row becomes id 1, the mummy in the thirteenth id 13.
 * Append new monsters at the end, since a row put in between would renumber all that follow.
 */
const rows: readonly Row[] = [
  ['僵尸', 2, 'jichujiangshi_2', 1, '0', 1, `${marked('走得不快')}，但从来不回头。`],
  ['速跑僵尸', 1, 'jichujiangshi_1', 1, '0', 2, `晨跑上了瘾，${marked('速度很快')}。`],
  ['锅盖僵尸', 3, 'damajiangshi', 1.4, 'damage_01', 1, `头顶锅盖，${marked('特别耐打')}。`],
  ['僵尸道士', 8, 'daoshijiangshi', 1, '0', 2, `念念有词，有时会${marked('隐身')}。`],
  ['吊瓶实验体', 7, 'diaopingjiangshi', 20, '0', 1, `还在打点滴的${marked('大块头')}。`],
  ['UFO僵尸', 4, 'boshijiangshi', 1, '0', 2, `开着小飞碟，${marked('瞬间换路')}。`],
  ['灯神僵尸', 6, 'dengshenjiangshi', 0.9, '0', 1, `倒下后会${marked('分裂')}成迷你灯神。`],
  ['迷你灯神', 0, 'dengshenjiangshi_1', 0.6, '0', 2, `个子小，${marked('跑得快')}。`],
  ['僵尸骑士', 9, 'qishijiangshi', 1.1, '0', 1, `骑着木马，自以为很${marked('威风')}。`],
  ['小丑僵尸', 10, 'xiaochoujiangshi', 1.3, '0', 2, `会朝最强的植物扔冰淇淋，让它${marked('攻击变慢')}。`],
  ['僵尸农场主', 13, 'nongchangjiangshi', 1.15, '0', 1, `张开双臂，${marked('护住左右两路')}。`],
  ['僵尸暴走族', 5, 'motuojiangshi', 1.2, '0', 2, `一路${marked('冒烟')}，身后看不清。`],
  ['僵尸木乃伊', 18, 'shamojiangshi', 1, '0', 1, `绷带没缠好，${marked('走得慢吞吞')}。`],
  ['法老僵尸', 15, 'gaosujiangshi', 1, '0', 2, `急着回金字塔，${marked('速度很快')}。`],
  ['僵尸侍卫', 17, 'nadunjiangshi', 1.4, 'damage_01', 1, `举盾三千年，${marked('特别耐打')}。`],
  ['分子大脑', 16, 'yinshenjiangshi', 1, '0', 2, `一动脑筋就${marked('隐身')}，打不着。`],
  ['断臂法老王', 19, 'fazhangjiangshi', 16, '0', 1, `${marked('血量惊人')}的王，还会换路。`],
  ['魔毯僵尸', 14, 'shunyijiangshi', 1, '0', 2, `魔毯一飘，${marked('瞬间')}换了条路。`],
  ['僵尸长老', 20, 'aijijiangshi', 1.1, '0', 1, `倒下时把${marked('护盾')}送给同伴。`],
  ['军号僵尸', 21, 'haojiaojiangshi', 1.3, '0', 2, `一吹军号，大家都${marked('来劲')}。`],
  ['招财僵尸', 12, 'zhaocaijiangshi', 0.7, '0', 1, `走到哪儿都掉${marked('很多金币')}。`],
  ['进宝僵尸', 11, 'jinbaojiangshi', 0.7, '0', 1, `抱着聚宝盆，${marked('金币更多')}。`],
];

/**
 * Portrait 2 becomes vupra_tujjs2, while 0 is falsy and leaves the icon empty, as for 迷你灯神. The
 * death sound has a fixed zero before its number, which suits the single digits that Row allows.
 */
export const monsters = (): MonsterCfg[] =>
  rows.map(([name, icon, bone, hpratio, damageVoice, deathVoice, desc], index) => ({
    id: index + 1,
    name,
    icon: icon ? `vupra_tujjs${icon}` : '',
    bone,
    damageVoice,
    deathVoice: `death_0${deathVoice}`,
    attackCD: 2,
    hpratio,
    desc,
  }));

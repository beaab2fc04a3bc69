import type { NameRow } from '../../../games/flower-defence/tables/rows';

/** The garden's neighbours, as winners of the scrolling list. */
const names = `
  稻草帽 露水珠 小水壶 泥巴球 花园门卫 爱笑的仙人掌 向日葵阿姨 含羞草先生 蒲公英 薄荷糖
  迟到的僵尸 戴草帽的僵尸 厨师僵尸 打呼噜的僵尸 睡过头僵尸 养蜂人 地鼠三号 小蜜蜂 邮差僵尸 西瓜皮
  喇叭花 多肉小圆 爬山虎 茉莉奶奶 绿萝 雏菊 山茶 铃兰 小麦 豌豆苗
  夜来香 满天星 薰衣草 荷叶伞 竹子二叔 青苔 仙客来 龙猫草 桂花糕 晚饭花
`;

export const nicknames: readonly NameRow[] = names
  .trim()
  .split(/\s+/)
  .map((Name, index) => ({ ID: index + 1, Name }));

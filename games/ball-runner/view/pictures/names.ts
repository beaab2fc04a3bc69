import type { Texture } from 'three';
import { paint } from './paint';

/** What computer balls call themselves. */
const names = [
  '慢吞吞 滚滚 番茄酱 夜猫子 小骨头 大眼睛 泡泡糖 南瓜灯 不睡觉 跑丢鞋',
  '豆豆 西瓜皮 阿呆 快闪开 一阵风 糖葫芦 小尾巴 打喷嚏 乌龟王 月亮船',
  '土豆泥 别追我 绿毛球 咕噜噜 烤红薯 老司机 三只鞋 小蘑菇 冰淇淋 爱迟到',
  '黑眼圈 蹦蹦 饭团 铁头 没刹车 圆滚滚 胡萝卜 鼻涕虫 第一名 小闪电',
  '汤圆 懒骨头 辣椒酱 转圈圈 大门牙 芝麻 晕车了 甜甜圈 弹弹 晚安',
].flatMap((ten) => ten.split(' '));

const [WIDE, HIGH] = [320, 128];
const SIZE = 92;

/** What a name is painted on, as it stands on the road: wide enough for three characters. */
export const PLATE = { width: 0.75, height: 0.3 } as const;

/** How wide a name is on its plate. */
export const nameWidth = (name: number): number => ((names[name]?.length ?? 0) * SIZE * PLATE.width) / WIDE;

export const nameLabel = (name: number): Texture =>
  paint(WIDE, HIGH, (brush) => {
    brush.font = `${SIZE}px "ZCOOL KuaiLe", "Noto Sans SC", sans-serif`;
    brush.textAlign = 'center';
    brush.textBaseline = 'middle';
    brush.lineJoin = 'round';
    brush.lineWidth = 22;
    brush.strokeStyle = '#3b1a36';
    brush.fillStyle = '#ffffff';
    brush.strokeText(names[name] ?? '', WIDE / 2, HIGH / 2);
    brush.fillText(names[name] ?? '', WIDE / 2, HIGH / 2);
  });

/*
 * Describes three kinds of plants by hand, four levels to a family: words, sounds, shots and
 * bullets. A family doesn't state its levels; its position in the list gives them, because
 * plants.ts and power.ts find it with familyOf(level) - 1 and then pick one of four entries with
 * placeOf(level) - 1. Level 10 is thus the second entry of the third family. Moving or inserting a
 * family shifts those behind it to other levels, and so to other ids, prices and damage. The
 * damage itself isn't written here: power.ts works it out from the shots and hits.
 */
import type { BulletCfg, PlantCfg } from '../../../games/plant-merge/tables/rows';

/**
 * The fixed length lets the compiler refuse a family with three or five entries. Readers index it
 * with placeOf(level) - 1, which runs from 0 to 3, and rely on an entry being there: level 7 reads
 * index 2, level 8 index 3.
 */
type Four<T> = readonly [T, T, T, T];

/** How a shot leaves the plant, where it is more than one bullet. */
type Shot = Partial<Pick<PlantCfg, 'colCount' | 'channel' | 'ray'>>;

/** Four levels of plants that look and shoot alike. */
export interface Family {
  /**
   * In level order, the weakest first. For the single kind, level 6 falls to the second family and
   * its second name, 仙人掌.
   */
  readonly names: Four<string>;
  /** What the shop says about them, one sentence a level. */
  readonly desc: Four<string>;
  /** Numbers of the shot sounds. */
  readonly voice: Four<1 | 2 | 3 | 4 | 5 | 6>;
  /**
   * Left out, or empty for a level, it means one bullet: plant() then keeps its own defaults and
   * hitsOf() counts one. What is set here is spread last over the plant's row and replaces those
   * defaults. It also lowers the damage of each bullet, since damageOf() divides a level's worth
   * by the hits of the whole shot, except at levels with a settled damage.
   */
  readonly shots?: Four<Shot>;
  /** A special bullet after so many ordinary ones; its row for the first level. */
  readonly special?: { readonly after: Four<number>; readonly first: number };
  /** The family whose numbers the pictures carry. */
  readonly picturesOf?: number;
  /** How many hits one bullet lands, with all that it sets off, where that isn't what most of its kind do. */
  readonly hits?: Four<number>;
  /**
   * Beyond describing the bullets, its type changes the plant as well: with type 3, plant() sets
   * the attack to 0 and widens the range from 750 to 1200.
   */
  readonly shell: Shell;
}

/** What the family's four bullets have in common, and what changes from level to level. */
export interface Shell extends Partial<Omit<BulletCfg, 'pic'>> {
  /** Pictures of the first two levels and of the last two. */
  readonly pics: readonly [string, string];
  /**
   * One entry a level, in the order of the names. An empty object is a level with nothing of its
   * own, but it must be there to hold the place: the first single family gives a speed to its
   * first two levels and still lists four entries.
   */
  readonly each?: Four<Partial<BulletCfg>>;
}

/**
 * The type parameter keeps the literal, so one(1) is four times the type 1 and fits the voices,
 * which allow only 1 to 6. A parameter of plain number would make it four numbers, which voice
 * refuses.
 */
const one = <N extends number>(each: N): Four<N> => [each, each, each, each];
/**
 * Gives text such as '2,0.2'. hitsOf() reads the whole number before the comma and multiplies the
 * hits by it, so with the same worth and gap a bullet of volleys(2, 0.2) deals about half of what
 * a lone one would. The seconds don't enter into the damage.
 */
const volleys = (count: number, seconds: number): Shot => ({ colCount: `${count},${seconds}` });
/**
 * hitsOf() takes the count from behind the comma and looks it up in sideBySide, which knows only
 * 1, 3 and 5. With another count the lookup finds nothing and the damage becomes NaN at levels
 * without a settled one. fan(3) gives '30,3' and counts as 2.6 bullets, not 3. Where a shot has a
 * ray, its channel is ignored in that sum.
 */
const fan = (count: number): Shot => ({ ray: `30,${count}` });
/**
 * For the damage this weighs the same as fan(3), because hitsOf() looks up the channel in the same
 * sideBySide: 2.6 hits for three bullets. The number is therefore bound to the keys 1, 3 and 5
 * too.
 */
const lanes: Shot = { channel: 3 };

/** Shoot at the monsters of their lane. */
export const single: readonly Family[] = [
  {
    names: ['毛豆射手', '双子毛豆', '三重毛豆', '毛豆连发炮'],
    desc: ['守着一条路吐毛豆', '两张嘴，毛豆也更大', '三颗脑袋一起使劲', '一次连吐两颗毛豆'],
    voice: one(1),
    shots: [{}, {}, {}, volleys(2, 0.2)],
    shell: { pics: ['wandou', 'wandou-2'], effect_Hit: 'wandou', each: [{ speed: 9 }, { speed: 9 }, {}, {}] },
  },
  {
    names: ['仙人球', '仙人掌', '开花仙人掌', '仙人掌堡垒'],
    desc: ['偶尔射出一根穿透的长刺', '长刺能穿过一整排僵尸', '开了花，长刺来得更勤', '两发之后就是一根长刺'],
    voice: one(2),
    special: { after: [4, 4, 3, 2], first: 50101 },
    shell: { pics: ['ci', 'ci-2'], effect_Hit: 'ci' },
  },
  {
    names: ['单身香蕉', '三胞胎香蕉', '香蕉一家', '香蕉家族'],
    desc: ['香蕉飞出去还会飞回来', '来回各打一次，不浪费', '一家人的回旋香蕉', '整个家族都来扔香蕉'],
    voice: one(3),
    picturesOf: 11,
    hits: one(3.6),
    shell: { pics: ['xiangjiao_1', 'xiangjiao_2'], effect_Hit: 'xiangjiao', speed: 12, spin: 9, chuantou: 1, huili: 1 },
  },
  {
    names: ['喷火朝天椒', '时髦朝天椒', '杂交朝天椒', '朝天椒拼盘'],
    desc: ['命中后辣汁溅向两边', '溅出的辣汁更多', '旁边的僵尸也别想躲', '一碰就炸，溅出三道辣汁'],
    voice: one(1),
    hits: one(1.5),
    shell: {
      pics: ['lajiao', 'lajiao'],
      effect_Hit: 'lajiao',
      each: [{ towRay: '0,1,9' }, { towRay: '10,2,10' }, { towRay: '20,2,11' }, { towRay: '30,3,12' }],
    },
  },
  {
    names: ['二叶草', '三叶草', '四叶草', '五叶草'],
    desc: ['叶子又薄又快', '一次飞出两片叶子', '幸运的叶子，连发三片', '四片叶子接连飞出'],
    voice: one(4),
    shots: [{}, volleys(2, 0.2), volleys(3, 0.15), volleys(4, 0.1)],
    shell: { pics: ['sanyecao', 'sanyecao-2'], effect_Hit: 'sanyecao', spin: 6 },
  },
  {
    names: ['莲蓬', '莲花骨朵', '盛开莲花', '绽放莲花'],
    desc: ['莲子里混着能穿透的莲心', '尖莲心能扎穿一排', '花开得越大，莲心越多', '每两颗莲子就有一根莲心'],
    voice: one(5),
    special: { after: [4, 3, 3, 2], first: 50201 },
    hits: [1.32, 1.39, 1.39, 1.51],
    shell: { pics: ['lianzi', 'lianzi-2'], effect_Hit: 'lianzi' },
  },
  {
    names: ['食人花宝宝', '少女食人花', '带刺食人花', '尖刺食人花'],
    desc: ['三口之后放出一道光', '光柱扫过整条路', '光柱来得更快', '一口一道光，谁也躲不开'],
    voice: one(2),
    special: { after: [3, 2, 2, 1], first: 40101 },
    shell: { pics: ['shirenhua', 'shirenhua-2'], effect_Hit: 'shirenhua', speed: 7, scale: '0.8,0.5' },
  },
  {
    names: ['多子石榴', '石榴连发炮', '石榴速射炮', '石榴炮塔'],
    desc: ['石榴碎开，籽往两边飞', '籽更多，飞得更散', '连着两颗石榴', '三颗石榴，满地是籽'],
    voice: one(6),
    shots: [{}, {}, volleys(2, 0.2), volleys(3, 0.15)],
    hits: one(1.7),
    shell: {
      pics: ['shiliu', 'shiliu'],
      effect_Hit: 'shiliu',
      bili: 0.5,
      each: [{ towRay: '0,1,53' }, { towRay: '10,2,54' }, { towRay: '20,2,55' }, { towRay: '30,3,56' }],
    },
  },
  {
    names: ['蒲公英小子', '蒲公英双子', '蒲公英一家', '蒲公英家族'],
    desc: ['轻飘飘的种子能穿过僵尸', '两团绒毛接连飞出', '穿过去，后面的也疼', '三团绒毛，一路穿到底'],
    voice: one(5),
    shots: [{}, volleys(2, 0.2), volleys(2, 0.15), volleys(3, 0.15)],
    hits: one(1.87),
    shell: { pics: ['pugongying', 'pugongying-2'], effect_Hit: 'pugongying', chuantou: 0.85, spin: 6 },
  },
  {
    names: ['胡萝卜机械', '胡萝卜助推器', '胡萝卜火箭', '胡萝卜航天飞机'],
    desc: ['一枚结实的胡萝卜', '带助推的胡萝卜，两连发', '三枚小火箭', '四枚火箭一起升空'],
    voice: one(3),
    shots: [{}, volleys(2, 0.2), volleys(3, 0.2), volleys(4, 0.15)],
    shell: { pics: ['huluobo', 'huluobo-2'], effect_Hit: 'huluobo', speed: 9 },
  },
  {
    names: ['向日葵', '孪生向日葵', '向阳向日葵', '向日葵家族'],
    desc: ['瓜子之后是一道阳光', '阳光照亮整条路', '阳光更烈，来得更勤', '一把瓜子，一道阳光'],
    voice: one(4),
    special: { after: [3, 2, 2, 1], first: 40201 },
    picturesOf: 3,
    shell: { pics: ['guazi', 'guazi-2'], effect_Hit: 'guazi' },
  },
  {
    names: ['芦荟射手', '芦荟炮', '芦荟远程导弹', '芦荟火箭'],
    desc: ['四片尖叶穿过一只又一只', '尖叶更锋利', '四枚尖叶导弹', '四枚火箭，穿透整条路'],
    voice: one(2),
    shots: [volleys(4, 0.15), volleys(4, 0.15), volleys(4, 0.15), volleys(4, 0.15)],
    hits: one(1.8),
    shell: { pics: ['luhui_1', 'luhui_2'], effect_Hit: 'luhui', speed: 7, chuantou: 0.8 },
  },
];

/**
 * Shared by several families, so a change here moves the damage of them all. With the 1.5 hits
 * usual for this kind, the four levels count 1.5, 3, 3.9 and 3.9 hits a shot. The worth is divided
 * by these, which is why a bullet may deal less than one of the level below while the plant as a
 * whole gains.
 */
const mortar: Four<Shot> = [{}, volleys(2, 0.2), lanes, fan(3)];
/** The better ones reach their neighbours' lanes with every shot. */
const wide: Four<Shot> = [lanes, { ...lanes, ...volleys(2, 0.2) }, lanes, fan(3)];
/**
 * The first three levels weigh the same, 1.5 * 2.6 = 3.9 hits, whether the bullets go down three
 * lanes or spread as a fan. The step comes at the fourth, where five bullets count 1.5 * 4.3 =
 * 6.45 hits and each one's share of the worth shrinks accordingly.
 */
const heavy: Four<Shot> = [lanes, lanes, fan(3), fan(5)];

/** Burst on impact and hurt all monsters around. */
export const range: readonly Family[] = [
  {
    names: ['炮车土豆', '大炮土豆', '履带车土豆', '炮台土豆'],
    desc: ['土豆落地就炸一小片', '更大的土豆，更大的响声', '开着履带车来炸', '两颗土豆接连开花'],
    voice: one(3),
    shots: [{}, {}, {}, volleys(2, 0.2)],
    picturesOf: 3,
    shell: { pics: ['tudou', 'tudou-2'], effect_Hit: 'y-baozha', speed: 9 },
  },
  {
    names: ['炮车卷心菜', '大炮卷心菜', '履带车卷心菜', '炮台卷心菜'],
    desc: ['偶尔留下一圈旋转的菜叶', '菜叶圈里的僵尸一直疼', '菜叶圈来得更勤', '到处都是转圈的菜叶'],
    voice: one(4),
    special: { after: [5, 4, 4, 3], first: 60101 },
    hits: [2.5, 2.7, 2.7, 3],
    shell: { pics: ['baocai_1', 'baocai_2'], effect_Hit: 'baocai', scale: '0.8,0.5' },
  },
  {
    names: ['炮车西瓜', '大炮西瓜', '履带车西瓜', '炮台西瓜'],
    desc: ['西瓜砸下，汁水四溅', '两个西瓜接着砸', '三路一起砸西瓜', '西瓜呈扇形飞出'],
    voice: [4, 4, 6, 6],
    shots: mortar,
    picturesOf: 1,
    shell: { pics: ['xigua', 'xigua-2'], effect_Hit: 'r-guozhi' },
  },
  {
    names: ['炮车玉米', '大炮玉米', '履带车玉米', '炮台玉米'],
    desc: ['玉米炸成爆米花', '两根玉米，双份爆米花', '三路都有爆米花', '爆米花撒成扇形'],
    voice: [3, 3, 6, 6],
    shots: mortar,
    shell: { pics: ['yumi', 'yumi-2'], effect_Hit: 'yumi', spin: 6 },
  },
  {
    names: ['番茄小子', '番茄士兵', '番茄机枪手', '番茄重炮手'],
    desc: ['番茄酱糊一脸', '士兵的番茄扔得准', '三路番茄齐射', '重炮把番茄撒成扇形'],
    voice: [5, 5, 6, 6],
    shots: mortar,
    picturesOf: 8,
    shell: { pics: ['fanqie', 'fanqie-2'], effect_Hit: 'r-guozhi' },
  },
  {
    names: ['炮车南瓜', '大炮南瓜', '履带车南瓜', '炮台南瓜'],
    desc: ['越飞越大，落地一声巨响', '两个大南瓜，一前一后', '三路南瓜滚过去', '南瓜扇形齐飞'],
    voice: [4, 4, 6, 6],
    shots: wide,
    shell: { pics: ['nangua-2', 'nangua-3'], effect_Hit: 'o-baozha', speed: 7, scale: '1.2,0.5' },
  },
  {
    names: ['炮车椰子', '大炮椰子', '履带车椰子', '炮台椰子'],
    desc: ['硬壳椰子，炸得更响', '两个椰子连着来', '三路都挨椰子砸', '椰子扇形轰炸'],
    voice: [3, 3, 6, 6],
    shots: wide,
    shell: { pics: ['yezi', 'yezi-2'], effect_Hit: 'w-guozhi', speed: 7, spin: 6 },
  },
  {
    names: ['炮车倭瓜', '大炮倭瓜', '履带车倭瓜', '炮台倭瓜'],
    desc: ['脾气很大的倭瓜', '两个倭瓜一起发火', '三路倭瓜压过去', '倭瓜扇形砸下'],
    voice: [5, 5, 6, 6],
    shots: wide,
    picturesOf: 5,
    shell: { pics: ['wogua', 'wogua-2'], effect_Hit: 'y-guozhi', speed: 7 },
  },
  {
    names: ['菠萝大炮', '菠萝火箭', '菠萝航天器', '菠萝装甲航天器'],
    desc: ['菠萝带刺，炸开更疼', '三路菠萝火箭', '扇形的菠萝雨', '五颗菠萝铺满前方'],
    voice: [1, 6, 6, 1],
    shots: heavy,
    shell: { pics: ['boluo', 'boluo-2'], effect_Hit: 'y-guozhi', speed: 7 },
  },
  {
    names: ['橙子信号发射器', '橙子信号站', '橙子信号转接站', '橙子卫星信号发射器'],
    desc: ['信号落下，留下一圈电波', '电波圈里谁都不好受', '电波来得更勤', '每两发就有一圈电波'],
    voice: one(2),
    special: { after: [4, 3, 3, 2], first: 60201 },
    hits: [2.65, 3.04, 3, 3.53],
    shell: { pics: ['chengzi', 'chengzi-2'], effect_Hit: 'o-baozha', speed: 7 },
  },
  {
    names: ['苹果支援炮', '苹果反击炮', '苹果速射炮', '苹果舰炮'],
    desc: ['苹果支援，随叫随到', '三路苹果反击', '苹果扇形速射', '舰炮一次五个苹果'],
    voice: [4, 6, 6, 1],
    shots: heavy,
    shell: { pics: ['pingguo', 'pingguo-2'], effect_Hit: 'pingguo', speed: 7 },
  },
  {
    names: ['茄子火炮', '双炮口茄子', '三炮口茄子', '茄子炮车'],
    desc: ['紫色的大爆炸', '三路茄子开炮', '茄子扇形开炮', '五发茄子，铺天盖地'],
    voice: [3, 6, 6, 1],
    shots: heavy,
    shell: { pics: ['qiezi', 'qiezi-2'], effect_Hit: 'z-baozha', speed: 7 },
  },
];

/**
 * Spread first into a shell, so that what the family writes after it wins: the garlic replaces
 * speed 10 with 8 and the hit effect with its own. Spread last, it would undo both. The const
 * assertion keeps type as the literal 1 instead of widening it to number.
 */
const slow = { type: 1, effect_Hit: 'jiansu', speed: 10, boomVoice: 'bullet_07' } as const;
/**
 * Holds no strength, so each family that spreads it must give its own push by level. The two that
 * do form one rising row across eight levels, 14, 15, 16, 18 and then 19, 21, 23, 25; keep the
 * second family's first value above the first family's last.
 */
const push = { type: 2, effect_Hit: 'yinfu', scale: '0.8,0.5', boomVoice: 'bullet_04' } as const;

/** Slow, freeze, push back, or help the plants beside them. */
export const buff: readonly Family[] = [
  {
    names: ['大头菇', '蔚蓝菇', '冰冻菇', '寒冰菇'],
    desc: ['让僵尸慢一点', '慢得更久一点', '三颗冰凉的孢子', '寒冰孢子，走都走不动'],
    voice: [5, 5, 6, 6],
    shots: [{}, {}, fan(3), fan(3)],
    shell: {
      ...slow,
      pics: ['mogu-1', 'mogu-2'],
      each: [{ frozen: '0.8,1.5' }, { frozen: '0.78,1.5' }, { frozen: '0.76,1.5' }, { frozen: '0.74,1.6' }],
    },
  },
  {
    names: ['小葫芦', '大葫芦', '葫芦车', '葫芦炮'],
    desc: ['葫芦里的水又冷又黏', '三路一起减速', '冷水洒成扇形', '三路冷水，谁也快不了'],
    voice: one(3),
    shots: [fan(3), lanes, fan(3), lanes],
    shell: {
      ...slow,
      pics: ['hulu-1', 'hulu-2'],
      each: [{ frozen: '0.72,1.6' }, { frozen: '0.7,1.7' }, { frozen: '0.65,1.7' }, { frozen: '0.6,1.8' }],
    },
  },
  {
    names: ['大王花', '麦霸大王花', '魔音大王花', 'dj大王花'],
    desc: ['歌声把僵尸推回去', '嗓门更大，推得更远', '三路都听得见', '整排僵尸跟着往后退'],
    voice: one(5),
    shots: [lanes, lanes, lanes, fan(3)],
    shell: {
      ...push,
      pics: ['dawanghua', 'dawanghua-2'],
      each: [{ push: 14 }, { push: 15 }, { push: 16 }, { push: 18 }],
    },
  },
  {
    names: ['喇叭芽', '喇叭花', '魔音喇叭花', '喇叭花皇后'],
    desc: ['小喇叭，吹得僵尸倒退', '吹得更响', '三路喇叭一起吹', '皇后一吹，全都后退'],
    voice: one(5),
    shots: [lanes, lanes, lanes, fan(3)],
    shell: { ...push, pics: ['laba', 'laba-2'], each: [{ push: 19 }, { push: 21 }, { push: 23 }, { push: 25 }] },
  },
  {
    names: ['菊花苞', '菊花炮', '双炮口菊花', '菊花速射炮'],
    desc: ['有时会把僵尸冻住', '冻住的机会更大', '三路花瓣齐飞', '花瓣扇形飞出，冻住一片'],
    voice: one(6),
    shots: [lanes, lanes, lanes, fan(3)],
    shell: {
      ...slow,
      pics: ['juhua', 'juhua-2'],
      effect_Hit: 'juhua',
      speed: 8,
      spin: 6,
      each: [
        { frozen: '0.65,1.6,0.2,1.5' },
        { frozen: '0.65,1.6,0.25,1.5' },
        { frozen: '0.62,1.7,0.3,1.5' },
        { frozen: '0.62,1.7,0.35,1.5' },
      ],
    },
  },
  {
    names: ['大蒜发射器', '大蒜连发炮', '大蒜速射炮', '大蒜防空炮'],
    desc: ['味道太冲，僵尸当场愣住', '愣住的更多了', '三路都是蒜味', '大蒜撒成扇形，全都愣住'],
    voice: one(6),
    shots: [lanes, lanes, lanes, fan(3)],
    shell: {
      ...slow,
      pics: ['suan', 'suan-2'],
      effect_Hit: 'suan',
      speed: 8,
      each: [
        { frozen: '0.6,1.7,0.4,1.7' },
        { frozen: '0.6,1.7,0.48,1.7' },
        { frozen: '0.6,1.8,0.56,1.7' },
        { frozen: '0.6,1.8,0.65,1.7' },
      ],
    },
  },
  {
    names: ['西兰花', '西兰花双子', '青涩西兰花', '成熟西兰花'],
    desc: ['给前面的植物加油', '给前后的植物加油', '前面和左右都加油', '四周的植物全都加油'],
    voice: one(4),
    shots: [{}, fan(3), fan(5), fan(5)],
    shell: {
      type: 3,
      speed: 0,
      pics: ['xilanhua', 'xilanhua'],
      effect_Hit: 'db',
      boomVoice: 'bullet_07',
      each: [{ atkspeed: '0.7,2,1' }, { atkspeed: '0.6,2,2' }, { atkspeed: '0.55,2,3' }, { atkspeed: '0.5,2,4' }],
    },
  },
];

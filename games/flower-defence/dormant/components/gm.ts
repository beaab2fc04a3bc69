/*
 * Lays out the developer panel as a grid of two columns, built from two small helpers that both
 * take their boxes from cell. A button and the field that feeds it are tied only by standing on
 * the same line; the code that handles the taps has to pair their ids.
 */
import { later, page } from '../../pages/components/nodes';
import { close, frame, panel } from '../../pages/pieces';

const cell = (column: number, line: number) => ({ l: 44 + 308 * column, t: 60 + 84 * line, w: 296, h: 76 }) as const;

/**
 * The type parameter keeps the id as its literal, such as 'btn_coin', where a plain string
 * parameter would lose it.
 */
const does = <const I extends string>(id: I, label: string, column: number, line: number) =>
  ({ k: 'btn', id, skin: 'green', label, size: 28, box: cell(column, line) }) as const;

/** A field: a tap asks for its number. */
const asks = <const I extends string>(id: I, line: number) =>
  ({ k: 'btn', id, skin: 'quiet', label: '…', size: 28, face: 'plain', box: cell(1, line) }) as const;

/** For developers. Buttons with a field beside them take its number. */
export class fui_gmWin extends page([
  panel({ title: 'GM', foot: frame.foot }, [
    does('btn_SetLevel', '关卡', 0, 0),
    asks('t_Level', 0),
    does('btn_SetMaxPlantLevel', '植物等级', 0, 1),
    asks('t_PlantLevel', 1),
    does('btn_dropgraden', '卡牌', 0, 2),
    asks('t_gardenid', 2),
    does('btn_AddGardenExp', '花园经验', 0, 3),
    asks('t_GardenExp', 3),
    does('btn_SetBox', '宝箱间隔', 0, 4),
    asks('t_Box', 4),
    does('btn_coin', '金币', 0, 5),
    does('btn_gem', '钻石', 1, 5),
    does('btn_ClearExtraGuide', '清除引导', 0, 6),
    does('btn_NoDrop', '空投开关', 1, 6),
    does('btn_ClearVideoCount', '清除视频次数', 0, 7),
    does('btn_openAllCard', '全部卡牌', 1, 7),
    does('btn_xxx', '清除存档', 0, 8),
  ]),
  close('btnClose'),
  ...later.pictures('imgBg n30 n52 n46 n63 n69'),
  ...later.texts('t_Titlexx t_Title0 t_Title1 t_Title2 t_Title400001 t_TitlePlant t_Title5'),
  ...later.texts('t_Title6 t_Title7 t_Titlegardenxx t_Titlegarden t_Title10 t_Title50'),
  ...later.texts('t_Title4000 t_TitlePlant0 t_Titlexx1 t_Title12'),
]) {}

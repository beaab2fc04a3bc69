/*
 * Lays out the window for tasks and achievements and the rows of its two lists; there is no
 * behaviour here. Both kinds of row come from one builder and differ in the picture alone, so the
 * page can fill their shared parts with one method. In a row the button and the 'locked' text
 * share the right side, and the page shows one of them at a time.
 */
import { component } from '#engine/layout/component';
import type { Node } from '#engine/layout/layout';
import { close, fill, listRow, PITCH, page, pageBox, panel, print, seam, small, tab } from './pieces';

/** What is to be done, how much of it is, and what it brings. A yellow row waits to be taken. */
const goal = <const K extends readonly Node[]>(picture: K) =>
  listRow(picture, [
    { ...print, id: 'des', size: 29, align: 'left', box: { l: 152, t: 24, w: 246, h: 42 } },
    {
      k: 'img',
      src: 'ui/bar-small',
      ghost: true,
      box: { l: 152, t: 78, w: 238, h: 44 },
      kids: [
        { k: 'bar', id: 'countBar', src: 'ui/fill-orange-small', value: 0, box: { l: 7, r: 7, cy: -0.5, h: 29 } },
        { k: 'num', id: 'countNum', size: 28, align: 'center', box: { l: 10, r: 10, cy: -1 } },
      ],
    },
    { k: 'img', id: 'rewardIcon', src: 'icon/diamond', ghost: true, box: { r: 136, t: 12, w: 52, h: 52 } },
    { k: 'num', id: 'rewardNum', size: 32, align: 'left', box: { r: 12, t: 21, w: 118 } },
    small(
      { r: 16, t: 64, w: 176, h: 76 },
      { k: 'btn', id: 'btnGetReward', skin: 'gold', label: '领取', size: 62, box: fill },
    ),
    { ...print, id: 'locked', text: '未完成', size: 29, align: 'center', box: { r: 16, cy: -4, w: 176 } },
  ]);

/**
 * The picture is an image here, because a task has an icon chosen by its id.
 */
export class UITask_CellSkin extends component(
  goal([{ k: 'img', id: 'icon', whole: 'middle', box: { cx: 0, cy: 0, w: 96, h: 96 } }]),
) {}

/**
 * The picture is a figure here, because an achievement shows a plant that can be tinted dark.
 */
export class UIAchieve_CellSkin extends component(
  goal([{ k: 'fig', id: 'tank', scale: 0.86, box: { cx: 0, b: 16, w: 112, h: 0 } }]),
) {}

/**
 * Starts hidden; the page lights it when something behind that tab can be taken. The const type
 * parameter keeps the id literal, so that parts.taskDot and parts.achieveDot are known by name.
 */
const point = <const I extends string>(id: I, l: number) =>
  ({ k: 'img', id, src: 'ui/dot', ghost: true, hidden: true, box: { l, t: 50, w: 42, h: 42 } }) as const;

/**
 * The two lists lie in the same box, one over the other, so the page has to hide one whenever it
 * shows the other.
 */
export class UITaskSkin extends component(
  page([
    panel('panel', { title: '任 务', guest: 'cucumber', height: 1018 }, [
      tab('btnPage1', 'face1', '任务', { l: 50 }),
      tab('btnPage2', 'face2', '成就', { r: 50 }),
      point('taskDot', 300),
      point('achieveDot', 598),
      seam,
      { k: 'list', id: 'gTaskView', pitch: PITCH, box: pageBox },
      {
        ...print,
        id: 'allTaken',
        text: '今日已领取\n请明日再来',
        size: 40,
        hidden: true,
        box: { cx: 0, cy: 40, w: 500, h: 120 },
      },
      { k: 'list', id: 'gAchieveView', pitch: PITCH, box: pageBox },
    ]),
    close('btnBack'),
  ]),
) {}

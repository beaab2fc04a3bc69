/*
 * Builds two tab buttons from one recipe that differs just in its two words. State picks the word,
 * front swaps the sheet picture and redPointState shows the dot; they touch different pieces, so
 * they combine freely.
 */
import { component } from '#engine/layout/component';
import { fill } from '../pieces';
import { dot, later } from './nodes';

/** One of two sheets that lie behind each other. A red point says that something waits on it. */
const tab = <const A extends string, const B extends string>(first: A, second: B) =>
  ({
    is: 'btn',
    size: [300, 76],
    root: [
      { k: 'img', id: 'n0', src: 'ui/tab-off', box: fill },
      { k: 'txt', id: 'n1', text: first, size: 36, box: { l: 16, r: 16, cy: 0 } },
      { k: 'txt', id: 'n4', text: second, size: 36, hidden: true, box: { l: 16, r: 16, cy: 0 } },
      dot('n9'),
      ...later.pictures('n3 n8 n6 n5 n10'),
    ],
    pages: {
      button: [],
      state: [{}, { n1: { hidden: true }, n4: { hidden: false } }],
      redPointState: [{}, { n9: { hidden: false } }],
      front: [{}, { n0: { src: 'ui/tab' } }],
    },
  }) as const;

/**
 * State 0 shows the first word, state 1 the second.
 */
export class fui_titlebtn extends component(tab('每日任务', '成就')) {}

export class fui_tab_btn extends component(tab('植物', '僵尸')) {}

/*
 * Builds the hero's speech bubble for one lesson step from a fixed layout and returns its root.
 * The spoken text comes straight from the step, while awardTip chooses the line about the reward
 * and the picture beside it: 0 gives none, 1 the first pet, 2 the diamond with its count.
 */
import type { Area } from '#engine/controls/area';
import type { Engine } from '#engine/engine';
import { build } from '#engine/layout/build';
import { layout } from '#engine/layout/layout';
import type { Tables } from '../../tables/tables';
import type { GuideStepOptions } from './lessons';

const speech = layout({
  size: [389, 224],
  root: [
    { k: 'img', src: 's2/blue_kuang_alpha_nb', box: { l: 0, r: 0, t: 0, b: 0 } },
    { k: 'img', src: 's1/hero_head', box: { l: 5, t: 94, w: 120, h: 120 } },
    { k: 'txt', id: 'LabelSpeak', size: 26, face: 'plain', box: { l: 116, r: 14, t: 22, h: 130 } },
    { k: 'txt', id: 'LabelAward', size: 21, face: 'plain', fill: '#ffff00', box: { l: 130, r: 104, b: 42 } },
    { k: 'fig', id: 'Pet', scale: 0.45, box: { r: 10, w: 80, b: 36, h: 70 } },
    { k: 'img', id: 'ImgDiamond', src: 's1/icon_diamond', hidden: true, box: { r: 66, b: 36, w: 42, h: 42 } },
    { k: 'num', id: 'LabelCount', size: 22, text: 'x100', box: { r: 14, b: 44 } },
  ],
});

/** The hero explains, and says what the lesson is good for. */
export function speechBox(engine: Engine, { pet: pets }: Tables, { speakStr, awardTip }: GuideStepOptions): Area {
  // With eventMode 'none' the bubble takes no pointer events.
  const { root, parts } = build(engine, speech);
  root.eventMode = 'none';
  parts.LabelSpeak.text = speakStr;
  parts.LabelAward.text = ['', '完成教程可得宠物:', '装备宠物可获得'][awardTip]!;
  parts.ImgDiamond.visible = parts.LabelCount.visible = awardTip === 2;
  // Stays undefined for 0 and 2, so the Pet part is then left without a figure.
  const pet = awardTip === 1 ? pets.getConfig(pets.FIRST_PET) : undefined;
  if (pet) {
    parts.Pet.figure = engine.animations.figure(pet.res).play('idle', { loop: true });
  }
  return root;
}

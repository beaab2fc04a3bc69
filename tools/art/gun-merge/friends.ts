/*
 * The game's own hero and pet names are tied here to looks of the shared kit, some taken whole and
 * some with a few fields replaced after the spread. `satisfies` checks the entries yet keeps the
 * exact keys for whoever indexes the tables.
 */
import { type HeroLook, heroes } from '../kit/figures/hero';
import { type PetLook, pets } from '../kit/figures/pet';

/** Heroes and pets by the names of their tables, in the tables' order. */
export const heroLooks = {
  'hero-orange': heroes.mika,
  'hero-violet': heroes.lin,
  'hero-helmet': heroes.bo,
  'hero-doctor': {
    ...heroes.mika,
    hair: '#f4f4ff',
    brow: '#c8c8e0',
    scarf: '#3d8fe0',
    top: { color: '#fbfbff' },
    headset: undefined,
  },
  'hero-kungfu': { ...heroes.lin, hair: '#2a1f3a', top: { color: '#f4493f' }, scarf: '#ffd042' },
  'hero-space': { ...heroes.bo, hair: '#e8f0ff', top: { color: '#e8f0ff' }, scarf: '#a35cf0', glove: '#7a5fd0' },
} satisfies Record<string, HeroLook>;

/**
 * Key and look may differ in name: the raccoon takes the panda's.
 */
export const petLooks = {
  fox: pets.fox,
  raccoon: pets.panda,
  corgi: pets.pup,
  penguin: { fur: '#3d6fc4', ear: 'round', scarf: '#ff5a4a' },
  'mole-bomb': { fur: '#8a6a5a', ear: 'round', scarf: '#ffd042' },
  dragon: { fur: '#58b548', belly: '#ffe9a0', scarf: '#e8493f' },
} satisfies Record<string, PetLook>;

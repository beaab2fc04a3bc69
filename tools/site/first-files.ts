import type { GameName } from '../../box/games';

/**
 * What each game's start waits for, in the order in which a newcomer's asks for it, by the names that scripts know; a
 * folder stands for all that lies in it. The page asks for them while the scripts are still on their way. Returning
 * players have them already.
 */
export const firstFiles: Readonly<Record<GameName, readonly string[]>> = {
  'gun-merge': [
    'loading-0.json',
    'loading-0.webp',
    'loading/loading_bg.webp',
    'res/txt/',
    'res/config/config.txt',
    'ui-0.json',
    'things-0.json',
    'guns-0.json',
    'figures-0.json',
    'figures-figures.json',
    'ui-0.webp',
    'things-0.webp',
    'guns-0.webp',
    'figures-0.webp',
    // No map: which one is shown depends on the player's stage, and it is asked for while these still come.
  ],
  'flower-defence': [
    'loading/poster.webp',
    'res/conf/config.zip',
    'interface-0.json',
    'toys-0.json',
    'toys-figures.json',
    'plants-0.json',
    'plants-figures.json',
    'interface-0.webp',
    'board@1.5x.webp',
    'house@1.5x.webp',
    'toys-0.webp',
    'plants-0.webp',
  ],
  'plant-merge': [
    'loading/poster.webp',
    'json/',
    'field-0.json',
    'monsters-0.json',
    'monsters-figures.json',
    'field-0.webp',
    'monsters-0.webp',
    'shamo_road@1.5x.webp',
    'shamo_land@1.5x.webp',
  ],
  'tank-merge': [
    'ground@1.5x.webp',
    'deck@1.5x.webp',
    'clouds@1.5x.webp',
    'data/SD_AllSeeds.json',
    'ui-0.json',
    'field-0.json',
    'shots-0.json',
    'ranks-0.json',
    'plants-0.json',
    'plants-figures.json',
    'zombies-0.json',
    'zombies-figures.json',
    'ui-0.webp',
    'field-0.webp',
    'ranks-0.webp',
    'plants-0.webp',
    'shots-0.webp',
    'zombies-0.webp',
  ],
  'ball-runner': ['road-0.json', 'run-0.json', 'road-0.webp', 'run-0.webp'],
};

/** All that drawings are made with: one import for figures, guns, plants and pieces. */
export * from './color';
export * from './path';
export * from './svg';
export * from './vol';

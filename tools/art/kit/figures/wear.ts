/** All that figures can put on or carry. */
export * from './hair';
export * from './hats';
export * from './props';

/** Where files lie by their kind. The game itself asks for pictures and sounds by their names. */
export const ResConfig = {
  Version: 'v1.0.147',
  IsDebug: false,
  getMainUrl: (name: string, suffix = '.png') => `main/${name}${suffix}`,
  getPlantUrl: (name: string, suffix = '.png') => `plant/${name}${suffix}`,
  getMonsterUrl: (name: string, suffix = '.png') => `monster/${name}${suffix}`,
  getSkeletonUrl: (name: string) => `subpackages/package1/bones/${name}.sk`,
  getSound: (name: string) => `sound/${name}.mp3`,
} as const;

/** The name of a sound, which may come as the path of its file. */
export const soundName = (path: string): string => path.replace(/^sound\/(.+)\.mp3$/, '$1');

/** What a monster's figure can do. */
export const MonsterAniName = { Walk: 'walk', Attack_1: 'atk', Dead: 'dead', Hit: 'hit' } as const;

import type { TextureSource } from 'pixi.js';

/** Hears how much has come, up to 1. */
export type Progress = (share: number) => void;

/** Where files come from: the web in a browser, the disk in a game that is stepped by hand. */
export interface FileSource {
  /** Whether it is known, without asking, that there is no such file. */
  lacks?(path: string): boolean;
  /** Fails when the file is not there. */
  bytes(path: string): Promise<Uint8Array>;
  /** Fails when the file is not there. Where nothing is drawn, only the size is real. */
  pixels(path: string, resolution: number, isAtlas: boolean, heard?: Progress): Promise<TextureSource>;
}

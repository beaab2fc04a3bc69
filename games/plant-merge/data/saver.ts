import { keepUnreadable } from '#engine/seams/storage';
import type { GameData } from './game-data';
import { newPlayer, readUserData, type UserData } from './user-data';

const KEY = 'udataCache';

/** Nothing that the player does is in danger for longer than this. */
const EVERY_MS = 500;

/** Keeps the stored record up to date. It compares texts, so no rule has to remember that it changed something. */
export class Saver {
  private stored: string | null = null;

  constructor(private readonly data: GameData) {}

  load(): UserData {
    const { storage } = this.data.game.engine;
    const text = storage.get(KEY);
    if (text === null) return newPlayer();
    const record = readUserData(text);
    if (!record) keepUnreadable(storage, KEY, text);
    return record ?? newPlayer();
  }

  start(): void {
    this.data.game.engine.timers.every(this, EVERY_MS, () => this.save());
  }

  save(): void {
    const text = JSON.stringify(this.data.userData);
    if (text === this.stored) return;
    this.stored = text;
    this.data.game.engine.storage.set(KEY, text);
  }
}

import { type Debt, Debts } from '#kit/record/debts';
import { fields, or, type Reader, whole } from '#kit/record/readers';
import type { GameMgr } from './game-mgr';
import { amount, plantLevel } from './readers';

/** What a reward is worth. */
export interface Prize {
  readonly coins?: number;
  readonly gems?: number;
  /** Play money. */
  readonly yuan?: number;
}

/** What can be on its way to the player. */
export interface Owings {
  /** Of a boss whose result still shows, and of drops that lie or fly. */
  readonly coin: number;
  readonly gem: number;
  /** A reward that a window shows, or is about to. */
  readonly prize: Prize;
  /** A red packet that is still closed, in yuan. Its window comes again at the next start. */
  readonly packet: number;
  /** It waits for a free plot. */
  readonly plant: { readonly level: number; readonly pot: number };
  /** A treasure zombie that was paid for: the share of its life that is left. */
  readonly treasure: number;
}

const readers: { readonly [K in keyof Owings]: Reader<Owings[K]> } = {
  coin: amount,
  gem: whole(),
  prize: fields({ coins: or(amount, 0), gems: or(amount, 0), yuan: or(amount, 0) }),
  packet: amount,
  plant: fields({ level: plantLevel(1), pot: whole() }),
  treasure: amount,
};

function read(stored: unknown): Debt<Owings>[] {
  if (!Array.isArray(stored)) return [];
  return stored.flatMap((entry: Partial<Debt<Owings>> | null) => {
    const what = entry?.kind && readers[entry.kind]?.(entry.what);
    return what === undefined ? [] : [{ kind: entry!.kind, what } as Debt<Owings>];
  });
}

/** It lies in the save itself: what is struck off and what is paid are one write. */
export function owedIn(gameMgr: GameMgr): Debts<Owings> {
  const { other, playerData } = gameMgr.data;
  return new Debts<Owings>({
    read: () => read(other.owed),
    write: (open) => {
      other.owed = open;
      gameMgr.SaveData();
    },
    owned: () => JSON.stringify(playerData),
  });
}

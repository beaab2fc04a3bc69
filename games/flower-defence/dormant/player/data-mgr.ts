import type { Engine } from '#engine/engine';

export const EDataType = { Number: 0, String: 1, Any: 2 } as const;
type EDataType = (typeof EDataType)[keyof typeof EDataType];

const isEmpty = (value: unknown): boolean => !value || (Array.isArray(value) && value.length === 0);

/** Stored texts as numbers, texts and structures. The save and the counters read their own more carefully. */
export class DataMgr {
  constructor(private readonly engine: Pick<Engine, 'storage' | 'log'>) {}

  getDataByKey(key: string, type: EDataType): unknown {
    const text = this.engine.storage.get(key);
    if (type === EDataType.Number) return Number(text);
    if (type === EDataType.String) return text === 'null' ? null : text || null;
    try {
      return text ? JSON.parse(text) : null;
    } catch {
      return null;
    }
  }

  /** An empty structure changes nothing. */
  setDataByKey(key: string, value: unknown, type: EDataType): void {
    if (type !== EDataType.Any) this.engine.storage.set(key, `${value}`);
    else if (isEmpty(value)) this.engine.log.note(`Nothing to store under ${key}`);
    else this.engine.storage.set(key, JSON.stringify(value));
  }
}

import type { Storage } from '#engine/seams/storage';

/** Files that a host keeps for the game, as texts in its storage. Those of pictures lie there in Base64. */
export class HostFiles {
  constructor(private readonly storage: Pick<Storage, 'get' | 'set' | 'remove'>) {}

  DeleteFile(name: string): void {
    this.storage.remove(name);
  }

  /** What can't be read counts as missing. */
  LoadPNGFile(name: string): Uint8Array | undefined {
    try {
      const text = atob(this.LoadTXTFile(name));
      return text ? Uint8Array.from(text, (char) => char.charCodeAt(0)) : undefined;
    } catch {
      return undefined;
    }
  }

  LoadTXTFile(name: string): string {
    return this.storage.get(name) ?? '';
  }

  SaveBASE64File(name: string, bytes: Uint8Array): void {
    this.storage.set(name, btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')));
  }

  SaveTXTFile(name: string, text: string): void {
    this.storage.set(name, text);
  }
}

/** Both the build and the game use it; a different value makes the stored tables unreadable. */
const SCRAMBLE_MASK = 0x5a;

/** Keeps table files from being read or changed by the curious. Doing it twice gives the bytes back. */
export function scramble(bytes: Uint8Array): Uint8Array {
  return bytes.map((byte, i) => (i % 2 === 0 ? byte ^ 0xff : byte ^ (i & SCRAMBLE_MASK)));
}

/** The text of a stored table. Throws when the file is damaged. */
export function decodeConfigDataToString(stored: ArrayBuffer | Uint8Array): string {
  return new TextDecoder('utf-8', { fatal: true }).decode(scramble(new Uint8Array(stored)));
}

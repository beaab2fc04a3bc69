/**
 * Turns a text into the 32 hex digits of its MD5 digest. The text is padded to whole blocks, each
 * block is mixed into four 32-bit words over 64 steps, and the words are written out with their
 * lowest byte first.
 */
const shifts = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
] as const;
const sines = Array.from({ length: 64 }, (_, index) => Math.floor(2 ** 32 * Math.abs(Math.sin(index + 1))));

/** The text's bytes, a one, zeros, and the length in bits: whole blocks of 64 bytes. */
function padded(text: string): DataView {
  const bytes = new TextEncoder().encode(text);
  // Nine bytes are the least padding, one marker and eight for the length: 55 bytes of text fill
  // one block, 56 need two.
  const block = new Uint8Array(64 * Math.ceil((bytes.length + 9) / 64));
  block.set(bytes);
  block[bytes.length] = 0x80;
  const view = new DataView(block.buffer);
  view.setUint32(block.length - 8, 8 * bytes.length, true);
  return view;
}

/** The MD5 digest of a text: a short key for a long name. */
export function digestMD5(text: string): string {
  const data = padded(text);
  const state: [number, number, number, number] = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let block = 0; block < data.byteLength; block += 64) {
    let [a, b, c, d] = state;
    for (let i = 0; i < 64; i++) {
      const round = i >> 4;
      const mix = [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round]!;
      const word = [i, 5 * i + 1, 3 * i + 5, 7 * i][round]! % 16;
      const sum = (a + mix + sines[i]! + data.getUint32(block + 4 * word, true)) | 0;
      const shift = shifts[round]![i % 4]!;
      // The right side is worked out before anything is assigned, so the rotated sum is added to
      // the old b.
      [a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0];
    }
    [a, b, c, d].forEach((part, index) => {
      state[index] = (state[index]! + part) | 0;
    });
  }
  const result = new DataView(new ArrayBuffer(16));
  state.forEach((part, index) => {
    result.setInt32(4 * index, part, true);
  });
  return Array.from(new Uint8Array(result.buffer), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

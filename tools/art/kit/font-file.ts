import { inflateSync } from 'node:zlib';

/** Unpacks a WOFF font, which holds the tables of a TrueType font one by one. It may get another name. */
export function unpackWoff(woff: Buffer, name?: string): Buffer {
  const flavor = woff.readUInt32BE(4);
  const count = woff.readUInt16BE(12);
  const tables = Array.from({ length: count }, (_, i) => {
    const [tag, offset, packed, length, checksum] = [0, 4, 8, 12, 16].map((at) => woff.readUInt32BE(44 + i * 20 + at));
    const data = woff.subarray(offset!, offset! + packed!);
    const table = packed! < length! ? inflateSync(data) : data;
    const isRenamed = name && woff.toString('latin1', 44 + i * 20, 48 + i * 20) === 'name';
    return { tag: tag!, checksum: checksum!, data: isRenamed ? rename(table, name) : table };
  });
  const power = 2 ** Math.floor(Math.log2(count));
  const head = Buffer.alloc(12 + count * 16);
  head.writeUInt32BE(flavor, 0);
  [count, power * 16, Math.log2(power), (count - power) * 16].map((value, i) => head.writeUInt16BE(value, 4 + i * 2));
  const bodies: Buffer[] = [];
  let offset = head.length;
  for (const [i, { tag, checksum, data }] of tables.entries()) {
    [tag, checksum, offset, data.length].map((value, j) => head.writeUInt32BE(value, 12 + i * 16 + j * 4));
    const padded = Buffer.concat([data, Buffer.alloc((4 - (data.length % 4)) % 4)]);
    bodies.push(padded);
    offset += padded.length;
  }
  return Buffer.concat([head, ...bodies]);
}

/** Which of a font's texts are its names. Others are the notices of its makers. */
const NAMES = [1, 3, 4, 6];

/** A font's table of texts with another name in it: one word, since some of them allow no blanks. */
function rename(table: Buffer, name: string): Buffer {
  const start = table.readUInt16BE(4);
  const head = Buffer.from(table.subarray(0, start));
  const texts: Buffer[] = [];
  let end = 0;
  for (let at = 6; at < start; at += 12) {
    const [id, length, offset] = [6, 8, 10].map((field) => table.readUInt16BE(at + field));
    const old = table.subarray(start + offset!, start + offset! + length!);
    const text = NAMES.includes(id!) ? Buffer.from(name, 'utf16le').swap16() : old;
    head.writeUInt16BE(text.length, at + 8);
    head.writeUInt16BE(end, at + 10);
    texts.push(text);
    end += text.length;
  }
  return Buffer.concat([head, ...texts]);
}

/** All characters that a TrueType font can draw. */
export function charactersOf(font: Buffer): Set<string> {
  const entries = Array.from({ length: font.readUInt16BE(4) }, (_, i) => 12 + i * 16);
  const entry = entries.find((at) => font.toString('latin1', at, at + 4) === 'cmap');
  if (entry === undefined) throw new Error('The font has no list of its characters');
  const cmap = font.subarray(font.readUInt32BE(entry + 8));
  const found = new Set<string>();
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const part = cmap.subarray(cmap.readUInt32BE(8 + i * 8));
    const format = part.readUInt16BE(0);
    if (format === 4) readSegments(part, found);
    if (format === 12) readGroups(part, found);
  }
  return found;
}

/** Format 4: ranges of characters, with their ends, starts, shifts and places in a list of drawings. */
function readSegments(part: Buffer, found: Set<string>): void {
  const size = part.readUInt16BE(6);
  for (let i = 0; i < size; i += 2) {
    const [end, start] = [part.readUInt16BE(14 + i), part.readUInt16BE(16 + size + i)];
    const [shift, place] = [part.readUInt16BE(16 + 2 * size + i), part.readUInt16BE(16 + 3 * size + i)];
    for (let code = start; code <= end && code < 0xffff; code++) {
      const at = 16 + 3 * size + i + place + (code - start) * 2;
      const drawing = place === 0 ? (code + shift) & 0xffff : part.readUInt16BE(at);
      if (drawing !== 0) found.add(String.fromCodePoint(code));
    }
  }
}

/** Format 12: ranges of characters that have their drawings one after another. */
function readGroups(part: Buffer, found: Set<string>): void {
  for (let i = 0; i < part.readUInt32BE(12); i++) {
    const [start, end] = [part.readUInt32BE(16 + i * 12), part.readUInt32BE(20 + i * 12)];
    for (let code = start; code <= end; code++) found.add(String.fromCodePoint(code));
  }
}

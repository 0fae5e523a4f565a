type Tables = Map<string, Buffer>;

const align = (length: number) => (length + 3) & ~3;

const sumOf = (bytes: Buffer): number => {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
};

/** The tables of a TrueType file by their tags. */
export function readFont(file: Buffer): Tables {
  return new Map(
    Array.from({ length: file.readUInt16BE(4) }, (_, index) => {
      const entry = 12 + 16 * index;
      const offset = file.readUInt32BE(entry + 8);
      const table = Buffer.from(file.subarray(offset, offset + file.readUInt32BE(entry + 12)));
      return [file.toString('latin1', entry, entry + 4), table];
    }),
  );
}

/** A TrueType file of these tables. */
export function writeFont(tables: Tables): Buffer {
  const log = Math.floor(Math.log2(tables.size));
  const directory = Buffer.alloc(12 + 16 * tables.size);
  directory.writeUInt32BE(0x00010000, 0);
  directory.writeUInt16BE(tables.size, 4);
  directory.writeUInt16BE(16 << log, 6);
  directory.writeUInt16BE(log, 8);
  directory.writeUInt16BE(16 * tables.size - (16 << log), 10);
  tables.get('head')?.writeUInt32BE(0, 8);

  const contents: Buffer[] = [];
  let offset = directory.length;
  let whole = 0;
  [...tables].forEach(([tag, table], index) => {
    const padded = Buffer.concat([table], align(table.length));
    const entry = 12 + 16 * index;
    directory.write(tag, entry, 'latin1');
    directory.writeUInt32BE(sumOf(padded), entry + 4);
    directory.writeUInt32BE(offset, entry + 8);
    directory.writeUInt32BE(table.length, entry + 12);
    if (tag === 'head') whole = offset + 8;
    contents.push(padded);
    offset += padded.length;
  });
  const file = Buffer.concat([directory, ...contents]);
  file.writeUInt32BE((0xb1b0afba - sumOf(file)) >>> 0, whole);
  return file;
}

/** Finds the glyph of a character by the table for the characters of most languages, format 4. */
function glyphOf(cmap: Buffer, character: number): number {
  for (let record = 4; record < 4 + 8 * cmap.readUInt16BE(2); record += 8) {
    const table = cmap.subarray(cmap.readUInt32BE(record + 4));
    if (table.readUInt16BE(0) !== 4) continue;
    const segments = table.readUInt16BE(6);
    for (let end = 14; end < 14 + segments; end += 2) {
      if (character > table.readUInt16BE(end)) continue;
      const start = end + segments + 2;
      const range = start + 2 * segments;
      const first = table.readUInt16BE(start);
      if (character < first) return 0;
      const delta = table.readUInt16BE(start + segments);
      const step = table.readUInt16BE(range);
      if (step === 0) return (character + delta) & 0xffff;
      const glyph = table.readUInt16BE(range + step + 2 * (character - first));
      return glyph && (glyph + delta) & 0xffff;
    }
  }
  return 0;
}

/** The glyphs that a drawing is put together from. */
function partsOf(drawing: Buffer): number[] {
  if (drawing.length === 0 || drawing.readInt16BE(0) >= 0) return [];
  const parts: number[] = [];
  let flags = 0x20;
  for (let at = 10; flags & 0x20;) {
    flags = drawing.readUInt16BE(at);
    parts.push(drawing.readUInt16BE(at + 2));
    at += 4 + (flags & 0x01 ? 4 : 2) + (flags & 0x08 ? 2 : flags & 0x40 ? 4 : flags & 0x80 ? 8 : 0);
  }
  return parts;
}

/** Tables without which a text of a few letters is drawn just as well. */
const DISPENSABLE = ['GDEF', 'GPOS', 'GSUB', 'STAT', 'fpgm', 'gasp', 'prep', 'cvt '];

/** The same font with the drawings of these characters alone. */
export function fontOfCharacters(file: Buffer, characters: string): Buffer {
  const tables = readFont(file);
  const [glyf, loca, cmap, head, post] = ['glyf', 'loca', 'cmap', 'head', 'post'].map((tag) => {
    const table = tables.get(tag);
    if (!table) throw new Error(`The font has no table ${tag}`);
    return table;
  }) as [Buffer, Buffer, Buffer, Buffer, Buffer];
  const isLong = head.readUInt16BE(50) === 1;
  const count = loca.length / (isLong ? 4 : 2) - 1;
  const placeOf = (glyph: number) =>
    isLong ? loca.readUInt32BE(4 * glyph) : 2 * loca.readUInt16BE(2 * glyph);

  const drawingOf = (glyph: number) => glyf.subarray(placeOf(glyph), placeOf(glyph + 1));

  const kept = new Set([
    0,
    ...[...characters].map((character) => glyphOf(cmap, character.codePointAt(0) ?? 0)),
  ]);
  // What is added on the way is visited too.
  for (const glyph of kept) for (const part of partsOf(drawingOf(glyph))) kept.add(part);
  const places = Buffer.alloc(4 * (count + 1));
  const drawings: Buffer[] = [];
  let length = 0;
  for (let glyph = 0; glyph < count; glyph += 1) {
    if (kept.has(glyph)) {
      drawings.push(drawingOf(glyph));
      length += drawingOf(glyph).length;
    }
    places.writeUInt32BE(length, 4 * (glyph + 1));
  }
  head.writeUInt16BE(1, 50);
  // Without the glyphs' names.
  const nameless = Buffer.from(post.subarray(0, 32));
  nameless.writeUInt32BE(0x00030000, 0);
  tables.set('glyf', Buffer.concat(drawings)).set('loca', places).set('post', nameless);
  for (const tag of DISPENSABLE) tables.delete(tag);
  return writeFont(tables);
}

/** Gives an open typeface the names that the app's styles use, and room for accents: `npx tsx scripts/typefaces.ts`. */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { readFont, writeFont } from '../config/fontFile';

const root = path.join(__dirname, '..');
const target = path.join(root, 'src/assets/fonts');
const publicSans = path.join(root, 'node_modules/@expo-google-fonts/public-sans');

const faces = {
  'HaasGrotDispApp-45Light': '300Light/PublicSans_300Light',
  'HaasGrotDispApp-46LightItalic': '300Light_Italic/PublicSans_300Light_Italic',
  'HaasGrotDispApp-55Roman': '400Regular/PublicSans_400Regular',
  'HaasGrotDispApp-56Italic': '400Regular_Italic/PublicSans_400Regular_Italic',
  'HaasGrotDispApp-65Medium': '500Medium/PublicSans_500Medium',
  'HaasGrotDispApp-75Bold': '700Bold/PublicSans_700Bold',
};

/** iOS knows a typeface by the names within its file: family, unique, full and PostScript name. */
const NAMES = [1, 3, 4, 6];
/** Names that would bind the faces together to one family. */
const FAMILY_NAMES = [16, 17, 21, 22, 25];

function renamedTable(table: Buffer, name: string): Buffer {
  const texts = table.readUInt16BE(4);
  const records = Array.from({ length: table.readUInt16BE(2) }, (_, index) => {
    const record = Buffer.from(table.subarray(6 + 12 * index, 18 + 12 * index));
    const from = texts + record.readUInt16BE(10);
    const id = record.readUInt16BE(6);
    const text = NAMES.includes(id)
      ? Buffer.from(name, 'utf16le').swap16()
      : table.subarray(from, from + record.readUInt16BE(8));
    return { id, record, text };
  }).filter(({ id }) => !FAMILY_NAMES.includes(id));
  let length = 0;
  for (const { record, text } of records) {
    record.writeUInt16BE(text.length, 8);
    record.writeUInt16BE(length, 10);
    length += text.length;
  }
  const head = Buffer.alloc(6);
  head.writeUInt16BE(records.length, 2);
  head.writeUInt16BE(6 + 12 * records.length, 4);
  return Buffer.concat([head, ...records.map(({ record }) => record), ...records.map(({ text }) => text)]);
}

/**
 * How far letters reach from their line, in the typeface's units: to the ring of "Å" and the hook of "ç". By its own
 * measures the accents of capitals stand outside the line, and are cut off.
 */
const ASCENT = 1980;
const DESCENT = -430;

function adapted(font: Buffer, name: string): Buffer {
  const tables = readFont(font);
  for (const [tag, place] of [
    ['hhea', 4],
    ['OS/2', 68],
  ] as const) {
    tables.get(tag)?.writeInt16BE(ASCENT, place);
    tables.get(tag)?.writeInt16BE(DESCENT, place + 2);
  }
  const names = tables.get('name');
  if (names) tables.set('name', renamedTable(names, name));
  // Its kerning pulls words to the dashes between them.
  tables.delete('GPOS');
  return writeFont(tables);
}

mkdirSync(target, { recursive: true });
for (const [name, source] of Object.entries(faces)) {
  writeFileSync(
    path.join(target, `${name}.ttf`),
    adapted(readFileSync(path.join(publicSans, `${source}.ttf`)), name),
  );
}
copyFileSync(path.join(publicSans, 'LICENSE_FONT'), path.join(target, 'LICENSE'));

/** Gives an open typeface the names that the app's styles use: `npx tsx scripts/typefaces.ts`. */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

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

const align = (length: number) => (length + 3) & ~3;

const sumOf = (bytes: Buffer): number => {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
};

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

function renamed(font: Buffer, name: string): Buffer {
  const count = font.readUInt16BE(4);
  const directory = Buffer.from(font.subarray(0, 12 + 16 * count));
  const tables: Buffer[] = [];
  let offset = directory.length;
  let adjustment = 0;
  for (let entry = 12; entry < directory.length; entry += 16) {
    const tag = directory.toString('latin1', entry, entry + 4);
    const from = directory.readUInt32BE(entry + 8);
    const old = font.subarray(from, from + directory.readUInt32BE(entry + 12));
    const table = tag === 'name' ? renamedTable(old, name) : old;
    const padded = Buffer.concat([table, Buffer.alloc(align(table.length) - table.length)]);
    if (tag === 'head') {
      adjustment = offset + 8;
      padded.writeUInt32BE(0, 8);
    }
    directory.writeUInt32BE(sumOf(padded), entry + 4);
    directory.writeUInt32BE(offset, entry + 8);
    directory.writeUInt32BE(table.length, entry + 12);
    tables.push(padded);
    offset += padded.length;
  }
  const file = Buffer.concat([directory, ...tables]);
  file.writeUInt32BE((0xb1b0afba - sumOf(file)) >>> 0, adjustment);
  return file;
}

mkdirSync(target, { recursive: true });
for (const [name, source] of Object.entries(faces)) {
  writeFileSync(
    path.join(target, `${name}.ttf`),
    renamed(readFileSync(path.join(publicSans, `${source}.ttf`)), name),
  );
}
copyFileSync(path.join(publicSans, 'LICENSE_FONT'), path.join(target, 'LICENSE'));

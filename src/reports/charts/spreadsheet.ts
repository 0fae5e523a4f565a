import { strToU8, Zip, ZipDeflate } from 'fflate';
import { createBreath } from './breath';
import type { Cell, SheetRow } from './spreadsheetRows';

/*
 * A workbook with one sheet, in the format that spreadsheet programs share: a handful of XML files in a zip.
 */

const XML = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>\n';
const FORMATS = 'http://schemas.openxmlformats.org';
const MAIN = `${FORMATS}/spreadsheetml/2006/main`;
const DOCUMENT = `${FORMATS}/officeDocument/2006/relationships`;
const PACKAGE = `${FORMATS}/package/2006`;
const TYPE = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

const escaped = (text: string) =>
  text
    .replace(/[\u0000-\u0008\u000B\u000C\u000E-\u001F\uFFFE\uFFFF]/g, '')
    .replace(/[&<>"]/g, (sign) => entities[sign] ?? sign);

/** Programs refuse longer names and some signs in them. */
const sheetName = (name: string) =>
  name
    .replace(/[/\\?*:[\]]/g, ' ')
    .slice(0, 31)
    .replace(/^'|'$/g, ' ') || 'Sheet1';

/** "A" for the first column, "AA" after "Z". */
const letters = (column: number): string =>
  (column >= 26 ? letters(Math.floor(column / 26) - 1) : '') + String.fromCharCode(65 + (column % 26));

/** Every text is written once, and cells refer to it by its place. */
class Texts {
  private readonly places = new Map<string, number>();

  placeOf(text: string): number {
    const place = this.places.get(text) ?? this.places.size;
    this.places.set(text, place);
    return place;
  }

  toXml(): string {
    const items = [...this.places.keys()].map(
      (text) => `<si><t xml:space="preserve">${escaped(text)}</t></si>`,
    );
    return `${XML}<sst xmlns="${MAIN}">${items.join('')}</sst>`;
  }
}

/** Packs files one after the other, as their text comes. */
function createPackage() {
  const packed: Uint8Array[] = [];
  const zip = new Zip((failure, part) => {
    if (failure) throw failure;
    packed.push(part);
  });
  return {
    open(path: string) {
      // The weakest packing takes a phone a fraction of the time and little more room.
      const file = new ZipDeflate(path, { level: 1 });
      zip.add(file);
      return { write: (text: string, isLast = false) => file.push(strToU8(text), isLast) };
    },
    close(): Uint8Array {
      zip.end();
      const whole = new Uint8Array(packed.reduce((length, part) => length + part.length, 0));
      let end = 0;
      for (const part of packed) {
        whole.set(part, end);
        end += part.length;
      }
      return whole;
    },
  };
}

/** So many rows are written at a time. */
const STRETCH = 100;

/** The columns stand in the order in which the rows first name them. */
export async function workbook(name: string, source: Iterable<SheetRow>): Promise<Uint8Array> {
  const breathe = createBreath();
  const rows: SheetRow[] = [];
  const named = new Set<string>();
  for (const row of source) {
    rows.push(row);
    for (const column of Object.keys(row)) named.add(column);
    await breathe();
  }
  const texts = new Texts();
  const columns = [...named];
  const cell = (value: Cell | undefined, place: string) => {
    if (value === null || value === undefined) return '';
    if (typeof value === 'number') return `<c r="${place}"><v>${value}</v></c>`;
    return `<c r="${place}" t="s"><v>${texts.placeOf(value)}</v></c>`;
  };
  const columnLetters = columns.map((_, column) => letters(column));
  const line = (cells: readonly (Cell | undefined)[], row: number) =>
    `<row r="${row}">${cells.map((value, column) => cell(value, `${columnLetters[column]}${row}`)).join('')}</row>`;
  const widths = columns.map(
    (column, index) =>
      `<col min="${index + 1}" max="${index + 1}" width="${Math.max(12, column.length + 2)}" customWidth="1"/>`,
  );

  const result = createPackage();
  const sheet = result.open('xl/worksheets/sheet1.xml');
  sheet.write(
    `${XML}<worksheet xmlns="${MAIN}">${columns.length ? `<cols>${widths.join('')}</cols>` : ''}<sheetData>${line(columns, 1)}`,
  );
  for (let from = 0; from < rows.length; from += STRETCH) {
    const lines = rows.slice(from, from + STRETCH).map((row, index) =>
      line(
        columns.map((column) => row[column]),
        from + index + 2,
      ),
    );
    sheet.write(lines.join(''));
    await breathe();
  }
  sheet.write('</sheetData></worksheet>', true);

  const files = {
    '[Content_Types].xml': `${XML}<Types xmlns="${PACKAGE}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Default Extension="xml" ContentType="application/xml"/><Override PartName="/xl/workbook.xml" ContentType="${TYPE}.sheet.main+xml"/><Override PartName="/xl/worksheets/sheet1.xml" ContentType="${TYPE}.worksheet+xml"/><Override PartName="/xl/sharedStrings.xml" ContentType="${TYPE}.sharedStrings+xml"/></Types>`,
    '_rels/.rels': `${XML}<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="rId1" Type="${DOCUMENT}/officeDocument" Target="xl/workbook.xml"/></Relationships>`,
    'xl/workbook.xml': `${XML}<workbook xmlns="${MAIN}" xmlns:r="${DOCUMENT}"><sheets><sheet name="${escaped(sheetName(name))}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': `${XML}<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="rId1" Type="${DOCUMENT}/worksheet" Target="worksheets/sheet1.xml"/><Relationship Id="rId2" Type="${DOCUMENT}/sharedStrings" Target="sharedStrings.xml"/></Relationships>`,
    'xl/sharedStrings.xml': texts.toXml(),
  };
  for (const [path, text] of Object.entries(files)) result.open(path).write(text, true);
  return result.close();
}

import { crc32 } from 'node:zlib';

const SCHEMAS = 'http://schemas.openxmlformats.org';
const RELATIONS = `${SCHEMAS}/officeDocument/2006/relationships`;
const SHEET_TYPE = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

const relation = (kind: string, target: string) =>
  `<Relationships xmlns="${SCHEMAS}/package/2006/relationships"><Relationship Id="r1" Type="${RELATIONS}/${kind}" Target="${target}"/></Relationships>`;

const cell = (value: unknown) => `<c t="inlineStr"><is><t>${String(value).replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</t></is></c>`;

/** An xlsx file with one sheet of texts. */
export function workbook(rows: unknown[][]): Buffer {
  const main = `xmlns="${SCHEMAS}/spreadsheetml/2006/main"`;
  return zip({
    '[Content_Types].xml': `<Types xmlns="${SCHEMAS}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${SHEET_TYPE}.sheet.main+xml"/><Override PartName="/xl/sheet.xml" ContentType="${SHEET_TYPE}.worksheet+xml"/></Types>`,
    '_rels/.rels': relation('officeDocument', 'xl/workbook.xml'),
    'xl/_rels/workbook.xml.rels': relation('worksheet', 'sheet.xml'),
    'xl/workbook.xml': `<workbook ${main} xmlns:r="${RELATIONS}"><sheets><sheet name="Отчет" sheetId="1" r:id="r1"/></sheets></workbook>`,
    'xl/sheet.xml': `<worksheet ${main}><sheetData>${rows.map((row) => `<row>${row.map(cell).join('')}</row>`).join('')}</sheetData></worksheet>`,
  });
}

/** Little-endian numbers of one size. */
function numbers(bytes: 2 | 4, ...values: number[]) {
  const buffer = Buffer.alloc(bytes * values.length);
  for (const [place, value] of values.entries()) buffer.writeUIntLE(value, place * bytes, bytes);
  return buffer;
}

/** Without compression. */
function zip(files: Record<string, string>) {
  let entries = Buffer.alloc(0);
  let directory = Buffer.alloc(0);
  for (const [path, text] of Object.entries(files)) {
    const [name, data] = [Buffer.from(path), Buffer.from(text)];
    // Version, flags, method, time, date; checksum and both sizes; lengths of the name and of the extra field.
    const facts = [numbers(2, 20, 0, 0, 0, 33), numbers(4, crc32(data), data.length, data.length), numbers(2, name.length, 0)];
    directory = Buffer.concat([
      directory,
      numbers(4, 0x02014b50),
      numbers(2, 20),
      ...facts,
      numbers(2, 0, 0, 0),
      numbers(4, 0, entries.length),
      name,
    ]);
    entries = Buffer.concat([entries, numbers(4, 0x04034b50), ...facts, name, data]);
  }
  const count = Object.keys(files).length;
  const end = [numbers(4, 0x06054b50), numbers(2, 0, 0, count, count), numbers(4, directory.length, entries.length), numbers(2, 0)];
  return Buffer.concat([entries, directory, ...end]);
}

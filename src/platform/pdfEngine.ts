import './textDecoder';

interface PdfMake {
  addVirtualFileSystem(files: Record<string, string | undefined>): void;
  addFonts(families: object): void;
  createPdf(definition: object): { getBase64(): Promise<string> };
}

// The library comes without types.
const pdfMake: PdfMake = require('pdfmake/build/pdfmake');
const fontFiles: Record<string, string> = require('pdfmake/build/vfs_fonts');

const FACE = 'Roboto-Regular.ttf';
pdfMake.addVirtualFileSystem({ [FACE]: fontFiles[FACE] });
pdfMake.addFonts({ Roboto: { normal: FACE, bold: FACE, italics: FACE, bolditalics: FACE } });

/** Reach it through `pdf.ts` only: a plain import would put the library into the browser's first file. */
export const renderPdf = (definition: object) => pdfMake.createPdf(definition).getBase64();

import { getDate } from '@/helpers/dates';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { writeFile } from '@/helpers/writeFile';
import { renderPdf } from '@/platform/pdf';

export const LABEL_BARCODE = { width: 300, height: 100 };

export const BarCodePrinter = {
  render: (image: string, text: string) => ({
    header: { text: `\nДата печати: ${getDate(Date.now(), false)}`, fontSize: 6, margin: [15, 5, 10, 0] },
    pageMargins: 20,
    content: [
      {
        layout: 'noBorders',
        table: {
          widths: ['*'],
          body: [
            [{ image, fit: [LABEL_BARCODE.width, LABEL_BARCODE.height], alignment: 'center' }],
            [{ text, style: 'boxShk', alignment: 'center' }],
          ],
        },
      },
    ],
    styles: { boxShk: { fontSize: 20 } },
    defaultStyle: { fontSize: 4.5, lineHeight: 0.8 },
  }),
};

/** Makes the label of a box and offers to print or share it. `image` is the barcode as a data address. */
export async function printSHK(image: string, fileName: number | string, text: string): Promise<void> {
  try {
    const base64 = await renderPdf(BarCodePrinter.render(image, text));
    await writeFile({ fileName: String(fileName), format: 'pdf', base64, print: true, share: true });
  } catch (error) {
    showError('Не удалось создать документ', errorText(error));
  }
}

import { readFileSync } from 'node:fs';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

export type CodeFormat = 'QRCode' | 'Code128';

let isPrepared = false;

/** The code as SVG. */
export async function codeDrawing(text: string, format: CodeFormat) {
  if (!isPrepared) {
    // By default the engine would be fetched from a public address.
    const { buffer } = new Uint8Array(readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm')));
    prepareZXingModule({ overrides: { wasmBinary: buffer } });
    isPrepared = true;
  }
  const { svg, error } = await writeBarcode(text, { format });
  if (error) throw new Error(error);
  return Buffer.from(svg);
}

/** The code as the address of a picture. */
export const codePicture = async (text: string, format: CodeFormat = 'QRCode') =>
  `data:image/svg+xml;base64,${(await codeDrawing(text, format)).toString('base64')}`;

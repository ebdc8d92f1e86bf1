import { readFileSync } from 'node:fs';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';

export type CodeFormat = 'QRCode' | 'Code128';

let isPrepared = false;

/** The code as the address of a picture. */
export async function codePicture(text: string, format: CodeFormat = 'QRCode') {
  if (!isPrepared) {
    // By default the engine would be fetched from a public address.
    const { buffer } = new Uint8Array(readFileSync(require.resolve('zxing-wasm/writer/zxing_writer.wasm')));
    prepareZXingModule({ overrides: { wasmBinary: buffer } });
    isPrepared = true;
  }
  const { svg, error } = await writeBarcode(text, { format });
  if (error) throw new Error(error);
  return `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;
}

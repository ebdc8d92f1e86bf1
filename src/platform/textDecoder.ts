// A phone's `TextDecoder` knows only UTF-8. The PDF library's font reader also asks for ASCII, Latin-1 and UTF-16 while it loads.
const Builtin = globalThis.TextDecoder;

class WideTextDecoder {
  private readonly utf8?: TextDecoder;

  constructor(
    readonly encoding = 'utf-8',
    options?: TextDecoderOptions,
  ) {
    if (/^utf-?8$/i.test(encoding)) this.utf8 = new Builtin('utf-8', options);
  }

  decode(input?: ArrayBuffer | ArrayBufferView, options?: TextDecodeOptions) {
    if (this.utf8) return this.utf8.decode(input as ArrayBuffer, options);
    if (!input) return '';
    const view = ArrayBuffer.isView(input) ? new DataView(input.buffer, input.byteOffset, input.byteLength) : new DataView(input);
    const width = /^utf-?16/i.test(this.encoding) ? 2 : 1;
    const littleEndian = !/be$/i.test(this.encoding);
    let text = '';
    for (let at = 0; at + width <= view.byteLength; at += width)
      text += String.fromCharCode(width === 2 ? view.getUint16(at, littleEndian) : view.getUint8(at));
    return text;
  }
}

try {
  new Builtin('utf-16be');
} catch {
  Object.assign(globalThis, { TextDecoder: WideTextDecoder });
}

export {};

test("a document is made where the decoder knows only UTF-8, as a phone's does", async () => {
  const Complete = globalThis.TextDecoder;
  globalThis.TextDecoder = class extends Complete {
    constructor(encoding = 'utf-8') {
      if (!/^utf-?8$/i.test(encoding)) throw new RangeError(`Unknown encoding: ${encoding}`);
      super(encoding);
    }
  };
  try {
    const pdf = await require('./pdfEngine').renderPdf({ content: 'Дата печати' });
    expect(Buffer.from(pdf, 'base64').toString('latin1')).toMatch(/^%PDF.*Roboto-Regular/s);
  } finally {
    globalThis.TextDecoder = Complete;
  }
});

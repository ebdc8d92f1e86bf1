/** A `pdfmake` document as base64 text. The library weighs more than a megabyte and is loaded at the first call. */
export const renderPdf = async (definition: object) => (await import('./pdfEngine')).renderPdf(definition);

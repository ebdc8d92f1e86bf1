// Jest cannot run `import()`.
export const renderPdf = (definition: object): Promise<string> => require('./pdfEngine').renderPdf(definition);

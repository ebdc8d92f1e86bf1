test.each([
  ['an iPhone, where it would start a second reader', true, false],
  ['Android', false, true],
])('code39 on %s', (_, isIOS, isRead) => {
  jest.isolateModules(() => {
    jest.doMock('./os', () => ({ isIOS }));
    const { CodeCamera } = require('./codeCamera') as typeof import('./codeCamera');
    const { barcodeTypes } = CodeCamera({ torch: false, onCode: () => {}, onError: () => {} }).props.barcodeScannerSettings;
    expect([barcodeTypes.includes('qr'), barcodeTypes.includes('code39')]).toEqual([true, isRead]);
  });
});

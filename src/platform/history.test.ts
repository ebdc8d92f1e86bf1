test("a browser's Back reaches the window on top before a sheet that opened under it later", () => {
  const navigation = Object.assign(new EventTarget(), { currentEntry: { index: 1 } });
  Object.assign(globalThis, { window: { navigation } });
  const { onBrowserBack } = require('./history.web') as typeof import('./history');
  const goBack = () => {
    const step = { navigationType: 'traverse', destination: { index: 0 }, userInitiated: true };
    navigation.dispatchEvent(Object.assign(new Event('navigate', { cancelable: true }), step));
    jest.runAllTimers();
  };
  jest.useFakeTimers();
  const [closeAlert, closeSheet] = [jest.fn(), jest.fn()];
  const stopListening = onBrowserBack(closeAlert);
  onBrowserBack(closeSheet, true);
  goBack();
  stopListening();
  expect([closeAlert.mock.calls.length, closeSheet.mock.calls.length]).toEqual([1, 0]);
  goBack();
  expect([closeAlert.mock.calls.length, closeSheet.mock.calls.length]).toEqual([1, 1]);
});

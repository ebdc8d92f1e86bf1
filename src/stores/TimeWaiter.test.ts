import { TimeWaiter } from './TimeWaiter';

test('counts down in two digits and stops itself at zero', () => {
  jest.useFakeTimers();
  const waiter = new TimeWaiter();
  waiter.startTimer();
  const shown = [0, 49, 1, 9, 5].map((seconds) => {
    jest.advanceTimersByTime(seconds * 1000);
    return `${waiter.timeExpired} ${waiter.timeIsNotOver}`;
  });
  expect(shown).toEqual(['59 true', '10 true', '09 true', '00 false', '00 false']);
  expect(jest.getTimerCount()).toBe(0);
});

test('goes on while a phone holds the timers, because the user reads the message with the code', () => {
  jest.useFakeTimers();
  const waiter = new TimeWaiter();
  waiter.startTimer();
  const shown = [39, 60].map((seconds) => {
    jest.setSystemTime(Date.now() + seconds * 1000);
    jest.advanceTimersByTime(1000);
    return `${waiter.timeExpired} ${waiter.timeIsNotOver}`;
  });
  expect(shown).toEqual(['19 true', '00 false']);
});

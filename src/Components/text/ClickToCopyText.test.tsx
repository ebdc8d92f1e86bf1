import { fireEvent, render, screen } from '@testing-library/react-native';
import { showError, showMsg } from '@/helpers/messages';
import { copyText } from '@/platform/clipboard';
import { ClickToCopyText } from './ClickToCopyText';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@/helpers/messages', () => ({ showError: jest.fn(), showMsg: jest.fn() }));

test('a failed copy is never reported as done, and the caller hears of the press either way', async () => {
  const onPress = jest.fn();
  render(<ClickToCopyText onPress={onPress}>{1042}</ClickToCopyText>);

  jest.mocked(copyText).mockRejectedValueOnce('denied');
  await fireEvent.press(screen.getByText('1042'));
  expect(showError).toHaveBeenCalledWith('Ошибка копирования текста', 'denied');
  expect(showMsg).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('1042'));
  expect(copyText).toHaveBeenLastCalledWith('1042');
  expect(showMsg).toHaveBeenCalledWith(expect.objectContaining({ message: 'Текст успешно скопирован' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { fileService } from '@/api/fileService';
import { ReturnInfo } from './ReturnInfo';

const show = (files?: string) => render(<ReturnInfo status="Новая" type="Брак" description="Шов" files={files} />);

test.each([undefined, '', '[]', 'null', '["https://a', '{"url":"https://a/1.png"}', '[1,null]'])(
  'files %j are shown as a dash',
  (files) => {
    show(files);
    expect(screen.getByText('–')).toBeTruthy();
    expect(screen.queryByRole('link')).toBeNull();
  },
);

test('a file is opened under its number', () => {
  const download = jest.spyOn(fileService, 'downloadFile').mockResolvedValue();
  show('["https://a/1.png","https://a/b.c.mp4"]');
  fireEvent.press(screen.getByText('Файл №2'));
  expect(download.mock.calls).toEqual([['https://a/b.c.mp4', 'mp4', 'Файл №2']]);
});

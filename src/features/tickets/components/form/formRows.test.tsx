import { act, render } from '@testing-library/react-native';
import { Observer } from 'mobx-react-lite';
import type { FilesInputProps } from '@/Components/files/FilesInput';
import type { AttachedFile } from '@/helpers/fileKinds';
import { listSetter } from '@/stores/setter';
import { track } from '@/stores/track';
import { TicketFilesForm } from './formRows';

const mockDrawn: FilesInputProps[] = [];

jest.mock('@/Components/files/FilesInput', () => ({ FilesInput: (props: FilesInputProps) => void mockDrawn.push(props) }));

class Form {
  files: readonly AttachedFile[] = [];
  setFiles = listSetter<AttachedFile, 'files'>(this, 'files');

  constructor() {
    track(this, Form);
  }
}

test('a recording joins the video that was copied meanwhile', () => {
  const form = new Form();
  render(<Observer>{() => <TicketFilesForm label="" files={form.files} onChange={form.setFiles} />}</Observer>);
  const [whenTheCameraOpened] = mockDrawn;
  for (const uri of ['copied.mp4', 'recorded.mp4']) act(() => whenTheCameraOpened?.setAttachedFiles?.((files) => [...files, { uri }]));
  expect(mockDrawn.at(-1)?.filePaths).toEqual(['copied.mp4', 'recorded.mp4']);
});

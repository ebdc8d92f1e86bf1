import { render } from '@testing-library/react-native';
import { fileService } from '@/api/fileService';
import { CompanyDetailsViewModel } from '../../stores/company/CompanyDetailsViewModel';
import { DocumentType } from '../../stores/company/citizenship';
import { PassportPhoto } from './PassportPhoto';

jest.mock('@/Components/files/FilesInput', () => ({ FilesInput: () => null }));
jest.mock('@/Components/sheets/AppModal', () => ({ AppModal: () => null }));

test('an empty tile makes void the photo that an earlier visit is still uploading', async () => {
  jest.spyOn(fileService, 'uploadVideo').mockResolvedValue({ imageUrl: 'https://files.example/me.jpg' });
  const model = new CompanyDetailsViewModel();
  const sending = model.trySendPassportFile(['file:///me.jpg']);

  render(<PassportPhoto uiStore={model} documentType={DocumentType.passport} />);

  expect([await sending, model.passportUrls, model.loading]).toEqual([false, [], false]);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { defaultCountry, findCountry } from '@/helpers/countries';
import { CompanyDetailsViewModel } from '../stores/company/CompanyDetailsViewModel';
import { ForeignRows } from './company/ForeignRows';
import { NumberRow } from './NumberRow';

test.each([
  ['a pasted number keeps its end', '', '4510 123-456', '4510123456'],
  ['what is too long is cut', '', '4510 123456 7', '4510123456'],
  ['a full row takes no further digit', '4510123456', '45101239456', undefined],
  ['a full row can be replaced', '4510123456', '4511 654321', '4511654321'],
  ['a stored number that is too long can be shortened', '451012345678', '45101234567', '4510123456'],
  ['a blank changes nothing', '4510', '4510 ', undefined],
])('%s', (_, old, typed, kept) => {
  const onChangeText = jest.fn();
  render(<NumberRow label="Номер" length={10} read={() => old} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Номер'), typed);
  expect(onChangeText.mock.calls).toEqual(kept === undefined ? [] : [[kept]]);
});

test('an account pasted with blanks behind the code of its country keeps its letters and its end', () => {
  const model = new CompanyDetailsViewModel();
  model.setSelectedCountry(findCountry('KZ') ?? defaultCountry);
  render(<ForeignRows uiStore={model} />);
  for (const input of screen.getAllByLabelText('Р/С контрагента')) fireEvent.changeText(input, 'KZKZ86 125K ZT50 0410 0100');
  expect([model.payAccount, model.localPayAccount]).toEqual(['KZ86125KZT5004100100', 'KZ86125KZT5004100100']);
});

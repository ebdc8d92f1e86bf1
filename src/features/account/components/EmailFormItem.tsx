import { getRequiredError } from '@/helpers/validation';
import type { CompanyDetailsViewModel } from '../stores/company/CompanyDetailsViewModel';
import { TextRow } from './TextRow';

export function EmailFormItem({ uiStore }: { uiStore: CompanyDetailsViewModel }) {
  return (
    <TextRow
      label="E-mail*"
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      placeholder="name@example.com"
      read={() => uiStore.email}
      onChangeText={uiStore.setEmail}
      hints={(text) => [
        ...getRequiredError(text),
        { invalid: text !== '' && uiStore.isInvalidEmail, error: 'Не верный формат электронной почты' },
      ]}
    />
  );
}

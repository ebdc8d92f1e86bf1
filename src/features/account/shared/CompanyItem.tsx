import type { CompanyRecord } from '@/api/requests/account.types';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { ListItem } from '@/Components/lists/ListItem';
import { CountryFlag } from './CountryFlag';
import { companyTaxId, companyTitle } from './companyLabels';

export interface CompanyItemProps {
  item: CompanyRecord;
  onPress: () => void;
  checkbox?: boolean;
  checked?: boolean;
}

export function CompanyItem({ item, onPress, checkbox, checked }: CompanyItemProps) {
  const title = companyTitle(item);
  return (
    <ListItem
      onPress={onPress}
      prefix={<CountryFlag country={item.country} />}
      mainText={title}
      subText={companyTaxId(item)}
      postfix={checkbox && <Checkbox circle checked={checked} accessibilityLabel={title} onChange={() => onPress()} />}
    />
  );
}

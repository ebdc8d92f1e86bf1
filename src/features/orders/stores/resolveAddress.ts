import type { AddressOption } from '@/features/pickpoint-management/shared/YApi';

/** What a geocoder's item means for the form. `district` is the one chosen before: its houses name no street of their own. */
export function resolveAddress({ name, street, house, kind }: AddressOption, district: string) {
  if (!house) return kind === 'district' ? { street: name, house: '', district: name } : { street, house: '', district };

  const parts = name.split(',').map((part) => part.trim());
  if (!street.trim()) return { street: parts.filter((part) => part !== house).join(', '), house, district };
  return { street: name.includes(street) ? street : district || (parts[0] ?? ''), house, district };
}

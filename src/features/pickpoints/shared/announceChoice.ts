import { showMsg } from '@/helpers/messages';

export const announceChoice = ({ externalId }: { externalId?: number | string }) =>
  showMsg({ message: `Выбран ПВЗ ${externalId || ''}`, type: 'success' });

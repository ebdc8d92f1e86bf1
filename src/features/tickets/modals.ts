import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  TICKET_CREATED_SUCCESS: () => require('./components/TicketCreatedSuccess').TicketCreatedSuccess,
};

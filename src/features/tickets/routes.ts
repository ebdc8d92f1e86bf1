import { headerText } from '@/navigation/headers/common';
import type { FeatureRoute, HeaderParams } from '@/navigation/route';
import type { InitialFormValues } from './stores/presets';
import type { Ticket } from './stores/Ticket';

declare module '@/navigation/route' {
  interface RouteParams {
    /** `showTypes` limits the topics offered, and gives their order. */
    createTicketForm: (HeaderParams & { initialFormValues?: InitialFormValues; showTypes?: number[] }) | undefined;
    /** Only the header reads these: the screen shows the selected ticket. */
    ticketDialog: { title: string; ticket?: Ticket; extPickPointId?: number };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'tickets',
    groups: ['drawer'],
    header: { getComponent: () => require('./components/list/HeaderTickets').HeaderTickets },
    getComponent: () => require('./screens/TicketsListScreen').TicketsListScreen,
  },
  {
    key: 'ticketDialog',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/dialog/HeaderTicket').HeaderTicket },
    getComponent: () => require('./screens/TicketDialogScreen').TicketDialogScreen,
  },
  {
    key: 'createTicketForm',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/TicketCreateForm').TicketCreateForm,
  },
];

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

export const routes: FeatureRoute[] = [];

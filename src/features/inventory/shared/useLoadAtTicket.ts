import { useFocusEffect } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback } from 'react';
import { useStore } from '@/stores/context';

/**
 * Loads whenever the screen comes to the front, and at each new ticket while it is there: a dispute whose form was left may still be
 * sending its videos, and must not be offered again.
 */
export function useLoadAtTicket(load: () => void) {
  const { ticketStore } = useStore();
  useFocusEffect(
    useCallback(() => {
      load();
      return reaction(
        () => ticketStore.lastCreatedTicketId,
        () => load(),
      );
    }, [ticketStore, load]),
  );
}

import dayjs from 'dayjs';
import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { OrderMessage } from '@/api/requests/orders.types';
import { DATE_FORMAT } from '@/helpers/dates';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { SendByType } from '@/stores/enums';
import { Latest } from '@/stores/Latest';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { BaseOrderUiStore } from './BaseOrderUiStore';

function chatItem(text: string, when: Date | string, me: boolean, files?: string[] | null) {
  const date = dayjs(when);
  return { name: me ? undefined : 'Оператор', text, time: date.format(DATE_FORMAT), date: date.valueOf(), me, files: files ?? [] };
}

/** An order for reading, and its messages from and to the operator. */
export class ViewOrderUiStore extends BaseOrderUiStore {
  messages: OrderMessage[] = [];

  readonly #messageLoads = new Latest({
    busy: this,
    subject: () => this.orderForm.orderId,
    forget: () => {
      this.messages = [];
    },
  });

  constructor(rootStore: RootStore) {
    super(rootStore);
    track(this, ViewOrderUiStore, { messages: observableRef });
  }

  get formattedComments() {
    return this.orderEntity?.comments.map(({ comment, dt, sendBy }) => chatItem(comment, dt, sendBy === SendByType.owner)) ?? [];
  }

  get formattedMessages() {
    return this.orderEntity ? this.messages.map(({ message, createdAt, fileUrl }) => chatItem(message, createdAt, false, fileUrl)) : [];
  }

  /** Oldest first. */
  get allMessages() {
    return [...this.formattedComments, ...this.formattedMessages].sort((a, b) => a.date - b.date);
  }

  /** Loads the order into the form. Returns the function that the closing screen calls. */
  init(orderId: number): () => void {
    this.orderForm.init(orderId);
    return this.orderForm.claim();
  }

  async getOrderMessages(orderId: number): Promise<void> {
    try {
      await this.#messageLoads.load(
        () => requests.getOrderMessages(orderId),
        (messages) => {
          this.messages = messages ?? [];
        },
      );
    } catch (error) {
      showError('Ошибка.', `Не удалось загрузить сообщения к заявке: ${errorText(error)}`);
    }
  }
}

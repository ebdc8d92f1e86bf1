import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { TariffHistoryRecord } from '@/api/requests/finance.types';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { CurrencyFromCountry } from '@/stores/enums';
import { Loadable } from '@/stores/Loadable';
import { Paging, withPage } from '@/stores/Paging';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { PAGE_SIZE } from './pageSize';

const showFailure = (error: unknown) => showError('Ошибка загрузки истории тарифов', errorText(error));

/** The tariffs of the point whose menu was opened. */
export class TariffHistoryUiStore extends Loadable {
  tariffHistory: readonly TariffHistoryRecord[] = [];
  allItemsLoaded = false;

  readonly #pages = new Paging({
    pageSize: PAGE_SIZE,
    busy: this,
    subject: () => this.point?.externalId,
    forget: () => this.setDefaultState(),
    ask: async (offset, limit) => {
      const pickpointId = this.point?.externalId;
      if (offset === 0) await this.rootStore.balanceUiStore.getBalanceShard();
      return requests.getTariffHistory({ pickpointId, offset, limit });
    },
    take: ({ data, total = 0 }, offset) => {
      this.tariffHistory = withPage(this.tariffHistory, data ?? [], ({ dateFrom }) => dateFrom);
      this.allItemsLoaded = total <= offset + PAGE_SIZE;
      return !this.allItemsLoaded;
    },
  });

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, TariffHistoryUiStore, { tariffHistory: observableRef });
  }

  get listFailed() {
    return this.#pages.hasFailed;
  }

  get point() {
    return this.rootStore.pickPointsUiStore.selectedPickPoint;
  }

  get currency() {
    return CurrencyFromCountry[this.point?.country ?? ''] ?? '';
  }

  async loadTariffHistory() {
    this.setDefaultState();
    if (this.point) await this.#pages.reload().catch(showFailure);
  }

  loadNextPage() {
    return this.#pages.loadMore().catch(showFailure);
  }

  setDefaultState() {
    this.tariffHistory = [];
    this.allItemsLoaded = false;
  }
}

import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { FeePayment } from '@/api/requests/orders.types';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { tryable } from '@/helpers/tryable';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert';
import { closeInAppBrowser, onAppUrl, openInAppBrowser } from '@/platform/inAppBrowser';
import { CurrencyFromCountry } from '@/stores/enums';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';

const APP_SCHEME = 'rarover://';
const SUCCESS_URL = `${APP_SCHEME}pickpointOrder/success`;

/** One visit of the screen on which an order's guarantee fee is paid. */
export class GuaranteeFee extends Loadable {
  isAgreed = false;
  payment?: FeePayment;

  setIsAgreed = setter(this, 'isAgreed');
  setPayment = setter(this, 'payment');

  constructor(
    readonly rootStore: RootStore,
    /** Goes to the server as it came, as a number or as a text. */
    readonly orderId: number | string,
  ) {
    super();
    track(this, GuaranteeFee, { payment: observableRef });
  }

  get company() {
    return this.rootStore.companiesUiStore.companies[0];
  }

  get sum() {
    const { sum_rub: sum, currency } = this.payment?.data ?? {};
    return `${sum ?? ''} ${CurrencyFromCountry[currency ?? ''] ?? ''}`.trim();
  }

  /** A card's number is typed on that page, so nothing but https will do. */
  get paymentUrl() {
    const url = this.payment?.payment_url;
    return url && /^https:\/\//i.test(url) ? url : undefined;
  }

  get hasFailedToLoad() {
    return !this.payment && !this.loading;
  }

  get canPay() {
    return this.isAgreed && this.paymentUrl !== undefined;
  }

  /** Returns the function that the closing screen calls. It reloads the orders: this one waits for the fee by now, or is paid. */
  open(): () => void {
    const { companiesUiStore } = this.rootStore;
    if (companiesUiStore.companies.length === 0) void tryable(companiesUiStore.loadCompanies());
    void this.loadPayment();
    const stopWaiting = onAppUrl((url) => this.#welcomeBack(url));
    return () => {
      stopWaiting();
      void this.rootStore.orderStore.loadList();
    };
  }

  async pay(): Promise<void> {
    if (this.paymentUrl && !(await tryable(openInAppBrowser(this.paymentUrl)))) showError('Не удалось открыть ссылку');
  }

  async loadPayment() {
    try {
      const body = { client_type: 'CLIENT_TYPE_MOBILE', pickpoint_order_id: this.orderId } as const;
      await loadable(this, async () => this.setPayment(await requests.checkAddOrder(body)));
    } catch (error) {
      showError('Ошибка при получении данных платежной системы', errorText(error));
    }
  }

  #welcomeBack(url: string) {
    const text =
      url === SUCCESS_URL
        ? 'Внимание! Ваша заявка на открытие ПВЗ оплачена и подана на рассмотрение'
        : 'При попытке оплаты заказа произошла ошибка';
    showAlert('Уведомление', text, [{ text: 'ОК', onPress: () => navigate(Screens.drawer) }], { cancelable: true });
    if (url.startsWith(APP_SCHEME)) closeInAppBrowser();
  }
}

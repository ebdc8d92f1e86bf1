// What no journey reaches: the second ending of the wizard, and a navigation that comes from outside.

import '@/testing/phoneMocks';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { fileService } from '@/api/fileService';
import { dropAllRequests } from '@/api/http';
import { setUp } from '@/app/setup';
import { PHOTO_SLOTS } from '@/features/pickpoint-management/shared/PickPointPhotosViewModel';
import { customModalStore } from '@/helpers/modalQueue';
import { waitFor as pause } from '@/helpers/waitFor';
import { navigate, navigationRef } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert';
import { instance } from '@/stores/holder';
import { phones } from '../../../../operator/data/livelyDay';
import { type RunningOperator, startOperator } from '../../../../operator/server';

jest.mock('@/platform/alert');

const [FILLED, APPROVED] = [503, 504];

let operator: RunningOperator;

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
const currentRoute = () => navigationRef.current?.getCurrentRoute()?.name;
const openOrder = (orderId: number) => act(async () => navigate(Screens.orderStatusView, { orderId, title: 'Статус заявки' }));

beforeAll(async () => {
  operator = await startOperator({ port: 0 });
  process.env.EXPO_PUBLIC_OPERATOR_URL = operator.url;
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
});

async function signIn() {
  const Root = setUp();
  render(<Root />);
  await press('Войти');
  fireEvent.changeText(await screen.findByLabelText('Телефон'), String(phones.owner).slice(1));
  await press('Войти');
  fireEvent.changeText(await screen.findByLabelText('Код подтверждения'), '123456');
  await screen.findByRole('button', { name: 'Открыть новый ПВЗ' });
  await act(() => instance().orderStore.loadList());
}

afterAll(async () => {
  dropAllRequests();
  instance().dispose();
  await operator.stop();
});

async function secondEndingCreatesTheOrder() {
  const form = instance().orderFormUiStore;
  const alert = jest.mocked(showAlert);
  form.init(FILLED);
  // A new order sends only files of the device.
  for (const slot of [...PHOTO_SLOTS, 'btiDocument'] as const) form.photoList.setPhotoUrl(slot)(`file:///${slot}.jpg`);
  jest.spyOn(fileService, 'uploadPhotos').mockImplementation(async (_, files) => [...files]);
  jest.spyOn(fileService, 'uploadDocuments').mockImplementation(async (_, files) => [...files]);
  form.photoList.setVideoURL('https://disk.example/walk');
  await act(async () => navigate(Screens.OfferStep));
  await screen.findByText('Регламент состояния ПВЗ');
  await press('ПРОДОЛЖИТЬ');
  fireEvent.changeText(await screen.findByPlaceholderText(/^Пожелания, уточнения/), 'Ключи у охраны');
  await press('ПРОДОЛЖИТЬ');

  const area = await screen.findByLabelText('Площадь помещения');
  expect(area).toHaveDisplayValue('45');
  fireEvent.changeText(area, '60,5');
  await press('Создать заявку');
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('Создан черновик заявки'));
  expect(operator.requests('/order/add')).toMatchObject([{ body: { city_name: 'Калуга', area: 60.5, comment: 'Ключи у охраны' } }]);
  await act(async () => alert.mock.lastCall?.[2]?.find(({ text }) => text === 'В список ПВЗ')?.onPress?.());
  await waitFor(() => expect(currentRoute()).toBe(Screens.myPvz));
}

async function pushOverTheQuestionKeepsTheNotices() {
  await openOrder(APPROVED);
  await screen.findByText('Вы точно будете открывать ПВЗ?');
  act(() => instance().appStore.setPushClick(true));
  await waitFor(() => expect(customModalStore.currentModal).toBeUndefined());
  expect(currentRoute()).toBe(Screens.noticeScreen);
}

async function answerMeansNoOtherOrder() {
  const { orderStore, orderStatusViewUiStore } = instance();
  const answer = async (name: string) => {
    const { lastCall } = jest.mocked(showAlert).mock;
    // As a tapped notification does.
    await openOrder(FILLED);
    await act(async () => lastCall?.[2]?.find(({ text }) => text === name)?.onPress?.());
  };
  await openOrder(501);
  await press('Удалить');
  await answer('Да');

  act(() => orderStore.patchEntity(APPROVED, { confirmedToOpen: 'true' }));
  jest.spyOn(orderStatusViewUiStore, 'prepareActivation').mockResolvedValue(true);
  await openOrder(APPROVED);
  for (const name of ['Активировать ПВЗ', 'Следующий шаг', 'Активировать']) await press(name);
  await answer('Активировать');
  expect([...operator.requests('/delete'), ...operator.requests('/ready-activate')]).toEqual([]);
}

async function deletedOrderAsksNothing() {
  act(() => instance().orderStore.patchEntity(APPROVED, { deleted: '2024-05-01' }));
  await openOrder(APPROVED);
  await screen.findByText('Просмотреть');
  await act(() => pause(50));
  expect(customModalStore.currentModal).toBeUndefined();
}

async function statusDecidesViewAndButtons() {
  const BUTTONS = ['Просмотреть', 'Редактировать', 'Отправить заявку', 'Активировать ПВЗ', 'Удалить'];
  const views: [orderId: number, step: string, buttons: string[], onceDeleted: string[]][] = [
    [501, 'Заявка успешно создана', ['Редактировать', 'Отправить заявку', 'Удалить'], []],
    [503, 'На рассмотрении', ['Просмотреть', 'Удалить'], ['Просмотреть']],
    [504, 'Требует отправки на активацию', ['Просмотреть', 'Активировать ПВЗ'], ['Просмотреть']],
    [505, 'Необходима доработка', ['Просмотреть', 'Редактировать'], ['Просмотреть']],
    [506, 'Отправлена на активацию', ['Просмотреть'], ['Просмотреть']],
    [509, 'Создана', [], []],
    [511, 'Отклонена', ['Просмотреть', 'Удалить'], ['Просмотреть']],
  ];
  const { orderStore } = instance();
  const shown = () => BUTTONS.filter((title) => screen.queryByText(title));
  for (const [orderId, step, buttons, onceDeleted] of views) {
    act(() => orderStore.patchEntity(orderId, { confirmedToOpen: 'true', deleted: null }));
    await openOrder(orderId);
    await screen.findByText(step);
    expect([orderId, shown()]).toEqual([orderId, buttons]);
    act(() => orderStore.patchEntity(orderId, { deleted: '2024-05-01' }));
    expect([orderId, shown()]).toEqual([orderId, onceDeleted]);
  }
}

// One test, because the application starts only once under Jest.
test('the second ending of the wizard, a push over the questions about an order, and the view of each status', async () => {
  await signIn();
  await secondEndingCreatesTheOrder();
  await pushOverTheQuestionKeepsTheNotices();
  await answerMeansNoOtherOrder();
  await deletedOrderAsksNothing();
  await statusDecidesViewAndButtons();
}, 180_000);

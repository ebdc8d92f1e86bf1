import { appAtPoint, flashes, phones, shownAlerts, withOperator } from '@/testing/app';
import { Sale } from './Sale';

const operator = withOperator();
const sent = () => operator.requests('lot/add').map(({ body }) => body);

async function openSale() {
  const sale = new Sale((await appAtPoint(operator, 2, phones.owner)).pickPointsUiStore.currentPickPoint);
  await sale.load();
  return sale;
}

async function sell(sale: Sale, startPrice: string, rent: string) {
  sale.setStartPrice(startPrice);
  sale.setRent(rent);
  sale.askToCreate(async (paths) =>
    paths.filter((path) => path !== 'lost.jpg').map((path) => ({ url: `https://files/${path}`, type: 'photo' })),
  );
  const confirm = shownAlerts.pop()?.buttons?.[1]?.onPress;
  await Promise.all([confirm?.(), confirm?.()]);
}

test('an amount that is not whole and above 0 is refused', async () => {
  const sale = await openSale();
  for (const typed of ['', '0', '0.5', '200,5', '-1', '1e3', '12abc', '9'.repeat(20)]) {
    await sell(sale, typed, '');
    await sell(sale, '1', typed);
    expect(flashes.splice(0).map(({ message }) => message)).toEqual([
      'Ошибка в поле "Стартовая цена"',
      'Ошибка в поле "Стоимость аренды помещения"',
    ]);
  }
  expect(sent()).toEqual([]);
});

test('the lot goes out once with the amounts as typed, and is there at the next visit', async () => {
  const sale = await openSale();
  sale.setPhotoPaths(['a.jpg']);
  operator.next('/lot?', { drop: true });
  await sell(sale, '200 000', ' 100 000');
  const media = '[{"url":"https://files/a.jpg","type":"photo"}]';
  expect([sent(), sale.canCreate]).toEqual([[{ ext_pickpoint_id: 100002, media, start_price: 200000, rent: 100000 }], false]);

  const next = await openSale();
  expect(operator.requests('/lot?').at(-1)?.url.split('?')[1]).toBe(
    'filter.my_pickpoint=true&filter.ext_pickpoint_id=100002&page=1&page_size=100',
  );
  expect([next.status, next.lot?.startPrice, next.lotMediaUrls]).toEqual(['LOT_STATUS_FOR_SALE', 200000, ['https://files/a.jpg']]);
});

test('failed requests leave the form open', async () => {
  operator.next('lot/statuses', { status: 500 });
  const sale = await openSale();
  expect([sale.areConditionsOpen, flashes.at(-1)?.description]).toEqual([true, 'Ошибка получения статуса лота']);
  for (const fault of [{ drop: true }, { body: { success: false } }]) {
    operator.next('lot/add', fault);
    await sell(sale, '5', '5');
    expect([sale.canCreate, sale.isBusy, flashes.some(({ type }) => type === 'success')]).toEqual([true, false, false]);
  }
});

test('no lot is placed while one of its photos is missing', async () => {
  const sale = await openSale();
  sale.setPhotoPaths(['a.jpg', 'lost.jpg']);
  await sell(sale, '5', '5');
  expect([sent(), sale.canCreate, sale.isBusy, sale.photoPaths.length]).toEqual([[], true, false, 2]);
});

import { fileService } from '@/api/fileService';
import { requests } from '@/api/requests';
import { GoodsStatus, TransferBoxStatuses } from '@/stores/enums';
import { appAtPoint, flashes, withOperator } from '@/testing/app';

const operator = withOperator();
const { WasDelivered, BoxAccepted, OnTheWay } = TransferBoxStatuses;

async function loadedStore() {
  const store = (await appAtPoint(operator)).actsDiscrepancyUiStore;
  jest.spyOn(requests, 'getActDivergenceBoxes').mockImplementation(async () => ({
    boxes: [BoxAccepted, WasDelivered, OnTheWay, BoxAccepted, WasDelivered].map((status, index) => ({
      boxID: index + 1,
      status,
      ttnid: 70,
      dstPickpointID: 9,
      arrivaled: `2024-03-0${index + 1}T10:00:00Z`,
    })),
    acts: [
      { id: 1, boxIds: [2], created: '2024-03-01T10:00:00Z', actualUrls: 'a.png' },
      { id: 2, boxIds: [5, 2], created: '2024-03-02T10:00:00Z', actualUrls: '[{"url":"a.png","type":"photo"}]' },
    ],
  }));
  await store.loadTransportBoxes();
  return store;
}

test('delivered boxes come first, and acts get their boxes and files', async () => {
  const store = await loadedStore();
  expect(store.boxes.map(({ boxID, actId }) => [boxID, actId])).toEqual([
    [2, 2],
    [5, 2],
    [4, undefined],
    [1, undefined],
  ]);
  expect(store.boxActs.map(({ id, boxes, files }) => [id, boxes.length, files.length])).toEqual([
    [2, 2, 1],
    [1, 1, 0],
  ]);
});

test('an act is made for the waybill of every delivered box, and for no box none', async () => {
  const store = await loadedStore();
  const create = jest
    .spyOn(requests, 'createBoxDivergenceAct')
    .mockRejectedValueOnce(new Error())
    .mockResolvedValue({ data: true, divergenceActId: 3 });
  const results = [
    await store.tryCreateBoxDivergenceAct(),
    await store.tryCreateBoxDivergenceAct(),
    await store.tryCreateBoxDivergenceAct(),
  ];
  expect(results).toEqual([null, 3, null]);
  expect(create.mock.calls).toEqual([[[70, 70]], [[70, 70]]]);
});

test('an act is updated only when all its files are uploaded', async () => {
  const store = await loadedStore();
  jest.spyOn(fileService, 'uploadVideo').mockImplementation(async (path) => (path === 'bad.mp4' ? {} : { imageUrl: `up/${path}` }));
  const update = jest.spyOn(requests, 'updateAct').mockResolvedValue({ success: true });
  expect(await store.trySendFiles(1, ['a.jpg', 'bad.mp4'])).toBe(false);
  expect(flashes.at(-1)?.description).toBe('Не удалось загрузить фото/видео');

  expect(await store.trySendFiles(1, ['a.jpg', 'b.mp4'])).toBe(true);
  const files = [
    { url: 'up/a.jpg', type: 'photo' },
    { url: 'up/b.mp4', type: 'video' },
  ];
  expect([update.mock.calls, store.boxActs[1]?.files]).toEqual([[[1, files]], files]);
});

test('goods are shown by their sticker, marked by their code, and changed only when the server agrees', async () => {
  const store = await loadedStore();
  const load = jest.spyOn(requests, 'getActDivergenceGoodsInBox').mockResolvedValue({ goods: [{ id: 1, shk: 555, sticker: 777 }] });
  const defect = jest.spyOn(requests, 'postGoodsDefect').mockResolvedValue({ data: true });
  jest.spyOn(requests, 'postGoodsLost').mockResolvedValue({ data: false });
  store.setSelectedBox(store.boxes[0] ?? null);
  await store.loadGoods();
  store.setSelectedGoods(store.goods[0] ?? null);

  expect([store.selectedGoodsScannedCode, await store.postGoodsDefect(), await store.postGoodsLost()]).toEqual(['777', true, false]);
  expect([load.mock.calls, defect.mock.calls]).toEqual([[[9, 2]], [[{ searchCode: '555' }]]]);
  expect(store.goods).toEqual([{ id: 1, shk: 555, sticker: 777, defect: true, status: GoodsStatus.declined }]);
});

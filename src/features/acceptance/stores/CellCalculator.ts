import { getRandomNumber } from '@/helpers/random';
import { logger } from '@/storage/loggers';
import type { Goods } from '@/stores/goods/Goods';
import type { RootStore } from '@/stores/RootStore';
import type { AcceptStorage } from './AcceptStorage';

const LOW_POOL = 5;
const CANDIDATES = 15;
/** The lowest free cells are left alone: the server and the point's other devices may be handing them out. */
const SET_ASIDE = 5;

type Point = { externalId: number };

const logOf = (group: string, goods: Goods) => (text: string, payload?: unknown) =>
  logger.log({ group, text: `${text} [sId: ${goods.storeId}]`, payload });

/**
 * Chooses the cell of goods that are accepted without the server. So far none are (see `AcceptStorage`), and the server chooses.
 * `group` is the record of the log.
 */
export class CellCalculator {
  private readonly storage: AcceptStorage;

  constructor(rootStore: Pick<RootStore, 'acceptStorage'>) {
    this.storage = rootStore.acceptStorage;
  }

  async calculate(group: string, goods: Goods, pickPoint?: Point) {
    return (
      this.calcCellFromCache(group, goods, pickPoint) ?? this.calcCellWithSameBuyer(group, goods) ?? this.calcReservedCell(group, goods)
    );
  }

  calcCellFromCache(group: string, goods: Goods, pickPoint?: Point) {
    if (!pickPoint) return;
    const log = logOf(group, goods);
    log(`5. Нашли пвз: extId - ${pickPoint.externalId}`);
    if (goods.buyer.isEmpty) log('6. У принимаемого товара НЕТ баера', goods.itemUid);
    else {
      log('6. У принимаемого товара есть баер');
      const { userId, userSid } = goods.buyer;
      const key = this.storage.getItemId({ buyerId: userId, buyerSid: userSid, externalPickPointId: pickPoint.externalId });
      log('7. itemId для поиска в buyerWithCells и в кеше от веб сокета', key);
      const entry = this.storage.cacheCells.get(key);
      if (entry?.cell) {
        log('8. Нашли item в cacheBuyerWithCells кеше от веб сокета', entry);
        return entry.cell;
      }
    }
    log('8. НЕ НАШЛИ item в buyerWithCells', goods.itemUid);
  }

  calcCellWithSameBuyer(group: string, goods: Goods) {
    const log = logOf(group, goods);
    const { goodsForIssue } = this.storage;
    log(`9. Выполнен запрос на загрузку товаров из goods4 для расчета ячейки: количество - ${goodsForIssue.length}`);
    log('10. Начало поиск баера по загруженным товарам ');
    const cell = goodsForIssue.find((held) => held.cell && held.buyer.isEqual(goods.buyer.id))?.cell;
    if (cell) logger.log({ group, text: `11. Нашли товар с тем же баером [sId: ${goods.storeId}] [[cell:${cell}]` });
    else log('11. НЕ НАШЛИ товар с тем же баером');
    return cell;
  }

  async calcReservedCell(group: string, goods: Goods) {
    const { storage } = this;
    if (!storage.expiration || storage.expiration < new Date()) await storage.loadReservedCells().catch(() => {});
    const cell = storage.takeReservedCell() || this.calcNewCell(group, goods);
    if (storage.reservedCells.length < LOW_POOL) await storage.loadReservedCells([cell]);
    return cell;
  }

  calcNewCell(group: string, goods: Goods) {
    const log = logOf(group, goods);
    log('12. Начало алгоритма расчета ячейки');
    const used = new Set(this.storage.goodsForIssue.map(({ cell }) => cell).filter(Boolean));
    log(`13. Сгруппированных, отсортированных и отфильтрованных по наличию ячейки: ${used.size}`);
    const forbidden = new Set(Array.from(this.storage.cacheCells.values(), ({ cell }) => cell));
    log(`13. Ячеек для запрета: [forbiddenCells: ${forbidden.size}] [sortedByCellSet: ${used.size}]`);

    const highest = Math.max(0, ...used);
    const candidates: number[] = [];
    for (let cell = 1; cell < highest && candidates.length < CANDIDATES; cell++)
      if (!used.has(cell) && !forbidden.has(cell)) candidates.push(cell);
    if (candidates.length < CANDIDATES) {
      log(`14. Пустых слотов в отсортированных ячейках НЕ достаточно! пустые слоты: ${candidates.length}`);
      for (let cell = Math.max(highest, ...forbidden) + 1; candidates.length < CANDIDATES; cell++) candidates.push(cell);
    }
    log('15. Финальные доступные ячейки для расчета ячейки', candidates);

    const offered = candidates.slice(SET_ASIDE);
    const index = getRandomNumber(0, offered.length - 1);
    const cell = offered[index] ?? 0;
    log(`16. Ячейка рассчитана: ${cell}`, { index, candidates, offered });
    return cell;
  }
}

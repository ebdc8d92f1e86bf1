import { observable } from 'mobx';
import type { TransferboxRecord } from '@/api/requests/boxes.types';
import { Entity } from '@/stores/Entity';
import { BOX_PREFIX, TransferboxType, type USER_PERMISSION } from '@/stores/enums';
import type { Goods } from '@/stores/goods/Goods';
import { track } from '@/stores/track';

type CreatorRecord = NonNullable<TransferboxRecord['createdBy']>;

/** Never changes, like its holder. */
export class TransferboxRole {
  constructor(
    readonly permission: USER_PERMISSION,
    readonly pickpointId: number,
  ) {}
}

/** Never changes, so it needs no observing. */
export class CreatedBy {
  readonly firstName?: string;
  readonly lastName?: string;
  readonly middleName?: string;
  readonly name?: string;
  readonly owner?: string;
  readonly phone?: number;
  readonly userId?: number;
  readonly roles: TransferboxRole[] | null;

  constructor({ roles, ...person }: CreatorRecord = {}) {
    Object.assign(this, person);
    this.roles = roles?.map(({ permission, pickpointId }) => new TransferboxRole(permission, pickpointId)) ?? null;
  }
}

/** A box in which goods or cardboard leave the point. */
export class Transferbox extends Entity {
  boxCode = 0;
  /** Empty or null while the box is open. */
  closed: string | null = null;
  created = '';
  pickPointId = 0;
  createdBy = new CreatedBy();
  /** As the server counts them; `goods` holds only what has been loaded. */
  goodsCount = 0;
  shipmentId = 0;
  type = TransferboxType.none;
  /** Pieces of cardboard. */
  countBox = 0;
  readonly goodsMap = observable.map<number, Goods>(undefined, { deep: false });

  private constructor() {
    super();
    track(this, Transferbox, { goodsMap: false });
  }

  static create(record: TransferboxRecord, pickPointId: number): Transferbox {
    const createdBy = new CreatedBy(record.createdBy ?? undefined);
    return Object.assign(new Transferbox(), record, { pickPointId, createdBy, countBox: record.countBox ?? 0 });
  }

  get formattedBoxCode() {
    return `${BOX_PREFIX}${this.boxCode}`;
  }

  get goods() {
    return [...this.goodsMap.values()];
  }

  get isClosed() {
    return Boolean(this.closed);
  }

  get closedDate() {
    return this.closed ? new Date(this.closed) : null;
  }

  get createdDate() {
    return new Date(this.created);
  }

  setGoods(goods: readonly Goods[]) {
    for (const item of goods) this.goodsMap.set(item.id, item);
  }
}

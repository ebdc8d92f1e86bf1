import { nextId, type State } from '../state';

export function addPackageTypes(state: State) {
  state.packageTypes.push(
    { goods_name: 'Пакет маленький, 30 × 40 см', nm_id: 90_000_002, size: 's', price: 590 },
    { goods_name: 'Пакет средний, 40 × 50 см', nm_id: 90_000_003, size: 'm', price: 990 },
    { goods_name: 'Пакет большой, 60 × 70 см', nm_id: 90_000_004, size: 'l', price: 1500 },
    { goods_name: 'Пакет для мелочей, 20 × 30 см', nm_id: 90_000_001, size: 'xs', price: 310 },
  );
}

/** Nobody has rated the buyers who have got their goods so far. */
export function addIssuesToRate(state: State) {
  for (const point of state.points.values()) {
    const issued = [...point.goods.values()].filter(({ status }) => status === 'GOODS_RECIEVED');
    for (const { buyer, status_updated } of new Map(issued.map((item) => [item.buyer, item])).values()) {
      const id = nextId(state);
      state.issues.set(id, { id, pointId: point.record.id, buyer, created: status_updated });
    }
  }
}

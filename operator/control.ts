import { codesPage } from './codesPage';
import { type DataSet, dataSets } from './data';
import type { Fault } from './faults';
import type { Operator } from './Operator';
import { openRoute, refuse } from './route';
import type { ChargeOutcome } from './state';
import { openSession } from './subjects/signIn';

/** The handles of `Operator` for whoever is outside its process. */
export const controlRoutes = (operator: Operator) => [
  openRoute<{ dataSet?: DataSet }>('POST control /reset', ({ body: { dataSet } }) => {
    if (dataSet && !Object.hasOwn(dataSets, dataSet)) refuse(400, `The data sets are: ${Object.keys(dataSets).join(', ')}`);
    operator.reset(dataSet);
  }),
  openRoute<Fault & { path: string }>('POST control /next', ({ body: { path, ...fault } }) => operator.next(path, fault)),
  openRoute<{ phone: number }>('POST control /session', ({ state, body }) => openSession(state, body.phone)),
  openRoute<object>('POST control /versions', ({ state, body }) => Object.assign(state.versions, body)),
  openRoute<ChargeOutcome>('POST control /next-charge', ({ state, body }) => void state.chargeOutcomes.push(body)),
  openRoute('POST control /drop-sockets', () => operator.notifier.drop()),
  // Without the headers and bodies: they hold tokens, and this address is open to the whole network.
  openRoute('GET control /requests', ({ query }) =>
    operator
      .requests(query.get('path') ?? '')
      .map(({ method, url, headers }) => ({ method, url, point: headers['x-pickpoint-external-id'] })),
  ),
  openRoute('GET control /codes', ({ state }) => codesPage(state)),
  openRoute('GET control /unknown', () => operator.unknown),
];

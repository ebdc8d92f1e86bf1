import { getBaseUrl } from '@/api/nodes';
import { maskAddress } from '@/platform/maskAddress';
import { hostUrl, mockPictureUrl } from '@/platform/settings';
import type { OutgoingRequest } from '../intercept';
import { answerRequest, type Hosts } from './answerRequest';
import { mockHandlers } from './handlers';
import { logNetworkInfo } from './logNetworkInfo';

const handlers = mockHandlers({ main: hostUrl('main'), shard: hostUrl('shard'), picture: mockPictureUrl() });

/** Read for each request, since choosing a point changes the base host. */
const currentHosts = (): Hosts => ({
  base: getBaseUrl().replace(/(\/s\d+)?\/*$/, ''),
  main: hostUrl('main'),
  shard: hostUrl('shard'),
  pickpoint: hostUrl('pickpoint'),
  auth: hostUrl('auth'),
  logistics: hostUrl('logistics'),
  tickets: hostUrl('tickets'),
  balance: hostUrl('balance'),
  stageBalance: hostUrl('stageBalance'),
  rating: hostUrl('rating'),
  bundler: 'http://localhost:8081',
  bundlerFromEmulator: 'http://10.0.2.2:8081',
  example: 'https://example.com',
  pushTokens: 'https://exp.host/--/api/v2/push',
});

/** The canned answer, or nothing for a request that goes on to the network. */
export function server(request: OutgoingRequest) {
  const answer = answerRequest(handlers, currentHosts(), request);
  if (!answer) console.warn(`The mock server has no handler for ${request.method} ${maskAddress(request.url)}`);
  else if (answer.handler.logs) logNetworkInfo(request);
  return answer;
}

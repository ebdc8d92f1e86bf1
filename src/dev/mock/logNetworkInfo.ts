import type { OutgoingRequest } from '../intercept';

export function logNetworkInfo(request?: OutgoingRequest, response?: object) {
  if (request) {
    console.log(`${request.method} REQUEST`);
    console.log(`URL: ${request.url}`);
    console.log('REQUEST OBJ: ', request);
  }
  if (response) console.log('RESPONSE: ', response);
}

import { AxiosError } from 'axios';
import { interceptClient, interceptFetch } from '../intercept';
import type { server } from './server';

const headers = { 'content-type': 'application/json' };

/** Catches requests from this moment on. They wait until the server has loaded. */
export function serveRequests(loading: Promise<{ server: typeof server }>) {
  interceptClient(async (request, send, config) => {
    const answer = (await loading).server(request);
    if (!answer) return send();
    const response = { status: answer.status, statusText: '', data: answer.body, headers, config };
    if (answer.status === 200) return response;
    // The client takes whatever an adapter returns for a success.
    throw new AxiosError(`Request failed with status code ${answer.status}`, AxiosError.ERR_BAD_REQUEST, config, undefined, response);
  });

  interceptFetch(async (request, send) => {
    const answer = (await loading).server(request);
    return answer ? new Response(answer.body, { status: answer.status, headers }) : send();
  });
}

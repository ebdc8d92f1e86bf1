// The two places that every request of the application passes. What is installed later stands outside what came before.
import axios, { type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { APIKit } from '@/api/http';

export interface OutgoingRequest {
  /** In capitals. */
  method: string;
  /** With its query. */
  url: string;
  headers: Record<string, unknown>;
  body?: unknown;
}

type Send<Answer> = () => Promise<Answer>;

/** Sees the final headers, the body as text, and the answer before it is parsed. */
export function interceptClient(
  handle: (request: OutgoingRequest, send: Send<AxiosResponse>, config: InternalAxiosRequestConfig) => Promise<AxiosResponse>,
) {
  const inner = axios.getAdapter(APIKit.defaults.adapter);
  APIKit.defaults.adapter = (config) => {
    const { method = 'get', headers, data } = config;
    const request = { method: method.toUpperCase(), url: APIKit.getUri(config), headers: headers.toJSON(), body: data };
    return handle(request, () => inner(config), config);
  };
}

export function interceptFetch(handle: (request: OutgoingRequest, send: Send<Response>) => Promise<Response>) {
  const inner = globalThis.fetch;
  globalThis.fetch = (input, options) => {
    const given = typeof input === 'object' && 'url' in input ? input : undefined;
    const url = given?.url ?? String(input);
    const send = () => inner(input, options);
    // Picked files are read through `fetch` too.
    if (!/^https?:/i.test(url)) return send();
    const method = (options?.method ?? given?.method ?? 'GET').toUpperCase();
    return handle({ method, url, headers: Object.fromEntries(new Headers(options?.headers ?? given?.headers)), body: options?.body }, send);
  };
}

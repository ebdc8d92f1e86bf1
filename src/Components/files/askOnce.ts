const asked = new Set<unknown>();
let lastPrompt: Promise<unknown> = Promise.resolve();

/** A form has many tiles, and each wants the same permissions. One prompt at a time: Android drops a request made while another is open. */
export function askOnce(request: () => Promise<unknown>): void {
  if (asked.has(request)) return;
  asked.add(request);
  lastPrompt = lastPrompt.then(request).catch(() => {});
}

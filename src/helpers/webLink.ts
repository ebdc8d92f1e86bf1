/** An address as it is typed often lacks the scheme. One that begins with a slash is the server's own. */
export const withScheme = (address: string) => (!address || /^([a-z][a-z\d+.-]*:\/\/|\/)/i.test(address) ? address : `https://${address}`);

/** True for a text that holds a web address anywhere. Not global, so `test` keeps no position; no group captures. */
export const WEB_LINK_REGEXP =
  /https?:\/\/(?:www\.|(?!www))[a-zA-Z0-9][a-zA-Z0-9-]+[a-zA-Z0-9]\.\S{2,}|www\.[a-zA-Z0-9][a-zA-Z0-9-]+[a-zA-Z0-9]\.\S{2,}|https?:\/\/(?:www\.|(?!www))[a-zA-Z0-9]+\.\S{2,}|www\.[a-zA-Z0-9]+\.\S{2,}/;

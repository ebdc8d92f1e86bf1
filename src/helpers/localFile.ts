/** Ask this before any test for a web link: a file picked in a browser has the page's address inside its own ("blob:https://…"). */
export const isLocalFile = (address: string) => /^(blob|data|file|content):/i.test(address);

import { openUrl } from '@/platform/links';
import { onlyDigits } from './format';
import { showError } from './messages';

const REFUSED_SCHEME = /^(javascript|data|file|intent):/i;
const PHONE = /^[\d\s+\-()|[\]?{}]+$/;

/** What the system gets for an address from a server text; nothing for one that could run code or reach into the device. */
export function linkTarget(href: string | null | undefined): string | undefined {
  const address = href?.trim() ?? '';
  // Systems skip blanks and control characters when they read a scheme.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  const bare = address.replace(/[\s\u0000-\u001f\u007f-\u009f]/g, '');
  if (!bare || REFUSED_SCHEME.test(bare)) return undefined;
  if (PHONE.test(address)) return `tel:${address.startsWith('+') ? '+' : ''}${onlyDigits(address)}`;
  return /^www\./i.test(address) ? `https://${address}` : address;
}

/** Opens an address that came from outside. Never fails. */
export async function openLink(href: string | null | undefined): Promise<void> {
  const target = linkTarget(href);
  if (!target) return;
  try {
    await openUrl(target);
  } catch {
    // The error names the address, which may hold a token.
    showError('Не удалось открыть ссылку');
  }
}

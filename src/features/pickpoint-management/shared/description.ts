import { requests } from '@/api/requests';

export const MIN_DESC_LENGTH = 100;
export const MAX_DESC_LENGTH = 700;

/** What is wrong with a description of the way to a point; empty when nothing is. */
export function getDescriptionError(typed: string, forbiddenWords: readonly string[]): string {
  const text = typed.trim();
  const lowered = text.toLowerCase();
  const word = forbiddenWords.find((candidate) => candidate.trim() && lowered.includes(candidate));
  return [
    (text.length < MIN_DESC_LENGTH || text.length > MAX_DESC_LENGTH) &&
      `Минимальная длина описания местоположения ПВЗ ${MIN_DESC_LENGTH} символов, максимальная ${MAX_DESC_LENGTH}.`,
    word && `В описании местоположения ПВЗ нельзя использовать слово "${word}".`,
  ]
    .filter(Boolean)
    .join('\n');
}

/** Empty when the list cannot be had. */
export async function loadForbiddenWords(): Promise<string[]> {
  const words = await requests.getForbiddenWordsInDescription().catch(() => undefined);
  return Array.isArray(words) ? words.filter((word) => typeof word === 'string') : [];
}

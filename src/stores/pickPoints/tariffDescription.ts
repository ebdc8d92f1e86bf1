export function parseTariffDescription(text: string | null | undefined): string[] {
  if (!text) return [];
  try {
    const lines: unknown = JSON.parse(text);
    return Array.isArray(lines) ? lines : [];
  } catch {
    return [];
  }
}

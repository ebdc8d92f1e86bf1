export const openedUrls: string[] = [];

export async function openUrl(url: string): Promise<void> {
  openedUrls.push(url);
}

export async function canOpenUrl(url: string): Promise<boolean> {
  return /^(https?|tel|mailto):/i.test(url);
}

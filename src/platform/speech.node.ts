export const spokenTexts: string[] = [];

export function speak(text: string): void {
  spokenTexts.push(text);
}

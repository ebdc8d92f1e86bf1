export function speak(text: string): void {
  globalThis.speechSynthesis?.speak(Object.assign(new SpeechSynthesisUtterance(text), { lang: 'ru-RU' }));
}

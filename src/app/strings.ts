declare global {
  interface StringConstructor {
    isNullOrWhiteSpace(text?: string | null): boolean;
  }
  interface String {
    capitalize(): string;
  }
}

export function installStringFunctions() {
  String.isNullOrWhiteSpace = (text) => !text?.trim();
  Object.defineProperty(String.prototype, 'capitalize', {
    configurable: true,
    writable: true,
    value(this: string) {
      return this.charAt(0).toUpperCase() + this.slice(1);
    },
  });
}

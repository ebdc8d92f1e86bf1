const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

/** 32 hexadecimal characters without dashes. Guessable: never for a secret. */
export function uuid4(): string {
  let id = '';
  for (let place = 0; place < 32; place++) {
    const digit = place === 12 ? 4 : place === 16 ? 8 + randomBelow(4) : randomBelow(16);
    id += digit.toString(16);
  }
  return id;
}

export function generateColor(text: string): string {
  let hash = 0;
  for (let place = 0; place < text.length; place++) hash = (hash * 31 + text.charCodeAt(place)) >>> 0;
  return `#${[0, 8, 16].map((shift) => ((hash >>> shift) & 255).toString(16).padStart(2, '0')).join('')}`;
}

/** Two blanks in a row make an empty word, which keeps its place in the count. */
export function addressLetters(address: string): string {
  const [first = '', second, third] = address.replace(',', ' ').replace('улица ', '').trim().split(' ');
  const main = second || first;
  return (main.charAt(0) + (third ? third.charAt(0) : main.charAt(1))).toUpperCase();
}

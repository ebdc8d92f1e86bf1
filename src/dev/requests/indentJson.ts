const TOKENS = /"(?:[^"\\]|\\.)*"?|\{\}|\[\]|[{}[\],:]|\s+/g;

/** Lays JSON out without parsing it, so a body whose end was cut off is readable too. Any other text stays as it is. */
export function indentJson(text: string) {
  if (!/^\s*[{[]/.test(text)) return text;
  let depth = 0;
  const newLine = (step: number) => {
    depth = Math.max(depth + step, 0);
    return `\n${'  '.repeat(depth)}`;
  };
  return text.replace(TOKENS, (token) => {
    if (token === '{' || token === '[') return token + newLine(1);
    if (token === '}' || token === ']') return newLine(-1) + token;
    if (token === ',') return token + newLine(0);
    return token === ':' ? ': ' : token.trim();
  });
}

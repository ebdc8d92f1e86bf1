import { splitAtPhones, splitAtWebLinks, type TextPart } from './textParts';

const marked = (parts: TextPart[]) =>
  parts
    .map((part) => (part.kind === 'plain' ? part.text : `<${part.kind} ${part.text}${part.href === part.text ? '' : ` → ${part.href}`}>`))
    .join('');

test.each([
  ['см. https://site.ru/a.png, и всё', 'см. <link https://site.ru/a.png,> и всё'],
  ['https://site.ru/a.jpg https://site.ru/a.JPG', '<picture https://site.ru/a.jpg> <link https://site.ru/a.JPG>'],
  ['HTTPS://site.ru WWW.site.ru http://a.b', 'HTTPS://site.ru WWW.site.ru http://a.b'],
  ['тутwww.a.bc', 'тут<link www.a.bc>'],
  ['[тут](https://site.ru/a.png)(важно) www.site.ru', '<link тут → https://site.ru/a.png>(важно) <link www.site.ru>'],
  ['[а](1) б](2) [в\nг](3)', '<link а](1) б → 2> <link в\nг → 3>'],
  ['[тут](a\nb)', '[тут](a\nb)'],
])('web links of %j', (text, expected) => expect(marked(splitAtWebLinks(text))).toBe(expected));

test.each([
  ['8 123 456 10 20', '<link 8 123 456 10 20>'],
  ['8-123-456-10-20, 81234561020', '<link 8-123-456-10-20>, <link 81234561020>'],
  ['+7 123 456-10-20', '<link +7 123 456-10->20'],
  ['8 (123) 456-10-20', '8 (123) 456-10-20'],
  ['заказ 7 штук', 'заказ 7 штук'],
])('phones of %j', (text, expected) => expect(marked(splitAtPhones(text))).toBe(expected));

import { WEB_LINK_REGEXP } from '@/helpers/webLink';

export type TextPart = { kind: 'plain'; text: string } | { kind: 'link' | 'picture'; text: string; href: string };

const MARKDOWN_LINK = /\[([^[]+)\]\((.*?)\)/;
const PHONE_RUN = /[87+|[][- ]?\]?[\d()?{}[\- ]?\]?[\d\- ]{7,12}/;
const PICTURE_ENDING = /\.(png|jpeg|jpg|svg)$/;

const plain = (text: string): TextPart[] => (text ? [{ kind: 'plain', text }] : []);

function split(text: string, pattern: RegExp, found: (match: RegExpExecArray) => TextPart, between = plain): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const match of text.matchAll(new RegExp(pattern, 'g'))) {
    parts.push(...between(text.slice(end, match.index)), found(match));
    end = match.index + match[0].length;
  }
  return [...parts, ...between(text.slice(end))];
}

const splitAtAddresses = (text: string) =>
  split(text, WEB_LINK_REGEXP, ([href]) => ({ kind: PICTURE_ENDING.test(href) ? 'picture' : 'link', text: href, href }));

export const splitAtWebLinks = (text: string): TextPart[] =>
  split(text, MARKDOWN_LINK, ([, label = '', href = '']) => ({ kind: 'link', text: label, href }), splitAtAddresses);

export const splitAtPhones = (text: string): TextPart[] => split(text, PHONE_RUN, ([run]) => ({ kind: 'link', text: run, href: run }));

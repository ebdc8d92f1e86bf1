import type * as onPhone from './hitSlop';

const styled = new Set<number>();

export const hitSlop: typeof onPhone.hitSlop = (distance) => {
  if (!styled.has(distance)) {
    styled.add(distance);
    const rule = `[data-slop="${distance}"]::before { content: ""; position: absolute; inset: -${distance}px }`;
    document.head.appendChild(document.createElement('style')).append(rule);
  }
  return { dataSet: { slop: distance } };
};

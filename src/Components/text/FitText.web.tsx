import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type Text } from 'react-native';
import { AppText, type AppTextProps } from './AppText';

const MIN_SCALE = 0.6;
const STEP = 0.5;

const overflows = (node: HTMLElement) => node.scrollWidth > node.clientWidth || node.scrollHeight > node.clientHeight + 2;

function countLines(node: HTMLElement) {
  const range = document.createRange();
  range.selectNodeContents(node);
  return new Set(Array.from(range.getClientRects(), ({ top }) => top)).size;
}

/** Browsers know no `adjustsFontSizeToFit`. */
export function FitText(props: AppTextProps) {
  const ref = useRef<Text>(null);
  const fullSize = StyleSheet.flatten(props.style)?.fontSize ?? 14;

  const fit = () => {
    const node: unknown = ref.current;
    if (!(node instanceof HTMLElement)) return;
    node.style.maxHeight = '';
    for (let size = fullSize; size >= fullSize * MIN_SCALE; size -= STEP) {
      node.style.fontSize = `${size}px`;
      if (!overflows(node)) return;
    }
    // What still does not fit is cut between two lines, not through one.
    const line = Number.parseFloat(getComputedStyle(node).lineHeight) || node.scrollHeight / countLines(node);
    if (node.clientHeight > line)
      Object.assign(node.style, { maxHeight: `${Math.floor((node.clientHeight + 1) / line) * line}px`, overflow: 'hidden' });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: measuring forces a layout, so only a new text or size is worth it
  useLayoutEffect(fit, [props.children, fullSize]);
  // The fonts arrive after the first screen and are wider than their stand-ins.
  useEffect(() => {
    document.fonts.addEventListener('loadingdone', fit);
    return () => document.fonts.removeEventListener('loadingdone', fit);
  });

  return <AppText {...props} ref={ref} onLayout={fit} />;
}

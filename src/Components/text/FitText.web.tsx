import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type Text } from 'react-native';
import { AppText, type AppTextProps } from './AppText';

const MIN_SCALE = 0.6;
const STEP = 0.5;

const overflows = (node: HTMLElement) => node.scrollWidth > node.clientWidth || node.scrollHeight > node.clientHeight + 2;

/** Browsers know no `adjustsFontSizeToFit`. */
export function FitText(props: AppTextProps) {
  const ref = useRef<Text>(null);
  const fullSize = StyleSheet.flatten(props.style)?.fontSize ?? 14;

  const fit = () => {
    const node: unknown = ref.current;
    if (!(node instanceof HTMLElement)) return;
    for (let size = fullSize; size >= fullSize * MIN_SCALE; size -= STEP) {
      node.style.fontSize = `${size}px`;
      if (!overflows(node)) return;
    }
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

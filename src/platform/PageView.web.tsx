import { StyleSheet, View } from 'react-native';
import { isOnTheWeb, type PageViewProps } from './PageView.types';

const LINKS_ONLY = 'allow-popups allow-popups-to-escape-sandbox';
const frameStyle = { flex: 1, border: 0 };

function frameOf(source: PageViewProps['source']) {
  if ('html' in source) return { sandbox: LINKS_ONLY, srcDoc: `<!doctype html><base target="_blank">${source.html}` };
  if (!isOnTheWeb(source.url) || !URL.canParse(source.url)) return { sandbox: '', srcDoc: '' };
  const { origin, pathname } = new URL(source.url);
  // The browser's PDF viewer refuses to run in a sandbox.
  if (/\.pdf$/i.test(pathname)) return { src: source.url };
  // A page keeps its origin unless that is ours, where the tokens are.
  const ownOrigin = origin === location.origin ? '' : ' allow-same-origin';
  return { sandbox: `${LINKS_ONLY} allow-scripts allow-forms allow-downloads${ownOrigin}`, src: source.url };
}

export function PageView({ source, onLoadEnd, style }: PageViewProps) {
  const frame = frameOf(source);
  return (
    <View style={[styles.fill, style]}>
      {/* A frame that is led to another page would add a step to the browser's history. */}
      <iframe key={frame.src ?? frame.srcDoc} title="Страница" {...frame} onLoad={onLoadEnd} style={frameStyle} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

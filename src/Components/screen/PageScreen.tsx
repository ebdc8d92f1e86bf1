import { StyleSheet } from 'react-native';
import { openLink } from '@/helpers/openLink';
import { PageView } from '@/platform/PageView';
import type { PageViewProps } from '@/platform/PageView.types';
import { BaseScreen, type BaseScreenProps } from './BaseScreen';
import { Spinner } from './Spinner';

type Props = Pick<PageViewProps, 'source' | 'onLoadEnd'> &
  Pick<BaseScreenProps, 'titleBtn' | 'disableBtn' | 'onPressBtn'> & { isLoading?: boolean };

/** A screen filled by a web page or an HTML text. */
export function PageScreen({ source, onLoadEnd, isLoading, ...button }: Props) {
  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding hideFreeSpaceHeight {...button}>
      <PageView source={source} openOutside={openLink} onLoadEnd={onLoadEnd} />
      {isLoading && <Spinner absolute style={styles.clear} />}
    </BaseScreen>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent', pointerEvents: 'none' } });

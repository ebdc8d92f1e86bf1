import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppButton } from '../buttons/AppButton';
import type { PressHandler } from '../buttons/useButtonDisable';
import { Description } from '../text/Description';
import { Header } from '../text/Header';
import { KeyboardScrollView } from './KeyboardScrollView';
import { KeyboardSpace } from './KeyboardSpace';
import { ListRoom } from './ListRoom';
import { LoadingOverlay } from './LoadingOverlay';

export interface BaseScreenProps {
  header?: string;
  children?: ReactNode;
  beforeContent?: ReactNode;
  afterContent?: ReactNode;
  /** For content that scrolls by itself, such as a virtual list. */
  disableScroll?: boolean;
  scrollStyle?: StyleProp<ViewStyle>;
  refreshControl?: ScrollViewProps['refreshControl'];
  noHorizontalPadding?: boolean;
  noVerticalPadding?: boolean;
  /** Lets the content scroll inside a sheet that would otherwise take the drag for itself. */
  wrapWithTouchableOpacity?: boolean;
  actions?: ReactNode;
  onPressBtn?: PressHandler;
  titleBtn?: string;
  disableBtn?: boolean;
  hideFreeSpaceHeight?: boolean;
  showSpinner?: boolean;
  spinnerStyle?: StyleProp<ViewStyle>;
  spinnerChildren?: ReactNode;
  /** Ends the frame above the keyboard, as a frame with a bar does by itself. */
  showKeyboardAvoiding?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BaseScreen(props: BaseScreenProps) {
  const { actions, onPressBtn } = props;
  const hasBar = Boolean(onPressBtn || actions);
  // Only the frame's own scroll area needs it, and measuring costs a second drawing.
  const [barHeight, setBarHeight] = useState(0);

  return (
    <View style={[styles.frame, props.style]}>
      {props.beforeContent}
      <ContentArea {...props} barHeight={hasBar ? barHeight : 0}>
        <Header style={styles.header}>{props.header}</Header>
        {props.children}
        {hasBar && !props.hideFreeSpaceHeight && <View style={styles.freeSpace} />}
      </ContentArea>
      {hasBar && (
        <View style={styles.bar} onLayout={props.disableScroll ? undefined : ({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
          {actions}
          {onPressBtn && <AppButton type="primary" size="full" title={props.titleBtn} disabled={props.disableBtn} onPress={onPressBtn} />}
        </View>
      )}
      {props.afterContent}
      {(hasBar || props.showKeyboardAvoiding) && <KeyboardSpace />}
      {props.showSpinner && <LoadingOverlay style={props.spinnerStyle}>{props.spinnerChildren}</LoadingOverlay>}
    </View>
  );
}

BaseScreen.Header = Header;
BaseScreen.Description = Description;

function ContentArea({ children, barHeight, ...props }: BaseScreenProps & { barHeight: number }) {
  const area = useRef<ScrollView>(null);
  const paddings = [!props.noHorizontalPadding && styles.sides, !props.noVerticalPadding && styles.ends, props.scrollStyle];
  if (props.disableScroll) return <View style={[styles.fill, paddings]}>{children}</View>;
  return (
    <KeyboardScrollView
      ref={area}
      barHeight={barHeight}
      keyboardShouldPersistTaps="handled"
      refreshControl={props.refreshControl}
      contentContainerStyle={[styles.grow, paddings]}
    >
      <ListRoom area={area}>
        {props.wrapWithTouchableOpacity ? (
          <Pressable accessible={false} tabIndex={-1} style={[styles.grow, styles.inert]}>
            {children}
          </Pressable>
        ) : (
          children
        )}
      </ListRoom>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', height: '100%', flexShrink: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  inert: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  sides: { paddingHorizontal: 16 },
  ends: { paddingTop: 24, paddingBottom: 16 },
  header: { marginBottom: 8 },
  freeSpace: { height: 100 },
  bar: { paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.grayBorder, backgroundColor: colors.white },
});

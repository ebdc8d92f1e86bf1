import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { errorReporter } from '@/platform/errorReporter';
import { AppButton } from '../buttons/AppButton';
import { AppText } from '../text/AppText';

interface DrawingGuardProps {
  /** Loads the records anew for another try, which would fail again with the same ones. Never fails. Without it none is offered. */
  renew?(): Promise<unknown>;
  children: ReactNode;
}

/** Shows a notice in place of what cannot be drawn, such as an unexpected record. Without it the whole application would vanish. */
export class DrawingGuard extends Component<DrawingGuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    errorReporter.captureException(error);
  }

  retry = async () => {
    await this.props.renew?.();
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.failure}>
        <AppText style={styles.text}>Не удалось показать экран</AppText>
        {this.props.renew && <AppButton type="primary" title="Повторить" onPress={this.retry} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  failure: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: colors.white },
  text: { textAlign: 'center' },
});

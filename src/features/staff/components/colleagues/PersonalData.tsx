import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Spinner } from '@/Components/screen/Spinner';
import { AppText } from '@/Components/text/AppText';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import type { Timer } from '@/helpers/timers';
import { hitSlop } from '@/platform/hitSlop';

const SHOWN_FOR_MS = 900_000;

interface Props<Data> {
  id: number;
  secondId?: number;
  label?: string;
  showErrorMessage?: boolean;
  getPersonalData: (id: number, secondId?: number) => Promise<Data | undefined>;
  setPersonalData: (data: Data) => void;
  children?: ReactNode;
}

/** Fetches a person's data at a press and shows its children for a quarter of an hour. Give it a `key` where its `id` can change. */
export function PersonalData<Data>(props: Props<Data>) {
  const { id, secondId, label = 'Показать данные', showErrorMessage = true } = props;
  const [isRevealed, setIsRevealed] = useState(false);
  const [isFetching, setIsFetching] = useState(false);
  const timers = useRef<Timer[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const personalDataButtonHandler = async () => {
    setIsFetching(true);
    try {
      const data = await props.getPersonalData(id, secondId);
      if (!data) return;
      props.setPersonalData(data);
      setIsRevealed(true);
      timers.current.push(setTimeout(() => setIsRevealed(false), SHOWN_FOR_MS));
    } catch (error) {
      if (showErrorMessage) showError('Ошибка', errorText(error));
    } finally {
      setIsFetching(false);
    }
  };

  const cover = isFetching ? (
    <Spinner size={18} />
  ) : (
    <AppText success selectable={false}>
      {label}
    </AppText>
  );
  return (
    <Pressable accessibilityRole="button" {...hitSlop(10)} onPress={personalDataButtonHandler} style={styles.block}>
      {isRevealed ? props.children : cover}
    </Pressable>
  );
}

const styles = StyleSheet.create({ block: { alignSelf: 'flex-start', maxWidth: '100%', minHeight: 20, gap: 2 } });

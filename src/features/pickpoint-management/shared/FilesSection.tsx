import { StyleSheet } from 'react-native';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { PHOTO_SLOTS, type PickPointPhotosViewModel } from './PickPointPhotosViewModel';

const LOCKABLE = [...PHOTO_SLOTS, 'leaseDocument', 'btiDocument', 'video'] as const;

export type ReadonlyMap = Record<(typeof LOCKABLE)[number], boolean>;

export const toFinalReadonlyMap = (readonly: boolean, exceptions: Partial<ReadonlyMap> = {}) =>
  Object.fromEntries(LOCKABLE.map((slot) => [slot, exceptions[slot] ?? readonly])) as ReadonlyMap;

export interface FilesMode {
  /** The form that completes an approved order. */
  isActivation?: boolean;
  /** An order that came back with remarks. */
  isRemark?: boolean;
}

export interface FilesSectionProps {
  uiStore: PickPointPhotosViewModel;
  finalReadonlyMap: ReadonlyMap;
}

export function SectionIntro({ title, paragraphs }: { title: string; paragraphs: readonly string[] }) {
  return (
    <>
      <Header style={styles.title}>{title}</Header>
      {paragraphs.map((text) => (
        <Description key={text} level="first" style={styles.paragraph}>
          {text}
        </Description>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 32 }, paragraph: { marginTop: 12 } });

export interface DateChooserProps {
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
  onPick: (date: Date) => void;
  /** Android only, where the chooser is a dialog that is open while it is mounted. */
  onDismiss: () => void;
}

import type { ShowAlert, ShownAlert } from './alert.types';

export const shownAlerts: ShownAlert[] = [];

export const showAlert: ShowAlert = (title, message, buttons, options) => {
  shownAlerts.push({ title, message, buttons, options });
};

export const AlertHost = (): null => null;

/** Presses a button of the newest alert and answers what its handler answers. */
export function pressAlertButton(text: string): unknown {
  const button = shownAlerts.at(-1)?.buttons?.find((candidate) => candidate.text === text);
  if (!button) throw new Error(`The last alert has no button "${text}": ${JSON.stringify(shownAlerts.at(-1))}`);
  return button.onPress?.();
}

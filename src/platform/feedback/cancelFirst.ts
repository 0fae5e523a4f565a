import type { AlertButton } from './types';

const isCancel = ({ style }: AlertButton) => style === 'cancel';

/** iPhones put "Cancel" on the left, wherever it is in the list. Elsewhere a used hand must find it there too. */
export const cancelFirst = (buttons: AlertButton[]): AlertButton[] => [
  ...buttons.filter(isCancel),
  ...buttons.filter((button) => !isCancel(button)),
];

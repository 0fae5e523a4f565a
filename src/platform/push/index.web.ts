import type { NoticeData, Push, PushStart } from './types';

export type * from './types';

let onOpened: PushStart['onOpened'] | undefined;

/** No push service reaches a page. A notice can be handed in as the page's own event "servaline:notice". */
globalThis.addEventListener?.('servaline:notice', (event) =>
  onOpened?.((event as CustomEvent<NoticeData>).detail),
);

export const push: Push = {
  start(options) {
    onOpened = options.onOpened;
  },
  disablePush(disabled) {
    if (disabled) onOpened = undefined;
  },
};

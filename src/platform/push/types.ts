/** The additional data of a notice, as the cloud sent it. */
export type NoticeData = Record<string, unknown>;

export interface PushStart {
  /** Names the user to the push service. */
  externalId: string;
  /** Hears each notice that the user opens; a later start replaces it. */
  onOpened: (data: NoticeData | undefined) => void;
}

export interface Push {
  /** Registers the phone for a user and switches push on. Notices that arrive in the foreground are shown. */
  start(options: PushStart): void;
  disablePush(disabled: boolean): void;
}

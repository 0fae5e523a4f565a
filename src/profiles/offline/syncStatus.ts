/** The results of synchronisation; profiles and tables only ever succeed or fail. */
export const SyncStatus = {
  NewSync: 'NewSync',
  UpdateSync: 'UpdateSync',
  NoSync: 'NoSync',
  FailedSync: 'FailedSync',
  SuccessSync: 'SuccessSync',
} as const;
export type SyncStatus = (typeof SyncStatus)[keyof typeof SyncStatus];

export interface SyncResult<Data> {
  data: Data;
  status: SyncStatus;
  /** Why it failed. */
  error?: string;
}

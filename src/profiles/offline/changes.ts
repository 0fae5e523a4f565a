/** The change of a stored profile that waits to be sent. */
export const SyncActions = {
  Add: 'ProfileAdded',
  Edit: 'ProfileEdited',
  Delete: 'ProfileDeleted',
  NoAction: 'NoAction',
} as const;
export type SyncActions = (typeof SyncActions)[keyof typeof SyncActions];

/** Kinds of local change. */
export const ReducerType = {
  Add: 'add',
  Update: 'update',
  Remove: 'remove',
  Clear: 'clear',
} as const;
export type ReducerType = (typeof ReducerType)[keyof typeof ReducerType];

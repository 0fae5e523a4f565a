/** How the set-up ends: without a home network, or with one. */
export enum FinalizeType {
  Skip = 0,
  Finalize = 1,
}

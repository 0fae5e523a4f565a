/** A browser's window has the shape that its user gives it. */
export const screenOrientation = {
  lockToPortrait: async (): Promise<void> => undefined,
  lockToLandscape: async (): Promise<void> => undefined,
};

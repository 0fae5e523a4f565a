export interface Analytics {
  /** From now on it is counted how the app is used. Nothing is counted before, nor by a build without a key. */
  enableCollection(): void;
  logEvent(name: string, details: Record<string, string>): void;
}

/** Failures carry the platform's word for the cause in a field `code`, such as "locationServicesOff". */
export interface Wifi {
  currentName(): Promise<string>;
  /** Android only: iOS does not tell. */
  isEnabled(): Promise<boolean>;
  /** Leaves the current network; true when the phone confirms it. */
  leave(): Promise<boolean>;
  /** Android 10 and newer. */
  join(name: string, password: string): Promise<void>;
  /** Joins the network in reach whose name begins so; iOS only. */
  joinByPrefix(prefix: string, password: string): Promise<void>;
  /** Sends what `exchange` requests over the Wi-Fi, also where that leads to no internet. */
  withoutInternet<Answer>(exchange: () => Promise<Answer>): Promise<Answer>;
}

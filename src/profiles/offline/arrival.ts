import { prepareOfflineDB } from './database';

/** Brings the offline data once, when they are first awaited; again only after a failure. */
class Arrival {
  isComplete = false;
  private underWay: Promise<void> | undefined;

  constructor(private readonly bring: () => Promise<void>) {}

  complete(): Promise<void> {
    this.underWay ??= this.bring().then(
      () => {
        this.isComplete = true;
      },
      (failure: unknown) => {
        this.underWay = undefined;
        throw failure;
      },
    );
    return this.underWay;
  }
}

let arrival = new Arrival(prepareOfflineDB);

/** Each sign-in says how the phone comes by the data; opening and filling the database would delay its first screen. */
export function bringOfflineDataBy(bring: () => Promise<void>): void {
  arrival = new Arrival(bring);
}

export const areOfflineDataThere = (): boolean => arrival.isComplete;

/** To await before the offline data are read. */
export const offlineDataArrival = (): Promise<void> => arrival.complete();

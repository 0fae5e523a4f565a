import { StringConstants } from '@/constants/strings';
import {
  answeredDatamap,
  initialState,
  wholeDatamap,
  type Datamap,
  type DatamapKey,
  type PartialDatamap,
} from '@/datamap';
import { ECHO_TIME, isSameValue } from '@/remoteControl/HeldChanges';
import {
  getItemsFromDataMap,
  isOffAccessPoint,
  joinedAccessPoint,
  setThermostatProperties,
} from '../../local/thermostat';
import { attemptThrice } from '../attempts';

const { ResponseStatus } = StringConstants;

const USUAL_INTERVAL = 5_000;
/** A thermostat takes its time to show what was written. */
const INTERVAL_AFTER_WRITE = 10_000;
const READS_AFTER_WRITE = 3;
/** Quick changes go together. */
const DEBOUNCE = 2_000;

const never = new Promise<never>(() => undefined);

/** The settings of a joined thermostat while they are looked at: read again and again, and written as they change. */
export class SettingsReview {
  private datamap?: Datamap;
  /** All changes since the start but those that were refused: each write carries them all. */
  private changes: PartialDatamap = {};
  private taken: PartialDatamap = {};
  /** What was written last, while the thermostat may still show the values before it. */
  private awaited: { changes: PartialDatamap; until: number } = { changes: {}, until: 0 };
  private reading?: ReturnType<typeof setInterval>;
  private underWay?: Promise<void>;
  private waitingWrite?: ReturnType<typeof setTimeout>;
  /** Counts what makes the answers to older reads outdated. */
  private writes = 0;
  private calls = 0;
  private isFollowed = false;

  /**
   * The access point is that of the one thermostat that is shown and gets the changes. Where it is not given, the first
   * one that is read counts.
   */
  constructor(
    private readonly onChange: (datamap: Datamap) => void,
    private accessPoint?: string,
  ) {}

  private show(datamap: Datamap) {
    this.datamap = datamap;
    this.onChange(datamap);
  }

  /** A failed read changes nothing. A slow thermostat is not asked again before it has answered. */
  read(): Promise<void> {
    this.underWay ??= this.readOnce().finally(() => (this.underWay = undefined));
    return this.underWay;
  }

  private async readOnce(): Promise<void> {
    const { writes } = this;
    const joined = await joinedAccessPoint();
    if (this.accessPoint && joined !== this.accessPoint) return;
    const answer = await getItemsFromDataMap().catch(() => undefined);
    if (answer?.status !== 200 || writes !== this.writes) return;
    try {
      const datamap = wholeDatamap(answeredDatamap(answer.json()));
      this.accessPoint ??= joined;
      this.show({ ...datamap, ...this.stillAwaited(datamap) });
    } catch {
      // Cut off half-way, or the thermostat has just started.
    }
  }

  private stillAwaited(shown: Datamap): PartialDatamap {
    const { changes, until } = this.awaited;
    const missing = Object.entries(changes).filter(
      ([key, value]) => Date.now() < until && !isSameValue(shown[key as DatamapKey], value),
    );
    this.awaited.changes = Object.fromEntries(missing);
    return this.awaited.changes;
  }

  startReading(): void {
    this.isFollowed = true;
    this.goOnReading();
  }

  /** A change that still waits is written. */
  stopReading(): void {
    this.isFollowed = false;
    this.pauseReading();
  }

  private pauseReading() {
    clearInterval(this.reading);
  }

  private goOnReading() {
    this.pauseReading();
    if (this.isFollowed) this.reading = setInterval(() => void this.read(), USUAL_INTERVAL);
  }

  private goOnReadingAfterWrite() {
    this.pauseReading();
    if (!this.isFollowed) return;
    let reads = 0;
    this.reading = setInterval(() => {
      reads += 1;
      if (reads === READS_AFTER_WRITE) this.goOnReading();
      void this.read();
    }, INTERVAL_AFTER_WRITE);
  }

  /** Shows other menus without telling the thermostat. */
  showMenus(commissionStatus: number): void {
    if (this.datamap) this.show({ ...this.datamap, commissionStatus });
  }

  /**
   * Writes a change once no other has followed for a while. False: the thermostat is out of reach. Fails when the
   * write failed, and never settles when a newer change took this one along.
   */
  async change<Key extends DatamapKey>(
    key: Key,
    value: Datamap[Key],
  ): Promise<typeof ResponseStatus.Success | false> {
    this.pauseReading();
    this.changes = { ...this.changes, [key]: value };
    clearTimeout(this.waitingWrite);
    const call = ++this.calls;
    const isOff = await isOffAccessPoint();
    if (call !== this.calls) return never;
    const { changes } = this;
    if (isOff) {
      this.takeBack(changes);
      this.goOnReading();
      return false;
    }
    await new Promise<void>((resolve) => {
      this.waitingWrite = setTimeout(resolve, DEBOUNCE);
    });
    if (!(await this.write(changes))) throw new Error('The thermostat has not taken the change');
    return ResponseStatus.Success;
  }

  private async write(changes: PartialDatamap): Promise<boolean> {
    this.writes += 1;
    const { status } = await setThermostatProperties(changes, this.accessPoint);
    if (status !== ResponseStatus.Success) return false;
    this.writes += 1;
    this.taken = { ...this.taken, ...changes };
    this.awaited = { changes, until: Date.now() + ECHO_TIME };
    this.show({ ...(this.datamap ?? initialState), ...changes } as Datamap);
    this.goOnReadingAfterWrite();
    return true;
  }

  /** Forgets what was refused, unless it has been changed again: it would spoil each write that follows. */
  private takeBack(refused: PartialDatamap): void {
    const newer = Object.entries(this.changes).filter(([key, value]) => refused[key as DatamapKey] !== value);
    this.changes = { ...this.taken, ...Object.fromEntries(newer) };
  }

  /** Writes all changes at once, three times at most. */
  async writeNow(): Promise<boolean> {
    this.pauseReading();
    const { changes } = this;
    const isDone = await attemptThrice(() => this.write(changes));
    if (isDone) return true;
    this.takeBack(changes);
    this.goOnReading();
    return false;
  }
}

export interface Fault {
  /**
   * error: the answer carries an error; nullData: its data is null; unauthorized: the credentials are refused;
   * delay: it comes late; unreachable: the connection breaks; lostAnswer: it breaks once all is done, or with a message
   * the cloud gives up waiting for its own work; dropSocket: live connections break, all of them at once, or the one
   * that starts the named subscription as soon as it has started; partAnswer: all is done, but the answer carries an
   * error beside its data.
   */
  kind:
    | 'error'
    | 'nullData'
    | 'unauthorized'
    | 'delay'
    | 'unreachable'
    | 'lostAnswer'
    | 'partAnswer'
    | 'dropSocket';
  /** An operation or root field, or `connection` for a live one; every one when not given. */
  operation?: string;
  /** Gone after the first request that it meets; otherwise it stays until it is cleared. */
  once?: boolean;
  message?: string;
  /** What the error, or the refusal of credentials, is called: the real cloud has several names for one. */
  errorType?: string;
  milliseconds?: number;
}

/** What is to go wrong. */
export class Faults {
  private readonly waiting = new Set<Fault>();

  /** Gives the way to clear the fault. */
  add(fault: Fault): () => void {
    this.waiting.add(fault);
    return () => this.waiting.delete(fault);
  }

  clear(): void {
    this.waiting.clear();
  }

  /** The faults of these kinds that meet a request with these names, by kind. */
  meet<Kind extends Fault['kind']>(kinds: readonly Kind[], names: readonly string[] = []) {
    const met: { [Each in Fault['kind']]?: Fault } = {};
    for (const fault of this.waiting) {
      if (met[fault.kind] || !(kinds as readonly string[]).includes(fault.kind)) continue;
      if (fault.operation && !names.includes(fault.operation)) continue;
      met[fault.kind] = fault;
      if (fault.once) this.waiting.delete(fault);
    }
    return met as { [Each in Kind]?: Fault };
  }
}

export const pause = (fault?: Fault) =>
  fault && new Promise((resolve) => setTimeout(resolve, fault.milliseconds ?? 1000));

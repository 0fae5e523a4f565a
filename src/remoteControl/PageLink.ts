import type { PartialDatamap } from '@/datamap';
import type { PageProtocol, PageState } from './protocols';

type Message = { type?: unknown; data?: unknown };

/** Whatever else a page may send is no message. */
function parseMessage(text: string): Message {
  try {
    return (JSON.parse(text) as Message | null) ?? {};
  } catch {
    return {};
  }
}

const isRecord = (data: unknown): data is PartialDatamap =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

const areSame = (some: readonly unknown[], others?: readonly unknown[]) =>
  some.every((value, index) => value === others?.[index]);

/** Keeps a thermostat's page informed while it listens. */
export class PageLink {
  private state?: PageState;
  private isListening = false;
  private readonly causes = new Map<string, unknown[]>();
  private readonly delayed = new Map<string, ReturnType<typeof setTimeout>>();

  constructor(
    private readonly protocol: PageProtocol,
    private readonly post: (text: string) => void,
  ) {}

  show(state: PageState): void {
    this.state = state;
    if (this.isListening) this.tell();
  }

  loadStarted(): void {
    this.isListening = false;
    this.causes.clear();
    this.delayed.forEach(clearTimeout);
  }

  loaded(): void {
    if (!this.protocol.readyType) this.start();
  }

  /** The settings that were changed in the page, if the text tells of any. */
  receive(text: string): PartialDatamap | undefined {
    const { type, data } = parseMessage(text);
    if (type === this.protocol.readyType && type !== undefined) this.start();
    return type === this.protocol.changesType && isRecord(data) ? data : undefined;
  }

  private start() {
    this.isListening = true;
    this.causes.clear();
    this.tell();
  }

  private tell() {
    const { state } = this;
    if (!state) return;
    for (const message of this.protocol.told) {
      const { type, delay } = message;
      const causes = message.causes(state);
      if (areSame(causes, this.causes.get(type))) continue;
      this.causes.set(type, causes);
      clearTimeout(this.delayed.get(type));
      const send = () => this.state && this.post(JSON.stringify({ type, data: message.data(this.state) }));
      if (delay === undefined) send();
      else this.delayed.set(type, setTimeout(send, delay));
    }
  }
}

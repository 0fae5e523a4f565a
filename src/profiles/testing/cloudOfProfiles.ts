import type { SystemProfile } from '../offline/tables';

export interface SentRequest {
  field: string;
  variables: { system_profile?: Record<string, unknown> & { id: string }; id?: string };
  headers: Record<string, string>;
}

type Answer = (variables: SentRequest['variables']) => unknown;

/** Stands at the end of the network: the cloud's profiles with its rules, and every request that reached it. */
export class CloudOfProfiles {
  readonly profiles = new Map<string, Partial<SystemProfile>>();
  readonly requests: SentRequest[] = [];
  /** What root fields answer; an error that they throw becomes the answer's error. */
  readonly answers: Record<string, Answer> = {
    getSystemProfiles: () => [...this.profiles.values()],
    createSystemProfile: ({ system_profile: input }) => {
      if (!input) return null;
      if (this.profiles.has(input.id)) throw new Error('SystemProfiles.PRIMARY must be unique');
      return this.store({ type: 'custom', organization_id: 'northwind', ...input });
    },
    updateSystemProfile: ({ system_profile: input }) => {
      const stored = this.existing(input?.id);
      return this.store({ ...stored, ...input });
    },
    deleteSystemProfile: ({ id = '' }) => {
      this.existing(id);
      this.profiles.delete(id);
      return { id };
    },
  };

  constructor() {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, request) => {
      const { query, variables = {} } = JSON.parse(String(request?.body));
      const field = /{\s*(\w+)/.exec(query)?.[1] ?? '';
      this.requests.push({ field, variables, headers: request?.headers as Record<string, string> });
      return { ok: true, json: async () => this.answer(field, variables) } as Response;
    });
  }

  get sent(): string[] {
    return this.requests.map(({ field }) => field);
  }

  private async answer(field: string, variables: SentRequest['variables']): Promise<object> {
    try {
      return { data: { [field]: (await this.answers[field]?.(variables)) ?? null } };
    } catch (error) {
      return { data: { [field]: null }, errors: [{ message: (error as Error).message }] };
    }
  }

  private existing(id = ''): Partial<SystemProfile> {
    const profile = this.profiles.get(id);
    if (!profile) throw new Error('System profile does not exist');
    return profile;
  }

  private store(input: Record<string, unknown>): object {
    const profile: Record<string, unknown> = {
      thermostat_protocol: { id: 'protocol', name: 'Unitary' },
      thermostat_model: null,
      equipment_models: [],
      updated_at: '2025-01-01T00:00:00.000Z',
      device_id: null,
      ...input,
    };
    this.profiles.set(String(input.id), profile);
    return profile;
  }
}

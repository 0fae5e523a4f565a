import type { SystemProfile } from '../offline/tables';

const member = (id: string) => ({ id, model_number: `${id}-036`, name: 'Three tons' });

export const family = (id: string, type = 'Outdoor') => ({
  id,
  prefix: id.toUpperCase(),
  name: 'Heat Pump',
  type,
  equipment_model_members: [member(`${id}-member`)],
});

/** A custom profile as the cloud sends it, with families on both sides. */
export const profile = (id: string, fields: Partial<SystemProfile> = {}) => ({
  id,
  name: id,
  description: null,
  thermostat_protocol_id: 'protocol',
  thermostat_protocol: { id: 'protocol', name: 'Unitary' } as SystemProfile['thermostat_protocol'],
  thermostat_model: { id: 'model', name: 'Axo', type: null },
  settings: '{"a":0,"b":2}',
  type: 'custom',
  organization_id: 'northwind',
  equipment_models: [family('outdoor'), family('indoor', 'Indoor')],
  updated_at: '2025-01-01T00:00:00.000Z',
  ...fields,
});

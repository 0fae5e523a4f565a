/** What the cloud answers for a large organisation: test data in believable sizes. */
const createdAt = '2024-02-01T08:00:00.000Z';

const rows = <Row>(count: number, row: (index: number) => Row): Row[] =>
  Array.from({ length: count }, (_, index) => row(index));
const uuid = (kind: number, index: number): string =>
  `54c513d9-7a48-4187-${String(kind).padStart(4, '0')}-${String(index).padStart(12, '0')}`;
const settings = (keys: number): string =>
  JSON.stringify(Object.fromEntries(rows(keys, (index) => [`ctOutdoorSettingNumber${index}`, index % 255])));

const protocol = { id: uuid(1, 0), name: 'Unitary' };
const profileSettings = settings(220);

const family = (index: number) => ({
  id: uuid(2, index),
  prefix: `FAM${index}`,
  name: index % 2 ? 'Air Handler' : 'Heat Pump',
  type: index % 2 ? 'Indoor' : 'Outdoor',
  title: `Family ${index}`,
  description: 'Variable speed',
  imageURL: null,
  thermostat_protocol_id: protocol.id,
  equipment_model_members: rows(10, (member) => ({
    id: uuid(3, index * 10 + member),
    model_number: `FAM${index}-0${member}`,
    name: `Model ${member}`,
  })),
  dummy_model_number: `FAM${index}XX`,
});

export const largeOrganisation = {
  ClimateZoneSettings: {
    climateZoneSetting: rows(160, (index) => ({
      id: uuid(4, index),
      climate_zone: `${(index % 8) + 1}A`,
      name: 'Heat Pump',
      operating_model: 'CT',
      refrigerant_type: null,
      settings: settings(14),
      created_at: createdAt,
      updated_at: createdAt,
    })),
    brandProfileSetting: rows(3, (index) => ({
      id: uuid(5, index),
      brand: `Brand ${index}`,
      settings: settings(20),
      created_at: createdAt,
      updated_at: createdAt,
    })),
  },
  ClimateZoneMapping: {
    usClimateZone: rows(3200, (index) => ({
      id: uuid(6, index),
      county: `County ${index}`,
      climate_zone: '4A',
      created_at: createdAt,
      updated_at: createdAt,
      state: { id: uuid(7, index % 50), name: `State ${index % 50}`, short_code: `S${index % 50}` },
    })),
    canadaClimateZone: rows(600, (index) => ({
      id: uuid(8, index),
      latitude: `${45 + index / 100}`,
      longitude: `${-75 - index / 100}`,
      climate_zone: '6',
      created_at: createdAt,
      updated_at: createdAt,
    })),
  },
  ThermostatProtocol: [{ ...protocol, is_tovrel_brand: true, created_at: createdAt, updated_at: createdAt }],
  ThermostatModel: [{ id: uuid(9, 0), name: 'Axo', type: 'Axo' }],
  EquipmentModels: rows(400, (index) => ({ ...family(index), operating_model: 'CT', is_tovrel_brand: true })),
  EquipmentSettings: rows(30, (index) => ({
    id: uuid(10, index),
    name: 'Heat Pump',
    operating_model: `Model ${index}`,
    settings: settings(100),
    created_at: createdAt,
    updated_at: createdAt,
  })),
  SystemTestList: rows(1500, (index) => ({
    id: uuid(11, index),
    type: 'Heat Pump',
    tonnage: 1.5 + (index % 8) / 2,
    liquid_pipe: '3/8',
    vapor_pipe: '7/8',
    pipe_length_min: index,
    pipe_length_max: index + 10,
    indoor_coil_installed: true,
    a: 0.1,
    b: 0.2,
    c: 0.3,
    d: 0.4,
  })),
  WritableKeys: rows(900, (index) => ({ key_name: `ctOutdoorSettingNumber${index}` })),
  SystemProfile: rows(500, (index) => ({
    id: uuid(12, index),
    name: `Profile ${index}`,
    description: null,
    thermostat_protocol_id: protocol.id,
    settings: profileSettings,
    type: index < 4 ? 'default' : 'custom',
    organization_id: index < 4 ? null : 'organisation',
    updated_at: createdAt,
    thermostat_protocol: protocol,
    thermostat_model: { id: uuid(9, 0), name: 'Axo', type: 'Axo' },
    equipment_models: [family((index * 2) % 400), family((index * 2 + 1) % 400)],
  })),
};

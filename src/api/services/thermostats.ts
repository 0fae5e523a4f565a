import {
  createThermostat,
  deleteThermostat,
  getThermostatDetails,
  getThermostatInformation,
  getThermostatModels,
  getThermostats,
  grantPermission,
  sendAccessCode,
  updateThermostat,
  updateThermostatSettings,
} from '@/api/documents';
import type { CreateThermostatInput, UpdateThermostatInput } from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { filled, present } from './answers';

export const ThermostatService = {
  async getThermostatModels() {
    const { data } = await GraphqlExecutor.execute(getThermostatModels);
    return filled(data?.getThermostatModels, 'Failed to Fetch Thermostat Models');
  },

  /** The thermostats of a system. */
  async getThermostats(id: string) {
    const { data } = await GraphqlExecutor.execute(getThermostats, { id });
    return present(data?.getThermostats, 'Failed to Fetch Thermostats');
  },

  async GetThermostatInformation(certificateId: string, serialNumber: string) {
    const { data } = await GraphqlExecutor.execute(getThermostatInformation, { certificateId, serialNumber });
    return present(data?.getThermostatInformation, 'Failed to Fetch Thermostat Information');
  },

  async addThermostat(thermostat: CreateThermostatInput) {
    const { data } = await GraphqlExecutor.execute(createThermostat, { thermostat });
    return present(data?.createThermostat, 'Failed to Fetch Thermostat Models');
  },

  async updateThermostat(thermostat: UpdateThermostatInput) {
    const { data } = await GraphqlExecutor.execute(updateThermostat, { thermostat });
    return present(data?.updateThermostat, 'Failed to Update thermostat details');
  },

  async delete(id: string) {
    const { data } = await GraphqlExecutor.execute(deleteThermostat, { id });
    return present(data?.deleteThermostat, 'Failed to delete thermostat');
  },

  /** Sends the homeowner an access code. */
  async requestAccess(id: string) {
    const { data } = await GraphqlExecutor.execute(sendAccessCode, { id });
    return present(data?.sendAccessCode, 'Failed to Send Access Code');
  },

  async verifyAccessCode(id: string, access_code: string) {
    const { data } = await GraphqlExecutor.execute(grantPermission, { id, access_code });
    return present(data?.grantPermission, 'Failed to grant permission for Access Code');
  },

  /** Writes the changed keys of a datamap. */
  async updateThermostatSettings(id: string, settings: object) {
    return (await GraphqlExecutor.execute(updateThermostatSettings, { id, data: JSON.stringify(settings) }))
      .data;
  },

  async getThermostatDetails(id: string) {
    const { data } = await GraphqlExecutor.execute(getThermostatDetails, { id });
    return present(data?.getThermostatDetails, 'Failed to Fetch Thermostat Details');
  },
};

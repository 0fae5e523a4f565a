import {
  deleteLocation,
  getCountries,
  getLocations,
  getStates,
  updateLocation,
  validateLocation,
} from '@/api/documents';
import type {
  CreateLocationInput,
  ListingFilterValue,
  UpdateLocationInput,
} from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { filled, present } from './answers';

export const LocationService = {
  async getCountries() {
    const { data } = await GraphqlExecutor.execute(getCountries);
    const countries = filled(data?.getCountries, 'Failed to Fetch Countries');
    return countries.filter(({ short_code }) => short_code !== 'Invalid');
  },

  async getStates(id: string) {
    const { data } = await GraphqlExecutor.execute(getStates, { id });
    return filled(data?.getStates, 'Failed to Fetch States');
  },

  async updateLocation(location: UpdateLocationInput) {
    const { data } = await GraphqlExecutor.execute(updateLocation, { location });
    return present(data?.updateLocation, 'Failed to update location');
  },

  validateLocation: (location: CreateLocationInput) =>
    GraphqlExecutor.execute(validateLocation, { location }),

  async getAllLocations(filter: ListingFilterValue[]) {
    return (await GraphqlExecutor.execute(getLocations, { filter })).data?.getLocations;
  },

  async deleteLocationRequest(id: string) {
    const { data } = await GraphqlExecutor.execute(deleteLocation, { id });
    return present(data?.deleteLocation, 'Failed to delete location');
  },
};

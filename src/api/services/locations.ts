import {
  deleteLocation,
  getCountries,
  getLocations,
  getStates,
  updateLocation,
  validateLocation,
} from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import type {
  CreateLocationInput,
  ListingFilterValue,
  UpdateLocationInput,
} from '@/api/documents/schema.generated';
import { filled } from './answers';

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

  updateLocation: (location: UpdateLocationInput) => GraphqlExecutor.execute(updateLocation, { location }),

  validateLocation: (location: CreateLocationInput) =>
    GraphqlExecutor.execute(validateLocation, { location }),

  async getAllLocations(filter: ListingFilterValue[]) {
    return (await GraphqlExecutor.execute(getLocations, { filter })).data?.getLocations;
  },

  async deleteLocationRequest(id: string) {
    return (await GraphqlExecutor.execute(deleteLocation, { id })).data?.deleteLocation;
  },
};

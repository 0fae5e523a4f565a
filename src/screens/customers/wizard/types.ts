import type { CustomerListItem, EntityStatus, LocationRecord } from '@/store/records';
import type { CustomerFormValues } from '../forms/CustomerForm';
import type { LocationFormValues } from '../forms/LocationForm';

interface WizardThermostat {
  /** Of the chosen thermostat model. */
  name: string;
  thermostat_model_id: string;
  /** Unique in the list. */
  certificate_id: string;
  serial_number: string;
  status: EntityStatus | null;
}

export interface WizardEquipment {
  /** Tells the rows apart; never sent. */
  id: string;
  model_number: string;
  serial_number: string;
  name: string;
  type: string;
  status: EntityStatus;
  /** The thermostat that reported it; none when it was entered by hand. */
  certificate_id?: string;
}

type ListedCustomer = Pick<CustomerListItem, 'id'> &
  Partial<Pick<CustomerListItem, 'first_name' | 'last_name' | 'email'>>;
export type NewLocation = Omit<LocationFormValues, 'id'>;

/** What the steps have collected. A listed customer or location has an `id`, a new one has none. */
export interface FormPayload {
  customer?: ListedCustomer | CustomerFormValues;
  location?: LocationRecord | NewLocation;
  name: string;
  thermostats: WizardThermostat[];
  equipments: WizardEquipment[];
}

/** What a step adds to the payload when "Next" is pressed; nothing keeps the wizard on the step. */
export type StepAnswer = Partial<FormPayload> | undefined;

export interface StepProps {
  payload: FormPayload;
  /** Puts what the user enters into the payload at once, so that no step back loses it. */
  change: (fields: Partial<FormPayload>) => void;
  /** For a step that checks its input: receives the check that "Next" waits for, at each drawing. */
  bindCheck: (check: () => StepAnswer | Promise<StepAnswer>) => void;
  /** The step's own form, such as that of a new location. "Back" closes it first. */
  isFormOpen: boolean;
  openForm: () => void;
}

import { useRef, useState } from 'react';
import { ADD_JOB_THERMOSTAT, GET_THERMOSTAT_CERTIFICATE_ID, LIST_JOB_TASKS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import {
  networkErrorAlertData,
  thermostatNotFoundAlertData,
  thermostatPresentAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { useIsShown } from '@/components/common/navigation/useIsShown';
import { useOneAtATime } from '@/components/common/sending/useOneAtATime';
import { useFlow } from '@/flow';
import { losesAnswer, mayBeMade } from '@/platform/graphql';
import type { JobTask } from '@/store/jobRecords';
import { ALPHANUMERIC_UNDERSCORE } from '@/utils/validation';
import { readTasks } from '../taskRecords';
import type { Zones } from '../verification/ZoneSwitches';
import { readLabel } from './readLabel';

const isSame = ({ certificate_id, serial_number }: Partial<JobTask>, identifier: string) =>
  certificate_id === identifier || serial_number?.toUpperCase() === identifier;

async function findIdentifier(serial_number: string): Promise<string | undefined> {
  const { data } = await GraphqlExecutor.execute(GET_THERMOSTAT_CERTIFICATE_ID, { serial_number });
  return data?.getThermostatCertificateId?.thermostat_certificate_id ?? undefined;
}

/** A thermostat on its way into the flow's job. */
export function useNewThermostat(onAdded: () => void) {
  const { getState } = useFlow();
  const [identifier, setIdentifier] = useState('');
  const [zones, setZones] = useState<Zones>({ is_zone_board: false, is_zone_1: false });
  const [alert, setAlert] = useState<AlertData>();
  const { isBusy, run: runAlone } = useOneAtATime();
  const unanswered = useRef('');
  const isShown = useIsShown();

  /** Shows the alert that the work ends with, if any. */
  const run = (work: () => Promise<AlertData | void>) =>
    runAlone(async () => {
      const outcome = await work().catch((failure: unknown) =>
        losesAnswer(failure) ? networkErrorAlertData : thermostatNotFoundAlertData,
      );
      setAlert(outcome ?? undefined);
    });

  const takeLabel = (text: string) => {
    const reading = readLabel(text);
    if (!reading) return setAlert(thermostatNotFoundAlertData);
    if ('identifier' in reading) return setIdentifier(reading.identifier);
    void run(async () => {
      const found = await findIdentifier(reading.serialNumber).catch((failure: unknown) => {
        // The number serves as well, and the label may be out of sight once there is a network.
        if (losesAnswer(failure)) setIdentifier(reading.serialNumber);
        throw failure;
      });
      if (!found) return thermostatNotFoundAlertData;
      setIdentifier(found);
    });
  };

  const add = () =>
    run(async () => {
      const certificate_id = identifier.trim().toUpperCase();
      const { id: job_id } = getState().job.currentJob;
      const isPresent = (await readTasks(LIST_JOB_TASKS, job_id)).some((task) =>
        isSame(task, certificate_id),
      );
      if (isPresent && unanswered.current !== certificate_id) return thermostatPresentAlertData;
      if (!isPresent) {
        unanswered.current = '';
        const input = { job_id, certificate_id, ...zones };
        const { data } = await GraphqlExecutor.execute(ADD_JOB_THERMOSTAT, { input }).catch(
          (failure: unknown) => {
            // It may be in the job all the same, which the next press finds out.
            if (mayBeMade(failure)) unanswered.current = certificate_id;
            throw failure;
          },
        );
        if (!data?.addJobThermostat) return thermostatNotFoundAlertData;
      }
      if (isShown.current) onAdded();
    });

  return {
    identifier,
    type: (text: string) => {
      if (text === '' || ALPHANUMERIC_UNDERSCORE.test(text)) setIdentifier(text);
    },
    zones,
    setZones,
    isBusy,
    alert,
    closeAlert: () => setAlert(undefined),
    takeLabel,
    add,
  };
}

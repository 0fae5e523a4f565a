import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useReducer } from 'react';
import { useFlow, type Flow } from '@/flow';
import type { CommissioningNavigation } from '@/routes/commissioning';
import { useInFront } from '../useInFront';
import { begunAt, forgetWait, keepWait } from './longWaits';
import {
  type Event,
  firstStages,
  type Leaving,
  next,
  type Stage,
  type State,
  type Stop,
  waitsAfter,
} from './machine';
import { requests } from './requests';
import { watches } from './watches';

export interface Verification {
  /** Undefined for the moment in which another screen opens. */
  stage?: Stage;
  /** When the stage began. */
  since: number;
  send: (event: Event) => void;
}

interface Place {
  state: State;
  since: number;
}

/** A wait that was begun before goes on from there. */
function arrive(flow: Flow, state: State): Place {
  const wait = typeof state === 'string' ? waitsAfter[state] : undefined;
  const since = begunAt(flow, wait);
  return wait && since !== undefined ? { state: wait, since } : { state, since: Date.now() };
}

const move = (flow: Flow, place: Place, event: Event): Place => {
  const state = next(place.state, event);
  return state === place.state ? place : arrive(flow, state);
};

/** Takes the user from one of the stops on the way to a step to the next, or to the step. */
export function useVerification(at: Stop): Verification {
  const navigation = useNavigation<CommissioningNavigation>();
  const isInFront = useInFront();
  const flow = useFlow();
  const [{ state, since }, dispatch] = useReducer(
    (place: Place, event: Event) => move(flow, place, event),
    firstStages[at],
    (first) => arrive(flow, first),
  );
  const stage = typeof state === 'string' ? state : undefined;

  const send = useCallback(
    (event: Event) => {
      if (event === 'cancelled' || event === 'refused') forgetWait(flow);
      dispatch(event);
    },
    [flow],
  );

  useEffect(() => {
    if (stage) keepWait(flow, stage, since);
  }, [flow, stage, since]);

  useEffect(() => {
    const request = stage && requests[stage];
    if (!request) return;
    const ending = new AbortController();
    const settle = (event: Event) => {
      if (!ending.signal.aborted) send(event);
    };
    request(flow, at, ending.signal).then(settle, () => settle('failed'));
    return () => ending.abort();
  }, [flow, at, stage, send]);

  useEffect(
    () => (stage && isInFront ? watches[stage]?.({ flow, at, since, send }) : undefined),
    [flow, at, stage, since, isInFront, send],
  );

  useEffect(() => {
    if (typeof state === 'string' || !isInFront) return;
    leave(navigation, flow.id, at, state);
    send('left');
  }, [flow, at, state, isInFront, navigation, send]);

  return { stage, since, send };
}

/** The stops replace each other, so that the way back always leads to the task list. */
function leave(navigation: CommissioningNavigation, flow: string, at: Stop, { open, ...leaving }: Leaving) {
  const params = { ...leaving.params, flow };
  if (open === at) return;
  if (open === 'JobTasks') navigation.popTo(open, params);
  else
    navigation.dispatch(
      at === 'JobTasks' ? StackActions.push(open, params) : StackActions.replace(open, params),
    );
}

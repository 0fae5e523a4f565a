import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useReducer } from 'react';
import type { CommissioningNavigation } from '../routes';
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
function arrive(state: State): Place {
  const wait = typeof state === 'string' ? waitsAfter[state] : undefined;
  const since = begunAt(wait);
  return wait && since !== undefined ? { state: wait, since } : { state, since: Date.now() };
}

const move = (place: Place, event: Event): Place => {
  const state = next(place.state, event);
  return state === place.state ? place : arrive(state);
};

/** Takes the user from one of the stops on the way to a step to the next, or to the step. */
export function useVerification(at: Stop): Verification {
  const navigation = useNavigation<CommissioningNavigation>();
  const isInFront = useInFront();
  const [{ state, since }, dispatch] = useReducer(move, firstStages[at], arrive);
  const stage = typeof state === 'string' ? state : undefined;

  const send = useCallback((event: Event) => {
    if (event === 'cancelled' || event === 'refused') forgetWait();
    dispatch(event);
  }, []);

  useEffect(() => {
    if (stage) keepWait(stage, since);
  }, [stage, since]);

  useEffect(() => {
    const request = stage && requests[stage];
    if (!request) return;
    const ending = new AbortController();
    const settle = (event: Event) => {
      if (!ending.signal.aborted) send(event);
    };
    request(at, ending.signal).then(settle, () => settle('failed'));
    return () => ending.abort();
  }, [at, stage, send]);

  useEffect(
    () => (stage && isInFront ? watches[stage]?.({ at, since, send }) : undefined),
    [at, stage, since, isInFront, send],
  );

  useEffect(() => {
    if (typeof state === 'string' || !isInFront) return;
    leave(navigation, at, state);
    send('left');
  }, [at, state, isInFront, navigation, send]);

  return { stage, since, send };
}

/** The stops replace each other, so that the way back always leads to the task list. */
function leave(navigation: CommissioningNavigation, at: Stop, { open, params }: Leaving) {
  if (open === at) return;
  if (open === 'JobTasks') navigation.popTo(open);
  else
    navigation.dispatch(
      at === 'JobTasks' ? StackActions.push(open, params) : StackActions.replace(open, params),
    );
}

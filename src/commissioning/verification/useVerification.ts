import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';
import type { CommissioningNavigation } from '../routes';
import { useInFront } from '../useInFront';
import { type Event, firstStages, type Leaving, next, type Stage, type State, type Stop } from './machine';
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

const move = (place: Place, event: Event): Place => {
  const state = next(place.state, event);
  return state === place.state ? place : { state, since: Date.now() };
};

/** Takes the user from one of the stops on the way to a step to the next, or to the step. */
export function useVerification(at: Stop): Verification {
  const navigation = useNavigation<CommissioningNavigation>();
  const isInFront = useInFront();
  const [{ state, since }, send] = useReducer(move, at, () => ({
    state: firstStages[at],
    since: Date.now(),
  }));
  const stage = typeof state === 'string' ? state : undefined;

  useEffect(() => {
    const request = stage && requests[stage];
    if (!request) return;
    const ending = new AbortController();
    const settle = (event: Event) => {
      if (!ending.signal.aborted) send(event);
    };
    request(at, ending.signal).then(settle, () => settle('failed'));
    return () => ending.abort();
  }, [at, stage]);

  useEffect(
    () => (stage && isInFront ? watches[stage]?.({ at, since, send }) : undefined),
    [at, stage, since, isInFront],
  );

  useEffect(() => {
    if (typeof state === 'string' || !isInFront) return;
    leave(navigation, at, state);
    send('left');
  }, [at, state, isInFront, navigation]);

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

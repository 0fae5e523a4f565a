import {
  combineReducers,
  configureStore,
  createSlice,
  Tuple,
  type Action,
  type PayloadAction,
  type Store,
} from '@reduxjs/toolkit';
import { createContext, useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { createSelectorHook, createStoreHook, Provider, type ReactReduxContextValue } from 'react-redux';
import type { PropsOf } from '@/components/common/navigation/lazyComponent';
import { lazyScreen } from '@/components/common/navigation/lazyScreen';
import { systemProfileReducer } from '@/datamap';
import { randomUUID } from '@/platform/randomId';
import type { SystemTestOption } from '@/profiles/offline/tables';
import type { ReportUrls } from '@/routes/commissioning';
import type { NameSaveProfileParams, SystemProfileEditParams, FoundEquipment } from '@/routes/profiles';
import job from './job';

/**
 * Where the settings of a flow go: among the organisation's profiles, to the thermostat whose access point the phone
 * has joined, or to a thermostat of a job.
 */
export type FlowTarget = 'library' | 'joinedThermostat' | 'job';

/** What the screens of a flow give to each other. */
interface Handed {
  /** The profile that is edited. */
  edited?: SystemProfileEditParams;
  /** The same on its way to a name. */
  unnamed?: NameSaveProfileParams;
  /** The network of the thermostat whose settings these are. */
  accessPoint?: string;
  /** What a profile is chosen for; null where no equipment was looked for. */
  equipment: FoundEquipment[] | null;
  /** The rows of the trim chart for the equipment that is tested. */
  trimChart: SystemTestOption[];
  reports: ReportUrls;
}

const handed = createSlice({
  name: 'handed',
  initialState: { equipment: null, trimChart: [], reports: {} } as Handed,
  reducers: {
    hand: (state, { payload }: PayloadAction<Partial<Handed>>) => ({ ...state, ...payload }),
  },
});
export const { hand } = handed.actions;

const reducer = combineReducers({ job, systemProfile: systemProfileReducer, handed: handed.reducer });
type FlowState = ReturnType<typeof reducer>;

/**
 * A way through several screens that ends with settings, or with the work on a job. Each has a store of its
 * own: whatever else is opened meanwhile, its screens go on with their own profile, job and task.
 */
export interface Flow extends Store<FlowState> {
  readonly id: string;
  readonly target: FlowTarget;
}

/** The parameter by which all screens of a flow know it. */
export interface FlowParams {
  flow: string;
}

interface OpenFlow {
  flow: Flow;
  screens: number;
}

const openFlows = new Map<string, OpenFlow>();

/** A second tap takes the place of the first one's flow before that has a screen. A few may still be on their way to theirs. */
const MOST_WITHOUT_SCREEN = 5;

function forgetAbandoned(): void {
  const waiting = [...openFlows].filter(([, { screens }]) => screens === 0);
  waiting.slice(0, -MOST_WITHOUT_SCREEN).forEach(([id]) => openFlows.delete(id));
}

/** Begins a flow with what the actions put into it, and gives the parameters of its first screen. */
export function openFlow(target: FlowTarget, ...start: Action[]): FlowParams {
  const store = configureStore({ reducer, middleware: () => new Tuple(), devTools: false });
  const flow: Flow = { ...store, id: randomUUID(), target };
  start.forEach(flow.dispatch);
  openFlows.set(flow.id, { flow, screens: 0 });
  forgetAbandoned();
  return { flow: flow.id };
}

export const findFlow = (id: string): Flow | undefined => openFlows.get(id)?.flow;

const FlowContext = createContext<ReactReduxContextValue<FlowState> | null>(null);

export const useFlow = createStoreHook(FlowContext) as unknown as () => Flow;
export const useFlowSelector = createSelectorHook(FlowContext).withTypes<FlowState>();

interface InFlowProps {
  id: string;
  children: ReactNode;
}

/** Gives its flow to a screen. The flow ends with the last of its screens. */
export function InFlow({ id, children }: InFlowProps) {
  const [open] = useState(() => openFlows.get(id));
  useEffect(() => {
    if (!open) return;
    open.screens += 1;
    openFlows.set(id, open);
    return () => {
      open.screens -= 1;
      if (open.screens === 0) openFlows.delete(id);
    };
  }, [id, open]);
  // No address leads into a flow.
  if (!open) throw new Error('The flow is over');
  return (
    <Provider store={open.flow} context={FlowContext}>
      {children}
    </Provider>
  );
}

interface FlowScreenProps {
  route: { params: FlowParams };
}

/** A screen, loaded as `lazyScreen` does, that works on the flow which its route names. */
export function flowScreen<Module, Name extends keyof Module>(load: () => Promise<Module>, name: Name) {
  const Screen = lazyScreen(load, name) as ComponentType<object>;
  return function FlowScreen(props: object) {
    const { flow } = (props as FlowScreenProps).route.params;
    return (
      <InFlow key={flow} id={flow}>
        <Screen {...props} />
      </InFlow>
    );
  } as ComponentType<PropsOf<Module[Name]>>;
}

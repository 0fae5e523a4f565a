import { DeviceEventEmitter } from 'react-native';

export interface EventSubscription {
  remove(): void;
}

/** Events that any screen of the app may send and hear, by name. */
export const events = {
  emit: (name: string, payload?: unknown): void => DeviceEventEmitter.emit(name, payload),
  addListener: (name: string, listener: (payload: unknown) => void): EventSubscription =>
    DeviceEventEmitter.addListener(name, listener),
};

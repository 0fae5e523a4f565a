/** What waits to be shown, for the component that shows it. */
export function createQueue<T>() {
  let waiting: readonly T[] = [];
  const listeners = new Set<() => void>();
  const change = (next: readonly T[]) => {
    waiting = next;
    listeners.forEach((listener) => listener());
  };
  return {
    add: (entry: T) => change([...waiting, entry]),
    /** Puts an entry in the place of all others. */
    replace: (entry: T) => change([entry]),
    remove: (entry: T) => change(waiting.filter((other) => other !== entry)),
    current: () => waiting,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

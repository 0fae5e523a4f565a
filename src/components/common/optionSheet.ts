let count = 0;
const listeners = new Set<() => void>();

/** Tells how often a sheet of options has opened. */
export const optionSheet = {
  openings: () => count,
  noteOpening: () => {
    count += 1;
    listeners.forEach((listener) => listener());
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

interface Repetition {
  first: number;
  every: number;
}

/** Reads again and again, each time that long after the last answer. A reading that fails is made good by the next. */
export function repeat(read: (signal: AbortSignal) => Promise<void>, { first, every }: Repetition) {
  const ending = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const wait = (milliseconds: number) => {
    clearTimeout(timer);
    timer = setTimeout(async () => {
      await read(ending.signal).catch(() => undefined);
      if (!ending.signal.aborted) wait(every);
    }, milliseconds);
  };
  wait(first);
  return {
    now: () => wait(0),
    end: () => {
      ending.abort();
      clearTimeout(timer);
    },
  };
}

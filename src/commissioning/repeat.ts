interface Repetition {
  first: number;
  every: number;
}

/** Reads again and again, each time that long after the last answer. A reading that fails is made good by the next. */
export function repeat(read: (signal: AbortSignal) => Promise<void>, { first, every }: Repetition) {
  let underWay = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;
  const start = async () => {
    // What an earlier reading still brings would be older.
    underWay.abort();
    underWay = new AbortController();
    const { signal } = underWay;
    await read(signal).catch(() => undefined);
    if (!signal.aborted) wait(every);
  };
  const wait = (milliseconds: number) => {
    // A button may outlast what it asked for by a moment.
    if (isOver) return;
    clearTimeout(timer);
    timer = setTimeout(() => void start(), milliseconds);
  };
  wait(first);
  return {
    now: () => wait(0),
    end: () => {
      isOver = true;
      underWay.abort();
      clearTimeout(timer);
    },
  };
}

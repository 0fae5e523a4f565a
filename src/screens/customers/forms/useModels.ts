import { useCallback, useEffect, useState } from 'react';

/** The models that a unit is chosen from, read when its form opens. `read` must be the same function at each drawing. */
export function useModels<Model>(read: () => Promise<Model[]>) {
  const [models, setModels] = useState<Model[]>([]);
  const [isReading, setReading] = useState(true);

  const readAll = useCallback(async () => {
    setReading(true);
    try {
      const loaded = await read();
      setModels(loaded);
      return loaded;
    } finally {
      setReading(false);
    }
  }, [read]);
  useEffect(() => void readAll().catch(() => undefined), [readAll]);

  return {
    models,
    isReading,
    /** The models, read again when the last attempt failed. */
    load: async () => (models.length > 0 ? models : readAll()),
  };
}

import { useCallback, useEffect, useState } from 'react';

/** The models that a unit is chosen from, read when its form opens. `read` must be the same function at each drawing. */
export function useModels<Model>(read: () => Promise<Model[]>) {
  const [models, setModels] = useState<Model[]>([]);
  const [isReading, setReading] = useState(true);

  const readAll = useCallback(async () => {
    const loaded = await read().catch(() => []);
    setModels(loaded);
    setReading(false);
    return loaded;
  }, [read]);
  useEffect(() => void readAll(), [readAll]);

  /** The models, read again when the last attempt failed. */
  const load = async (): Promise<Model[]> => {
    if (models.length > 0) return models;
    setReading(true);
    return readAll();
  };

  return { models, isReading, load };
}

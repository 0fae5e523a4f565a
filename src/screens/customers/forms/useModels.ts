import { useState } from 'react';
import { useReadingOf } from '@/components/common/reading/useReading';

/** The models that a unit is chosen from, read when its form opens. */
export function useModels<Model>(read: () => Promise<Model[]>) {
  const { shown, awaited, accept } = useReadingOf('all', read);
  const [isReadingAgain, setReadingAgain] = useState(false);
  const models = shown?.answer ?? [];
  return {
    models,
    isReading: awaited !== undefined || isReadingAgain,
    /** The models, read again when the last attempt failed. */
    load: async () => {
      if (models.length > 0) return models;
      setReadingAgain(true);
      try {
        const answer = await read();
        accept('all', answer);
        return answer;
      } finally {
        setReadingAgain(false);
      }
    },
  };
}

import { useReadingOf } from '@/components/common/reading/useReading';

/** The models that a unit is chosen from, read when its form opens. */
export function useModels<Model>(read: () => Promise<Model[]>) {
  const { shown, awaited, accept } = useReadingOf('all', read);
  const models = shown?.answer ?? [];
  return {
    models,
    isReading: awaited !== undefined,
    /** The models, read again when the last attempt failed. */
    load: async () => {
      if (models.length > 0) return models;
      const answer = await read();
      accept('all', answer);
      return answer;
    },
  };
}

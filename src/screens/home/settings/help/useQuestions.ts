import { GET_FAQ_DATA } from '@/api/documents/application';
import { GraphqlExecutor } from '@/api/executor';
import { present } from '@/api/services/answers';
import { keptAnswer } from '@/components/common/reading/keptAnswer';
import { useReadingOf } from '@/components/common/reading/useReading';
import { getBrandName } from '@/constants/brand';

export const fetchFailed = 'Error fetching FAQ data.';

type Brand = ReturnType<typeof getBrandName>;

const published = { filter: 'published', sortBy: 'Published' } as const;
const read = async (brand: Brand) => {
  const { data } = await GraphqlExecutor.execute(GET_FAQ_DATA, { ...published, brand });
  return present(data?.getFaqs, fetchFailed);
};
const kept = keptAnswer<Awaited<ReturnType<typeof read>>, Brand>();

/** The questions that dealers of the app's brand ask most, with their answers. */
export const useQuestions = () => useReadingOf(getBrandName(), read, kept);

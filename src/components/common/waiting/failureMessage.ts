import { getCommonMessage } from '@/constants/commonMessage';

/** What to tell the user about a failed request: the cloud's first message, else the text given. */
export function failureMessage(failure: unknown, fallback: string = getCommonMessage('unknown')): string {
  const { errors } = Object(failure) as { errors?: { message?: unknown }[] };
  const message = Array.isArray(errors) ? errors[0]?.message : undefined;
  return typeof message === 'string' && message !== '' ? message : fallback;
}

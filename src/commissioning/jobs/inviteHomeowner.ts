/*
 * Completes a job's invitation of its homeowner through the API, and hands that request to inviter
 * along with a function that picks the e-mail address from the input.
 */
import { COMPLETE_JOB_INVITE_CUSTOMER } from '@/api/documents';
import type { CompleteJobInviteCustomer } from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { inviter } from '@/api/services/inviter';

export const onlyChance = 'The homeowner can be invited to this job only now.';

async function send(input: CompleteJobInviteCustomer) {
  const { data } = await GraphqlExecutor.execute(
    COMPLETE_JOB_INVITE_CUSTOMER,
    { input },
    { keepErrors: true },
  );
  // With keepErrors an answer can come without a result, so success needs a truthy field.
  if (!data?.completeJobInviteCustomer) throw new Error('The homeowner was not invited');
  return true;
}

/** Gives what invites the homeowner of a job. */
export const homeownerInviter = () => inviter(send, ({ email }) => email);

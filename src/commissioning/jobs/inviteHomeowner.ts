import { COMPLETE_JOB_INVITE_CUSTOMER } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import type { CompleteJobInviteCustomer } from '@/api/documents/schema.generated';
import { CustomerService } from '@/api/services';
import { losesAnswer } from '@/platform/graphql';

const customerService = new CustomerService();

/**
 * Gives what invites the homeowner of a job, and completes with whether that is done. The cloud refuses to invite
 * anyone twice: after a lost answer a refusal can mean that the first invitation was sent.
 */
export function homeownerInviter(): (input: CompleteJobInviteCustomer) => Promise<boolean> {
  let inDoubt: string | undefined;
  return async (input) => {
    const answer = await GraphqlExecutor.execute(
      COMPLETE_JOB_INVITE_CUSTOMER,
      { input },
      { keepErrors: true },
    ).catch((failure: unknown) => {
      if (losesAnswer(failure)) inDoubt = input.email;
    });
    if (answer?.data?.completeJobInviteCustomer) return true;
    return inDoubt === input.email && customerService.isInvited(input.email).catch(() => false);
  };
}

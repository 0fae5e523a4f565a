import { CustomerService } from '@/api/services';
import { losesAnswer } from '@/platform/graphql';

const service = new CustomerService();

const areInvited = async (addresses: string) =>
  (await Promise.all(addresses.split(',').map((address) => service.isInvited(address.trim())))).every(
    Boolean,
  );

/**
 * Gives what invites homeowners. The cloud refuses to invite anyone twice: after a lost answer a refusal can mean that
 * the first invitation was sent.
 */
export function customerInviter(): (addresses: string) => Promise<boolean> {
  let inDoubt: string | undefined;
  return async (addresses) => {
    try {
      return Boolean(await service.inviteCustomers(addresses));
    } catch (failure) {
      if (losesAnswer(failure)) inDoubt = addresses;
      if (inDoubt !== addresses || !(await areInvited(addresses).catch(() => false))) throw failure;
      return true;
    }
  };
}

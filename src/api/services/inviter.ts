import { mayBeMade } from '@/platform/graphql';
import { CustomerService } from './customers';

const service = new CustomerService();

const areInvited = async (addresses: string) =>
  (await Promise.all(addresses.split(',').map((address) => service.isInvited(address.trim())))).every(
    Boolean,
  );

/**
 * Gives what sends invitations to e-mail addresses. The cloud refuses to invite anyone twice: after a lost answer a
 * refusal can mean that the first invitation was sent.
 */
export function inviter<Input>(
  send: (input: Input) => Promise<unknown>,
  addressesOf: (input: Input) => string,
) {
  let inDoubt: string | undefined;
  return async (input: Input): Promise<boolean> => {
    const addresses = addressesOf(input);
    try {
      return Boolean(await send(input));
    } catch (failure) {
      if (mayBeMade(failure)) inDoubt = addresses;
      if (inDoubt !== addresses || !(await areInvited(addresses).catch(() => false))) throw failure;
      return true;
    }
  };
}

/** Gives what invites homeowners by their addresses, with commas between them. */
export const customerInviter = () =>
  inviter<string>(
    (addresses) => service.inviteCustomers(addresses),
    (addresses) => addresses,
  );

import type { Cloud, State } from './engine/family';

export const customerCount = (state: State, organizationId: string) => ({
  active: state.customers.where('organization_id', organizationId).length,
  invited: state.invitations.where('organization_id', organizationId).filter(({ type }) => type === 'Invited')
    .length,
});

export function pushCount({ state, push }: Cloud, organization_id: string): void {
  push('onCustomerCountUpdate', { organization_id, customer_count: customerCount(state, organization_id) });
}

import { NewModalComponent } from '@/components/common/NewModalComponent';
import { StringConstants } from '@/constants/strings';
import { InviteCustomers } from './InviteCustomers';

interface InviteCustomerModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The window in which a homeowner is invited. */
export const InviteCustomerModal = ({ visible, onClose }: InviteCustomerModalProps) => (
  <NewModalComponent
    visibility={visible}
    title={StringConstants.Customers.Invite.toLowerCase()}
    backActionText={StringConstants.Button.Title.Cancel}
    backAction={onClose}
  >
    <InviteCustomers closeWindow={onClose} />
  </NewModalComponent>
);

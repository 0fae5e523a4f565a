import { useRef } from 'react';
import { askBeforeLoss } from '@/components/common/sheets/askBeforeLoss';
import { NewModalComponent } from '@/components/common/sheets/NewModalComponent';
import { StringConstants } from '@/constants/strings';
import { InviteCustomers } from './InviteCustomers';

interface InviteCustomerModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The window in which a homeowner is invited. */
export function InviteCustomerModal({ visible, onClose }: InviteCustomerModalProps) {
  const typed = useRef('');
  const close = () => {
    typed.current = '';
    onClose();
  };
  return (
    <NewModalComponent
      visibility={visible}
      title={StringConstants.Customers.Invite.toLowerCase()}
      backActionText={StringConstants.Button.Title.Cancel}
      backAction={close}
      backKeyAction={() => askBeforeLoss(typed.current !== '', close)}
    >
      <InviteCustomers
        closeWindow={close}
        onEdit={(text) => {
          typed.current = text;
        }}
      />
    </NewModalComponent>
  );
}

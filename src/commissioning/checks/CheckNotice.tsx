import { Alert } from '@/components/common/alerts/Alert';
import { AlertType, type AlertData } from '@/components/common/alerts/types';

interface CheckNoticeProps {
  alert?: AlertData;
  onClose: () => void;
  onLeave: () => void;
}

/** Why a check doesn't start. Only a lost connection lets the user try again on the page. */
export function CheckNotice({ alert, onClose, onLeave }: CheckNoticeProps) {
  if (!alert) return null;
  const confirm = () => {
    onClose();
    if (alert.alertType !== AlertType.networkError) onLeave();
  };
  return <Alert {...alert} visible smallAlert onPressPositive={confirm} />;
}

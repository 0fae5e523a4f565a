import { StringConstants } from '@/constants/strings';

const { Alert, Toast } = StringConstants;

/** What the customer's screen says besides the words that it shares with others. */
export const texts = {
  systems: 'Systems',
  call: 'Call',
  sendText: 'Send Text to',
  sendEmail: 'Send Email to',
  absences: {
    deleted: Alert.Message.CustomerDeleted,
    withoutEmail: 'This customer has no e-mail address yet, and can be opened once there is one.',
    withoutName: 'This customer has no name yet, and can be opened once there is one.',
    locationDeleted: 'This location has been deleted.',
  },
  location: {
    directions: 'Get Directions',
    edit: 'Edit Location',
    delete: 'Delete Location',
  },
  toasts: {
    refreshFailed: 'An error occurred while refreshing.',
    customerUpdated: 'Customer details updated successfully !',
    customerUpdateFailed: 'Error updating customer details. Please try again later.',
    customerDeleted: 'Deleted customer successfully!',
    customerDeletionFailed: 'Error deleting customer. Please try again later.',
    locationUpdated: 'Customer location updated successfully !',
    locationUpdateFailed: Toast.ErrorOccurred,
    locationRefused: Toast.EnterValidAddress,
    locationDeleted: 'Deleted location successfully!',
    locationDeletionFailed: 'Error deleting location!',
  },
} as const;

import { StringConstants } from '@/constants/strings';

const { Toast } = StringConstants;

/** What the customer's screen says besides the words that it shares with others. */
export const texts = {
  systems: 'Systems',
  call: 'Call',
  sendText: 'Send Text to',
  sendEmail: 'Send Email to',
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

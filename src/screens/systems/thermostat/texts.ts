/** What the thermostat's screen says besides the words that it shares with others. */
export const texts = {
  chart: 'Performance Chart',
  expand: 'Expand',
  callPhone: 'Call phone',
  email: 'Email',
  outdated: 'This thermostat cannot be read now. What it shows may be old.',
  phoneUnavailable: 'Phone number is not available',
  access: {
    title: 'Request Access',
    explanation: 'The homeowner can grant two hour access to this thermostat by confirming a six-digit code.',
    sendCode: 'Send Code',
    codeSent: 'Access code sent to customer.',
    codeNotSent: 'Failed to Send Access Code',
    codeSentTo: (email: string) =>
      `Access code has been sent to email: "${email}". Please call homeowner to get access code.`,
    confirm: 'Confirm',
    code: 'Access code',
    invalidCode: 'Invalid Pin',
  },
} as const;

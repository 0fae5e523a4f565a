/** The text without the signs that names and notes of a report cannot hold, such as full stops and accents. */
export const withoutSpecialCharacters = (text: string): string =>
  text.replace(/[^a-zA-Z0-9\-_!@#$%^&*()~\s]/g, '');

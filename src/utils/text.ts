export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

export const removeSpacesAndUnderscores = (text: string): string => text.replace(/[\s_]/g, '');

/** A longer text loses its end to three full stops. */
export const truncateText = <Text extends string | null | undefined>(text: Text, maxLength: number) =>
  text && text.length > maxLength ? `${text.slice(0, maxLength)}...` : text;

/** An e-mail address that goes on with its domain where one line is too short, not with its last letters. */
export const breakableAddress = (address: string): string => address.replace('@', '\u200b@');

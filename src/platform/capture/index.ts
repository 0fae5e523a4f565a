import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Takes a picture of a view, as a PNG file. Gives its path. */
export async function capture(view: View): Promise<string> {
  const address = await captureRef(view, { format: 'png' });
  return address.replace('file://', '');
}

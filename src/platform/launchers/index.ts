import { Linking, Platform } from 'react-native';
import { addresses } from './addresses';
import type { Launchers } from './types';

const isApple = () => Platform.OS === 'ios';
const open = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const launchers: Launchers = {
  // Android opens its dialler, where the user starts the call.
  call: (phoneNumber) => open(addresses.call(phoneNumber).replace('tel:', isApple() ? 'telprompt:' : 'tel:')),
  text: (phoneNumber) => open(addresses.text(phoneNumber)),
  mail: (address) => open(addresses.mail(address)),
  directions: (destination) =>
    open(`${isApple() ? 'maps://?daddr=' : 'geo:0,0?q='}${encodeURIComponent(destination)}`),
};

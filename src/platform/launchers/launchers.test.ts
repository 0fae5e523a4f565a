import { Linking, Platform } from 'react-native';
import { launchers } from '.';

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

test.each([
  ['ios', 'call', '+1 (713) 555-0001', 'telprompt:+17135550001'],
  ['android', 'call', '+1 (713) 555-0001', 'tel:+17135550001'],
  ['android', 'text', '+1 (713) 555-0001', 'sms:+17135550001'],
  ['ios', 'call', '(713) 555-0001 ext. 12', 'telprompt:7135550001,12'],
  ['ios', 'text', '(713) 555-0001 ext. 12', 'sms:7135550001'],
  ['ios', 'mail', 'a?cc=b@example.com', 'mailto:a%3Fcc%3Db@example.com'],
  ['ios', 'directions', '29.76,-95.36', 'maps://?daddr=29.76%2C-95.36'],
  ['android', 'directions', '29.76,-95.36', 'geo:0,0?q=29.76%2C-95.36'],
] as const)('%s: %s %s', async (system, action, target, address) => {
  jest.replaceProperty(Platform, 'OS', system);
  await launchers[action](target);
  expect(opened).toHaveBeenLastCalledWith(address);
});

import { validIpRegex } from './ipAddress';
import { getWifiSignalStrength } from './signalStrength';

test.each([
  ['192.168.1.20', true],
  [' 10.0.0.1 ', true],
  ['0.0.0.0', true],
  ['192.168.01.20', false],
  ['256.1.1.1', false],
  ['1.2.3', false],
  ['', false],
  ['::', true],
  ['::1', true],
  ['fe80::1%wlan0', true],
  ['fe80::1%', false],
  ['2001:DB8:0:0:8:800:200C:417A', true],
  ['2001:db8::8:800:200c:417a', true],
  ['::ffff:129.144.52.38', true],
  ['1:2:3:4:5:6:1.2.3.4', true],
  ['1:2:3:4:5:6:7::', true],
  ['1:2:3:4:5:6:7', false],
  ['1:2:3:4:5:6:7:8:9', false],
  ['1:2:3:4::5:6:7:8', false],
  ['1::2::3', false],
  ['12345::', false],
])('%p is an address: %p', (text, isAddress) => {
  expect(validIpRegex.test(text)).toBe(isAddress);
});

test.each([
  [30, 4],
  [-67, 4],
  [-68, 3],
  [-70.5, 3],
  ['-71', 2],
  [-80, 2],
  [-90, 1],
  [-91, 0],
  ['weak', 0],
])('a signal of %p dBm has %p bars', (rssi, bars) => {
  expect(getWifiSignalStrength(rssi)).toBe(bars);
});

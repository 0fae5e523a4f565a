import { getThermostatRemoteAccessFailedAlertData } from './catalogue';

test.each([
  ['QR-7', 'serial number: QR-7. Please'],
  ['', 'serial number: . Please'],
  [undefined, 'serial number: XXXXXXXXXX. Please'],
  [null, 'serial number: XXXXXXXXXX. Please'],
])('a refused remote access names the thermostat %p', (serialNumber, words) => {
  expect(getThermostatRemoteAccessFailedAlertData(serialNumber).description).toContain(words);
});

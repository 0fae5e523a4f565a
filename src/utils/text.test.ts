import { capitalizeFirstLetter, removeSpacesAndUnderscores, truncateText } from './text';

test.each([
  [capitalizeFirstLetter('cancel'), 'Cancel'],
  [capitalizeFirstLetter('needsAttention'), 'NeedsAttention'],
  [capitalizeFirstLetter(''), ''],
  [removeSpacesAndUnderscores('Heat Pump'), 'HeatPump'],
  [removeSpacesAndUnderscores('Air_Handler\n 2'), 'AirHandler2'],
  [truncateText('Upstair', 7), 'Upstair'],
  [truncateText('Upstairs', 7), 'Upstair...'],
  [truncateText(undefined, 7), undefined],
])('%p', (text, expected) => expect(text).toBe(expected));

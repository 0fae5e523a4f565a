import { render } from '@testing-library/react-native';
import { device } from '@/platform/device';
import { Images, type Drawing } from '.';

const drawn = async (Picture: Drawing, props: React.ComponentProps<Drawing> = {}) => {
  const { root, toJSON } = await render(<Picture {...props} />);
  return { size: [root.props.bbWidth, root.props.bbHeight], text: JSON.stringify(toJSON()) };
};

/** How react-native-svg hands a colour to the phone. */
const payload = (rgb: string) => String(parseInt(`ff${rgb}`, 16));

test('an icon takes its colour from the caller, else it has its own', async () => {
  const { minorError } = Images.SVGs;
  expect((await drawn(minorError, { fill: '#123456' })).text).toContain(payload('123456'));
  expect((await drawn(minorError)).text).toContain(payload('F7B500'));
});

test('a larger picture keeps its colours when the caller asks for no fill, and follows the brand', async () => {
  const slide = Images.SVGs.setupThermostat.gettingStartedOne;
  expect((await drawn(slide, { fill: 'transparent' })).text).toContain(payload('0097E0'));
  jest.mocked(device.bundleIdentifier).mockReturnValue('com.orvik.cloud.service');
  expect((await drawn(slide, { fill: 'transparent' })).text).toContain(payload('9C0900'));
});

test.each([
  ['nothing', {}, [24, 24]],
  ['a width and a height', { width: 40, height: 30 }, [40, 30]],
  ['a style', { style: [{ width: 50 }, { height: 50 }] }, [50, 50]],
  ['a style without a size', { style: { marginLeft: 5 } }, [24, 24]],
])('given %s, an icon has the right size', async (_name, props, size) => {
  expect((await drawn(Images.SVGs.plusIcon, props)).size).toEqual(size);
});

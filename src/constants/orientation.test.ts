import { Images } from './images';
import { getIndoorOrientation, getIndoorOrientationImage } from './orientation';

const pictures = Images.SVGs.TesmorInstaller.SystemTest.IndoorOrientation;

test.each([
  ['HORIZONTAL_LEFT', 'horizontal left', pictures.HorizontalLeft],
  ['UNKNOWN', 'unknown', pictures.Upflow],
  ['Unknown', 'unknown', pictures.Upflow],
  ['SIDEWAYS', 'unknown', pictures.Upflow],
])('the orientation %s is called "%s" and has a picture', (orientation, label, picture) => {
  expect(getIndoorOrientation(orientation)).toBe(label);
  expect(getIndoorOrientationImage(orientation)).toBe(picture);
});

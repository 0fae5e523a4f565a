import { IndoorUnitOrientation } from './enumerations';
import { Images } from './images';
import { StringConstants } from './strings';

const labels = StringConstants.TesmorInstaller.SystemTest.SystemTestIndoorDirection.Directions;
const pictures = Images.SVGs.TesmorInstaller.SystemTest.IndoorOrientation;

const directions = {
  [IndoorUnitOrientation.Upflow]: { label: labels.Upflow, picture: pictures.Upflow },
  [IndoorUnitOrientation.Downflow]: { label: labels.Downflow, picture: pictures.Downflow },
  [IndoorUnitOrientation.HorizontalLeft]: { label: labels.HorizontalLeft, picture: pictures.HorizontalLeft },
  [IndoorUnitOrientation.HorizontalRight]: {
    label: labels.HorizontalRight,
    picture: pictures.HorizontalRight,
  },
};

/** An orientation that is unknown, or that the app does not know, is drawn as upflow. */
const unknownDirection = { label: labels.Unknown, picture: pictures.Upflow };

const directionOf = (orientation: string) =>
  orientation in directions ? directions[orientation as keyof typeof directions] : unknownDirection;

export const getIndoorOrientation = (orientation: string): string => directionOf(orientation).label;

export const getIndoorOrientationImage = (orientation: string) => directionOf(orientation).picture;

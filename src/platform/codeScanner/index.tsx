import { CameraView, useCameraPermissions, type BarcodeType } from 'expo-camera';
import { useEffect } from 'react';
import { AppState, StyleSheet } from 'react-native';
import type { CameraAccess, CodeScannerProps } from './types';

export type * from './types';

const barcodeTypes: BarcodeType[] = [
  'qr',
  'datamatrix',
  'aztec',
  'pdf417',
  'code128',
  'code39',
  'code93',
  'codabar',
  'itf14',
  'ean13',
  'ean8',
  'upc_a',
  'upc_e',
];

/** Asks for the camera, and notices when the user has allowed it in the settings since. */
export function useCameraAccess(): CameraAccess {
  const [permission, , check] = useCameraPermissions({ request: true });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void check();
    });
    return () => subscription.remove();
  }, [check]);
  if (!permission || permission.status === 'undetermined') return 'asking';
  return permission.granted ? 'granted' : 'refused';
}

/** The back camera, filling its place. Draw it once the camera is granted. */
export const CodeScanner = ({ onRead }: CodeScannerProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={{ barcodeTypes }}
    onBarcodeScanned={({ data }) => onRead(data)}
    style={StyleSheet.absoluteFill}
  />
);

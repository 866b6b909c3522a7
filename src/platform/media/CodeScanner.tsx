import './barcodes';
import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

type CodeScannerProps = {
  /** Gets each code that is in sight, again and again. */
  onRead: (code: string) => void;
  /** There is no camera, or it is not to be had. */
  onFailure: (reason: string) => void;
};

const SETTINGS = { barcodeTypes: ['qr' as const] };

/** The camera's picture, as large as what holds it. */
export function CodeScanner({ onRead, onFailure }: CodeScannerProps) {
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={SETTINGS}
      onBarcodeScanned={({ data }) => onRead(data)}
      onMountError={({ message }) => onFailure(message)}
    />
  );
}

import { Platform, type TextStyle } from 'react-native';

export const MONOSPACED: TextStyle = {
  fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }),
};

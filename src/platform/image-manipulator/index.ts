/** Resizes, crops and encodes pictures; the package brings a canvas of its own for browsers. */
export { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

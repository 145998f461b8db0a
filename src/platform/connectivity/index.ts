import NetInfo from '@react-native-community/netinfo';

/**
 * Calls `listener` with the present state and at every change; answers the step that ends it. A state
 * that isn't determined yet counts as not connected.
 */
export function watchConnectivity(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected === true));
}

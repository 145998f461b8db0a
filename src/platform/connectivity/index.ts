import NetInfo from '@react-native-community/netinfo';

/** Calls `listener` with the present state and at every change; answers the step that ends it. */
export function watchConnectivity(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false));
}

import { useState } from 'react';

/** Phones show a marker as a picture: until it has loaded what it shows, they take that picture anew. */
export function useMapCustomMarker() {
  const [isLoaded, handleToggleLoadEnd] = useState(false);
  return { isLoaded, handleToggleLoadEnd };
}

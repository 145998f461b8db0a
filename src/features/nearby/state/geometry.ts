const METRES_PER_DEGREE = 111_320;

const narrowing = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

/** How many degrees show the radius, in metres, on each side of a point. */
export function calculateLatLongDelta(latitude: number, radius: number) {
  const latitudeDelta = (radius * 2) / METRES_PER_DEGREE;
  return { latitudeDelta, longitudeDelta: latitudeDelta / narrowing(latitude) };
}

/** Half the width of what a map shows, in metres. */
export const calculateRadius = (latitude: number, longitudeDelta: number): number =>
  (longitudeDelta * METRES_PER_DEGREE * narrowing(latitude)) / 2;

/** Upper left, lower left and right. */
const ANGLES = [240, 120, 0];

/** Where one of three pictures of a size stands in a square, on a circle around its middle. */
export function getTrianglePosition({
  index,
  side,
  size,
}: {
  index: number;
  side: number;
  size: number;
}) {
  const angle = ((ANGLES[index] ?? 0) * Math.PI) / 180;
  return {
    left: side / 2 + (side / 3) * Math.cos(angle) - size / 2,
    top: side / 2 + (side / 3) * Math.sin(angle) - size / 2,
  };
}

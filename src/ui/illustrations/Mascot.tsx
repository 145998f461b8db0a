/*
 * Draws the mascot's head for a mood and tone on its square grid, with `size` passed as both width
 * and height.
 */
import { Drawing } from './Drawing';
import { MASCOT_GRID, mascotHead, type MascotMood } from './mascotArt';
import type { Tone } from './palette';

export type MascotProps = {
  mood?: MascotMood;
  size?: number;
  tone?: Tone;
};

export function Mascot({ mood = 'neutral', size = 60, tone = 'color' }: MascotProps) {
  return (
    <Drawing
      content={mascotHead(mood, tone)}
      grid={[MASCOT_GRID, MASCOT_GRID]}
      width={size}
      height={size}
    />
  );
}

import type { ControlState } from './http/controlState';
import type { Sessions } from './http/sessions';
import type { World } from './world/world';

/** What the routes work with; one set for each running server. */
export interface Services {
  world: World;
  sessions: Sessions;
  controls: ControlState;
  /** Fixed SMS code; a random one is sent when absent. */
  smsCode?: string;
  /** Opens the test numbers, which get no SMS. */
  developerCode?: string;
  /** How long a finished sign-up waits for its approval. */
  reviewSeconds: number;
  log: (line: string) => void;
}

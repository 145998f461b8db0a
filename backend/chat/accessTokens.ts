import { randomBytes } from 'node:crypto';
import type { Person } from '../world/people';

const tokens = new WeakMap<Person, string>();

/**
 * What the chat service asks for beside a user's id, which others know too. The gateway hands it out to
 * its owner alone.
 */
export function chatAccessTokenOf(person: Person): string {
  const token = tokens.get(person) ?? randomBytes(24).toString('base64url');
  tokens.set(person, token);
  return token;
}

/** Ends the person's token; the gateway hands out a new one. */
export const endChatAccessToken = (person: Person) => void tokens.delete(person);

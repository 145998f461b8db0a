import { randomBytes } from 'node:crypto';
import type { TokenPair } from '../../src/core/api/records/auth';
import { Refusal } from '../refusal';

interface Session {
  userId: number;
  /** Counts the token pairs given out. */
  latest: number;
  /** The newest pair that the app is known to hold, because it has used it. */
  confirmed: number;
  ended: boolean;
}

interface Token {
  session: Session;
  generation: number;
  expiresAt: number;
}

const refreshTokenLife = 30 * 24 * 60 * 60 * 1000;

/**
 * Access tokens expire and refresh tokens are replaced at each use. A replaced refresh token still works until its
 * successor has been used, so that an answer lost on the way does not sign anybody out; after that its use ends the
 * session, because somebody else must hold a copy.
 */
export class Sessions {
  private readonly accessTokens = new Map<string, Token>();
  private readonly refreshTokens = new Map<string, Token>();

  constructor(
    private readonly now: () => number,
    private readonly accessTokenSeconds: number,
  ) {}

  start(userId: number): TokenPair {
    return this.issue({ userId, latest: 0, confirmed: 0, ended: false });
  }

  /** The user behind an "authorization" header. */
  authorise(header: string | undefined): number {
    const token = this.accessToken(header);
    this.confirm(token);
    return token.session.userId;
  }

  /** Signs the device out that sent the header. */
  end(header: string | undefined): void {
    this.accessToken(header).session.ended = true;
  }

  private accessToken(header: string | undefined): Token {
    const [scheme, value = ''] = header?.split(' ') ?? [];
    if (scheme?.toLowerCase() !== 'bearer' || value === '')
      throw new Refusal(401, 'unauthorized_token_error');
    const token = this.accessTokens.get(value);
    if (token === undefined || token.session.ended)
      throw new Refusal(401, 'unauthorized_token_error');
    if (token.expiresAt <= this.now()) throw new Refusal(401, 'access_token_expired_error');
    return token;
  }

  refresh(refreshToken: string): TokenPair & { userId: number } {
    const token = this.refreshTokens.get(refreshToken);
    if (token === undefined || token.session.ended || token.expiresAt <= this.now()) {
      throw new Refusal(401, 'refresh_token_expired_error');
    }
    if (token.generation < token.session.confirmed) {
      token.session.ended = true;
      throw new Refusal(401, 'refresh_token_reuse_error');
    }
    this.confirm(token);
    return { ...this.issue(token.session), userId: token.session.userId };
  }

  /** Signs a user out everywhere. */
  endAll(userId: number): void {
    for (const { session } of this.refreshTokens.values())
      if (session.userId === userId) session.ended = true;
  }

  expireAccessTokens(): void {
    for (const token of this.accessTokens.values()) token.expiresAt = 0;
  }

  private issue(session: Session): TokenPair {
    const generation = ++session.latest;
    const accessToken = randomBytes(24).toString('base64url');
    const refreshToken = randomBytes(24).toString('base64url');
    const now = this.now();
    this.accessTokens.set(accessToken, {
      session,
      generation,
      expiresAt: now + this.accessTokenSeconds * 1000,
    });
    this.refreshTokens.set(refreshToken, {
      session,
      generation,
      expiresAt: now + refreshTokenLife,
    });
    return { accessToken, refreshToken };
  }

  private confirm({ session, generation }: Token): void {
    session.confirmed = Math.max(session.confirmed, generation);
  }
}

import { AxiosError } from 'axios';

/** A call needs a token while the client holds none; the server is never asked. */
export class AccessTokenEmptyError extends AxiosError {
  constructor(message: string) {
    super(message);
    this.name = 'AccessTokenEmptyError';
  }
}

/** What the page around the identity service tells the app. */
export type LiquidEkycMessage =
  | { type: 'success'; applicant_id: string; application_url: string }
  | { type: 'error'; message: string }
  | { type: 'unsupported' };

const isFilled = (value: unknown) => typeof value === 'string' && value !== '';

/** Fails for what is no message, and for an application that lacks its id or address. */
export function readEkycMessage(text: string): LiquidEkycMessage {
  const message = JSON.parse(text) as LiquidEkycMessage;
  if (
    message.type === 'success' &&
    !(isFilled(message.applicant_id) && isFilled(message.application_url))
  ) {
    throw new TypeError('The application is incomplete');
  }
  return message;
}

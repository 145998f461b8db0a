import { isAxiosError } from 'axios';

import type { ServerErrorBody } from '@/core/api/records/common';

import type { StorePurchase } from './types';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function toJson(value: unknown): string {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}

/** What a failed call to the server says: the failure itself, its status and the server's body. */
export function extractHttpErrorInfo(error: unknown) {
  if (!isAxiosError<ServerErrorBody | undefined>(error)) return {};
  return { error, status: error.response?.status, body: error.response?.data };
}

function describe(error: unknown): [source: string, type: unknown, raw: unknown] {
  const { error: failure, status, body } = extractHttpErrorInfo(error);
  if (failure) {
    const { message, response, config } = failure;
    const call = { url: config?.url, method: config?.method };
    return [
      'server',
      status,
      { message, status, statusText: response?.statusText, data: body, ...call },
    ];
  }
  if (error instanceof Error) {
    const { name, message, stack } = error;
    return ['unknown', name, { name, message, stack }];
  }
  if (isRecord(error) && 'code' in error && 'message' in error) {
    const { message, code, productId } = error;
    return ['iap', code, { message, code, productId }];
  }
  return ['unknown', undefined, error];
}

/** What events tell of a failed purchase: who refused it, and why. */
export function extractErrorForLogging(error: unknown) {
  const [source, type, raw] = describe(error);
  return {
    error_source: source,
    error_type: typeof type === 'string' || typeof type === 'number' ? String(type) : 'unknown',
    error_raw: toJson(raw),
  };
}

/** Never the purchase token or the signed data: with them anybody could claim the purchase. */
export const extractPurchaseForLogging = (purchase: StorePurchase) => ({
  product_id: purchase.productId,
  transaction_id: purchase.transactionId,
  transaction_date: purchase.transactionDate,
});

/** Events hold flat values, so each record of a list travels as text. */
export const toEventList = (records: readonly object[]): string[] => records.map(toJson);

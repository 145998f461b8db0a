import type { Context } from 'hono';
import * as v from 'valibot';
import type { Person } from '../world/people';
import { invalidRequest } from '../refusal';

export interface SignedIn {
  Variables: { person: Person };
}

const issues = (found: readonly v.BaseIssue<unknown>[]) =>
  found.map((issue) => `${v.getDotPath(issue) ?? 'body'}: ${issue.message}`).join('; ');

function check<Schema extends v.GenericSchema>(
  schema: Schema,
  value: unknown,
): v.InferOutput<Schema> {
  const result = v.safeParse(schema, value);
  if (!result.success) throw invalidRequest(issues(result.issues));
  return result.output;
}

/** The JSON body, refused when it does not fit; a call without a body counts as an empty record. */
export async function readBody<Schema extends v.GenericSchema>(
  context: Context,
  schema: Schema,
): Promise<v.InferOutput<Schema>> {
  const text = await context.req.text();
  let value: unknown = {};
  try {
    if (text !== '') value = JSON.parse(text);
  } catch {
    throw invalidRequest('The body is not JSON');
  }
  return check(schema, value);
}

export function readQuery<Schema extends v.GenericSchema>(
  context: Context,
  schema: Schema,
): v.InferOutput<Schema> {
  return check(schema, context.req.query());
}

const wholeNumber = v.pipe(v.string(), v.regex(/^\d+$/, 'not a whole number'), v.transform(Number));

export const queryNumber = v.pipe(v.string(), v.transform(Number), v.finite());

export function readId(context: Context, name: string): number {
  return check(wholeNumber, context.req.param(name));
}

export const origin = (context: Context) => new URL(context.req.url).origin;

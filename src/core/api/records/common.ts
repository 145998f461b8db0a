/** What every success answer of the server looks like. */
export interface ApiBody<Data, Meta = undefined> {
  data: Data;
  meta?: Meta;
}

/** What every refusal of the server looks like. */
export interface ServerErrorBody {
  status_code: number;
  content: { type: string; description?: string };
}

export type Market = 'KR' | 'JP';
export type Language = 'ko' | 'ja';
export type Gender = 'M' | 'F';

/** UTC date and time without a zone mark, such as "2025-06-11T06:18:56". */
export type ServerTime = string;

/** For calls that succeed without anything to tell. */
export type EmptyRecord = Record<string, never>;

import { describeAccounts } from './accounts';
import { startBackend } from './server';

const {
  PORT,
  SMS_CODE,
  DEVELOPER_CODE,
  ACCESS_TOKEN_SECONDS,
  REVIEW_SECONDS,
  GEO_COUNTRY,
  CONTROLS,
} = process.env;

const number = (name: string, value: string | undefined, fallback: number): number => {
  if (value === undefined || value === '') return fallback;
  const parsed = Number(value);
  if (!Number.isInteger(parsed) || parsed < 0) throw new Error(`${name} must be a whole number`);
  return parsed;
};

async function main() {
  const { url } = await startBackend({
    port: number('PORT', PORT, 4010),
    smsCode: SMS_CODE === '' ? undefined : SMS_CODE,
    developerCode: DEVELOPER_CODE === '' ? undefined : DEVELOPER_CODE,
    accessTokenSeconds: number('ACCESS_TOKEN_SECONDS', ACCESS_TOKEN_SECONDS, 3600),
    reviewSeconds: number('REVIEW_SECONDS', REVIEW_SECONDS, 60),
    geoCountry: GEO_COUNTRY === 'JP' ? 'JP' : 'KR',
    controls: CONTROLS === '1',
    log: (line) => console.log(line),
  });
  console.log(
    `Server of the app: ${url}\n\nAccounts (the SMS code appears here when it is asked for):\n`,
  );
  console.log(`${describeAccounts()}\n`);
}

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
});

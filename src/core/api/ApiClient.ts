import axios, { AxiosHeaders } from 'axios';
import type { AxiosInstance, AxiosRequestConfig, InternalAxiosRequestConfig } from 'axios';

import { logSessionEvent } from '@/core/analytics/logSessionEvent';
import { createLines } from '@/core/createLines';
import { createListeners } from '@/platform/createListeners';

import { AccessTokenEmptyError } from './AccessTokenEmptyError';
import { ApiError } from './ApiError';
import { createWrites } from './createWrites';
import { getAuthData } from './groups/auth';
import { getBlockData } from './groups/block';
import { getCommunityData } from './groups/community';
import { getConfigurationData } from './groups/configuration';
import { getConnectionData } from './groups/connection';
import { getDeleteAccountData } from './groups/deleteAccount';
import { getMatchData } from './groups/match';
import { getNearbyData } from './groups/nearby';
import { getNotificationData } from './groups/notification';
import { getPersonalityTestData } from './groups/personalityTest';
import { getProfileData } from './groups/profile';
import { getQuestionData } from './groups/prompt';
import { getRecommendationData } from './groups/recommendation';
import { getRelationData } from './groups/relation';
import { getReportData } from './groups/report';
import { getResourceData } from './groups/resource';
import { getSettingData } from './groups/setting';
import { getStoreData } from './groups/store';
import { getTagData } from './groups/tag';
import { getUserPropertiesData } from './groups/userProperties';
import type { CallOptions, HttpCalls, WriteOptions } from './HttpCalls';
import { logCall } from './logCall';
import type { CallLogging } from './logCall';
import { notifyNetworkError } from './notifyNetworkError';
import { queryClient } from './queryClient';
import { QueryKey } from './queryKey';
import { readAnswer } from './readAnswer';
import {
  describeError,
  getErrorType,
  getMaintenanceDescription,
  isFeatureSuspendedError,
  isMaintenanceError,
  isTokenExpiredError,
  parseFeatureSuspensionInfo,
} from './serverError';
import type { FeatureSuspensionInfo } from './serverError';

export type CallState = 'idle' | 'refreshing';
type FlushCommand = 'retry' | 'cancel';

type Headers = Record<string, string>;
type Listener = (event: { state: CallState }) => void;
type ParkedCall = Record<FlushCommand, () => void>;

type Call<Answer> = AxiosRequestConfig & (CallOptions | WriteOptions<Answer>);

/** A call as it was sent: how often tokens have been renewed for it, and after which sign-out it began. */
type SentCall = InternalAxiosRequestConfig & { renewals?: number; signOuts?: number };

/** Tokens can expire once more while a call waits; one that they never help must not go round for ever. */
const MOST_RENEWALS = 3;

const TIMEOUT = 60_000;

const pathsWithoutAuthorization: readonly string[] = [
  '/api/mirvo/auth/v1/phone-verification',
  '/api/mirvo/auth/v1/sign-in',
  '/api/mirvo/auth/v1/sign-up',
  '/api/mirvo/auth/v1/token',
  // Guests, and starts whose session isn't restored yet, must hear of the end too.
  '/api/mirvo/maintenance',
];

const neverParkedPaths: readonly string[] = [
  '/api/mirvo/auth/v1/token',
  '/api/mirvo/auth/v1/sign-out',
  '/api/mirvo/user/v1/cx-information',
];

/** Of two such calls the later one has to win, also when the first is sent again. */
const setsValue = ({ method, lostAnswer }: { method?: string; lostAnswer: string }) =>
  lostAnswer === 'repeat' && (method === 'PUT' || method === 'PATCH');

const shouldIncludeAuthorization = (path?: string) =>
  path !== undefined && path !== '' && !pathsWithoutAuthorization.includes(path);

/** URL-encodes a name or value but leaves what the server reads as it stands. */
const encodeQueryPart = (text: string) =>
  encodeURIComponent(text)
    .replace(/%5B/g, '[')
    .replace(/%5D/g, ']')
    .replace(/%3A/g, ':')
    .replace(/%24/g, '$')
    .replace(/%2C/g, ',')
    .replace(/%20/g, '+');

const withPlainLists = { encode: encodeQueryPart, indexes: null };

/**
 * The one way to the app's server. A call whose access token has expired waits in
 * `retryRequestQueue` until somebody has renewed the tokens and calls `flush`.
 */
export class ApiClient implements HttpCalls {
  accessToken = '';
  state: CallState = 'idle';
  retryRequestQueue: ParkedCall[] = [];
  /** Diagnostics; nothing in the app depends on them. */
  readonly logging: CallLogging = { show: false, responseBody: true };

  readonly auth = getAuthData(this);
  readonly setting = getSettingData(this);
  readonly store = getStoreData(this);
  readonly notification = getNotificationData(this);
  readonly report = getReportData(this);
  readonly profile = getProfileData(this);
  readonly block = getBlockData(this);
  readonly deleteAccount = getDeleteAccountData(this);
  readonly personalityTest = getPersonalityTestData(this);
  readonly userProperties = getUserPropertiesData(this);
  readonly configuration = getConfigurationData(this);
  readonly match = getMatchData(this);
  readonly recommendation = getRecommendationData(this);
  readonly relation = getRelationData(this);
  readonly community = getCommunityData(this);
  readonly prompt = getQuestionData(this);
  readonly nearby = getNearbyData(this);
  readonly connection = getConnectionData(this);
  readonly tag = getTagData(this);
  readonly resource = getResourceData(this);

  readonly instance: AxiosInstance;
  private readonly writes = createWrites({
    renew: (name) => void queryClient.invalidateQueries({ queryKey: QueryKey[name] }),
  });
  private readonly inOrder = createLines();
  private headers?: Headers;
  private signOuts = 0;
  private readonly listeners = createListeners<[{ state: CallState }]>();
  private onSystemErrorCallback?: (description: string) => void;
  private beforeCallCallback?: () => Promise<void>;
  private onAccessTokenEmptyCallback?: () => void;
  private onFeatureSuspendedCallback?: (info: FeatureSuspensionInfo) => void;

  constructor(options: AxiosRequestConfig = {}) {
    this.instance = axios.create({
      // Whoever writes a failure out as JSON gets neither tokens nor phone numbers.
      redact: ['authorization', 'data'],
      paramsSerializer: { encode: encodeQueryPart },
      ...options,
      timeout: TIMEOUT,
    });
    this.instance.interceptors.request.use((config) => this.addHeaders(config));
    this.instance.interceptors.response.use(undefined, (failure: unknown) =>
      this.handleFailure(failure),
    );
  }

  get<Answer>(path: string, options?: CallOptions | WriteOptions<Answer>) {
    return this.request<Answer>({ ...options, method: 'GET', url: path });
  }

  delete<Answer>(path: string, options: WriteOptions<Answer>) {
    return this.request<Answer>({ ...options, method: 'DELETE', url: path });
  }

  head<Answer>(path: string, options?: CallOptions) {
    return this.request<Answer>({ ...options, method: 'HEAD', url: path });
  }

  post<Answer>(path: string, data: unknown, options: WriteOptions<Answer>) {
    return this.request<Answer>({ ...options, method: 'POST', url: path, data });
  }

  put<Answer>(path: string, data: unknown, options: WriteOptions<Answer>) {
    return this.request<Answer>({ ...options, method: 'PUT', url: path, data });
  }

  patch<Answer>(path: string, data: unknown, options: WriteOptions<Answer>) {
    return this.request<Answer>({ ...options, method: 'PATCH', url: path, data });
  }

  request<Answer>(options: Call<Answer>): Promise<Answer> {
    const call = { ...options, signOuts: this.signOuts };
    if (!('lostAnswer' in call)) return this.send(call);
    const { method, url, asksFor, setsOnly } = call;
    const name = JSON.stringify([method, url, call.params, asksFor ?? call.data]);
    const write = () => this.writes.carryOut(name, call, () => this.send(call));
    return setsValue(call) ? this.inOrder(`${call.signOuts} ${url}`, write, setsOnly) : write();
  }

  private async send<Answer>({ core, listNames, ...config }: CallOptions & AxiosRequestConfig) {
    const answer = await this.instance.request<unknown>(
      listNames === 'plain' ? { paramsSerializer: withPlainLists, ...config } : config,
    );
    logCall(this.logging, `${config.method} ${config.url} ${answer.status}`, answer.data);
    // The group that makes the call vouches for the type, as far as `core` doesn't check it.
    return readAnswer(answer, core) as Answer;
  }

  getHeaders({ url }: Pick<AxiosRequestConfig, 'url'>): Headers {
    if (!this.headers) throw new Error('Not initialized');
    const headers: Headers = { ...this.headers, 'Cache-Control': 'no-cache' };
    if (!shouldIncludeAuthorization(url)) return headers;
    if (!this.accessToken) throw new AccessTokenEmptyError(`Access Token is empty [${url}]`);
    return { ...headers, Authorization: `bearer ${this.accessToken}` };
  }

  setTokens(accessToken: string) {
    if (accessToken === '' && this.accessToken !== '') {
      this.signOuts += 1;
      this.writes.forget();
    }
    this.accessToken = accessToken;
  }

  setConfig({ baseUrl, headers }: { baseUrl?: string; headers?: Headers }) {
    if (baseUrl !== undefined) this.instance.defaults.baseURL = baseUrl;
    if (headers) this.headers = headers;
  }

  /** `then` runs only when the state really changes. */
  setState(state: CallState, then?: () => void) {
    if (state === this.state) return;
    this.state = state;
    this.emit('onChangeState');
    then?.();
  }

  emit(_eventName: 'onChangeState') {
    this.listeners.tell({ state: this.state });
  }

  addEventListener(_eventName: 'onChangeState', listener: Listener) {
    return { remove: this.listeners.add(listener) };
  }

  /** Sends every parked call again, all at once, or lets every one fail. */
  flush(command: FlushCommand) {
    const parked = this.retryRequestQueue;
    this.retryRequestQueue = [];
    logSessionEvent('refresh_token_flush', { command, retryRequestQueueLength: parked.length });
    for (const call of parked) call[command]();
  }

  /** Called with the description of the maintenance when the server is under maintenance. */
  onSystemError(callback: (description: string) => void) {
    this.onSystemErrorCallback = callback;
  }

  /** Awaited before each call goes out, also before one that is sent again. */
  beforeCall(callback: () => Promise<void>) {
    this.beforeCallCallback = callback;
  }

  onAccessTokenEmpty(callback: () => void) {
    this.onAccessTokenEmptyCallback = callback;
  }

  onFeatureSuspended(callback: (info: FeatureSuspensionInfo) => void) {
    this.onFeatureSuspendedCallback = callback;
  }

  private async addHeaders(config: SentCall) {
    await this.beforeCallCallback?.();
    const { headers, url } = config;
    if (!this.isOfPresentUser(config))
      throw new AccessTokenEmptyError(`Signed out before [${url}]`);
    // What the call itself sets stays. One that brings its token doesn't depend on who is signed in.
    headers.set(this.getHeaders({ url: headers.has('Authorization') ? undefined : url }), false);
    return config;
  }

  private handleFailure(failure: unknown): Promise<unknown> {
    notifyNetworkError(failure);

    if (failure instanceof AccessTokenEmptyError) {
      logSessionEvent('access_token_empty_err', { error: describeError(failure) });
      if (!this.accessToken) this.onAccessTokenEmptyCallback?.();
    } else if (isFeatureSuspendedError(failure)) {
      const info = parseFeatureSuspensionInfo(failure);
      if (info) this.onFeatureSuspendedCallback?.(info);
    } else if (isMaintenanceError(failure)) {
      this.onSystemErrorCallback?.(getMaintenanceDescription(failure));
    } else if (isTokenExpiredError(failure) && axios.isAxiosError(failure)) {
      const call: SentCall | undefined = failure.config;
      const { renewals = 0 } = call ?? {};
      const canBeRenewed = renewals < MOST_RENEWALS && !neverParkedPaths.includes(call?.url ?? '');
      if (call && canBeRenewed && this.isOfPresentUser(call)) {
        return this.renewAndRetry(call, failure);
      }
    }
    return Promise.reject(new ApiError(failure));
  }

  /** What one user has asked for, before a wait, must not be done in the name of the next. */
  private isOfPresentUser = ({ signOuts }: SentCall) => signOuts === this.signOuts;

  private renewAndRetry(call: SentCall, failure: unknown): Promise<unknown> {
    // The tokens were renewed while this call was on its way: they need no second renewal.
    const isOutdated =
      this.accessToken !== '' && call.headers.get('Authorization') !== `bearer ${this.accessToken}`;
    if (isOutdated && this.state === 'idle') return this.sendAgain(call);

    const outcome = new Promise((resolve, reject) => {
      this.retryRequestQueue.push({
        retry: () => resolve(this.sendAgain({ ...call, renewals: (call.renewals ?? 0) + 1 })),
        cancel: () => reject(failure),
      });
    });
    if (this.state === 'idle') {
      logSessionEvent('refresh_token_trigger', {
        context: 'api-client',
        errorType: getErrorType(failure),
        error: describeError(failure),
      });
      this.setState('refreshing');
    }
    return outcome;
  }

  private async sendAgain(call: SentCall) {
    let headers: AxiosHeaders;
    try {
      headers = new AxiosHeaders(call.headers).set(this.getHeaders(call));
    } catch (error) {
      throw new ApiError(error);
    }
    return this.instance.request({ ...call, headers });
  }
}

import axios, { AxiosError, type AxiosRequestConfig, type InternalAxiosRequestConfig } from 'axios';
import { isOffline } from '../../native/isOffline';
import { AppStore } from '../AppStore';
import { isTestBuild } from '../isTestBuild';
import { notice } from '../notices/notice';
import { currentLogin, LoginEnded } from '../session/login';
import { StorageHelper } from '../session/StorageHelper';
import { TenantEnv } from '../session/TenantEnv';
import { BaseUrlMap } from '../settings';
import { isMissing } from '../utils/data';
import { plainText } from '../utils/plainCopy';
import { setSchoolClock } from '../utils/schoolTime';
import { getBaseUrl } from './baseUrl';
import { pageOf, type PageReply } from './pageReply';
import type { PathTo } from './PathTo';
import { RecordGone, type Refusal, ResponseErrorCode } from './refusal';
import { withoutNull } from './withoutNull';

export enum HttpStatus {
  BAD_REQUEST = 400,
  BAD_RESPONSE = 500,
}

export enum RequestType {
  RequiredBoth = 0,
  RequiredVKTTOnly = 1,
  RequiredNone = 2,
}

/** The error of a failed call, after the client has handled it. Pages read `response.data` of a `PAGE_HANDLE`. */
export type RequestError = AxiosError<Refusal>;

/** With `refused`, the caller sees to a refusal only, and the user is told of any other failure. */
export type Quiet = boolean | 'refused';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The user isn't told of a failure, because the caller sees to it. An expired login is told all the same. */
    isQuiet?: Quiet;
    /** The login that makes the call. Later ones don't get the answer. */
    login?: ReturnType<typeof currentLogin>;
  }
}

interface RequestOptions {
  isQuiet?: Quiet;
  params?: object;
  headers?: { requestType?: RequestType; VKTT?: string | null; VKTO?: string | null; 'Content-Type'?: string };
}

/** Every call resolves with the reply body. Where the platform has nothing to say, that is null. */
export interface ApiClient {
  get<Reply = unknown>(path: PathTo<Reply>, options?: RequestOptions): Promise<Reply | null>;
  delete<Reply = unknown>(path: PathTo<Reply>, options?: RequestOptions): Promise<Reply | null>;
  post<Reply = unknown>(path: PathTo<Reply>, body?: unknown, options?: RequestOptions): Promise<Reply | null>;
  put<Reply = unknown>(path: PathTo<Reply>, body?: unknown, options?: RequestOptions): Promise<Reply | null>;
  /** For questions that are answered with yes or no. */
  ask(path: string, options?: RequestOptions): Promise<boolean>;
  /** Rejects with `RecordGone` when there is no such record any more. */
  getRecord<Reply>(path: PathTo<Reply>, options?: RequestOptions): Promise<Reply>;
  /** For questions with a body, such as figures of a period. */
  postRecord<Reply>(path: PathTo<Reply>, body?: unknown, options?: RequestOptions): Promise<Reply>;
  getList<Row>(path: PathTo<Row>, options?: RequestOptions): Promise<Row[]>;
  postList<Row>(path: PathTo<Row>, body?: unknown, options?: RequestOptions): Promise<Row[]>;
  /** Some pages have more than rows. */
  getPage<Row, More = unknown>(path: PathTo<Row & More>, options?: RequestOptions): Promise<PageReply<Row> & More>;
  postPage<Row, More = unknown>(path: PathTo<Row & More>, body?: unknown, options?: RequestOptions): Promise<PageReply<Row> & More>;
}

const TAG = '[HttpClient]';
const REPORT_TYPE = 'HttpClient';
const TIMEOUT = 10000;

let endSession: () => Promise<unknown> = async () => {};

/** The session uses these clients, so it registers its end here instead of being imported. */
export function onTokenExpired(end: () => Promise<unknown>) {
  endSession = end;
}

/** Removes entries without a value before sending. In lists they become null, so that the others keep their places. */
function withoutEmpty(value: any): any {
  if (Array.isArray(value)) return value.map((item) => (isMissing(item) ? null : withoutEmpty(item)));
  if (value === null || typeof value !== 'object' || Object.prototype.toString.call(value) !== '[object Object]') return value;
  if (typeof value.append === 'function') return value;
  // axios would write these dates into a query as English text.
  if (typeof value.toJSON === 'function') return value.toJSON();
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, item]) => !isMissing(item))
      .map(([key, item]) => [key, withoutEmpty(item)]),
  );
}

/** Splits an address, so that only its path is searched for "api" and "v1", which host names can contain too. */
function splitAddress(address: string) {
  const [, host, path] = /^([a-z]+:\/\/[^/?#]*)?(.*)$/is.exec(address)!;
  return { host: host ?? '', path };
}

export function clientAddress(base: string, basePath: string) {
  const { host, path } = splitAddress(base);
  const version = path.indexOf('v1');
  const before = version < 0 ? `${path.replace(/\/+$/, '')}/` : path.slice(0, version);
  return `${host}${before}v1/${basePath}`;
}

/** The endpoint's name in logs and reports: what follows the first "api" in the path. */
export function endpointOf(url = '') {
  const { path } = splitAddress(url);
  const api = path.indexOf('api');
  return api < 0 ? path : path.slice(api + 'api'.length);
}

const checkLogin = ({ login }: AxiosRequestConfig = {}) => {
  if (login?.isOver) throw new LoginEnded();
};

async function prepare(config: InternalAxiosRequestConfig, basePath: string) {
  config.login = currentLogin();
  const base = (isTestBuild() && (await getBaseUrl())) || config.baseURL!;
  AppStore.setBaseUrl(base);
  config.baseURL = clientAddress(base, basePath);

  config.params = withoutEmpty(config.params);
  config.data = withoutEmpty(config.data);
  const { headers } = config;
  for (const [name, value] of Object.entries(headers)) if (isMissing(value)) headers.delete(name);
  if (config.method === 'get') config.paramsSerializer = { indexes: null };

  const login = await StorageHelper.get<{ token: string }>('loginInfo');
  if (login) headers.set('VKAT', login.token);

  if (Number(headers.get('requestType') ?? -1) === RequestType.RequiredNone) headers.delete('requestType');
  else if (!headers.has('VKTT') && !headers.has('VKTO')) {
    const { tenantId, orgId } = await TenantEnv.getCurrent();
    if (tenantId) headers.set('VKTT', tenantId);
    if (orgId) headers.set('VKTO', orgId);
  }
  config.mayArrive = config.method !== 'get' && !(await isOffline());
  // The token may be the next person's by now.
  checkLogin(config);
  return config;
}

let expiring: string | undefined;

/** Ends the session when its token has expired: only once for several refused calls, and not if the user has logged in again. */
function expire(message: string, refusedToken: string) {
  if (expiring === refusedToken) return;
  expiring = refusedToken;
  notice.text(message, 2, async () => {
    try {
      const login = await StorageHelper.get<{ token: string }>('loginInfo');
      if ((login?.token ?? '') === refusedToken) await endSession();
    } finally {
      expiring = undefined;
    }
  });
}

function handleRefusal({ code, message }: Partial<Refusal>, token: string, isQuiet: boolean) {
  if (isQuiet && !(code === ResponseErrorCode.TOKEN_EXPIRE && token)) return code !== undefined;
  switch (code) {
    case ResponseErrorCode.PAGE_HANDLE:
      console.info(TAG, '页面处理的错误');
      return true;
    case ResponseErrorCode.USER_ALERT:
    case ResponseErrorCode.FRONT_HANDLE:
      notice.text(message!);
      return true;
    case ResponseErrorCode.TOKEN_EXPIRE:
      // Before the login there is no session to end.
      if (token) expire(message!, token);
      else notice.text(message!);
      return true;
    case ResponseErrorCode.SUB_ADMIN_AUTH:
      notice.text('暂无权限');
      return true;
    default:
      return false;
  }
}

function handleFailure(error: RequestError) {
  const { response, message, name, stack, code } = error;
  const quiet = error.config?.isQuiet;
  const isQuiet = quiet === true;
  if (response) {
    const { config, status, data } = response;
    const url = axios.getUri({ baseURL: config.baseURL, url: config.url });
    AppStore.setRequestLogs({ ...response, config: { ...config, url }, headers: response.headers });
    if (status === HttpStatus.BAD_REQUEST && handleRefusal(data ?? {}, String(config.headers.get('VKAT') ?? ''), !!quiet)) return;
    if (__DEV__) return isQuiet ? undefined : notice.fail(message);
    const requestConfig = {
      headers: { ...response.headers },
      method: config.method,
      status,
      requestParams: config.params,
      requestData: plainText(config.data),
      api: endpointOf(url),
      responseData: data,
    };
    if (!isQuiet) notice.alert('系统异常', `${message}\r${url}`);
    void errorReport(data, 1, { type: REPORT_TYPE, requestConfig });
  } else if (isQuiet) return;
  else if (code === 'ECONNABORTED' || code === 'ETIMEDOUT') notice.text('请求超时');
  else if (code === 'ERR_NETWORK') notice.text('网络错误');
  else if (__DEV__) notice.fail(message);
  else {
    notice.alert('系统异常', message);
    void errorReport({ message, stack, name }, 1, { type: REPORT_TYPE });
  }
}

/** The login page of a guest network answers in the platform's place, with success. Nothing has reached the platform then. */
function refusePage(this: InternalAxiosRequestConfig, data: unknown, _headers: unknown, status = 0) {
  const isPage = status < 300 && typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);
  if (isPage) throw new AxiosError('A web page in place of an answer', AxiosError.ERR_NETWORK, this);
  return data;
}

function found<Reply>(record: Reply) {
  if (record === null) throw new RecordGone();
  return record;
}

/**
 * Calls the platform: adds the login, tenant and organisation, and handles every failure once. Callers handle success,
 * and the refusals that the platform leaves to the page.
 */
export class HttpClient {
  readonly instance: ApiClient;

  constructor(options: AxiosRequestConfig, apiRequestConfig: { basePath: string }) {
    const client = axios.create({
      baseURL: BaseUrlMap[BuildType],
      timeout: TIMEOUT,
      headers: { platform: 'app' },
      // The login is sent in a header. Without this setting axios reads the browser's cookies before each call.
      xsrfCookieName: '',
      transformResponse: [axios.defaults.transformResponse!, refusePage, withoutNull].flat(),
      ...options,
    });
    client.interceptors.request.use((config) => prepare(config, apiRequestConfig.basePath));
    client.interceptors.response.use(
      (response) => {
        const { config } = response;
        checkLogin(config);
        const url = axios.getUri({ baseURL: config.baseURL, url: config.url });
        AppStore.setRequestLogs({ ...response, config: { ...config, url }, headers: response.headers });
        // What is no answer of the platform may come with a clock of its own.
        if (typeof response.data === 'object') setSchoolClock(response.headers.date);
        return response.data === '' ? null : response.data;
      },
      (error: RequestError | LoginEnded) => {
        if (error instanceof LoginEnded) throw error;
        checkLogin(error.config);
        handleFailure(error);
        // Callers log the error, so these fields are hidden: they contain the login token and passwords.
        for (const key of ['config', 'request', 'response']) Object.defineProperty(error, key, { enumerable: false });
        throw error;
      },
    );
    const {
      get,
      post,
      put,
      delete: remove,
    } = client as unknown as Record<'get' | 'post' | 'put' | 'delete', (...call: any[]) => Promise<any>>;
    this.instance = {
      get,
      post,
      put,
      delete: remove,
      ask: async (...call) => !!(await get(...call)),
      getRecord: async (...call) => found(await get(...call)),
      postRecord: async (...call) => found(await post(...call)),
      getList: async (...call) => (await get(...call)) || [],
      postList: async (...call) => (await post(...call)) || [],
      getPage: async (...call) => pageOf(await get(...call)),
      postPage: async (...call) => pageOf(await post(...call)),
    };
  }
}

export const apiClient = new HttpClient({}, { basePath: 'api/' }).instance;
export const apiHzClient = new HttpClient({}, { basePath: 'api-hz/' }).instance;

import { inspect } from 'node:util';
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import dayjs from 'dayjs';
import { connectSandbox } from '../../../sandbox/inProcess';
import { AppStore } from '../AppStore';
import { type Notice, setNotice } from '../notices/notice';
import { endLogin, LoginEnded } from '../session/login';
import { StorageHelper } from '../session/StorageHelper';
import { apiClient, apiHzClient, clientAddress, endpointOf, onTokenExpired, RequestType } from './HttpClient';
import { RecordGone, ResponseErrorCode } from './refusal';

let sent: InternalAxiosRequestConfig[];
let shown: string[];
let closeToast: (() => void) | undefined;

const notice: Notice = {
  text: (message, _seconds, onClose) => {
    shown.push(message);
    closeToast = onClose;
  },
  fail: (message) => void shown.push(`fail: ${message}`),
  loading: jest.fn(),
  alert: (title, message) => void shown.push(`${title}: ${message}`),
};

/** Answers every call with this status and body, and keeps what was sent. */
function answerWith(status: number, data: unknown = null) {
  globalThis.answerRequest = async (config) => {
    sent.push(config);
    const response = { status, data, statusText: '', headers: { date: 'Fri, 01 Jan 2027 00:00:00 GMT' }, config };
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, 'ERR_BAD_REQUEST', config, undefined, response);
  };
}

const failWith = (code: string) => {
  globalThis.answerRequest = async (config) => {
    throw new AxiosError('no answer', code, config);
  };
};

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  sent = [];
  shown = [];
  closeToast = undefined;
  setNotice(notice);
  globalThis.errorReport = jest.fn(async () => {});
  (globalThis as unknown as { __DEV__: boolean }).__DEV__ = false;
  await StorageHelper.clear();
});

test.each([
  ['http://school.example', 'http://school.example/v1/api/'],
  ['http://school.example/v1/', 'http://school.example/v1/api/'],
  ['http://school.example:8080/staging/v1/old/', 'http://school.example:8080/staging/v1/api/'],
  ['http://dev1.example/', 'http://dev1.example/v1/api/'],
  ['https://v1.api.example', 'https://v1.api.example/v1/api/'],
])('the address %s leads to %s', (base, expected) => expect(clientAddress(base, 'api/')).toBe(expected));

test('an endpoint is what follows the first "api" of the path', () => {
  expect(endpointOf('http://api.example/v1/api/user/env')).toBe('/user/env');
  expect(endpointOf('http://api.example/v1/api-hz/call/getDeploy')).toBe('-hz/call/getDeploy');
});

test('a request carries the login, tenant and organisation, and nothing empty', async () => {
  const EPOCH = '1970-01-01T00:00:00.000Z';
  answerWith(200, { fine: true });
  await StorageHelper.set('loginInfo', { token: 'T' });
  await StorageHelper.setMany({ tenantId: 't1', orgId: 'o1' });
  const filter = { name: '', since: new Date(0), until: dayjs(0), nested: { empty: null, zero: 0 } };
  await expect(apiHzClient.post('list', filter)).resolves.toEqual({ fine: true });
  expect(sent[0].headers).toMatchObject({ platform: 'app', VKAT: 'T', VKTT: 't1', VKTO: 'o1' });
  expect(JSON.parse(sent[0].data)).toEqual({ since: EPOCH, until: EPOCH, nested: { zero: 0 } });
  expect(filter.name).toBe('');
});

test('a reply without a value has no member for it, while empty rows and replies stay', async () => {
  answerWith(200, { id: 0, name: '', phone: null, rows: [null, { phone: null, tags: [] }] });
  await expect(apiClient.get('people')).resolves.toStrictEqual({ id: 0, name: '', rows: [null, { tags: [] }] });
  answerWith(200, null);
  await expect(apiClient.get('people/1')).resolves.toBeNull();
});

test('a reply without a body says that there is nothing, as null does', async () => {
  answerWith(200, '');
  await expect(apiClient.get('people/1')).resolves.toBeNull();
  await expect(apiClient.getRecord('people/1')).rejects.toThrow(RecordGone);
});

test.each(['get', 'delete'] as const)('the dates in the query of a %s are ISO texts', async (method) => {
  answerWith(200);
  await apiClient[method]('list', { params: { since: new Date(0), until: dayjs(0), days: [dayjs(0)] } });
  const query = new URLSearchParams(axios.getUri(sent[0]).split('?')[1]);
  expect([...query.values()]).toEqual(Array(3).fill('1970-01-01T00:00:00.000Z'));
});

test.each([
  ['the environment call goes without a tenant', { requestType: RequestType.RequiredNone }, { VKAT: 'T' }],
  ['a caller may speak for another tenant', { VKTT: 't2' }, { VKAT: 'T', VKTT: 't2' }],
  ['headers without a value are the stored ones', { VKTT: null, VKTO: '' }, { VKAT: 'T', VKTT: 't1', VKTO: 'o1' }],
])('%s', async (_title, headers, expected) => {
  answerWith(200);
  await StorageHelper.set('loginInfo', { token: 'T' });
  await StorageHelper.setMany({ tenantId: 't1', orgId: 'o1' });
  await apiClient.get('user/env', { headers });
  const { VKAT, VKTT, VKTO, requestType } = sent[0].headers;
  expect(Object.fromEntries(Object.entries({ VKAT, VKTT, VKTO, requestType }).filter(([, value]) => value !== undefined))).toEqual(
    expected,
  );
});

test.each([
  [ResponseErrorCode.USER_ALERT, ['余额不足']],
  [ResponseErrorCode.PAGE_HANDLE, []],
  [ResponseErrorCode.SUB_ADMIN_AUTH, ['暂无权限']],
])('a refusal with code %s shows %j and reaches the caller', async (code, expected) => {
  answerWith(400, { code, message: '余额不足' });
  await expect(apiClient.get('orders')).rejects.toMatchObject({ response: { data: { code } } });
  expect(shown).toEqual(expected);
  expect(errorReport).not.toHaveBeenCalled();
});

test.each([
  ['ERR_NETWORK', '网络错误'],
  ['ECONNABORTED', '请求超时'],
])('without an answer (%s) it says %s and reports nothing', async (code, text) => {
  failWith(code);
  const logged = AppStore.requestLogs.length;
  await expect(apiClient.get('orders')).rejects.toThrow();
  expect(shown).toEqual([text]);
  expect(errorReport).not.toHaveBeenCalled();
  expect(AppStore.requestLogs).toHaveLength(logged);
});

test('the login page of a guest network is no success', async () => {
  answerWith(200, '<!DOCTYPE html><html><body>Welcome</body></html>');
  await expect(apiClient.post('refund', { hours: 6 })).rejects.toThrow();
  expect(shown).toEqual(['网络错误']);
});

test('a broken server gives the alert and one report without secrets', async () => {
  answerWith(500, { trace: 'x' });
  const error = await apiClient.put('user/env', { password: 'digest' }, { params: { id: 7 } }).catch((failure) => failure);
  expect(inspect(error)).not.toContain('digest');
  expect(shown).toEqual([expect.stringMatching(/^系统异常: Request failed with status code 500\r.*\/v1\/api\/user\/env$/)]);
  expect(errorReport).toHaveBeenCalledTimes(1);
  expect(errorReport).toHaveBeenCalledWith(
    { trace: 'x' },
    1,
    expect.objectContaining({
      requestConfig: expect.objectContaining({
        api: '/user/env',
        status: 500,
        requestParams: { id: 7 },
        requestData: '{"password":"***"}',
      }),
    }),
  );
  expect(notice.loading).not.toHaveBeenCalled();
});

describe('an expired token', () => {
  const endSession = jest.fn(async () => {});

  beforeEach(async () => {
    endSession.mockClear();
    onTokenExpired(endSession);
    await StorageHelper.set('loginInfo', { token: 'old' });
    answerWith(400, { code: ResponseErrorCode.TOKEN_EXPIRE, message: '登录已过期' });
    await Promise.allSettled([apiClient.get('a'), apiClient.get('b'), apiHzClient.get('c')]);
  });

  test('ends the session once, when its words have been read', async () => {
    expect(shown).toEqual(['登录已过期']);
    expect(endSession).not.toHaveBeenCalled();
    closeToast!();
    await settle();
    expect(endSession).toHaveBeenCalledTimes(1);
  });

  test('leaves a login made meanwhile alone', async () => {
    await StorageHelper.set('loginInfo', { token: 'new' });
    closeToast!();
    await settle();
    expect(endSession).not.toHaveBeenCalled();
  });

  test('of a call that was sent before the login ends nothing', async () => {
    await StorageHelper.delete('loginInfo');
    shown = [];
    await Promise.allSettled([apiClient.get('a'), apiClient.get('b', { isQuiet: true })]);
    expect(shown).toEqual(['登录已过期']);
    closeToast?.();
    await settle();
    expect(endSession).not.toHaveBeenCalled();
  });
});

test('a call that was still being prepared when the user logged out fails without a word', async () => {
  answerWith(200);
  const call = apiClient.get('orders');
  await Promise.resolve();
  endLogin();
  await expect(call).rejects.toThrow(LoginEnded);
  expect([sent, shown]).toEqual([[], []]);
  expect(errorReport).not.toHaveBeenCalled();
});

test('the request log holds the newest 50 replies without secrets', async () => {
  answerWith(200, { token: 'secret' });
  await apiClient.post('pub/user/login', { phone: '13800138001', password: 'digest' });
  expect(AppStore.requestLogs[0].config.data).toBe('{"phone":"13800138001","password":"***"}');
  expect(AppStore.requestLogs[0].data).toEqual({ token: '***' });
  for (let call = 0; call < 50; call++) await apiClient.get(`call/${call}`);
  expect(AppStore.requestLogs).toHaveLength(50);
  expect(AppStore.requestLogs[0].config.url).toMatch(/call\/49$/);
});

test('the sandbox refuses who does not belong where the headers say', async () => {
  const { signIn } = connectSandbox();
  await signIn(1);
  await expect(apiClient.get('user/env', { headers: { VKTT: 't3' } })).rejects.toThrow();
  expect(shown).toEqual(['暂无权限']);
});

import { AxiosError, type AxiosResponse } from 'axios';
import { ResponseErrorCode } from '../../services/http/refusal';
import { type Notice, setNotice } from '../../services/notices/notice';
import { attempt } from './attempt';

test('a refusal that is left to the page is told', async () => {
  const text = jest.fn();
  setNotice({ text } as Partial<Notice> as Notice);
  const refusal = { code: ResponseErrorCode.PAGE_HANDLE, message: '该表单不存在或已被删除' };
  const response = { status: 400, data: refusal } as AxiosResponse;
  const isDone = await attempt('', () => Promise.reject(new AxiosError('', '', undefined, undefined, response)));
  expect(isDone).toBe(false);
  expect(text.mock.calls[0][0]).toBe(refusal.message);
});

import { downloadApart } from '../../../native/download';
import { DocViewerStore } from './DocViewerStore';

jest.mock('../../../native/download', () => ({ downloadApart: jest.fn(async () => 'blob:copy') }));
jest.mock('../../../native/keepFile', () => ({ keepFile: jest.fn() }));
jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ goBack: jest.fn() }) }));

const file = (url: string, fileName?: string) => new DocViewerStore({ url, fileName, size: 1 });

test.each([
  ['https://files/1/plan.docx', true],
  ['https://files/1/plan.DOCX', false],
  ['https://files/1/plan.pdf', false],
])('%s can be previewed: %s', (url, expected) => {
  expect(file(url).canPreview).toBe(expected);
});

test.each([
  ['../../etc/plan.doc', 'plan.doc'],
  ['..\\..\\etc\\plan.doc', 'plan.doc'],
  ['..', '未命名文件'],
  ['plan/.', '未命名文件'],
  ['', '未命名文件'],
  [undefined, '未命名文件'],
])('a file that its sender calls %j is kept as %s', async (name, expected) => {
  await file('https://files/1/plan.doc', name).downloadFile();
  expect(downloadApart).toHaveBeenLastCalledWith('https://files/1/plan.doc', expected);
});

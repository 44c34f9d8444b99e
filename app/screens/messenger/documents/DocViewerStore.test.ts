import { download } from '../../../native/download';
import { DocViewerStore } from './DocViewerStore';

jest.mock('../../../native/download', () => ({ download: jest.fn(async () => 'blob:copy') }));
jest.mock('../../../native/keepFile', () => ({ keepFile: jest.fn() }));
jest.mock('../../../ui/attempt', () => ({ showSuccess: jest.fn() }));
jest.mock('../../../ui/loading', () => ({ showLoading: () => () => {} }));
jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ goBack: jest.fn() }) }));

const file = (url: string, fileName = '') => new DocViewerStore({ url, fileName, size: 1 });

test.each([
  ['https://files/1/plan.docx', true],
  ['https://files/1/plan.DOCX', false],
  ['https://files/1/plan.pdf', false],
])('%s can be previewed: %s', (url, expected) => {
  expect(file(url).canPreview).toBe(expected);
});

test.each(['../../etc/plan.doc', '..\\..\\etc\\plan.doc', 'plan.doc'])('%s is kept under its last part', async (name) => {
  await file('https://files/1/plan.doc', name).downloadFile();
  expect(download).toHaveBeenLastCalledWith('https://files/1/plan.doc', 'plan.doc');
});

import { Provider } from '@ant-design/react-native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef, type ReactElement } from 'react';
import type { PickedMedia } from '../../native/pickMedia';
import { setNotice } from '../../services/notices/notice';
import { kitNotice } from '../../ui/dialogs/notice';
import DynamicForm, { NumberInput, VkAddress, VkAnnex, VkCalculate, VkContact, VkImagePicker, VkLocation } from '..';
import type { EngineServices } from '../contract';
import type { FormObject } from '../FormObject';

/** Stands for the kit's wheels: a test chooses regions by the title. */
const wheel = { choose: (_: (string | undefined)[]) => {} };
jest.mock('@ant-design/react-native', () => ({
  ...jest.requireActual('@ant-design/react-native'),
  Picker: ({ onChange }: any) => {
    wheel.choose = onChange;
    return null;
  },
}));

const album: Partial<PickedMedia>[] = [];
let mockMayUseCamera = true;
jest.mock('../../native/pickMedia', () => ({
  allowCamera: async () => mockMayUseCamera,
  takeFormPhoto: async () => album,
  pickFormPictures: async (most: number) => {
    if (album.some(({ uri }) => uri === 'in the cloud')) throw new Error('cannot be read');
    return album.slice(0, most);
  },
}));

const locating: { signal?: AbortSignal } = {};
jest.mock('../../native/location', () => ({
  locate: (_: unknown, signal: AbortSignal) =>
    new Promise((_resolve, reject) => {
      locating.signal = signal;
      signal.addEventListener('abort', () => reject(new Error('定位失败')));
    }),
}));

setNotice(kitNotice);

function show(services: EngineServices, ...controls: ReactElement[]) {
  const form = createRef<FormObject>();
  const { unmount } = render(
    <Provider>
      <DynamicForm ref={form} {...services}>
        {controls}
      </DynamicForm>
    </Provider>,
  );
  return Object.assign(form.current!, { unmount });
}

async function addFromAlbum(button: HTMLElement, ...names: string[]) {
  const pictures = names.map((name) => ({ uri: name, name, size: 10, type: name.endsWith('gif') ? 'image/gif' : 'image/jpeg' }));
  album.splice(0, album.length, ...pictures);
  fireEvent.click(button);
  fireEvent.click(await screen.findByText('相册'));
  await waitFor(() => expect(screen.queryByText('相册')).toBeNull());
}

test('whoever has refused the camera is told why no photo can be taken', async () => {
  mockMayUseCamera = false;
  show({}, <VkImagePicker key="1" id="photos" takePhotoUpload />);
  fireEvent.click(screen.getByLabelText('添加图片'));
  await screen.findByText('没有相机权限，无法拍照');
  mockMayUseCamera = true;
});

test('whoever picks a photo that the phone cannot fetch from the cloud is told why none was taken', async () => {
  const form = show({}, <VkImagePicker key="1" id="photos" />);
  await addFromAlbum(screen.getByLabelText('添加图片'), 'a.jpg', 'in the cloud');
  await screen.findByText(/^照片或视频读取失败/);
  expect(form.getFieldValue('photos')).toBeUndefined();
});

test('pictures from before stay beside new ones, and only the file of a removed new one is deleted', async () => {
  const deleted: string[] = [];
  const services: EngineServices = {
    upload: async (path) => `stored/${path}`,
    deleteQiniu: async (url) => {
      deleted.push(url);
      throw new Error('offline');
    },
  };
  const form = show(services, <VkImagePicker key="1" id="pictures" initialValue={['old1', 'old2']} />);
  const add = () => screen.getByLabelText('添加图片');
  await addFromAlbum(add(), 'a.jpg', 'b.jpg');
  await waitFor(() => expect(form.getFieldValue('pictures')).toEqual(['old1', 'old2', 'stored/a.jpg', 'stored/b.jpg']));
  fireEvent.click(screen.getByLabelText('删除图片1'));
  fireEvent.click(screen.getByLabelText('删除图片2'));
  expect(form.getFieldValue('pictures')).toEqual(['old2', 'stored/b.jpg']);
  expect(deleted).toEqual(['stored/a.jpg']);

  await addFromAlbum(add(), 'c.jpg', 'd.gif');
  await screen.findByText('格式不正确，仅允许上传jpg、jpeg、png的图片');
  expect(form.getFieldValue('pictures')).toEqual(['old2', 'stored/b.jpg']);
  await addFromAlbum(add(), ...Array.from({ length: 12 }, (_, index) => `${index}.jpg`));
  await waitFor(() => expect(form.getFieldValue('pictures')).toHaveLength(9));
  expect(screen.queryByLabelText('添加图片')).toBeNull();
});

test('a picture that gets lost on the way is sent once more, and costs the others nothing', async () => {
  const upload = jest.fn(async (path: string) => `stored/${path}`).mockRejectedValueOnce(new Error('offline'));
  const form = show({ upload }, <VkImagePicker key="1" id="pictures" />);
  await addFromAlbum(screen.getByLabelText('添加图片'), 'a.jpg', 'b.jpg');
  await waitFor(() => expect(form.getFieldValue('pictures')).toEqual(['stored/a.jpg', 'stored/b.jpg']));
});

test('a new attachment counts, also when the file before it could not be deleted', async () => {
  const deleteQiniu = jest.fn().mockRejectedValue(new Error('offline'));
  const form = show({ upload: async (path) => `stored/${path}`, deleteQiniu }, <VkAnnex key="1" id="annex" label="附件" />);
  await addFromAlbum(screen.getByText('附件'), 'a.jpg');
  await screen.findByText('a.jpg');
  await addFromAlbum(screen.getByText('附件'), 'b.jpg');
  await screen.findByText('b.jpg');
  expect(deleteQiniu.mock.calls).toEqual([['stored/a.jpg']]);
  expect(form.getFieldValue('annex')).toEqual([{ url: 'stored/b.jpg', name: 'b.jpg', size: 10, uid: expect.any(Number) }]);
});

test('a person row hands its persons to the picker, and one that was emptied stays empty', () => {
  const navigate = jest.fn();
  const wang = { userId: 'u1', name: '王静' };
  const form = show(
    { navigation: { navigate, goBack() {} }, contactSelectScreen: 'Contacts' },
    <VkContact key="1" id="person" label="联系人" placeholder="请选择" initialValue={[wang]} />,
  );
  fireEvent.click(screen.getByText('王静'));
  const [route, { callBack, ...params }] = navigate.mock.lastCall;
  expect([route, params]).toEqual(['Contacts', { selectedContacts: [{ ...wang, selected: true }], limitNum: 1 }]);
  act(() => callBack([{ userId: 'u2', name: '李明', avatar: 'x', selected: true }]));
  expect(form.getFieldValue('person')).toEqual([{ userId: 'u2', name: '李明' }]);
  act(() => callBack());
  expect(form.getFieldValue('person')).toEqual([]);
  screen.getByText('请选择');
});

test('an address holds what was typed without leaving its line, until another region is chosen', () => {
  const form = show(
    {},
    <VkAddress key="1" id="address" label="地址" addrType="detailAddr" placeholder="请选择" initialValue={{ detail: '旧街' }} />,
  );
  const line = () => screen.getByLabelText<HTMLInputElement>('详细地址');
  const value = () => form.getFieldValue('address');
  expect([value(), line().value]).toEqual([['', '', '', '旧街'], '旧街']);
  fireEvent.click(screen.getByText('地址'));
  act(() => wheel.choose(['广东省', '深圳市', '不限']));
  expect([value(), line().value]).toEqual([['广东省', '深圳市', '不限'], '']);
  fireEvent.change(line(), { target: { value: '南山区' } });
  expect([value(), line().value]).toEqual([['广东省', '深圳市', '南山区'], '南山区']);
  screen.getByText('广东省 深圳市');
  act(() => wheel.choose(['广东省', '东莞市', undefined]));
  expect([value(), line().value]).toEqual([['广东省', '东莞市'], '']);
});

const field = (id: string) => ({ id });

test('a calculation follows its own form, also through another one that stands below it', () => {
  const form = show(
    {},
    <VkCalculate key="1" id="twice" formula={[field('total'), '*', '2']} />,
    <VkCalculate key="2" id="total" formula={[field('price'), '*', field('count')]} />,
    <NumberInput key="3" id="price" label="单价" />,
    <NumberInput key="4" id="count" label="数量" initialValue="3" />,
  );
  const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } });
  type('单价', '1.1');
  expect(form.getFieldsValue()).toMatchObject({ total: 3.3, twice: 6.6 });
  type('单价', '1,500');
  expect(form.getFieldsValue()).toMatchObject({ total: 4500, twice: 9000 });
  type('单价', 'abc');
  expect(form.getFieldValue('total')).toBe('');
  type('单价', '1.1');
  show({}, <NumberInput key="1" id="price" label="别的单价" />);
  type('别的单价', '9');
  expect(form.getFieldsValue()).toMatchObject({ total: 3.3, twice: 6.6 });
});

test('formulas that need their own results have none, and those that use them go on', () => {
  const form = show(
    {},
    <VkCalculate key="1" id="own" formula={[field('own'), '+', '1']} />,
    <VkCalculate key="2" id="first" formula={[field('second'), '+', '1']} />,
    <VkCalculate key="3" id="second" formula={[field('first'), '+', '1']} />,
    <VkCalculate key="4" id="after" formula={[field('first'), '+', '1']} />,
  );
  expect(form.getFieldsValue()).toEqual({ own: '', first: '', second: '', after: 1 });
});

test('the search for a position ends with its screen', async () => {
  const form = show({}, <VkLocation key="1" id="place" label="定位" />);
  fireEvent.click(screen.getByText('定位'));
  await waitFor(() => expect(locating.signal).toBeDefined());
  form.unmount();
  expect(locating.signal!.aborted).toBe(true);
});

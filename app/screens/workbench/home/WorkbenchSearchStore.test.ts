import { WorkbenchSearchStore } from './WorkbenchSearchStore';

const tiles = (...names: string[]) => names.map((text) => ({ id: text, text }));

const desk = {
  routers: [
    { name: '审批', children: tiles('待我审批', '抄送我的') },
    { name: '报表', children: tiles('机构报表') },
  ],
  formData: tiles('请假申请', '出差申请'),
};

test.each([
  ['审批', ['待我审批', '抄送我的'], []],
  [' 我的 ', ['抄送我的'], []],
  ['请假', [], ['请假申请']],
  ['表单', [], ['请假申请', '出差申请']],
  ['表', ['机构报表'], ['请假申请', '出差申请']],
  ['  ', ['待我审批', '抄送我的', '机构报表'], ['请假申请', '出差申请']],
  ['课时卡', [], []],
])('"%s" finds %j and the forms %j', (text, functions, forms) => {
  const store = new WorkbenchSearchStore(desk);
  store.onSubmit('审批');
  store.onSubmit(text);
  expect(store.router.flatMap(({ children }) => children.map((tile) => tile.text))).toEqual(functions);
  expect(store.form.map((tile) => tile.text)).toEqual(forms);
  expect(store.searchResult).toBe(functions.length + forms.length > 0);
});

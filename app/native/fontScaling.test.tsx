import { turnOffFontScaling } from './fontScaling.ts';

test('text keeps its size wherever a component takes it from, unless it asks for more', () => {
  const [Text, TextInput] = [() => null, () => null];
  const kit = {
    get Text(): any {
      return Text;
    },
    get TextInput(): any {
      return TextInput;
    },
  };
  turnOffFontScaling(kit);
  expect(kit.Text({ children: '通讯录' })).toMatchObject({ type: Text, props: { allowFontScaling: false, children: '通讯录' } });
  expect(kit.TextInput({ allowFontScaling: true })).toMatchObject({ type: TextInput, props: { allowFontScaling: true } });
});

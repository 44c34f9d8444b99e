import { fireEvent, render, screen } from '@testing-library/react-native';
import { AuditOpinionScreen } from './AuditOpinionScreen';

jest.mock('../../../ui/views/AskToLeave', () => ({ AskToLeave: () => null }));
jest.mock('../../../ui/views/AskToLeave', () => ({ AskToLeave: () => null }));
jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn() }));

test('the last word of a long opinion can be written in its letters', () => {
  const props: any = { navigation: {}, route: { params: { opinionType: 'approved' } } };
  render(<AuditOpinionScreen {...props} />);
  const field = () => screen.getByPlaceholderText('请输入同意意见');
  const write = (text: string) => (ios ? fireEvent(field(), 'change', { nativeEvent: { text } }) : fireEvent.changeText(field(), text));
  const before = '好'.repeat(48);
  write(`${before}tong yi`);
  expect(field().props.value).toBe(`${before}tong yi`);
  write(`${before}同意`);
  expect(field().props.value).toBe(`${before}同意`);
});

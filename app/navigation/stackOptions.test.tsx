import { observer } from 'mobx-react';
import { BaseScreen } from './BaseScreen';
import type { ScreenProps, TableHeader } from './routeTypes';
import { screenOptions } from './stackOptions';

@observer
class OrderScreen extends BaseScreen {
  static options = ({ route }: ScreenProps) => ({ title: `订单${route.params?.id}`, headerTintColor: 'blue' });

  render() {
    return null;
  }
}

const props = { route: { key: 'o', name: 'MyOrderScreen', params: { id: 7 } } } as unknown as ScreenProps;

test.each<[string, TableHeader | undefined, object]>([
  ['the route table says nothing', undefined, { title: '订单7', headerTintColor: 'blue' }],
  ['the route table has a title', { title: '学员订单' }, { title: '学员订单', headerTintColor: 'blue' }],
  ['the route table leaves the title to the screen', { title: null, headerTintColor: 'red' }, { title: '订单7', headerTintColor: 'red' }],
])('the header when %s', (_title, header, expected) => {
  expect(screenOptions({ load: () => OrderScreen, header }, props)).toEqual(expected);
});

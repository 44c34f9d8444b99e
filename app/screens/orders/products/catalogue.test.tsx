import { fireEvent, render, screen } from '@testing-library/react';
import { observer } from 'mobx-react';
import { act } from 'react';
import { type Product, type ProductSection, SectionType } from '../api/Commodity';
import { CommodityApi } from '../api/CommodityApi';
import { AddOrderStore } from './AddOrderStore';
import { LeftFlatList } from './LeftFlatList';
import { cards } from './products';
import { RightSectionList } from './RightSectionList';

const lesson = (name: string): Product => ({
  ...{ id: name, name, version: 1, grade: '三年级', personMin: 6, personMax: 12, periodMin: 0, periodMax: 0 },
  ...{ totalPeriod: 16, totalCourse: 8 },
});

const section = (name: string, ...classes: string[]): ProductSection => ({
  ...{ id: name, name, version: 1, type: SectionType.classes, periodMin: 0, periodMax: 99 },
  children: classes.map(lesson),
});

const Catalogue = observer(({ store }: { store: AddOrderStore }) => {
  const sections = store.orderList!;
  return (
    <>
      <LeftFlatList ref={null} store={store} sections={sections} onItemClick={store.setCurIndex} />
      <RightSectionList
        ref={null}
        sections={sections}
        onSectionChange={store.setCurIndex}
        renderRow={({ section: at, row, product }) => {
          const Card = cards[sections[at].type];
          return <>{product && <Card store={store} section={sections[at]} data={product} indexPath={{ row, section: at }} />}</>;
        }}
      />
    </>
  );
});

test('what was chosen stays chosen when something before it is sold no more', async () => {
  const sell = jest.spyOn(CommodityApi, 'getPeriodList');
  const store = new AddOrderStore({ id: 's1', name: '林欣怡', grade: 'grade3' });
  sell.mockResolvedValue([section('数学', '甲班'), section('语文', '乙班', '丙班')]);
  await store.fetchData();
  render(<Catalogue store={store} />);
  fireEvent.click(screen.getByRole('checkbox', { name: '丙班' }));
  sell.mockResolvedValue([section('语文', '丙班')]);
  await act(() => store.fetchData());
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('true');
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('语文1');
});

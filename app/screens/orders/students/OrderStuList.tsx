import { useCallback, useMemo } from 'react';
import { OwnStudentsList } from '../../../crm/students/OwnStudentsList';
import type { OwnStudentsStore } from '../../../crm/students/OwnStudentsStore';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { OrderStuItem, rowHeightOf } from './OrderStuItem';

export function OrderStuList({ store }: { store: OwnStudentsStore; tabLabel: string }) {
  const { stuSignedType, addOrder } = store;
  const rowHeight = useMemo(() => rowHeightOf(stuSignedType), [stuSignedType]);
  const renderRow = useCallback(
    (student: StudentRecord) => <OrderStuItem data={student} type={stuSignedType} onPress={() => addOrder(student)} />,
    [stuSignedType, addOrder],
  );
  return <OwnStudentsList store={store} rowHeight={rowHeight} renderRow={renderRow} />;
}

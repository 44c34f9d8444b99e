import { observer } from 'mobx-react';
import { LibraryRow } from '../../../crm/LibraryRow';
import { StudentPicture } from '../../../crm/students/StudentPerson';
import { navigate } from '../../../navigation/NavigationService';
import { type StudentRecord, StuSignedType } from '../../../services/students/StudentRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { SvgView } from '../../../ui/views/SvgView';
import type { StuLibListStore } from './StuLibListStore';

const signedStates = { [StuSignedType.unContract]: '未签约', [StuSignedType.contract]: '已签约', [StuSignedType.graduate]: '已结课' };

interface StuLibRowProps {
  student: StudentRecord;
  store: StuLibListStore;
}

/** A student of the library. */
export const StuLibRow = observer(({ student, store: { selection, isAllocated } }: StuLibRowProps) => {
  const { id: stuId, name, avatar, studentOwner, createdAt, signedStatus } = student;
  const isTicked = selection.has(student);
  const open = () =>
    navigate('StuDetailScreen', {
      stuId,
      isStuLib: true,
      stuSignedType: signedStatus,
      title: `${isAllocated ? '已' : '未'}分配学员详情`,
      isUnsigned: signedStatus === StuSignedType.unContract,
    });
  return (
    <LibraryRow
      name={name}
      owner={isAllocated ? `负责人：${studentOwner?.name || '暂无'}` : undefined}
      facts={[`${isAllocated ? '分配时间' : '入库时间'}:${isTimeNull(createdAt, '')}`, `签约状态：${signedStates[signedStatus] ?? ''}`]}
      isTicked={isTicked}
      mark={<SvgView checked={isTicked} />}
      onTick={() => selection.toggle(student)}
      picture={<StudentPicture avatar={avatar} size={36} />}
      onOpen={open}
    />
  );
});

import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CardPage, RecordCard } from '../../../crm/CardPage';
import { StudentCard } from '../../../crm/students/StudentCard';
import { navigate } from '../../../navigation/NavigationService';
import { extra } from '../../../services/http/refusal';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { Loaded } from '../../../ui/views/Loaded';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import type { ParentTab } from './ParentTab';

/** A parent's children. */
export const ParentStuTabView = observer(({ id, disableEdit, isUnsigned }: ParentTab & { isUnsigned?: boolean }) => {
  const [store] = useState(
    () =>
      new RecordStore('获取学员列表...', () =>
        Promise.all([ParentApi.parentStudent(id), extra(OrderPermissionApi.myOrderPermissionsAuth(), false)]),
      ),
  );
  return (
    <CardPage>
      <OnEventInFront name="ParentStuListRefresh" run={store.load} />
      <Loaded data={store.data} load={store.load} loadsOnTurn inCard>
        {([students, mayOrder]) =>
          students.length ? (
            students.map((student) => <StudentCard key={student.id} student={student} canAddOrder={!disableEdit} mayOrder={mayOrder} />)
          ) : (
            <RecordCard>
              <EmptyView inCard emptyType={EmptyType.EmptyTypeNoStudent} emptyText="家长暂未绑定学员哦～" />
            </RecordCard>
          )
        }
      </Loaded>
      {!disableEdit && (
        <LGButton colors={BLUE_GRADIENT} style={styles.add} onPress={() => navigate('AddStudentScreen', { id, isUnsigned })}>
          +添加学生
        </LGButton>
      )}
    </CardPage>
  );
});

const styles = StyleSheet.create({
  add: { marginTop: theme.v_spacing_md, marginHorizontal: 40 },
});

import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { Distribution } from './Distribution';
import { StuStatisticsPageStore } from './StuStatisticsPageStore';

interface StuStatisticsPageProps {
  tabLabel: string;
  stuSignedType: StuSignedType;
}

export const StuStatisticsPage = observer(({ stuSignedType }: StuStatisticsPageProps) => {
  const [store] = useState(() => new StuStatisticsPageStore(stuSignedType));
  const { stuStatisticsData: counted, totalCount, option, subOption, subject } = store;
  return (
    <View style={styles.page}>
      <Loaded data={counted.data} load={counted.load}>
        {() => (
          <ScrollView contentContainerStyle={styles.charts}>
            <Distribution title="年级分布" summary={`学员总数(人):${totalCount}`} option={option} />
            {stuSignedType === StuSignedType.contract && (
              <>
                <View style={styles.band} />
                <Distribution
                  title="单科分布"
                  summary={subject?.total && subject.avg ? `单科总数: ${subject.total} 单科比:${subject.avg}` : undefined}
                  option={subOption}
                />
              </>
            )}
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  charts: { paddingBottom: FooterHeight },
  band: { height: 10, backgroundColor: theme.fill_body },
});

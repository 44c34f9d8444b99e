import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AvatarView } from '../../../ui/views/AvatarView';
import type { PersonStatistics, StatisticType } from '../records';
import { StatisticRecordList, type StatisticSection } from './StatisticRecordList';

/** The sections of a person's figures that a list of persons can open. */
export const statictisType = {
  absenteeism: 'absenteeism',
  aveWorkTime: 'aveWorkTime',
  late: 'late',
  leaveEarly: 'leaveEarly',
  lackCard: 'lackCard',
  field: 'field',
} as const satisfies Partial<Record<StatisticType, StatisticType>>;

interface StatisticSectionViewProps {
  statisticInfo: PersonStatistics;
  /** The section that is open at first. */
  type?: string;
}

/** One person's figures; a tap on one opens the days behind it. */
export function StatisticSectionView({ statisticInfo, type = '' }: StatisticSectionViewProps) {
  const { userName, url, cardRecordDetailsDtos = {} } = statisticInfo;
  const [open, setOpen] = useState<string | undefined>(type in statictisType ? type : undefined);
  const sections = Object.entries(cardRecordDetailsDtos).map(
    ([key, { cardRecordDataDetailsDto = [], statisticalInformation = '' }]): StatisticSection => ({
      type: key as StatisticType,
      timeInfo: cardRecordDataDetailsDto,
      statisticInfo: statisticalInformation,
      checked: key === open,
    }),
  );
  if (!sections.length) return null;
  return (
    <View style={styles.sections}>
      <View style={styles.person}>
        <AvatarView size={50} name={userName} uri={url} color="#3c9ffa" />
        <Text style={styles.name}>{userName}</Text>
      </View>
      <StatisticRecordList stasisData={sections} onCheck={(section) => setOpen(section.checked ? undefined : section.type)} />
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { backgroundColor: '#fff' },
  person: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  name: { fontSize: 16, color: '#262626' },
});

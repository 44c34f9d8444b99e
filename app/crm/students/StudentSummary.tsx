import dayjs from 'dayjs';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { type StudentRecord, type StudentTag, StuSignedType } from '../../services/students/StudentRecord';
import { TagChip } from '../../ui/filter/TagChip';
import { tagColors } from '../../ui/filter/tagColors';
import { theme } from '../../ui/theme';
import { DutyMarks } from './DutyMarks';
import { FACTS_HEIGHT, StudentFacts, StudentPerson } from './StudentPerson';

interface StudentSummaryProps {
  student: StudentRecord;
  /** Which list the row stands in: signed and finished students also say since when. */
  signedType: StuSignedType;
}

const HEIGHT = { person: 50, tags: 25.5, day: 24, duties: 36 };

/** Lists must know this height before they draw a row. */
export const summaryHeight = ({ student: { tags }, signedType }: StudentSummaryProps) =>
  HEIGHT.person +
  (tags?.length ? HEIGHT.tags : 0) +
  FACTS_HEIGHT +
  (signedType === StuSignedType.unContract ? 0 : HEIGHT.day) +
  HEIGHT.duties;

/** As many as a line has room for, by an estimate: nothing is measured while a list scrolls. */
function fittingTags(tags: StudentTag[], width: number) {
  let room = 0.65 * width;
  const first = tags.findIndex(({ name }) => {
    room -= 10 * name.length + 21;
    return room < 0;
  });
  return first < 0 ? tags : tags.slice(0, first);
}

function Tags({ tags }: { tags: StudentTag[] }) {
  const shown = fittingTags(tags, useWindowDimensions().width);
  return (
    <View style={styles.tags}>
      {shown.map(({ id, name, style }) => {
        const { color, backgroundColor } = tagColors(style);
        return <TagChip key={id} title={name} fontSize={10} textColor={color} backgroundColor={backgroundColor} style={styles.tag} />;
      })}
      {shown.length < tags.length && <Text style={styles.text}>...</Text>}
    </View>
  );
}

const Day = ({ label, time }: { label: string; time?: string }) => (
  <Text numberOfLines={1} style={[styles.text, styles.day]}>
    {label}
    {time ? dayjs(time).format('YYYY年MM月DD日') : '暂无'}
  </Text>
);

/** How a row of the user's own students describes one of them. */
export function StudentSummary({ student, signedType }: StudentSummaryProps) {
  const { tags, signedAt, classEndingAt, duty } = student;
  return (
    <>
      <StudentPerson student={student} style={styles.person} />
      {!!tags?.length && <Tags tags={tags} />}
      <StudentFacts student={student} />
      {signedType === StuSignedType.contract && <Day label="签约时间：" time={signedAt} />}
      {signedType === StuSignedType.graduate && <Day label="结课时间：" time={classEndingAt} />}
      <DutyMarks label="我的职责：" duty={duty} style={styles.duties} />
    </>
  );
}

const styles = StyleSheet.create({
  person: { height: HEIGHT.person },
  tags: { height: HEIGHT.tags, flexDirection: 'row', alignItems: 'flex-start', gap: 5 },
  tag: { height: 18 },
  text: { fontSize: 13, color: theme.color_text_paragraph },
  day: { height: HEIGHT.day, lineHeight: HEIGHT.day },
  duties: { height: HEIGHT.duties },
});

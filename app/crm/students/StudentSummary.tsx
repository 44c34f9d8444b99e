import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type StudentRecord, type StudentTag, StuSignedType } from '../../services/students/StudentRecord';
import { TagChip } from '../../ui/filter/TagChip';
import { tagColors } from '../../ui/filter/tagColors';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { ImageDefaultType, ImageView } from '../../ui/views/ImageView';
import { DutyMarks } from './DutyMarks';

interface StudentSummaryProps {
  student: StudentRecord;
  /** Which list the row stands in: signed and finished students also say since when. */
  signedType: StuSignedType;
}

const HEIGHT = { person: 50, tags: 25.5, fact: 24, duties: 36 };

/** Lists need it before anything is drawn. */
export const summaryHeight = ({ student: { tags }, signedType }: StudentSummaryProps) =>
  HEIGHT.person + (tags?.length ? HEIGHT.tags : 0) + (signedType === StuSignedType.unContract ? 3 : 4) * HEIGHT.fact + HEIGHT.duties;

/** As many as a line has room for, by an estimate: nothing is measured while a list scrolls. */
function fittingTags(tags: StudentTag[]) {
  let room = 0.65 * windowWidth;
  const first = tags.findIndex(({ name }) => {
    room -= 10 * name.length + 21;
    return room < 0;
  });
  return first < 0 ? tags : tags.slice(0, first);
}

function Tags({ tags }: { tags: StudentTag[] }) {
  const shown = fittingTags(tags);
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

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Text numberOfLines={1} style={[styles.text, styles.fact]}>
    {label}
    {children || '暂无'}
  </Text>
);

const day = (time?: string) => time && dayjs(time).format('YYYY年MM月DD日');

/** What a list of the user's own students says of each. */
export function StudentSummary({ student, signedType }: StudentSummaryProps) {
  const { name, avatar, gender, tags, owner, grade, school, signedAt, classEndingAt, duty } = student;
  return (
    <>
      <View style={styles.person}>
        <ImageView source={{ uri: avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon name={gender === 0 ? 'studentGirl' : 'studentBoy'} width={13} height={18} />
      </View>
      {!!tags?.length && <Tags tags={tags} />}
      <Fact label="学员负责人：">{owner}</Fact>
      <Fact label="年级：">{grade}</Fact>
      <Fact label="学校：">{school}</Fact>
      {signedType === StuSignedType.contract && <Fact label="签约时间：">{day(signedAt)}</Fact>}
      {signedType === StuSignedType.graduate && <Fact label="结课时间：">{day(classEndingAt)}</Fact>}
      <DutyMarks label="我的职责：" duty={duty} style={styles.duties} />
    </>
  );
}

const styles = StyleSheet.create({
  person: { height: HEIGHT.person, flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 38, height: 38, borderRadius: 19 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  tags: { height: HEIGHT.tags, flexDirection: 'row', alignItems: 'flex-start', gap: 5 },
  tag: { height: 18 },
  text: { fontSize: 13, color: theme.color_text_paragraph },
  fact: { height: HEIGHT.fact, lineHeight: HEIGHT.fact },
  duties: { height: HEIGHT.duties },
});

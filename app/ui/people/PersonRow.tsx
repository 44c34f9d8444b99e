import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../icons';
import { theme } from '../theme';
import { PersonFrame, type PersonFrameProps } from './PersonFrame';

interface PersonRowProps extends PersonFrameProps {
  /** Roles that stand beside the name. */
  roles?: string[];
  brief?: string;
  /** At the right end. */
  extra?: ReactNode;
  /** An arrow says that a tap leads on. */
  hasNext?: boolean;
}

const PERSON_ROW_HEIGHT = 64;

/** How many rows a list draws at first, so that the screen is full from the start. */
export const PERSONS_PER_SCREEN = Math.ceil(windowHeight / PERSON_ROW_HEIGHT);

/** A person in a list, the same height whatever is known of them. */
export function PersonRow({ roles = [], brief, extra, hasNext, ...person }: PersonRowProps) {
  return (
    <PersonFrame {...person} height={PERSON_ROW_HEIGHT}>
      <View style={styles.text}>
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {person.name}
          </Text>
          {roles.map((role) => (
            <Text key={role} style={[styles.role, role === MAIN_ADMIN && styles.mainRole]}>
              {role}
            </Text>
          ))}
        </View>
        {!!brief && (
          <Text numberOfLines={1} style={styles.brief}>
            {brief}
          </Text>
        )}
      </View>
      {extra}
      {hasNext && <Icon name="youjiantou" size={12} color={theme.color_icon_base} />}
    </PersonFrame>
  );
}

const MAIN_ADMIN = '主管理员';
const ORANGE = '#F3A723';

const styles = StyleSheet.create({
  text: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: theme.font_size_heading, color: theme.color_text_base },
  role: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ORANGE,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: theme.font_size_caption_sm,
    color: ORANGE,
  },
  mainRole: { backgroundColor: ORANGE, color: '#fff' },
  brief: { marginTop: 3, fontSize: theme.font_size_base, color: theme.color_text_caption },
});

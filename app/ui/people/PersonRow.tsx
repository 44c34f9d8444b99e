import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { Icon } from '../icons';
import { theme } from '../theme';
import { AvatarView } from '../views';

interface PersonRowProps {
  avatar?: string;
  name: string;
  /** Names of the roles that everybody shall see at once. */
  roles?: string[];
  brief?: string;
  /** At the right end. */
  extra?: ReactNode;
  /** An arrow says that a tap leads on. */
  hasNext?: boolean;
  onPress?: () => void;
}

const PERSON_ROW_HEIGHT = 64;

/** As many as a list draws at once, so that no part of the screen stays white until the next turn. */
export const PERSONS_PER_SCREEN = Math.ceil(windowHeight / PERSON_ROW_HEIGHT);

/** A person in a list, the same height whatever is known of them. */
export function PersonRow({ avatar, name, roles = [], brief, extra, hasNext, onPress }: PersonRowProps) {
  return (
    <TouchableHighlight
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={name}
      disabled={!onPress}
      underlayColor={theme.fill_tap}
      onPress={onPress}
    >
      <View style={styles.row}>
        <AvatarView uri={avatar} name={name} size={34} inThumb />
        <View style={styles.line}>
          <View style={styles.text}>
            <View style={styles.title}>
              <Text numberOfLines={1} style={styles.name}>
                {name}{' '}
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
        </View>
      </View>
    </TouchableHighlight>
  );
}

const MAIN_ADMIN = '主管理员';
const ORANGE = '#F3A723';

const styles = StyleSheet.create({
  row: {
    height: PERSON_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  line: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  text: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: theme.font_size_heading, color: theme.color_text_base },
  role: {
    marginRight: 4,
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

import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { CheckMark } from '../rows/CheckMark';
import { ChoiceMark } from '../rows/ChoiceMark';
import { theme } from '../theme';
import { AvatarView } from '../views/AvatarView';
import { ImageView } from '../views/ImageView';
import { SvgView } from '../views/SvgView';

export interface PersonFrameProps {
  avatar?: string;
  /** Drawn in place of the name for people without a picture. */
  defaultPicture?: ImageSourcePropType;
  /** In place of a picture or name: what they are. */
  thumb?: string;
  name: string;
  /** Whether the person is picked. Leave it out for rows that open something. */
  checked?: boolean;
  /** Only one person can be picked. */
  exclusive?: boolean;
  /** The person cannot be unpicked, so the mark is grey. */
  locked?: boolean;
  onPress?: () => void;
}

const Mark = ({ checked, exclusive, locked }: Pick<PersonFrameProps, 'checked' | 'exclusive' | 'locked'>) => {
  if (locked) return <SvgView color={['#D8D8D8', '#D8D8D8']} checked />;
  return exclusive ? <ChoiceMark chosen={checked} /> : <CheckMark state={checked ? 'all' : ''} />;
};

interface Props extends PersonFrameProps {
  height: number;
  children: ReactNode;
}

/** A person's picture, and beside it whatever a list tells of them. */
export function PersonFrame({ avatar, defaultPicture, thumb, name, checked, exclusive, locked, onPress, height, children }: Props) {
  const isChoice = checked !== undefined;
  const choiceRole = exclusive ? 'radio' : 'checkbox';
  const row = (
    <View style={[styles.row, { height }]}>
      {isChoice && (
        <View style={styles.mark}>
          <Mark checked={checked} exclusive={exclusive} locked={locked} />
        </View>
      )}
      {thumb ? (
        <View style={[styles.picture, styles.thumb]}>
          <Text style={styles.thumbText}>{thumb}</Text>
        </View>
      ) : defaultPicture ? (
        <ImageView source={{ uri: avatar }} defaultSource={defaultPicture} style={styles.picture} />
      ) : (
        <AvatarView uri={avatar} name={name} size={34} inThumb />
      )}
      <View style={styles.line}>{children}</View>
    </View>
  );
  if (!isChoice && !onPress) return row;
  return (
    <TouchableHighlight
      accessibilityRole={isChoice ? choiceRole : 'button'}
      aria-checked={checked}
      accessibilityLabel={name}
      disabled={!onPress}
      underlayColor={theme.fill_tap}
      onPress={onPress}
    >
      {row}
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  mark: { marginRight: theme.h_spacing_lg },
  picture: { width: 34, height: 34, borderRadius: 17, marginRight: 15 },
  thumb: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#D8D8D8' },
  thumbText: { fontSize: 9, color: '#fff' },
  line: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
});

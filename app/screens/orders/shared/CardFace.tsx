import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { ImageView } from '../../../ui/views/ImageView';
import { ClassSizeTag } from './ClassSizeTag';

interface CardFaceProps {
  avatar?: string;
  name: string;
  /** The size of the class. Without it the tag is left out. */
  personMin?: number;
  personMax?: number;
  size?: number;
  nameLines?: number;
  /** Further lines under the name. */
  children?: ReactNode;
}

/** A period card's picture and name, with some facts about it. */
export const CardFace = ({ avatar, name, personMin, personMax, size = 55, nameLines = 2, children }: CardFaceProps) => (
  <View style={styles.face}>
    <ImageView source={{ uri: avatar }} style={{ width: size, height: size, borderRadius: 3 }} />
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text numberOfLines={nameLines} style={styles.name}>
          {name}
        </Text>
        {personMin !== undefined && personMax !== undefined && <ClassSizeTag min={personMin} max={personMax} />}
      </View>
      {children}
    </View>
  </View>
);

/** A line of small text in a `CardFace`. */
export const CardText = ({ children }: { children: ReactNode }) => <Text style={styles.text}>{children}</Text>;

const styles = StyleSheet.create({
  face: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 5 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: theme.color_text_base },
  text: { fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
});

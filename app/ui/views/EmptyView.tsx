import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AllPunched } from '../../images/empty/AllPunched';
import { Folder } from '../../images/empty/Folder';
import { Invite } from '../../images/empty/Invite';
import { NoData } from '../../images/empty/NoData';
import { NoOrder } from '../../images/empty/NoOrder';
import { NoOrganisation } from '../../images/empty/NoOrganisation';
import { NoRecord } from '../../images/empty/NoRecord';
import { NoStudent } from '../../images/empty/NoStudent';
import { NoTask } from '../../images/empty/NoTask';
import { Rest } from '../../images/empty/Rest';
import type { PictureSize } from '../../images/empty/Scene';
import { theme } from '../theme';

/** The pictures of an empty list. */
export const EmptyType = {
  EmptyTypeNoOrder: NoOrder,
  EmptyTypeNoData: NoData,
  EmptyTypeNoStudent: NoStudent,
  EmptyTypeNoTask: NoTask,
  EmptyTypeNoRecord: NoRecord,
  EmptyTypeCard: AllPunched,
  EmptyTypeRest: Rest,
  EmptyTypeFolder: Folder,
  EmptyTypeInvite: Invite,
  EmptyTypeNoOrganisation: NoOrganisation,
};

interface EmptyViewProps {
  emptyType?: ComponentType<PictureSize>;
  emptyText?: string;
  imageWidth?: number;
  imageHeight?: number;
  /** Set it while the list loads: then nothing is drawn. */
  loading?: boolean;
  /** It stands in a card, which is no higher than it needs to be; otherwise it fills a page. */
  inCard?: boolean;
  style?: StyleProp<ViewStyle>;
  emptyTextStyle?: StyleProp<TextStyle>;
  /** Under the text. */
  children?: ReactNode;
}

export function EmptyView({
  emptyType: Picture = EmptyType.EmptyTypeNoRecord,
  emptyText,
  imageWidth = 150,
  imageHeight = 118,
  loading,
  inCard = false,
  style,
  emptyTextStyle,
  children,
}: EmptyViewProps) {
  if (loading) return <View />;
  return (
    <View style={[inCard ? styles.card : styles.page, style]}>
      <Picture width={imageWidth} height={imageHeight} />
      <Text style={[styles.text, emptyTextStyle]}>{emptyText}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 132, paddingBottom: theme.v_spacing_xl, backgroundColor: theme.fill_base },
  card: { alignItems: 'center', paddingVertical: 40, backgroundColor: theme.fill_base },
  text: { marginTop: theme.v_spacing_md, fontSize: 15, color: '#D8D8D8', textAlign: 'center' },
});

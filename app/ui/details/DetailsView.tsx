import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { theme } from '../theme';
import { DetailsButtons, type DetailsButtonsProps } from './DetailsButtons';
import { type DetailsItem, DetailsItemView } from './DetailsItemView';

export interface DetailsRow extends DetailsItem {
  /** Title of a section that starts with this row. */
  topLab?: string;
  /** A grey band under the row. */
  lowGray?: boolean;
}

interface DetailsViewProps extends DetailsButtonsProps {
  detailsData: DetailsRow[];
  /** Shows the buttons, also when it is 0. */
  isGoRouter?: boolean | number;
}

/** A record to read, row by row. */
export function DetailsView({ detailsData, isGoRouter, ...buttons }: DetailsViewProps) {
  const hasButtons = isGoRouter === true || isGoRouter === 0;
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page} contentContainerStyle={!hasButtons && styles.lowest}>
        <View style={styles.band} />
        {detailsData.map(({ topLab, lowGray, ...row }, index) => (
          <View key={index}>
            {!!topLab && <Text style={styles.section}>{topLab}</Text>}
            <DetailsItemView {...row} />
            {lowGray && <View style={styles.band} />}
          </View>
        ))}
      </ScrollView>
      {hasButtons && <DetailsButtons {...buttons} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  lowest: { paddingBottom: FooterHeight },
  band: { height: 10, backgroundColor: theme.fill_body },
  section: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 14,
    color: theme.color_text_caption,
    backgroundColor: theme.fill_body,
  },
});

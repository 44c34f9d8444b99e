import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';

export class HistoryVersionDetailsScreen extends BaseScreen<{ updateDetail?: string[] }> {
  render() {
    const { updateDetail = [] } = this.params;
    return (
      <View style={styles.page}>
        <Text style={styles.heading}>本次版本新增以下功能：</Text>
        <ScrollView style={styles.notes} showsVerticalScrollIndicator={false}>
          {updateDetail.filter(Boolean).map((note, index) => (
            <Text key={index} style={styles.note}>
              {note}
            </Text>
          ))}
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 30, backgroundColor: theme.fill_base },
  heading: { width: '75%', marginBottom: theme.v_spacing_md, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  notes: { width: '75%' },
  note: { fontSize: 15, lineHeight: 26, color: theme.color_text_paragraph },
});

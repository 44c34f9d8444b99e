import { Portal } from '@ant-design/react-native';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Airplane } from '../../../images/Airplane';
import { useBackKey } from '../../../ui/dialogs/backKey';
import { theme } from '../../../ui/theme';
import { LGButton } from '../../../ui/views/LGButton';

interface UpdateCardProps {
  title: string;
  facts: string[];
  notes: string[];
  action: string;
  onPress: () => void;
}

/** Offers an update and covers the whole app until the user accepts. */
export function UpdateCard({ title, facts, notes, action, onPress }: UpdateCardProps) {
  useBackKey();
  const width = 0.75 * useWindowDimensions().width;
  return (
    <Portal>
      <View style={styles.cover}>
        <View style={styles.card}>
          <Airplane width={width} />
          <Text style={styles.title}>{title}</Text>
          <ScrollView style={[styles.details, { width }]} showsVerticalScrollIndicator={false}>
            {facts.map((fact) => (
              <Text key={fact} style={styles.fact}>
                {fact}
              </Text>
            ))}
            <Text style={styles.heading}>更新内容：</Text>
            {notes.map((note, index) => (
              <Text key={index} style={styles.note}>
                {note}
              </Text>
            ))}
          </ScrollView>
          <LGButton colors={['#5A90EB', '#BF8BF6']} style={[styles.button, { width }]} onPress={onPress}>
            {action}
          </LGButton>
        </View>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '85%',
    height: '65%',
    alignItems: 'center',
    paddingVertical: theme.v_spacing_xl,
    borderRadius: 16,
    backgroundColor: theme.fill_base,
  },
  title: { marginVertical: theme.v_spacing_lg, fontSize: 18, fontWeight: 'bold', color: theme.color_text_base },
  details: { flex: 1 },
  fact: { fontSize: 14, lineHeight: 22, color: theme.color_text_caption },
  heading: { marginTop: theme.v_spacing_md, fontSize: 15, lineHeight: 26, fontWeight: '600', color: theme.color_text_base },
  note: { fontSize: 14, lineHeight: 24, color: theme.color_text_paragraph },
  button: { marginTop: theme.v_spacing_lg },
});

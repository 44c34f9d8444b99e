import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import { Icon, type IconName } from '../../ui/icons';
import { ImageView } from '../../ui/views/ImageView';
import type { PunchAttr } from './records';

const Line = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.line}>
    <Icon name={icon} size={12} color="#17AAFF" style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** Where a punch was made, with what was said about it. */
export function PunchFacts({ poi, remark, photo = [], size = 50 }: PunchAttr & { size?: number }) {
  const imageUrls = photo.map((url) => ({ url }));
  return (
    <>
      {!!poi && <Line icon="weizhi-copy" text={poi} />}
      {!!remark && <Line icon="xiugaifuzhi" text={remark} />}
      {photo.length > 0 && (
        <View style={styles.photos}>
          {photo.map((uri, showImageIndex) => (
            <TouchableOpacity
              key={uri + showImageIndex}
              accessibilityRole="imagebutton"
              accessibilityLabel={`图片${showImageIndex + 1}`}
              onPress={() => navigate('ImageDetailScreen', { imageUrls, showImageIndex })}
            >
              <ImageView source={{ uri }} style={{ width: size, height: size, borderRadius: 4 }} />
            </TouchableOpacity>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 5 },
  icon: { marginTop: 3 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: '#848484' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

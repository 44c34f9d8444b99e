import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { PictureViewer } from '../../../ui/pictures/PictureViewer';
import { theme } from '../../../ui/theme';
import { ImageView } from '../../../ui/views/ImageView';
import { inCapitals } from '../../inCapitals';
import { listOf, recordOf, textOf } from '../shapes';
import type { ShowProps } from './simpleViews';
import { sizeText } from './sizeText';
import { commonStyles, LabelLine, TextContentShowUI } from './TextContentShowUI';

interface Url {
  url: string;
}

/** The pictures are looked at closely from the one that was tapped. */
export function ImagesContentShowUI({ label, imageUrls }: { label: string; imageUrls: Url[] }) {
  const [currentIndex, showImageDetail] = useState<number>();
  return (
    <View style={commonStyles.container}>
      <LabelLine label={label} />
      <View style={commonStyles.valueLine}>
        {imageUrls.map(({ url }, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="imagebutton"
            accessibilityLabel={`图片${index + 1}`}
            onPress={() => showImageDetail(index)}
          >
            <ImageView source={{ uri: url }} style={styles.picture} />
          </TouchableOpacity>
        ))}
      </View>
      {currentIndex !== undefined && (
        <PictureViewer pictures={imageUrls} initialIndex={currentIndex} onClose={() => showImageDetail(undefined)} />
      )}
    </View>
  );
}

export const ImagesShowView = ({ label, value }: ShowProps) => (
  <ImagesContentShowUI label={label} imageUrls={listOf(value).map((picture) => ({ url: textOf(recordOf(picture).url) }))} />
);

export const AnnexContentShowUI = ({ label, value }: { label: string; value: { name: string; size: string }[] }) => (
  <View style={commonStyles.container}>
    <LabelLine label={label} />
    {value.map(({ name, size }, index) => (
      <View key={index} style={styles.card}>
        <Icon name="cloudDiskOther" size={25} />
        <View style={styles.file}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.size}>{size}</Text>
        </View>
      </View>
    ))}
  </View>
);

export const AnnexShowView = ({ label, value }: ShowProps) => (
  <AnnexContentShowUI
    label={label}
    value={listOf(value)
      .map(recordOf)
      .map(({ name, size }) => ({ name: textOf(name), size: sizeText(size) }))}
  />
);

export const LocationShowView = ({ label, value }: ShowProps) => {
  const address = textOf(recordOf(value).address);
  return (
    <View style={commonStyles.container}>
      <LabelLine label={label} />
      <Text style={[commonStyles.font, commonStyles.value]}>
        {address}
        {!!address && (
          <Text style={styles.place}>
            {'  '}
            <Icon name="weizhi-copy" size={13} color={theme.color_link} />
            {' 位置  '}
          </Text>
        )}
      </Text>
    </View>
  );
};

/** An amount that was never entered has no capitals. */
export function AmountShowView({ label, value }: ShowProps) {
  const { money, upper } = value == null ? { money: 0, upper: false } : typeof value === 'object' ? recordOf(value) : { money: value };
  const amount = !money || Number(money) === 0 ? '0' : textOf(money);
  return (
    <>
      <TextContentShowUI label={label} value={amount} />
      {upper !== false && (
        <View style={styles.capitals}>
          <Text style={[commonStyles.font, styles.capitalsTitle]}>大写</Text>
          <Text style={[commonStyles.font, styles.capitalsText]}>{amount && inCapitals(amount)}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 65, height: 58, marginTop: 5, marginRight: 8, borderRadius: 2 },
  card: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 5,
    paddingHorizontal: 10,
    paddingVertical: 6,
    backgroundColor: theme.fill_body,
  },
  file: { flex: 1, marginLeft: 10 },
  name: { fontSize: 14, lineHeight: 20, color: '#4A4A4A' },
  size: { fontSize: 12, lineHeight: 18, color: '#9B9B9B' },
  place: { color: theme.color_link },
  capitals: { flexDirection: 'row' },
  capitalsTitle: { width: 90, color: commonStyles.label.color },
  capitalsText: { width: 230, flexShrink: 1, color: '#6C6C6C' },
});

import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CertificateSource, CertificateStatus, type LevelCertificate } from '../../../services/tasks/Certificate';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

const FOLDED = 3;

type Source = NonNullable<LevelCertificate['certificateSources']>[number];

const isDone = ({ status }: Source) => status === CertificateStatus.CERTIFICATE_COMPLETED;

function textOf(source: Source) {
  const { certificateSource, certificateSourceName } = source;
  if (!isDone(source)) return `可通过${certificateSourceName}获得`;
  return `由${certificateSource === CertificateSource.FROM_TASK ? '完成' : ''}${certificateSourceName}获得`;
}

/** A certificate of a level, and the ways to it. */
export function CertificateCard({ certificate }: { certificate: LevelCertificate }) {
  const [isShow, setShow] = useState(false);
  const { certificateName, badge, certificateSources: sources = [] } = certificate;
  const count = sources.filter(isDone).length;
  return (
    <View style={styles.card}>
      <View style={styles.badge}>
        <Image source={{ uri: badge }} style={[styles.picture, !count && styles.faded]} />
        <Text numberOfLines={2} ellipsizeMode="middle" style={styles.name}>
          {certificateName} x{count}
        </Text>
      </View>
      <View style={styles.sources}>
        {(isShow ? sources : sources.slice(0, FOLDED)).map((source, index) => (
          <View key={index} style={styles.source}>
            <Text numberOfLines={4} style={styles.text}>
              {textOf(source)}
            </Text>
            {isDone(source) ? <Icon name="xuanze" size={MARK} /> : <View style={styles.noMark} />}
          </View>
        ))}
        {sources.length > FOLDED && (
          <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.toggle} onPress={() => setShow(!isShow)}>
            <Text style={styles.toggleText}>{isShow ? '收起' : '展开'}</Text>
            <Icon name={isShow ? 'shangjiantou' : 'xialajiantou1'} size={10} color="#17aaff" />
          </TouchableOpacity>
        )}
      </View>
      <Text style={[styles.state, count > 0 && styles.obtained]}>{count ? '已获得' : '暂未获得'}</Text>
    </View>
  );
}

const MARK = 12.5;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: 18,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  badge: { width: 84, alignItems: 'center' },
  picture: { width: 60, height: 46 },
  faded: { opacity: 0.4 },
  name: { marginTop: 6, textAlign: 'center', fontSize: 12, lineHeight: 17, color: '#17AAFF' },
  sources: { flex: 1, gap: 8 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1, fontSize: 13, lineHeight: 19, color: theme.color_text_paragraph },
  noMark: { width: MARK },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: { fontSize: 13, color: '#17aaff' },
  state: {
    width: 60,
    height: 20,
    lineHeight: 20,
    borderRadius: 10,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 12,
    color: '#A7A7A7',
    backgroundColor: 'rgba(167, 167, 167, 0.2)',
  },
  obtained: { color: '#5FC329', backgroundColor: 'rgba(95, 195, 41, 0.2)' },
});

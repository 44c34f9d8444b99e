import { ScrollView, StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { LevelCertificate } from '../../../services/tasks/Certificate';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FooterSpacer } from '../shared/FooterSpacer';
import { CertificateCard } from './CertificateCard';

/** The certificates of one level. */
export class GradeCertificateDetailsScreen extends BaseScreen<{ name: string; certificates?: LevelCertificate[] }> {
  render() {
    const { certificates = [] } = this.params;
    if (!certificates.length) return <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="暂无等级证书" />;
    return (
      <ScrollView style={styles.page}>
        {certificates.map((certificate) => (
          <CertificateCard key={certificate.certificateName} certificate={certificate} />
        ))}
        <FooterSpacer />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.fill_base } });

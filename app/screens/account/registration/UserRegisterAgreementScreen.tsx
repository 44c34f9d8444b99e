import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { goBack } from '../../../navigation/NavigationService';
import { MarkdownFileView } from '../../../ui/views/MarkdownFileView';
import { ProgressLine } from '../../../ui/views/ProgressLine';
import { ReloadView } from '../../../ui/views/ReloadView';
import { AccountBackButton } from '../kit/AccountBackButton';
import { ACCOUNT_COLORS, AccountStyles } from '../kit/AccountStyles';
import { AccountButton } from '../kit/buttons';
import { type AgreementParams, AgreementStore } from './AgreementStore';

@observer
export class UserRegisterAgreementScreen extends BaseScreen<AgreementParams> {
  store = new AgreementStore(this.params);

  componentDidMount() {
    void this.store.load();
  }

  componentWillUnmount() {
    this.store.stop();
  }

  render() {
    const { copy, progress, hasFailed, load, submit } = this.store;
    return (
      <View style={AccountStyles.container}>
        <AccountBackButton onPress={goBack} />
        <View style={styles.body}>
          {copy ? <MarkdownFileView uri={copy} /> : <ProgressLine percent={progress} color={ACCOUNT_COLORS[0]} />}
          {hasFailed && <ReloadView onReload={load} />}
        </View>
        {!this.params.agree && <AccountButton title="我已经知晓并同意" style={styles.button} onPress={submit} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  button: { ...AccountStyles.loginButton, marginTop: 12, marginHorizontal: 25, marginBottom: 16 + FooterHeight },
});

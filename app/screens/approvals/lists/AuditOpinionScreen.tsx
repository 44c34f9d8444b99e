import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { AuditOpinionType } from '../../../services/approvals/AuditDetailInterFace';
import { closeUnasked } from '../../../ui/dialogs/closeUnasked';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { KeyboardSpace } from '../../../ui/views/KeyboardSpace';
import { SubmitButton } from '../../../ui/views/SubmitButton';
import { type AuditOpinionParams, AuditOpinionStore } from './AuditOpinionStore';

const wordFor = (opinionType?: string) => (opinionType === AuditOpinionType.REJECTED ? '拒绝' : '同意');

@observer
export class AuditOpinionScreen extends BaseScreen<AuditOpinionParams> {
  static options = ({ route }: ScreenProps) => ({ title: `审批${wordFor((route.params as AuditOpinionParams)?.opinionType)}意见` });

  store = new AuditOpinionStore(this.params, () => this.leave());

  /** Targets this screen's stack, so that screens that a notice has opened above stay open. */
  leave() {
    const { navigation } = this.props;
    closeUnasked(() => navigation.dispatch({ ...StackActions.pop(2), target: navigation.getState().key }));
  }

  render() {
    const { text, maxLength, contacts = [], onInputChange, clickShare, onButtonClick } = this.store;
    const word = wordFor(this.params.opinionType);
    return (
      <View style={styles.page}>
        <AskToLeave when={this.store.hasInput} />
        <TextInput
          multiline
          maxLength={maxLength}
          placeholder={`请输入${word}意见`}
          placeholderTextColor={theme.color_text_placeholder}
          style={styles.opinion}
          value={text}
          onChangeText={onInputChange}
        />
        <View style={styles.foot}>
          <TouchableOpacity accessibilityRole="button" style={styles.share} onPress={clickShare}>
            <Icon name="fenxiang" size={18} />
            <Text style={styles.shareText}>分享人</Text>
          </TouchableOpacity>
          <ScrollView style={styles.persons}>
            <Text style={styles.names}>{contacts.map(({ name }) => name).join('、')}</Text>
          </ScrollView>
          <SubmitButton title={`确认${word}`} style={styles.confirm} onPress={onButtonClick} />
        </View>
        <KeyboardSpace />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  // On a small phone the keyboard leaves no room for all: what is written stays in view.
  opinion: {
    flex: 1,
    minHeight: 80,
    padding: theme.h_spacing_lg,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: theme.color_text_base,
  },
  foot: {
    marginBottom: 32 + FooterHeight,
    paddingHorizontal: theme.h_spacing_lg,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  share: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44 },
  shareText: { marginLeft: 8, fontSize: 15, color: theme.color_text_base },
  persons: { maxHeight: 100, flexGrow: 0 },
  names: { minHeight: 24, fontSize: 14, lineHeight: 22, color: theme.color_text_caption },
  confirm: { marginTop: 16, marginBottom: 0 },
});

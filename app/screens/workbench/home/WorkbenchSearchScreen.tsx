import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { SearchHeader } from '../../../navigation/SearchHeader';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { FunctionGrid } from './FunctionGrid';
import { type SearchedDesk, WorkbenchSearchStore } from './WorkbenchSearchStore';

interface WorkbenchSearchParams extends SearchedDesk {
  currentOrgName?: string;
}

/** Finds functions and forms of the workbench by name. */
@observer
export class WorkbenchSearchScreen extends BaseScreen<WorkbenchSearchParams> {
  store = new WorkbenchSearchStore(this.params);

  render() {
    const { router, form, searchResult, onSubmit, onCancel } = this.store;
    const { currentOrgName } = this.params;
    return (
      <View style={styles.page}>
        <FocusStatusBar />
        <SearchHeader inputLengthLimit={20} placeholder="请输入功能模块/功能名称" onSubmit={onSubmit} onCancel={onCancel} />
        {searchResult ? (
          <ScrollView
            style={styles.results}
            contentContainerStyle={styles.found}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
          >
            <FunctionGrid routers={router} formData={form} currentOrgName={currentOrgName} />
          </ScrollView>
        ) : (
          <View style={styles.hints}>
            <Hint icon="gongnengmokuai" text="功能模块" />
            <Hint icon="gongnengmingcheng" text="功能名称" />
          </View>
        )}
      </View>
    );
  }
}

const Hint = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.hint}>
    <Icon name={icon} size={32} />
    <Text style={styles.hintText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: containerMarginTop, backgroundColor: theme.fill_base },
  found: { paddingBottom: FooterHeight },
  results: { flex: 1, backgroundColor: theme.fill_body },
  hints: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 100 },
  hint: { minWidth: 96, alignItems: 'center', gap: 10 },
  hintText: { fontSize: 16, lineHeight: 24, color: theme.color_text_caption },
});

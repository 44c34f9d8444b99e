import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import DynamicForm from '../../../forms';
import { pickerRoutes } from '../../../forms/platformServices';
import { ProcessPanel } from '../../../forms/write/ProcessPanel';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { leaveScanner } from '../../../navigation/leaveScanner';
import { theme } from '../../../ui/theme';
import { OnEvent } from '../../../ui/views/OnEvent';
import { type FormPreviewParams, FormPreviewStore } from './FormPreviewStore';

/** A component of its own, so that the form is not drawn again when the process changes. */
const Process = observer(function Process({ store, open }: { store: FormPreviewStore; open: (params: object) => void }) {
  return <ProcessPanel data={store.data} onAdd={() => store.addContacts(open)} />;
});

/** Lets the user try out a form whose code they scanned. It shows who would decide on it, and is never submitted. */
@observer
export class PreviewFormDetailScreen extends BaseScreen<FormPreviewParams> {
  store = new FormPreviewStore(this.params, (title) => this.props.navigation.setParams({ title }));

  componentDidMount() {
    leaveScanner(this.props.navigation);
    void this.store.initData();
  }

  openContacts = (params: object) => this.props.navigation.navigate(pickerRoutes.contactSelectScreen, params);

  render() {
    const { dynamicForm, onChange, getProlInstance } = this.store;
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <HeaderButton title="刷新" onPress={this.store.onRefresh} />
        <OnEvent name="elementName" run={getProlInstance} />
        {dynamicForm.length > 0 && <DynamicForm items={dynamicForm} noBorder onChange={onChange} />}
        <Process store={this.store} open={this.openContacts} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_body },
  content: { paddingBottom: FooterHeight },
});

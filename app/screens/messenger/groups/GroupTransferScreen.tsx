import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { meetInView } from '../../../im/people';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { PersonRow } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { GroupTransferStore } from './GroupTransferStore';

/** The owner hands the group to another member. */
@observer
export class GroupTransferScreen extends BaseScreen<ChatSessionParams> {
  store = new GroupTransferStore(this.params.session);

  render() {
    const { found, onChange, onCancel, onPress } = this.store;
    return (
      <>
        <SearchBarView placeholder="搜索" inputLengthLimit={1000} keepsPunctuation onChange={onChange} onCancel={onCancel} />
        <FlatList
          data={found}
          onViewableItemsChanged={meetInView}
          renderItem={({ item }) => (
            <PersonRow avatar={item.avatar} name={ConversationUtils.getFriendName(item)} onPress={() => onPress(item)} />
          )}
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.list}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({ list: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight } });

import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { PersonRow } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { AddFriendStore } from './AddFriendStore';
import { VerificationPrompt } from './VerificationPrompt';

/** Finds somebody by their phone number. */
@observer
export class AddFriendScreen extends BaseScreen {
  store = new AddFriendStore();

  render() {
    const { searchData, isNobody, isAsking, onChange, onSearch, onPressFriend, setAsking } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <SearchBarView
          placeholder="请输入手机号"
          // An iPhone's keyboard for phone numbers has no key that searches.
          keyboardType={ios ? 'numbers-and-punctuation' : 'phone-pad'}
          onChange={onChange}
          onCancel={onChange}
          onSubmit={onSearch}
        />
        {searchData ? (
          <View style={styles.found}>
            <PersonRow avatar={searchData.avatar} name={searchData.name} onPress={onPressFriend} />
          </View>
        ) : (
          <EmptyView
            loading={!isNobody}
            emptyType={EmptyType.EmptyTypeNoData}
            emptyText="没有找到相关结果"
            imageWidth={103}
            imageHeight={78}
            style={styles.empty}
            emptyTextStyle={styles.emptyText}
          />
        )}
        {isAsking && <VerificationPrompt receiverId={searchData!.id} onClose={() => setAsking(false)} />}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  found: { marginTop: theme.v_spacing_md },
  empty: { paddingTop: 75, backgroundColor: 'transparent' },
  emptyText: { marginTop: 14, fontSize: 14 },
});

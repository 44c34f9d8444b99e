import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { leaveScanner } from '../../../navigation/leaveScanner';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { Loaded } from '../../../ui/views/Loaded';
import { JoinGroupStore, type JoinParams } from './JoinGroupStore';

/** Joins a group whose code was scanned. */
@observer
export class QRCodeJoinVerifyOFFScreen extends BaseScreen<JoinParams> {
  store = new JoinGroupStore(this.params.conversationId, this.props.navigation);

  componentDidMount() {
    leaveScanner(this.props.navigation);
  }

  render() {
    const { conversation, initData, joinGroup } = this.store;
    return (
      <Loaded data={conversation} load={initData}>
        {({ name }) => (
          <ScrollView contentContainerStyle={styles.page}>
            <View style={styles.card}>
              <AvatarView name="群聊" size={60} />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </View>
            <Button type="primary" onPress={joinGroup}>
              加入群聊
            </Button>
          </ScrollView>
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  page: { padding: theme.h_spacing_lg, gap: theme.v_spacing_xl },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    padding: 20,
    borderRadius: 8,
    backgroundColor: theme.fill_base,
  },
  name: { flex: 1, fontSize: 17, color: theme.color_text_base },
});

import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { isManager } from '../../../im/groupRoles';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';
import { type JoinApply, JoinApplyState, JoinGroupApplyStore } from './JoinGroupApplyStore';

/** Requests to join the groups that the user manages. */
@observer
export class JoinGroupApplyScreen extends BaseScreen<{ conversation: Conversation }> {
  store = new JoinGroupApplyStore(this.params.conversation);

  renderAnswer(request: JoinApply) {
    if (request.state === JoinApplyState.AGREE) return <Text style={styles.answered}>已添加</Text>;
    if (request.state !== JoinApplyState.WAITING || !isManager(request.conversation)) return null;
    return (
      <Button type="primary" size="small" style={styles.agree} onPress={() => this.store.agree(request)}>
        同意
      </Button>
    );
  }

  renderRequest = ({ item }: { item: JoinApply }) => {
    const { name, avatar } = item.userInfo;
    return (
      <View style={styles.row}>
        <AvatarView uri={avatar} name={name} size={50} />
        <View style={styles.text}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.line}>
            申请加入{ConversationUtils.getConversationName(item.conversation)}
          </Text>
          <Text numberOfLines={2} style={styles.line}>
            {item.verification}
          </Text>
        </View>
        {this.renderAnswer(item)}
      </View>
    );
  };

  render() {
    const { msg, initData } = this.store;
    return (
      <>
        <HeaderButton title="清空" onPress={this.store.removeJoinApply} />
        <Loaded data={msg} load={initData}>
          {(requests) => <FlatList data={requests} renderItem={this.renderRequest} contentContainerStyle={styles.list} />}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingBottom: FooterHeight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    padding: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  text: { flex: 1, gap: 3 },
  name: { fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  line: { fontSize: 13, color: theme.color_text_caption },
  agree: { height: 30, minWidth: 56 },
  answered: { fontSize: 14, color: theme.color_text_caption },
});

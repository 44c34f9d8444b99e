import { List } from '@ant-design/react-native';
import { StyleSheet } from 'react-native';
import type { MemberInfo } from '../../../im/messages';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { handBack } from '../../../navigation/sendAndClose';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { FlatList } from '../../../ui/views/FlatList';

interface MentionParams {
  memberInfo: MemberInfo[];
  callback: (name: string) => void;
}

/** Chooses the member to mention. */
export class SelectMentionFriendScreen extends BaseScreen<MentionParams> {
  renderThumb = ({ avatar, name }: MemberInfo) => <AvatarView uri={avatar} name={name} inThumb color="#3c9ffa" size={34} />;

  onSelectFriend = ({ name }: MemberInfo) => handBack(this.screen, () => this.params.callback(name));

  renderMember = ({ item }: { item: MemberInfo }) => (
    <List.Item thumb={this.renderThumb(item)} onPress={() => this.onSelectFriend(item)}>
      {item.name}
    </List.Item>
  );

  render() {
    return <FlatList data={this.params.memberInfo} renderItem={this.renderMember} contentContainerStyle={styles.list} />;
  }
}

const styles = StyleSheet.create({ list: { paddingTop: theme.v_spacing_lg, paddingBottom: theme.v_spacing_lg + FooterHeight } });

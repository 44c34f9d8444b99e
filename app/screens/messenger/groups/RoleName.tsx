import { Text } from 'react-native';
import { theme } from '../../../ui/theme';
import { MemberIdentify } from './members';

const names = { [MemberIdentify.CREATOR]: '群主', [MemberIdentify.MANAGER]: '管理员' };

export const RoleName = ({ identify }: { identify?: MemberIdentify }) =>
  identify && <Text style={{ fontSize: 14, color: theme.color_text_caption }}>{names[identify]}</Text>;

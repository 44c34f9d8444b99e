import type { ChatBubble } from '../../../stores/chatBubbles';
import { Icon, type IconName } from '../../../ui/icons';
import { HEADER_HEIGHT } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';

const messageText = { color: '#4a4a4a', fontSize: 14 };

const barIcon = (name: IconName) => <Icon name={name} size={30} />;

/** The look of all chats. */
export const chatLook = {
  showUserName: true,
  renderAvatar: ({ chatInfo }: ChatBubble) => <AvatarView uri={chatInfo.avatar} name={chatInfo.nickName} size={40} color="#3c9ffa" />,
  onEndReachedThreshold: 0.3,
  androidHeaderHeight: StatusBarHeight + HEADER_HEIGHT,
  leftMessageTextStyle: messageText,
  rightMessageTextStyle: messageText,
  rightMessageBackground: '#C1E0FD',
  containerBackgroundColor: '#EEF2F5',
  voiceRightLoadingColor: '#70b9fd',
  sendIcon: barIcon('fasong'),
  emojiIcon: barIcon('biaoqing'),
  plusIcon: barIcon('jishitongxuntianjia'),
  voiceIcon: barIcon('yuyin'),
  keyboardIcon: barIcon('shurubiaoqing'),
};

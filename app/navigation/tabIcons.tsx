import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStore } from '../services/AppStore';
import { Icon } from '../ui/icons';
import { Badge } from '../ui/views/Badge';
import type { TabKey } from './tabs';

interface TabIconProps {
  focused: boolean;
}

type PictureName = 'routesChat' | 'routesContacts' | 'routesWork' | 'routesCloudDisk' | 'routesMine';

const picture = (name: PictureName, size: number) =>
  function TabPicture({ focused }: TabIconProps) {
    return <Icon name={focused ? `${name}Focused` : name} size={size} />;
  };

const withCount = (name: PictureName, overhang: number, count: () => number) => {
  const Picture = picture(name, 22);
  return observer(function CountedTabIcon({ focused }: TabIconProps) {
    return (
      <View>
        <Picture focused={focused} />
        {count() > 0 && (
          <View style={[styles.corner, { right: -overhang }]}>
            <Badge value={count()} status="error" containerStyle={styles.badge} />
          </View>
        )}
      </View>
    );
  });
};

const ContactsTabIcon = withCount('routesContacts', 8, () => AppStore.unreadFriendApplyNum);
const ChatTabIcon = withCount('routesChat', 6, () => AppStore.unreadMsgNum);

export const tabIcons: Record<TabKey, (props: TabIconProps) => ReactNode> = {
  消息: (props) => <ChatTabIcon {...props} />,
  通讯录: (props) => <ContactsTabIcon {...props} />,
  工作: picture('routesWork', 23),
  云盘: picture('routesCloudDisk', 25),
  我的: picture('routesMine', 24),
};

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -3, minWidth: 40 },
  badge: { alignItems: 'flex-end' },
});

import { observer } from 'mobx-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppStore } from '../../../services/AppStore';
import { addListenerCallVox, registerCallVox, unRegisterCallVox } from '../../../services/calls/callSeat';
import { notice } from '../../../services/notices/notice';
import { Icon, type IconName } from '../../../ui/icons';
import { OrganisationPicker } from '../../../ui/organisations/OrganisationPicker';
import type { OrganisationStore } from '../../../ui/organisations/OrganisationStore';
import { HEADER_HEIGHT, theme } from '../../../ui/theme';

interface WorkbenchHeaderProps {
  organisations: OrganisationStore;
  headerInfoChoose: (index: number) => void;
  headerSearch: () => void;
}

async function signPress() {
  if (AppStore.isSignLoading) return;
  if (AppStore.isCallRegistered) {
    await unRegisterCallVox();
    notice.text('签出成功');
    return;
  }
  AppStore.setIsSigned(true);
  addListenerCallVox();
  await registerCallVox();
}

function seatButton(): { name: IconName; title: string } {
  if (AppStore.isSignLoading) return { name: 'huifu', title: '正在签入' };
  return AppStore.isCallRegistered ? { name: 'qianchu', title: '签出' } : { name: 'qianru', title: '签入' };
}

export const WorkbenchHeader = observer(({ organisations, headerInfoChoose, headerSearch }: WorkbenchHeaderProps) => {
  const seat = seatButton();
  return (
    <View style={styles.header}>
      <OrganisationPicker organisations={organisations} onChoose={headerInfoChoose} />
      <HeaderButton name={seat.name} title={seat.title} right={0.167} onPress={signPress} />
      <HeaderButton name="search" title="搜索" right={0.063} onPress={headerSearch} />
    </View>
  );
});

interface HeaderButtonProps {
  name: IconName;
  title: string;
  /** Distance of the icon from the window's edge, as a share of its width. */
  right: number;
  onPress: () => void;
}

const HeaderButton = ({ name, title, right, onPress }: HeaderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={title}
    style={[styles.button, { right: `${100 * right}%` }]}
    onPress={onPress}
  >
    <Icon name={name} size={ICON_SIZE} />
  </TouchableOpacity>
);

const ICON_SIZE = 22;
/** Room for a finger around an icon. */
const MARGIN = 8;

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.fill_base },
  button: { position: 'absolute', top: (HEADER_HEIGHT - ICON_SIZE) / 2 - MARGIN, padding: MARGIN, marginRight: -MARGIN },
});

import { Modal } from '@ant-design/react-native';
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { type CloudDiskItem, CloudDiskScreenType } from '../../../services/cloud-disk/cloudDisk';
import { useDismissal } from '../../../ui/dialogs/backKey';
import { theme } from '../../../ui/theme';
import { unlessSecondTap } from '../../../ui/touch/lastTouch';
import { openFilePreview } from '../openFilePreview';
import { CloudDiskFileActions } from './CloudDiskFileActions';
import { CloudDiskTool } from './CloudDiskTool';
import { isOwnedByUser } from './createToolMap';
import type { HostStore } from './HostStore';

interface ModalAction {
  text: string;
  onPress: () => unknown;
  /** Opens another dialog. */
  asks?: boolean;
  disabled?: boolean;
}

/** The path of a directly shared item has two entries: the shared space and the item itself. Only such an item can be managed. */
const TOP_PATH = 2;

/** How long the modal takes to fade. */
const FADING = 300;

type Host = Pick<HostStore, 'previewObj' | 'closePreviewModal' | 'renew' | 'catchUp'>;

const share = (item: CloudDiskItem): ModalAction => ({ text: '共享', onPress: () => navigate('CloudDiskToSharedScreen', { item }) });

const ownActions = (item: CloudDiskItem, type: CloudDiskScreenType, { renew, catchUp }: Host): ModalAction[] => [
  { text: '移动', onPress: () => navigate('CloudDiskMoveFilesScreen', { items: [item] }) },
  ...([CloudDiskScreenType.Main, CloudDiskScreenType.MySpace].includes(type) ? [share(item)] : []),
  { text: '重命名', asks: true, onPress: () => CloudDiskFileActions[CloudDiskTool.Rename](item, renew) },
  { text: '删除', asks: true, onPress: () => CloudDiskFileActions[CloudDiskTool.Delete]([item], renew, catchUp) },
];

function sharedActions(item: CloudDiskItem, { renew, catchUp }: Host): ModalAction[] {
  const isTop = !!item.path && item.path.length <= TOP_PATH;
  const isOwner = isOwnedByUser(item);
  const change = { text: '修改共享', onPress: () => navigate('CloudDiskToSharedScreen', { item, editShared: true }) };
  const remove = {
    text: '移除',
    asks: true,
    disabled: !isOwner,
    onPress: () => CloudDiskFileActions[CloudDiskTool.ShareRemove](item, renew, catchUp),
  };
  return [
    { text: '添加至收藏', onPress: () => CloudDiskFileActions[CloudDiskTool.ShareCollection](item) },
    ...(isTop && isOwner ? [change] : []),
    ...(isTop ? [remove] : []),
  ];
}

interface CloudDiskActionModalProps {
  /** The list that the file was tapped in. */
  type: CloudDiskScreenType;
  store: Host;
}

/** What can be done with the file that was tapped. */
export const CloudDiskActionModal = observer(({ type, store }: CloudDiskActionModalProps) => {
  const { previewObj, closePreviewModal: close } = store;
  const { item, openType, visible } = previewObj;
  useDismissal(close, visible);
  // The modal lies above every screen, so it has to close when a notice opens another one.
  useFocusEffect(useCallback(() => close, [close]));
  if (!item) return null;

  const choose = ({ asks, onPress }: ModalAction) => {
    if (!store.previewObj.visible) return;
    close();
    if (!asks) return onPress();
    // The next dialog waits until this one is gone. Otherwise a second tap on "删除" would press "确定" in the question that follows.
    const front = screenInFront();
    setTimeout(() => front.isInFront() && onPress(), FADING);
  };
  const actions: ModalAction[] = [
    { text: '预览', onPress: () => openFilePreview({ item, openType, type }) },
    ...(type === CloudDiskScreenType.Share ? sharedActions(item, store) : ownActions(item, type, store)),
  ];
  return (
    <Modal transparent maskClosable visible={visible} onClose={unlessSecondTap(close)} style={styles.box} footer={[{ text: '取消' }]}>
      <Text numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
      {actions.map((action) => (
        <TouchableOpacity
          key={action.text}
          accessibilityRole="button"
          disabled={action.disabled}
          style={[styles.action, action.disabled && styles.disabled]}
          onPress={() => choose(action)}
        >
          <Text style={styles.text}>{action.text}</Text>
        </TouchableOpacity>
      ))}
    </Modal>
  );
});

const styles = StyleSheet.create({
  box: { borderRadius: 10 },
  name: {
    marginBottom: theme.v_spacing_md,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: theme.color_text_base,
  },
  action: { height: 44, justifyContent: 'center', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_thin },
  disabled: { opacity: 0.2 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: theme.color_text_paragraph },
});

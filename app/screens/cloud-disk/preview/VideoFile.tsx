import { useFocusEffect } from '@react-navigation/native';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { canTurn, lockToLandscape, lockToPortrait } from '../../../native/orientation';
import { goBack } from '../../../navigation/NavigationService';
import { useBackKey } from '../../../ui/dialogs/backKey';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { Icon } from '../../../ui/icons';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { Loaded } from '../../../ui/views/Loaded';

const IconMaximize = require('@tabler/icons-react-native/IconMaximize').default;

const BLACK = '#000';
const WHITE = '#fff';

interface VideoFileProps {
  title: string;
  /** Empty until it is known. */
  url: string;
  load: () => Promise<unknown>;
  userAgent: string;
  /** Beside the title. */
  renderMenu: (isPortrait: boolean) => ReactNode;
}

/** A video with a bar of its own in the place of the screen's header. */
export function VideoFile({ title, url, load, userAgent, renderMenu }: VideoFileProps) {
  const [isPortrait, setPortrait] = useState(true);
  const insets = useSafeAreaInsets();
  // The player recognises by itself whether it gets a file or a stream.
  const player = useVideoPlayer(url ? { uri: url, headers: { userAgent } } : null);

  const standUpright = useCallback(() => {
    setPortrait(true);
    lockToPortrait();
  }, []);
  const lieDown = () => {
    setPortrait(false);
    lockToLandscape();
  };
  useBackKey(standUpright, !isPortrait);
  // All other screens are upright, so the phone is turned back however this one is left.
  useFocusEffect(
    useCallback(
      () => () => {
        player.pause();
        standUpright();
      },
      [player, standUpright],
    ),
  );
  useEffect(() => {
    // Browsers start a video only if its player is already on the page.
    player.play();
    const listener = player.addListener('statusChange', ({ error }) => error && ModalAlert({ content: '该文件无法播放' }));
    return () => listener.remove();
  }, [player]);

  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right }]}>
      <FocusStatusBar barStyle="light-content" backgroundColor={BLACK} />
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="返回"
          style={styles.button}
          onPress={isPortrait ? goBack : standUpright}
        >
          <Icon name="zuojiantou" size={24} color={WHITE} />
        </TouchableOpacity>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {renderMenu(isPortrait)}
        {canTurn && isPortrait && (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="全屏" style={styles.button} onPress={lieDown}>
            <IconMaximize size={22} color={WHITE} />
          </TouchableOpacity>
        )}
      </View>
      <Loaded data={url || undefined} load={load}>
        {() => (
          <VideoView player={player} nativeControls fullscreenOptions={{ enable: !canTurn }} contentFit="contain" style={styles.video} />
        )}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BLACK },
  bar: { height: 44, flexDirection: 'row', alignItems: 'center' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, color: WHITE },
  video: { flex: 1 },
});

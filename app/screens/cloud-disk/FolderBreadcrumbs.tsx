import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { FolderCrumb } from '../../services/cloud-disk/cloudDisk';
import { theme } from '../../ui/theme';

const SHOWN = 3;

interface FolderBreadcrumbsProps {
  /** From the top down to the folder that is open. */
  paths: FolderCrumb[];
  pressHandle: (crumb: FolderCrumb, paths: FolderCrumb[]) => void;
}

export function FolderBreadcrumbs({ paths, pressHandle }: FolderBreadcrumbsProps) {
  const [isWhole, setWhole] = useState(false);
  const isCut = paths.length > SHOWN && !isWhole;
  const shown = isCut ? paths.slice(-SHOWN) : paths;
  const current = paths.at(-1)!;
  return (
    <View style={styles.crumbs}>
      {isCut && (
        <Text accessibilityRole="button" accessibilityLabel="全部路径" style={styles.crumb} onPress={() => setWhole(true)}>
          {'... >'}
        </Text>
      )}
      {shown.map((crumb) =>
        crumb === current ? (
          <Text key={crumb.id} style={[styles.crumb, styles.current]}>
            {crumb.name}
          </Text>
        ) : (
          <Text key={crumb.id} accessibilityRole="link" style={styles.crumb} onPress={() => pressHandle(crumb, paths)}>
            {crumb.name} {'>'}
          </Text>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  crumbs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 6,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_body,
  },
  // High enough for a finger.
  crumb: { paddingVertical: 4 + theme.v_spacing_sm, fontSize: 14, color: '#6C6C6C' },
  current: { color: '#17AAFF' },
});

import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { HeaderButton } from '../navigation/HeaderButton';
import { screenOf } from '../navigation/NavigationService';
import { handBack } from '../navigation/sendAndClose';
import { Icon } from '../ui/icons';
import type { PersonFrameProps } from '../ui/people/PersonFrame';
import { PersonRow, PERSONS_PER_SCREEN } from '../ui/people/PersonRow';
import { theme } from '../ui/theme';
import { tellUncovered } from '../ui/touch/lastTouch';
import { FlatList } from '../ui/views/FlatList';

interface PickedPeopleProps extends Pick<PersonFrameProps, 'defaultPicture'> {
  people: { id: string; name: string; avatar?: string }[];
  /** People who cannot be taken out. */
  fixed?: ReadonlySet<string>;
  /** Gets the ids of the people who were taken out. It is not called when the user leaves with the back button. */
  onConfirm: (removed: string[]) => void;
}

/** Lists the people picked so far, so that the user can take some out again. */
export function PickedPeople({ people, fixed, defaultPicture, onConfirm }: PickedPeopleProps) {
  const [removed, setRemoved] = useState<readonly string[]>([]);
  const { key } = useRoute();
  const remove = (id: string) => {
    setRemoved([...removed, id]);
    // The row of the next person has moved under the finger: a second tap must not remove them, too.
    tellUncovered();
  };
  const gone = new Set(removed);
  return (
    <>
      <HeaderButton title="确定" onPress={() => handBack(screenOf(key), () => onConfirm([...removed]))} />
      <FlatList
        initialNumToRender={PERSONS_PER_SCREEN}
        data={people.filter(({ id }) => !gone.has(id))}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, name, avatar } }) => (
          <PersonRow
            avatar={avatar}
            defaultPicture={defaultPicture}
            name={name}
            extra={!fixed?.has(id) && <RemoveButton name={name} onPress={() => remove(id)} />}
          />
        )}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

function RemoveButton({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={`移除${name}`} hitSlop={12} onPress={onPress}>
      <Icon name="guanbi" size={20} color={theme.color_icon_base} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: FooterHeight } });

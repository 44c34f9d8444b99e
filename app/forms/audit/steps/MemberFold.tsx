import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { AvatarView } from '../../../ui/views/AvatarView';

/** The people of a step. `showAndIcon` marks a step that needs everybody's agreement. */
export function MemberFold({ members, showAndIcon }: { members: { name: string }[]; showAndIcon?: boolean }) {
  const named = members.filter(({ name }) => name);
  return (
    <View style={styles.members}>
      {named.map(({ name }, index) => (
        <Fragment key={index}>
          <View style={styles.member}>
            <AvatarView name={name} size={30} />
            <Text style={styles.name}>{name}</Text>
          </View>
          {showAndIcon && index < named.length - 1 && <Icon name="jiahao" size={13} color="#DCDFE6" style={styles.plus} />}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  members: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  member: { width: 70, alignItems: 'center', marginBottom: 8 },
  name: { marginTop: 4, fontSize: 10, textAlign: 'center', color: '#6C6C6C' },
  plus: { marginTop: 9, marginHorizontal: -6 },
});

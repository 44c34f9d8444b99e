import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AvatarView } from '../../../ui/views/AvatarView';
import type { UserData } from './api';
import { GenderIcon } from './GenderIcon';
import { SmallPicture } from './SmallPicture';

export function ProfileCard({ user, onPress }: { user: Partial<UserData>; onPress: () => void }) {
  const { name, gender, phone, email, avatar } = user;
  return (
    <TouchableOpacity style={styles.card} activeOpacity={0.8} onPress={onPress} accessibilityRole="button" accessibilityLabel="我的信息">
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <GenderIcon gender={gender} />
        </View>
        <View style={styles.line}>
          <SmallPicture name="phone" color={FAINT} size={15} />
          <Text style={styles.fact}>{phone}</Text>
        </View>
        {!!email && (
          <View style={styles.line}>
            <SmallPicture name="mail" color={FAINT} size={15} />
            <Text style={styles.fact} numberOfLines={1}>
              {email}
            </Text>
          </View>
        )}
      </View>
      <AvatarView uri={avatar} name={name} size={50} />
    </TouchableOpacity>
  );
}

const FAINT = 'rgba(255,255,255,0.75)';

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  facts: { flex: 1, marginRight: 16, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 24, fontWeight: '600', color: '#fff' },
  fact: { flexShrink: 1, marginLeft: 8, fontSize: 14, color: FAINT },
});

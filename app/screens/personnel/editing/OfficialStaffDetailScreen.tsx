import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { OwnTopBar } from '../../../crm/OwnTopBar';
import DynamicForm, { Input } from '../../../forms';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { StaffBanner } from '../../../images/personnel/StaffBanner';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { AvatarView } from '../../../ui/views/AvatarView';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import { useWindowInsets } from '../../../ui/window/windowInsets';
import { InWindow } from '../../../ui/window/windowSize';
import type { ShownMembership } from './membership';
import { OfficialStaffDetailStore, type StaffInfo } from './OfficialStaffDetailStore';
import { DepartmentField, RoleField } from './PickFields';
import { emailRules, nameRules } from './rules';

/**
 * Is shown before the colleague has loaded, because an iPhone has no other way back. When the page is scrolled, the bar gets a background.
 */
const TopBar = ({ isOverForm, onSave }: { isOverForm: boolean; onSave: () => void }) => (
  <View style={[styles.bar, { paddingTop: useWindowInsets().top || 25 }, isOverForm && styles.filled]}>
    <OwnTopBar title="基本信息" style={{ marginTop: 0 }}>
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onSave}>
        <Text style={styles.save}>保存</Text>
      </TouchableOpacity>
    </OwnTopBar>
  </View>
);

/** The basics of a member of the staff. */
@observer
export class OfficialStaffDetailScreen extends BaseScreen<{ id: string }> {
  store = new OfficialStaffDetailStore(this.params.id);
  @observable accessor hasScrolled = false;

  @action.bound onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    this.hasScrolled = nativeEvent.contentOffset.y > 0;
  }

  renderMembership = (membership: ShownMembership, index: number) => {
    const { org, depIds, depNames, roleIds, roleNames } = membership;
    const isEditable = membership === this.store.membership;
    return (
      <Fragment key={org.id}>
        <Text style={styles.membership}>归属{index + 1}</Text>
        <ShownRow label="机构" text={org.name} />
        {isEditable ? (
          <>
            <DepartmentField
              id="depIds"
              label="部门"
              placeholder="请选择"
              orgId={org.id}
              initialValue={depIds}
              initialShowValue={depNames}
            />
            <RoleField id="roleIds" label="角色" placeholder="请选择" initialValue={roleIds} initialShowValue={roleNames} last />
          </>
        ) : (
          <>
            <ShownRow label="部门" text={depNames} />
            <ShownRow label="角色" text={roleNames} last />
          </>
        )}
      </Fragment>
    );
  };

  renderForm = ({ name, phone, orgs, entryTime, sn, email }: StaffInfo) => (
    <DynamicForm form={this.store.form} style={styles.card}>
      <Input id="name" label="姓名" placeholder="请输入" maxLength={20} required rules={nameRules(name)} initialValue={name} />
      <ShownRow label="手机" text={phone} last />
      {orgs.map(this.renderMembership)}
      <GreySpacer />
      <ShownRow label="入职时间" text={entryTime && dayjs(entryTime).format('YYYY/MM/DD')} />
      {sn ? <ShownRow label="工号" text={sn} /> : <Input id="newSn" label="工号" placeholder="请输入" maxLength={30} />}
      <Input
        id="email"
        label="邮箱"
        placeholder="请输入"
        keyboardType="email-address"
        rules={emailRules('邮箱格式不正确')}
        initialValue={email}
        last
      />
    </DynamicForm>
  );

  render() {
    const { staffInfo, initData, validateForm } = this.store;
    return (
      <View style={styles.page}>
        <FocusStatusBar barStyle="light-content" translucent backgroundColor="transparent" />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          scrollEventThrottle={16}
          onScroll={this.onScroll}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <View>
            <InWindow>{({ width }) => <StaffBanner width={width} height={width / 1.67} />}</InWindow>
            {staffInfo && (
              <View style={styles.person}>
                <View style={styles.ring}>
                  <AvatarView name={staffInfo.name} size={40} />
                </View>
                <View style={styles.about}>
                  <Text numberOfLines={1} style={styles.name}>
                    {staffInfo.name}
                  </Text>
                  <Text style={styles.phone}>{staffInfo.phone}</Text>
                </View>
              </View>
            )}
          </View>
          <AskToLeave when={this.store.form.hasChanges} />
          <Loaded data={staffInfo} load={initData}>
            {this.renderForm}
          </Loaded>
        </ScrollView>
        <TopBar isOverForm={this.hasScrolled} onSave={validateForm} />
      </View>
    );
  }
}

const OVERLAP = 20;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: FooterHeight + 40 },
  bar: { position: 'absolute', left: 0, right: 0 },
  filled: { backgroundColor: '#1C6FE8' },
  save: { fontSize: 15, color: '#fff' },
  person: { position: 'absolute', left: 25, right: 25, bottom: OVERLAP + 25, flexDirection: 'row', alignItems: 'center', gap: 15 },
  ring: { padding: 2, borderRadius: 22, backgroundColor: '#fff' },
  about: { flex: 1, gap: 4 },
  name: { fontSize: 22, color: '#fff' },
  phone: { fontSize: 15, color: '#fff' },
  card: { marginTop: -OVERLAP, paddingTop: 10, borderTopLeftRadius: OVERLAP, borderTopRightRadius: OVERLAP, overflow: 'hidden' },
  membership: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: theme.font_size_base,
    color: theme.color_text_caption,
    backgroundColor: theme.fill_body,
  },
});

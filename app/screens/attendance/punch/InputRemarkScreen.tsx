import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormPage, Textarea, VkImagePicker } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { InputRemarkStore, type RemarkParams } from './InputRemarkStore';

const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** The platform stamps a punch when it is sent: until then the clock runs on. */
function PunchTime({ signTime }: Partial<Pick<RemarkParams, 'signTime'>>) {
  const isToCome = typeof signTime === 'number';
  const [openedAt] = useState(Date.now);
  const [now, setNow] = useState(openedAt);
  useEffect(() => {
    if (!isToCome) return;
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [isToCome]);
  const time = isToCome ? signTime + now - openedAt : signTime;
  return <Fact label="打卡时间" text={time ? dayjs(time).format('HH:mm') : '缺卡无时间'} />;
}

/** Remark and photos of a punch: what a field punch has to come with, or what was left out before. */
@observer
export class InputRemarkScreen extends BaseScreen<RemarkParams> {
  store = new InputRemarkStore(this.params);

  componentWillUnmount() {
    this.store.close();
  }

  render() {
    const { signTime, signPoi, enableFieldPhoto, enableFieldRemark } = this.params;
    const { updateData } = this.store;
    return (
      <FormPage store={this.store}>
        <PunchTime signTime={signTime} />
        <Fact label="打卡地点" text={signPoi || '缺卡无地点'} />
        <Textarea
          id="mark"
          label="打卡备注"
          placeholder="请填写打卡备注"
          count={200}
          rows={4}
          required={enableFieldRemark}
          onChange={(remark: string) => updateData({ remark })}
        />
        <VkImagePicker
          id="photo"
          label="拍照"
          required={enableFieldPhoto}
          takePhotoUpload={enableFieldPhoto}
          onChange={(photos: string[]) => updateData({ photos })}
        />
      </FormPage>
    );
  }
}

const SECOND = 1000;

const styles = StyleSheet.create({
  fact: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: 12,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  label: { fontSize: 16, color: '#262626' },
  text: { flex: 1, fontSize: 15, lineHeight: 21, color: '#848484', textAlign: 'right' },
});

import { useEffect, useRef } from 'react';
import { askPermission } from '../../native/androidPermission';
import { locate, type MapKeys, type Place } from '../../native/location';
import { notice } from '../../services/notices/notice';
import { run } from '../../ui/loading/attempt';
import { showLoading } from '../../ui/loading/loading';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldRow, PickRow } from '../rows';

interface LocationEntryProps {
  keys: MapKeys;
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: Place;
  onChange?: (place: Place) => void;
}

function LocationEntry({ keys, value, onChange, ...row }: LocationEntryProps) {
  const search = useRef<AbortController>(undefined);

  useEffect(() => {
    askPermission('android.permission.ACCESS_COARSE_LOCATION').catch(() => {});
    return () => search.current?.abort();
  }, []);

  const find = () => {
    const { signal } = (search.current = new AbortController());
    const take = async () => onChange?.(await locate(keys, signal));
    return run(take, showLoading('获取定位中...'), (error) => !signal.aborted && notice.text((error as Error).message));
  };

  return <PickRow {...row} text={value?.address} onPress={find} />;
}

interface VkLocationProps extends ControlProps<Place, Place | ''> {
  /** The keys for the map service. Form templates contain this misspelling, so it stays. */
  andrordKey?: string;
  iosKey?: string;
}

/** Where the phone is. */
export const VkLocation = control<VkLocationProps>(function VkLocation(props) {
  const { form, id, initialValue, rules, last, label, required, placeholder, onChange, andrordKey, iosKey } = props;
  const entry = { label, required, placeholder, onChange, keys: { android: andrordKey, ios: iosKey } };
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, initialValue, rules)(<LocationEntry {...entry} />)}
    </FieldRow>
  );
});

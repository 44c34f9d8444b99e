import { Picker } from '@ant-design/react-native';
import { useMemo, useState } from 'react';
import type { Region } from '../../services/contacts/AddressBookApi';
import { theme } from '../../ui/theme';
import { useWheel } from '../../ui/wheels/useWheel';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { withoutEmptyLevels } from '../options';
import { FieldRow, PickRow, TextEntry } from '../rows';

export interface Address {
  province: string;
  city: string;
  prefecture: string;
  /** What was typed after the region. */
  detail?: string;
}

const UNLIMITED = '不限';
const LEVELS = 3;

interface AddressSettings {
  /** "detailAddr" adds a line for the rest of the address. */
  addrType?: string;
  /** The regions to choose from: provinces, cities, districts. */
  adressData?: Region[];
}

interface AddressEntryProps extends AddressSettings {
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: string[];
  onChange?: (parts: string[]) => void;
}

const nothing: any[] = [];

/** The names of the chosen regions, without "不限" and missing levels. */
function labelsOf(regions: Region[], [value, ...rest]: string[]): string[] {
  if (!value || value === UNLIMITED) return [];
  const region = regions.find((item) => item.value === value);
  return [region?.label ?? value, ...labelsOf(region?.children ?? nothing, rest)];
}

interface Parts {
  /** The chosen regions, without the option "不限". */
  regions: string[];
  detailed: string;
}

function AddressEntry(props: AddressEntryProps) {
  const { label, required, placeholder, addrType, adressData = nothing, value = nothing, onChange } = props;
  // A typed address can look like a district, so the parts are kept apart here.
  const [reported] = useState(() => new WeakMap<string[], Parts>());
  const { regions, detailed } = reported.get(value) ?? { regions: value.slice(0, LEVELS), detailed: value[LEVELS] ?? '' };

  const { wheel, isMounted, open } = useWheel();
  const data = useMemo(() => (isMounted ? withoutEmptyLevels(adressData) : nothing), [isMounted, adressData]);

  const report = (texts: string[], parts: Parts) => {
    reported.set(texts, parts);
    onChange?.(texts);
  };

  const choose = (chosen: string[]) => {
    // The regions may still be on their way.
    if (!chosen.length) return;
    const texts = chosen.filter((text) => text !== undefined);
    report(texts, { regions: texts.filter((text) => text !== UNLIMITED), detailed: '' });
  };

  return (
    <>
      {isMounted && (
        <Picker
          {...wheel}
          title="选择地区"
          data={data as any}
          cols={LEVELS}
          value={regions}
          onChange={(chosen) => choose(chosen as string[])}
        />
      )}
      <PickRow label={label} required={required} text={labelsOf(adressData, regions).join(' ')} placeholder={placeholder} onPress={open} />
      {addrType === 'detailAddr' && (
        <TextEntry
          accessibilityLabel="详细地址"
          placeholder="请输入详细地址"
          value={detailed}
          onChangeText={(text) => report([...regions, text], { regions, detailed: text })}
          style={{ fontSize: theme.font_size_subhead + 1 }}
        />
      )}
    </>
  );
}

/** A region and, if wanted, a typed address. The value is a list with the chosen regions and then the typed text, if there is any. */
export const VkAddress = control<AddressSettings & ControlProps<string[], Partial<Address>>>(function VkAddress(props) {
  const { form, id, initialValue, rules, last, ...entry } = props;
  const { province = '', city = '', prefecture = '', detail } = initialValue || {};
  const first = [province, city, prefecture, ...(detail ? [detail] : [])];
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, first, rules)(<AddressEntry {...entry} />)}
    </FieldRow>
  );
});

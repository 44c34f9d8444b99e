import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Region } from '../../services/contacts/AddressBookApi';
import { theme } from '../../ui/theme';
import type { EngineServices } from '../contract';
import { VkAddress } from '../controls/VkAddress';
import { VkSelect } from '../controls/VkSelect';
import { DynamicForm } from '../DynamicForm';
import { placeOf } from '../record/placeOf';
import { constant } from '../template/constant';
import { DurationRange, durationText } from './DurationRange';
import { ShownRow } from './ShownRow';
import type { Trip, TripList } from './TripList';

const DAYS_AROUND_TODAY = 31;

interface TripSettings extends Pick<EngineServices, 'getTimeDuration'> {
  unit: number;
  adressData?: Region[];
}

interface TripRowsProps extends TripSettings {
  /** The trip with which the row begins. */
  trip: Trip;
  onChange: (part: Partial<Trip>) => void;
}

function TripRows({ trip, unit, adressData, getTimeDuration, onChange }: TripRowsProps) {
  const [first] = useState(trip);
  const placeIn = (texts: string[]) => {
    const { detailLocal: _, ...place } = placeOf(texts, adressData);
    return place;
  };
  const city = { required: true, placeholder: '请选择', addrType: constant.ADDRESS_TYPE.SIMPLE_ADDR, adressData };
  return (
    <DynamicForm>
      <VkSelect
        id="SelectTransportation"
        label="交通工具"
        required
        options={constant.TRANSPORTATION_TYPE_OPTIONS}
        initialValue={first.transportation}
        onChange={([transportation]) => onChange({ transportation })}
      />
      <VkSelect
        id="SelectTripType"
        label="单程往返"
        required
        options={constant.TRAVEL_TYPE_OPTIONS}
        initialValue={first.travelType}
        onChange={([travelType]) => onChange({ travelType })}
      />
      <VkAddress
        id="StartCity"
        label="出发城市"
        {...city}
        initialValue={first.departure}
        onChange={(texts) => onChange({ departure: placeIn(texts) })}
      />
      <VkAddress
        id="EndCity"
        label="目的城市"
        {...city}
        initialValue={first.destination}
        onChange={(texts) => onChange({ destination: placeIn(texts) })}
      />
      <DurationRange
        unit={unit}
        reach={DAYS_AROUND_TODAY}
        initialSpan={first}
        getTimeDuration={getTimeDuration}
        onChange={(span) => onChange({ duration: undefined, ...span })}
      />
    </DynamicForm>
  );
}

interface TripViewProps extends TripSettings {
  list: TripList;
  /** Takes the trips once all of them are complete, and nothing before. */
  onChange: (complete: ReturnType<TripList['finish']>) => void;
}

export const TripView = observer(function TripView({ list, onChange, ...settings }: TripViewProps) {
  const { entries, total } = list;

  const edit = (work: () => void) => {
    work();
    onChange(list.finish());
  };

  return (
    <>
      {entries.map(({ key, trip }, index) => (
        <View key={key}>
          <View style={styles.title}>
            <Text style={styles.text}>{entries.length > 1 ? `行程${index + 1}` : '行程'}</Text>
            {entries.length > 1 && (
              <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => edit(() => list.remove(key))}>
                <Text style={styles.button}>删除</Text>
              </TouchableOpacity>
            )}
          </View>
          <TripRows {...settings} trip={trip} onChange={(part) => edit(() => list.change(key, part))} />
        </View>
      ))}
      <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={() => edit(list.add)}>
        <Text style={styles.button}>+ 增加行程</Text>
      </TouchableOpacity>
      <ShownRow label="出差天数" text={durationText(total, settings.unit)} />
    </>
  );
});

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    backgroundColor: theme.fill_body,
  },
  text: { color: theme.color_text_caption, fontSize: theme.font_size_base },
  button: { color: theme.brand_primary, fontSize: theme.font_size_subhead },
  add: { alignItems: 'center', paddingVertical: theme.v_spacing_lg, backgroundColor: theme.fill_base },
});

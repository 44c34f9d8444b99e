import { useImperativeHandle, useRef, useState } from 'react';
import type { Region } from '../../services/contacts/AddressBookApi';
import { Textarea } from '../controls/Textarea';
import { type Person, VkContact } from '../controls/VkContact';
import { DynamicForm } from '../DynamicForm';
import type { Draft } from '../FormObject';
import { constant } from '../template/constant';
import { isWhole, suite, type SuiteProps, useSuiteValue } from './suite';
import { type Trip, TripList } from './TripList';
import { TripView } from './TripView';

export interface TravelValue {
  reason: string;
  travelList?: Trip[];
  /** How long all trips take together. */
  duration: number;
  partners: Person[];
}

interface TravelSettings {
  durationUnit?: number;
  adressData?: Region[];
}

const blank: TravelValue = { reason: '', travelList: undefined, duration: 0, partners: [] };

function TravelView(props: SuiteProps<TravelValue> & TravelSettings) {
  const { initialValue = blank, getTimeDuration, durationUnit = constant.DURATION_UNIT.DAY, adressData } = props;
  const [trips] = useState(() => new TripList(initialValue.travelList));
  const entered = useRef<Draft>(null);
  const update = useSuiteValue(blank, { ...props, draft: entered }, 'partners');
  useImperativeHandle(
    props.draft,
    () => ({
      values: () => ({ ...entered.current!.values(), travelList: trips.trips }),
      isEdited: () => entered.current!.isEdited() || trips.isEdited,
    }),
    [trips],
  );
  return (
    <DynamicForm>
      <Textarea
        id="Textarea"
        label="出差事由"
        required
        count={50}
        placeholder="请输入"
        initialValue={initialValue.reason}
        onChange={(reason) => update({ reason })}
      />
      <TripView
        unit={durationUnit}
        list={trips}
        adressData={adressData}
        getTimeDuration={getTimeDuration}
        onChange={(complete) => update({ travelList: complete?.trips, duration: complete?.total ?? 0 })}
      />
      <VkContact
        id="VkContact"
        label="同行人"
        multiple
        placeholder="请选择"
        userInfo={initialValue.partners}
        onChange={(partners) => update({ partners })}
      />
    </DynamicForm>
  );
}

export const Travel = suite<TravelValue, TravelSettings>(TravelView, (value) => isWhole(value, 'partners'));

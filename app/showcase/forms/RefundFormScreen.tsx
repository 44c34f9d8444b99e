import { useState } from 'react';
import { Text } from 'react-native';
import { type FormFillResult, formRequests } from '../../forms/write/contract';
import { FromWriteView } from '../../forms/write/FromWriteView';
import { refund } from './suitePages';

/** A refund's form, which is opened again each time that it was handed over: log in before opening it. */
export function RefundFormScreen({ navigation }: { navigation: any }) {
  const [handedOver, setHandedOver] = useState<FormFillResult[]>([]);
  const last = handedOver.at(-1);
  return (
    <>
      <Text>交回了{handedOver.length}次</Text>
      <FromWriteView
        key={handedOver.length}
        formId="form-refund"
        info={{ userId: 'u0012', phone: '13800138012' }}
        navigation={navigation}
        requests={formRequests}
        fillData={{ formValue: last?.formValues ?? [], tasks: last?.tasks ?? [] }}
        refundApproveValue={{ ...refund, refundSubmitter: '', reason: '' }}
        callBack={(result) => setHandedOver([...handedOver, result])}
      />
    </>
  );
}

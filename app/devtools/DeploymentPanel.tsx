import { Toast } from '@ant-design/react-native';
import { useEffect, useState } from 'react';
import { hotUpdate } from '../native/hotUpdate';
import { keyValue } from '../native/keyValue';
import { showLoading } from '../ui/loading/loading';
import { RadioRow } from './RadioRow';
import { Section } from './Section';

const KEY = 'CODEPUSH_DEPLOYMENT';

export interface Deployment {
  label: string;
  value: string;
}

export function DeploymentPanel({ codePushDeployments }: { codePushDeployments: Deployment[] }) {
  const [chosen, setChosen] = useState<string | null>();
  useEffect(() => void keyValue.get(KEY).then(setChosen), []);

  const select = async (value: string) => {
    const remove = showLoading('切换中');
    try {
      setChosen(value);
      await keyValue.set(KEY, value);
      await hotUpdate.clear();
      Toast.success('切换成功,即将重启应用', 2, hotUpdate.restart, false);
    } finally {
      remove();
    }
  };

  return (
    <Section title="热更新服务">
      {codePushDeployments.map(({ label, value }) => (
        <RadioRow key={value} name={label} checked={value === chosen} onSelect={() => select(value)}>
          {label}
        </RadioRow>
      ))}
    </Section>
  );
}

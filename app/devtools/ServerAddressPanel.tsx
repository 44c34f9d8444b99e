import { Toast } from '@ant-design/react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { run } from '../ui/loading/attempt';
import { showLoading } from '../ui/loading/loading';
import { RadioRow } from './RadioRow';
import { Section } from './Section';
import { chooseAddress, readAddresses } from './serverAddresses';

interface ServerAddressPanelProps {
  defaultServers: string[];
  checkedServer: number;
}

export function ServerAddressPanel({ defaultServers, checkedServer }: ServerAddressPanelProps) {
  const [servers, setServers] = useState<string[]>([]);
  const [checked, setChecked] = useState<string | null>();
  const [edit, setEdit] = useState<{ id: string; url: string }>();

  useEffect(() => {
    void readAddresses(defaultServers, checkedServer).then(({ baseUrls, chosen }) => {
      setServers(baseUrls);
      setChecked(chosen);
    });
  }, [defaultServers, checkedServer]);

  const type = (id: string, url: string) => {
    console.log('[DevHelper]_onTempChange: ', { id, url });
    setEdit({ id, url });
  };

  const select = async (id: string) => {
    const change = () => chooseAddress(id, edit?.id === id ? edit.url : undefined);
    const isDone = await run(change, showLoading('切换中'), (error) => console.log('[DevHelper]', error));
    if (!isDone) return Toast.fail('切换失败', 2, undefined, false);
    setChecked(id);
    Toast.success('切换成功', 2, undefined, false);
  };

  return (
    <Section title="服务器地址">
      {servers.map((server) => (
        <RadioRow key={server} name={server} checked={server === checked} onSelect={() => select(server)}>
          <TextInput
            style={styles.address}
            defaultValue={server}
            placeholder="请输入配置地址"
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={(url) => type(server, url)}
          />
        </RadioRow>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({ address: { flex: 1, height: 40, fontSize: 14 } });

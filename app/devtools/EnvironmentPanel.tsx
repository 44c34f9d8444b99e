import { List } from '@ant-design/react-native';
import { version } from '../../package.json';
import { buildConfig } from '../native/buildConfig';
import { runningUpdate } from '../services/updates/hotUpdates';
import { Section } from './Section';

const NOTHING = '暂无';

export function EnvironmentPanel() {
  const update = runningUpdate();
  const rows = [
    ['原生构建类型', buildConfig.BUILD_TYPE],
    ['原生版本号', buildConfig.VERSION_NAME],
    ['原生构建时间', buildConfig.BUILD_TIME],
    ['脚本版本号', version],
    ['热更新版本', update?.label],
    ['热更新详情', update?.description],
  ];
  return (
    <Section title="环境参数">
      {rows.map(([label, value]) => (
        <List.Item key={label} extra={value || NOTHING} multipleLine wrap>
          {label}
        </List.Item>
      ))}
    </Section>
  );
}

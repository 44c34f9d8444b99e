import { List } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { RequestLog } from '../services/AppStore';
import { endpointOf } from '../services/http/HttpClient';
import { JSONParse } from '../services/utils';
import { JsonTree } from './JsonTree';
import { SlidingPage } from './SlidingPage';

const detailOf = ({ config, status, routeName, data }: RequestLog) => ({
  请求方式: config.method,
  请求状态: status,
  '请求参数(params)': config.params,
  '请求参数(data)': typeof config.data === 'string' ? JSONParse(config.data, config.data) : config.data,
  请求页面: routeName,
  请求接口: endpointOf(config.url),
  返回参数: data,
});

interface RequestLogPanelProps {
  requestLogs: RequestLog[];
  onOpen: (log: RequestLog) => void;
}

export function RequestLogPanel({ requestLogs, onOpen }: RequestLogPanelProps) {
  return requestLogs.map((log, index) => (
    <List.Item
      key={index}
      arrow="horizontal"
      multipleLine
      wrap
      extra={<Text style={styles.time}>{dayjs(log.headers.date).format('YYYY-MM-DD HH:mm:ss')}</Text>}
      onPress={() => onOpen(log)}
    >
      <Text style={styles.screen}>{log.routeName}</Text>
      <List.Item.Brief wrap style={styles.endpoint}>
        接口:{endpointOf(log.config.url)}
      </List.Item.Brief>
    </List.Item>
  ));
}

export function RequestLogDetail({ log, onClose }: { log?: RequestLog; onClose: () => void }) {
  return (
    <SlidingPage title="请求日志" visible={!!log} onClose={onClose}>
      {() => (
        <ScrollView>
          <ScrollView horizontal contentContainerStyle={styles.detail}>
            {log && <JsonTree value={detailOf(log)} openLevels={1} />}
          </ScrollView>
        </ScrollView>
      )}
    </SlidingPage>
  );
}

const styles = StyleSheet.create({
  detail: { padding: 12 },
  screen: { fontSize: 14 },
  endpoint: { fontSize: 12 },
  time: { fontSize: 11, color: '#999' },
});

import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { Component, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormContentFold } from '../record/views/FormContentFold';
import { AuditDetailHeader, AuditResultStamp } from './AuditDetailHeader';
import { AuditDetailStore, type AuditDetailParams, type AuditDetailProps } from './AuditDetailStore';
import { BottomColumnView } from './BottomColumnView';
import { AuditStepList } from './steps/AuditStepList';

const DEFAULT_TITLE = '表单详情';

interface RecordPageProps extends AuditDetailProps {
  params: AuditDetailParams;
}

@observer
class RecordPage extends Component<RecordPageProps> {
  store = new AuditDetailStore(this.props, this.props.params);

  async componentDidMount() {
    const { params, navigation } = this.props;
    if (!params.pageTitle) navigation.setParams({ pageTitle: undefined });
    await this.store.initData();
    if (!params.pageTitle && this.store.isOpen) navigation.setParams({ pageTitle: this.store.formData?.name || DEFAULT_TITLE });
  }

  componentWillUnmount() {
    this.store.close();
  }

  render() {
    const { formData, formContentsData, auditStepsData, pageData, onConfirmHandle, onRefuseHandle, onCancelHandle } = this.store;
    const { auditStatus, startUserName, unHide, currentUserFlowTask } = pageData;
    const { formId = '', type } = this.props.params;
    if (!formData) return <View style={styles.page} />;
    return (
      <View style={styles.page}>
        <ScrollView style={styles.page}>
          <AuditResultStamp auditStatus={auditStatus} />
          <AuditDetailHeader startUserName={startUserName} auditStatus={auditStatus} />
          <FormContentFold formContentsData={formContentsData} unHide={unHide} formId={formId} />
          <AuditStepList auditStepsData={auditStepsData} />
        </ScrollView>
        <BottomColumnView
          auditStatus={auditStatus}
          navigateType={type}
          currentUserFlowTask={currentUserFlowTask}
          refuseHandle={onRefuseHandle}
          confirmHandle={onConfirmHandle}
          cancelHandle={onCancelHandle}
        />
      </View>
    );
  }
}

/** Copies and shares are asked for as such. */
const detailTypes: Partial<Record<string, string>> = { copyMe: 'copy', shareMe: 'share' };

/**
 * A route that is opened again keeps the parameters that it isn't given anew. What belongs to the record before, its
 * title above all, must not stand over the next.
 */
function useOwnParams(): AuditDetailParams {
  const params: AuditDetailParams = useRoute().params ?? {};
  const [seen, setSeen] = useState({ params, own: params });
  if (seen.params === params) return seen.own;
  const isSameRecord = params.formId === seen.params.formId && params.type === seen.params.type;
  const own = isSameRecord
    ? seen.own
    : {
        ...params,
        pageTitle: params.pageTitle === seen.params.pageTitle ? undefined : params.pageTitle,
        detailType: params.detailType === detailTypes[params.type ?? ''] ? params.detailType : undefined,
      };
  setSeen({ params, own });
  return own;
}

/** One approval: who asks for what, who decides, and what the reader can do. Shows the record that its route names. */
export function AuditDetailViews(props: AuditDetailProps) {
  const params = useOwnParams();
  return <RecordPage key={`${params.formId} ${params.type}`} {...props} params={params} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F2F2F2' } });

import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loaded } from '../../ui/views/Loaded';
import { FormContentFold } from '../record/views/FormContentFold';
import { AuditDetailHeader, AuditResultStamp } from './AuditDetailHeader';
import { type AuditDetailParams, type AuditDetailProps, AuditDetailStore } from './AuditDetailStore';
import { BottomColumnView } from './BottomColumnView';
import { AuditStepList } from './steps/AuditStepList';

const DEFAULT_TITLE = '表单详情';

interface RouteParams extends AuditDetailParams {
  /** The title that the page had last, and for which record. */
  titled?: Pick<AuditDetailParams, 'formId' | 'pageTitle'>;
}

interface RecordPageProps extends AuditDetailProps {
  params: RouteParams;
}

/**
 * When the open page is asked to show another record, the old title stays among the route's parameters. It must not be
 * shown above the new record.
 */
const hasOwnTitle = ({ formId, pageTitle, titled }: RouteParams) =>
  !!pageTitle && (titled?.formId === formId || titled?.pageTitle !== pageTitle);

@observer
class RecordPage extends Component<RecordPageProps> {
  store = new AuditDetailStore(this.props, this.props.params);

  private readonly hasTitle = hasOwnTitle(this.props.params);

  componentDidMount() {
    this.setTitle(this.hasTitle ? this.props.params.pageTitle : undefined);
  }

  load = async () => {
    const outcome = await this.store.load();
    if (!this.hasTitle && this.store.isOpen) this.setTitle(this.store.formData?.name || DEFAULT_TITLE);
    return outcome;
  };

  componentWillUnmount() {
    this.store.close();
  }

  setTitle(pageTitle?: string) {
    const { navigation, params } = this.props;
    navigation.setParams({ pageTitle, titled: { formId: params.formId, pageTitle } });
  }

  renderRecord({ formId = '' }: RouteParams) {
    const { formContentsData, auditStepsData, pageData, navigateType, onConfirmHandle, onRefuseHandle, onCancelHandle } = this.store;
    const { auditStatus, startUserName, unHide, currentUserFlowTask } = pageData;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <AuditResultStamp auditStatus={auditStatus} />
          <AuditDetailHeader startUserName={startUserName} auditStatus={auditStatus} />
          <FormContentFold formContentsData={formContentsData} unHide={unHide} formId={formId} />
          <AuditStepList auditStepsData={auditStepsData} />
        </ScrollView>
        <BottomColumnView
          auditStatus={auditStatus}
          navigateType={navigateType}
          currentUserFlowTask={currentUserFlowTask}
          refuseHandle={onRefuseHandle}
          confirmHandle={onConfirmHandle}
          cancelHandle={onCancelHandle}
        />
      </>
    );
  }

  render() {
    const { params } = this.props;
    return (
      <View style={styles.page}>
        <Loaded data={this.store.formData} load={this.load}>
          {() => this.renderRecord(params)}
        </Loaded>
      </View>
    );
  }
}

/** One approval: who asks for what, who decides, and what the reader can do. Shows the record that its route names. */
export function AuditDetailViews(props: AuditDetailProps) {
  const params: RouteParams = useRoute().params ?? {};
  return <RecordPage key={`${params.formId} ${params.type}`} {...props} params={params} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F2F2F2' },
  content: { paddingBottom: 10 + FooterHeight },
});

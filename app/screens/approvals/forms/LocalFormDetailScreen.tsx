import { type FormFillResult, formRequests } from '../../../forms/write/contract';
import { FromWriteView } from '../../../forms/write/FromWriteView';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenOf } from '../../../navigation/NavigationService';
import { FormMapKeys } from '../../../services/settings';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';
import { type LocalFormPageParams, submissionOf } from './submission';

/** A form that is handed back to whoever opened it: they send it with a request of their own. */
export class LocalFormDetailScreen extends BaseScreen<LocalFormPageParams> {
  handBack = (result: FormFillResult) => {
    this.params.callBack?.(submissionOf(this.params, result));
    // Submitting takes time, and the user may have opened a notice meanwhile. Only this page is to be closed.
    screenOf(this.props.route.key).goBack();
  };

  render() {
    const { formId = '', fillData, refundApproveValue } = this.params;
    return (
      <>
        <FocusStatusBar />
        <FromWriteView
          formId={formId}
          {...FormMapKeys}
          info={userInfo!}
          navigation={this.props.navigation}
          requests={formRequests}
          callBack={this.handBack}
          fillData={fillData}
          refundApproveValue={refundApproveValue}
        />
      </>
    );
  }
}

import { formRequests } from '../../../forms/write/contract';
import { FromWriteView } from '../../../forms/write/FromWriteView';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenOf } from '../../../navigation/NavigationService';
import { FormMapKeys } from '../../../services/settings';
import { publisher } from './publish';
import type { FormPageParams } from './submission';

/** A form that is submitted from here. */
export class FormDetailScreen extends BaseScreen<FormPageParams> {
  // Submitting takes time, and the user may have opened a notice meanwhile. Only this page is to be closed, not the one in front.
  publish = publisher(this.params, screenOf(this.props.route.key));

  render() {
    const { formId = '' } = this.params;
    return (
      <FromWriteView
        formId={formId}
        {...FormMapKeys}
        info={userInfo!}
        navigation={this.props.navigation}
        requests={formRequests}
        callBack={this.publish}
      />
    );
  }
}

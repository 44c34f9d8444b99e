import { formRequests } from '../../../forms/write/contract';
import { FromWriteView } from '../../../forms/write/FromWriteView';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenOf } from '../../../navigation/NavigationService';
import { FormMapKeys } from '../../../services/settings';
import { publish } from './publish';
import type { FormPageParams } from './submission';

/** A form that is submitted from here. */
export class FormDetailScreen extends BaseScreen<FormPageParams> {
  render() {
    const { formId = '', name } = this.params;
    // Submitting takes time, and the user may have opened a notice meanwhile. Only this page is to be closed, not the one in front.
    const page = screenOf(this.props.route.key);
    return (
      <FromWriteView
        formId={formId}
        {...FormMapKeys}
        info={{ ...userInfo!, name: name || userInfo!.name }}
        navigation={this.props.navigation}
        requests={formRequests}
        callBack={(result) => publish(this.params, result, page)}
      />
    );
  }
}

import { FromWriteView } from '../../../forms/write/FromWriteView';
import { formRequests } from '../../../forms/write/contract';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenOf } from '../../../navigation/NavigationService';
import { FormMapKeys } from '../../../services/settings';
import { publish } from './publish';
import type { FormPageParams } from './submission';

/** A form that is submitted from here. */
export class FormDetailScreen extends BaseScreen<FormPageParams> {
  render() {
    const { formId = '', name } = this.params;
    // Finding out who decides takes time, and a notice may have been opened meanwhile: it is not the page that was sent.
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

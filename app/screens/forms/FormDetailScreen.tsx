import { FromWriteView } from '../../forms/write/FromWriteView';
import { formRequests } from '../../forms/write/contract';
import { BaseScreen } from '../../navigation/BaseScreen';
import { FormMapKeys } from '../../services/settings';
import { publish } from './publish';
import type { FormPageParams } from './submission';

/** A form that is submitted from here. */
export class FormDetailScreen extends BaseScreen<FormPageParams> {
  render() {
    const { formId = '', name } = this.params;
    return (
      <FromWriteView
        formId={formId}
        {...FormMapKeys}
        info={{ ...userInfo!, name: name || userInfo!.name }}
        navigation={this.props.navigation}
        requests={formRequests}
        callBack={(result) => publish(this.params, result)}
      />
    );
  }
}

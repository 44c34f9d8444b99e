import { observer } from 'mobx-react';
import { FormPage } from '../../../../forms';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { GreySpacer } from '../../../../ui/views/GreySpacer';
import { ParentTagsField } from '../fields/ParentTagsField';
import { sourceRow } from '../fields/sourceRow';
import { ParentOwnerField, ParentSharerField } from '../fields/staffFields';
import { QRCodeInputStore } from './QRCodeInputStore';

@observer
export class QRCodeInputScreen extends BaseScreen {
  store = new QRCodeInputStore();

  componentDidMount() {
    void this.store.infoSourceData.load();
  }

  render() {
    const { data, load } = this.store.infoSourceData;
    return (
      <FormPage store={this.store}>
        <GreySpacer />
        <ParentTagsField id="parentTags" />
        <GreySpacer />
        {sourceRow(data, load)}
        <ParentOwnerField id="owner" />
        <ParentSharerField id="sharer" last />
      </FormPage>
    );
  }
}

import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import DynamicForm from '../../../../forms';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { closeUnasked } from '../../../../ui/closeUnasked';
import { GreySpacer } from '../../../../ui/views/GreySpacer';
import { ParentTagsField } from '../fields/ParentTagsField';
import { sourceRow } from '../fields/sourceRow';
import { ParentOwnerField, ParentSharerField } from '../fields/staffFields';
import { submitStyle } from '../submitStyle';
import { QRCodeInputStore } from './QRCodeInputStore';

@observer
export class QRCodeInputScreen extends BaseScreen {
  store = new QRCodeInputStore();

  componentDidMount() {
    void this.store.initData();
  }

  submit = async () => {
    const url = await this.store.onSubmit();
    if (url) closeUnasked(() => this.props.navigation.replace('QRCodeScreen', { url }));
  };

  render() {
    const { onFormRef, initData, infoSourceData } = this.store;
    return (
      <ScrollView>
        <DynamicForm ref={onFormRef} asksToLeave>
          <GreySpacer />
          <ParentTagsField id="parentTags" />
          <GreySpacer />
          {sourceRow(infoSourceData, initData)}
          <ParentOwnerField id="owner" />
          <ParentSharerField id="sharer" last />
        </DynamicForm>
        <Button type="primary" style={submitStyle} onPress={this.submit}>
          提交
        </Button>
      </ScrollView>
    );
  }
}

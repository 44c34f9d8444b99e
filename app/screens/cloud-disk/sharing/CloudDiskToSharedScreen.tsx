import { ScrollView } from 'react-native';
import { VkDepartment } from '../../../forms/controls/VkDepartment';
import { FormsView } from '../../../forms/FormsView';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { ShareEditStore, type ShareParams } from './ShareEditStore';

export class CloudDiskToSharedScreen extends BaseScreen<ShareParams> {
  store = new ShareEditStore(this.params as ShareParams);

  renderButton = () => (
    <AppHeaderButtons>
      <Item title="确定" onPress={() => void this.store.submit()} />
    </AppHeaderButtons>
  );

  render() {
    const { filterParams, userName, setForm } = this.store;
    return (
      <ScrollView>
        <Header headerRight={this.renderButton} />
        <FormsView formRef={setForm}>
          <RouteSelectField
            id="userId"
            label="成员"
            placeholder="请选择"
            page="SelectMemberScreen"
            pageProps={{ multiple: true }}
            initialValue={filterParams.userId}
            initialShowStr={userName}
          />
          <VkDepartment
            multiple
            id="departmentIdList"
            label="部门"
            placeholder="请选择"
            initialValue={filterParams.departmentIdList}
            navigation={this.props.navigation}
            departmentSelectScreen="DepartmentSelectScreen"
          />
        </FormsView>
      </ScrollView>
    );
  }
}

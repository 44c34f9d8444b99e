import { useState } from 'react';
import { PageEventType } from '../../../im/syncTypes';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { DropChoiceMenu } from '../../../ui/filter/DropChoiceMenu';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { OnEvent } from '../../../ui/views/OnEvent';
import { categoryList } from './categories';

export function HeadRightView({ navigation }: Pick<ScreenProps, 'navigation'>) {
  const [categoryIndex, setCategoryIndex] = useState(-1);
  const [isOpen, setOpen] = useState(false);
  const onCategorySelectListen = (index: number) => {
    setCategoryIndex(index);
    emitAppEvent(PageEventType.MESSAGE_CATEGORY_SELECT, { category: categoryList[index] });
  };
  return (
    <AppHeaderButtons>
      <OnEvent name={PageEventType.MESSAGE_CATEGORY_CANCEL} run={() => navigation.isFocused() && setCategoryIndex(-1)} />
      <Item title="稍后处理" iconName="shaohouchuli" onPress={() => emitAppEvent(PageEventType.WAIT_HANDLE_CLICK)} />
      <Item title="筛选" iconName="Pathfuzhi" onPress={() => setOpen(true)} />
      <DropChoiceMenu
        visible={isOpen}
        data={categoryList.map(({ name }) => name)}
        selectedIndex={categoryIndex}
        onChoose={onCategorySelectListen}
        onClose={() => setOpen(false)}
      />
    </AppHeaderButtons>
  );
}

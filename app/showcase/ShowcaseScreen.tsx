import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { Sample } from './Samples';
import { Basics } from './sections/Basics';
import { EmptyViews } from './sections/EmptyViews';
import { Filters } from './sections/Filters';
import { FormControls } from './sections/FormControls';
import { Icons } from './sections/Icons';
import { Overlays } from './sections/Overlays';
import { People } from './sections/People';
import { Rows } from './sections/Rows';
import { SmallViews } from './sections/SmallViews';

const sections: Record<string, ComponentType> = {
  基本: Basics,
  空列表: EmptyViews,
  小组件: SmallViews,
  弹出层: Overlays,
  表单: FormControls,
  筛选: Filters,
  行与详情: Rows,
  人员: People,
  图标: Icons,
};

export function ShowcaseScreen() {
  return (
    <ScrollView>
      {Object.entries(sections).map(([name, Section]) => (
        <Sample key={name} title={name}>
          <Section />
        </Sample>
      ))}
    </ScrollView>
  );
}

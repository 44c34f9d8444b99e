import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { Sample } from './Samples';
import { EmptyViews } from './sections/EmptyViews';
import { FormControls } from './sections/FormControls';
import { Icons } from './sections/Icons';
import { SmallViews } from './sections/SmallViews';

const sections: Record<string, ComponentType> = { EmptyView: EmptyViews, 小组件: SmallViews, 图标: Icons, 表单: FormControls };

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

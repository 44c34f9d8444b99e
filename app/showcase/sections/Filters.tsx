import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../ui/filter/Button';
import { DropChoiceMenu } from '../../ui/filter/DropChoiceMenu';
import { FilterFooter } from '../../ui/filter/FilterFooter';
import { SelectButtonUI } from '../../ui/filter/SelectButtonUI';
import { TagChip } from '../../ui/filter/TagChip';
import { TagChoice } from '../../ui/filter/TagChoice';
import { TagFields } from '../../ui/filter/TagFields';
import { TagsView } from '../../ui/filter/TagsView';
import { TimeView } from '../../ui/filter/TimeView';
import { InputView } from '../../ui/rows/InputView';
import { Sample } from '../Samples';

const named = (names: string[]) => names.map((name, id) => ({ id, name }));

const three = named(['未到访', '已到访', '已取消', '名字很长的一个选项', '超时']);
const two = named(['学员姓名从前往后', '添加时间', '到访时间']);
const years = ['全部', '本周', '本月', '上月', '本季度', '本年', '去年', '前年', '更早', '自定义时间'];

const group = (id: string, name: string, isMultiple: boolean, color: string, tags: string[]) => ({
  id,
  name,
  isMultiple,
  style: JSON.stringify({ color, backgroundColor: `${color}22` }),
  tags: tags.map((tag) => ({ id: tag, name: tag })),
});

const tagGroups = [
  group('1', '意向程度', false, '#F5A623', ['高意向', '一般', '暂不考虑']),
  group('2', '关注点', true, '#17AAFF', ['师资', '价格', '距离', '口碑', '上课时间']),
];

export function Filters() {
  const [choice] = useState(() => new TagChoice());
  useEffect(() => choice.setTagsData(tagGroups), [choice]);
  const [menu, setMenu] = useState(false);
  const [year, setYear] = useState(1);
  return (
    <>
      <Sample title="TimeView、InputView、TagsView、FilterFooter">
        <TimeView timeText="到访时间" />
        <TimeView timeText="操作起止时间" initialStartTime="2026-03-01" initialEndTime="2026-03-31" />
        <InputView inputTitle="剩余课时" placeholderStr="最小值" placeholderEnd="最大值" maxValue={100} />
        <TagsView tagTitle="状态" tagData={three} initialValue={1} isExhibition />
        <TagsView tagTitle="排序" tagData={two} initialValue={[0, 2]} multiple tagType="two" last />
        <FilterFooter />
      </Sample>
      <Sample title="TagFields、GroupTagsView">
        <TagFields choice={choice} />
      </Sample>
      <Sample title="Button">
        <View style={{ alignItems: 'center', gap: 10 }}>
          <Button title="选择时间" size="full" onPress={() => setMenu(true)} />
          <Button title="确定" onPress={() => {}} />
          <Button title="确定" disabled onPress={() => {}} />
          <Button title="签到" size="medium" textStyle={{ fontSize: 13 }} onPress={() => {}} />
        </View>
        <DropChoiceMenu visible={menu} data={years} selectedIndex={year} onChoose={setYear} onClose={() => setMenu(false)} />
      </Sample>
      <Sample title="SelectButtonUI">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 }}>
          {years.map((title, index) => (
            <SelectButtonUI
              key={title}
              title={title}
              index={index}
              value={index}
              checked={index === year}
              onInactiveButtonClick={setYear}
            />
          ))}
        </View>
      </Sample>
      <Sample title="TagChip">
        <View style={{ flexDirection: 'row', gap: 10, paddingHorizontal: 15 }}>
          <TagChip title="正式学员" backgroundColor="#DBF2FF" textColor="#17aaFF" />
          <TagChip title="很长的标签会被截断" backgroundColor="#f2f2f2" textColor="#9b9b9b" fixedWidth={90} />
        </View>
      </Sample>
    </>
  );
}

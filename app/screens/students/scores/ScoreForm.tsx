import { observer } from 'mobx-react';
import { type ReactNode, useEffect } from 'react';
import { FormPage, Input, required, Textarea, VkDate, VkImagePicker } from '../../../forms';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { now } from '../../../services/utils/days';
import { RadioGroupField } from '../../../ui/rows/RadioGroupField';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import type { ScoreFormStore } from './ScoreFormStore';
import { scoreSources } from './ScoreRecord';

const points = (missing: string, wrong: string) => [...required(missing), { pattern: /^(\d+\.?\d*|\.\d+)$/, message: wrong }];
const place = (message: string) => [{ pattern: /^[1-9][0-9]*$/, message }];

const sources = scoreSources.map(({ id, name }) => ({ label: name, value: id }));
const answers = [
  { label: '是', value: 1 },
  { label: '否', value: 0 },
];

interface ScoreFormProps {
  store: ScoreFormStore;
  /** The row of the student whose score it is. */
  children: ReactNode;
  rankingLength?: number;
  rankingMessage?: string;
}

/** Both score books are filled in here. */
export const ScoreForm = observer(function ScoreForm(props: ScoreFormProps) {
  const { store, children, rankingLength = 5, rankingMessage = '请输入正确的班级名次' } = props;
  const { initial, missing, keepsScore } = store;
  useEffect(() => void store.adder.load(), [store]);
  return (
    <FormPage store={store}>
      <ShownRow label="添加人员" text={store.platformName} />
      {children}
      <Input
        id="examName"
        label="测试名称"
        placeholder="请输入"
        required
        maxLength={15}
        initialValue={initial.examName}
        rules={required('请输入名称')}
      />
      <RouteSelectField
        id="subject"
        label="测试科目"
        placeholder="请选择"
        required
        showError
        page="MyStuScoreSelectSubScreen"
        initialValue={initial.subject}
        initialShowStr={initial.subject}
        rules={required('请选择科目')}
      />
      <Input
        id="totalScore"
        label="试卷总分"
        placeholder="请输入"
        required
        keyboardType="numeric"
        initialValue={initial.totalScore}
        rules={points('请输入试卷总分', '请输入正确的总分')}
        onChange={store.onTotalChange}
      />
      <VkDate
        id="examDate"
        label="测试时间"
        placeholder="请选择"
        required
        maxDate={now}
        initialValue={initial.examDate}
        rules={required('请选择预约日期时间')}
      />
      <RadioGroupField id="scoreFrom" title="成绩来源" required data={sources} initialValue={initial.scoreFrom ?? 0} />
      {missing && !keepsScore ? (
        <ShownRow label="分数" />
      ) : (
        <Input
          id="score"
          label="分数"
          placeholder="请输入"
          required
          keyboardType="numeric"
          editable={!missing}
          initialValue={missing ? '0' : store.score}
          rules={points('请输入分数', '请输入正确的分数')}
          onChange={store.onScoreChange}
        />
      )}
      <RadioGroupField id="missing" title="缺考" data={answers} initialValue={missing} onChange={store.onMissingChange} />
      <Input
        id="ranking"
        label="班级名次"
        placeholder="请输入"
        keyboardType="numeric"
        maxLength={rankingLength}
        initialValue={initial.ranking}
        rules={place(rankingMessage)}
        onChange={store.onPlaceChange('ranking')}
      />
      <Input
        id="gradeRanking"
        label="年级名次"
        placeholder="请输入"
        keyboardType="numeric"
        maxLength={5}
        initialValue={initial.gradeRanking}
        rules={place('请输入正确的年级名次')}
        onChange={store.onPlaceChange('gradeRanking')}
        last
      />
      <GreySpacer />
      <VkImagePicker id="images" label="试卷" initialValue={initial.images} uploadAll={store.upload} last />
      <GreySpacer />
      <Textarea id="comment" label="评语" placeholder="请输入" rows={7} count={500} initialValue={initial.comment} last />
    </FormPage>
  );
});

import { observer } from 'mobx-react';
import { type DetailsRow, DetailsView } from '../../../ui/details/DetailsView';
import { isStrNull, isTimeNull } from '../../../ui/details/formatters';
import { PicturePreview } from '../../../ui/pictures/PicturePreview';
import { Loaded } from '../../../ui/views/Loaded';
import type { ScoreDetailStore } from './ScoreDetailStore';
import { isAbsent, type ScoreRecord, scoreSources, toPoints } from './ScoreRecord';

/** 0 is a score. Without one nobody knows whether the student was there. */
function markOf({ score }: ScoreRecord, absentScore: string) {
  if (score == null) return { points: isStrNull(), absence: isStrNull() };
  return isAbsent(score) ? { points: absentScore, absence: '是' } : { points: String(toPoints(score)), absence: '否' };
}

function rowsOf(score: ScoreRecord, absentScore: string, onImageClick: (index: number) => void): DetailsRow[] {
  const { points, absence } = markOf(score, absentScore);
  return [
    { children: '添加人员', extra: isStrNull(score.operator), lowGray: true },
    { children: '学员', extra: isStrNull(score.studentName) },
    { children: '学员编号', extra: isStrNull(score.studentSn) },
    { children: '测试名称', extra: isStrNull(score.examName) },
    { children: '测试科目', extra: isStrNull(score.subject) },
    { children: '试卷总分', extra: isStrNull(score.totalScore && toPoints(score.totalScore)) },
    { children: '测试时间', extra: isTimeNull(score.examDate) },
    { children: '成绩来源', extra: scoreSources[score.scoreFrom ? 1 : 0].name, lowGray: true },
    { children: '分数', extra: points },
    { children: '缺考', extra: absence },
    { children: '班级名次', extra: isStrNull(score.ranking) },
    { children: '年级名次', extra: isStrNull(score.gradeRanking) },
    { children: '试卷', extra: score.images, type: 2, onImageClick },
    { children: '评语', extra: score.comment, type: 1 },
  ];
}

/** One score of either score book, with the pictures of its paper. */
export const ScoreDetailView = observer(({ store, onEdit }: { store: ScoreDetailStore; onEdit: (score: ScoreRecord) => void }) => {
  const { scoreInfo, previewImages, currentIndex, setCurrentIndex, book } = store;
  return (
    <>
      <Loaded data={scoreInfo.data} load={scoreInfo.load} loadsOnFocus>
        {(score) => (
          <DetailsView
            detailsData={rowsOf(score, book.absentScore, setCurrentIndex)}
            isGoRouter={!!score.canOperation}
            buttonText={['删除', '编辑']}
            buttonType={[2, 1]}
            leftOnPress={store.askToDelete}
            rightOnPress={() => onEdit(score)}
          />
        )}
      </Loaded>
      <PicturePreview previewImages={previewImages} currentIndex={currentIndex} setCurrentIndex={setCurrentIndex} />
    </>
  );
});

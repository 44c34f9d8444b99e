import type { RecommendationValue } from '../../../app/forms/suites/Recommendation';
import type { RecommendFilter, RecommendForm } from '../../../app/screens/orders/api/RecommendApi';
import { type Call, type Endpoints, pageOf } from '../endpoint';

/** Forms in which somebody has recommended a family, the newest first. */
export const recommendationsOf = ({ world, tenantId }: Call) =>
  world.school.approvals
    .filter((approval) => approval.tenantId === tenantId && (approval.status === 'approved' || approval.status === 'pending'))
    .flatMap(({ formId, createdAt, body }) => {
      const value = body.find(({ componentName }) => componentName === 'Recommendation')?.value as RecommendationValue | undefined;
      return value ? [{ ...value, recommendNo: formId, recommendId: `recommend-${formId}`, createdAt: String(createdAt) }] : [];
    })
    .reverse();

export const recommendations: Endpoints = {
  /** Recommendations of a student's family, which is known by the parent's number or by both names. */
  'POST api-hz/suite/recommend/list'(call: Call<RecommendFilter & { pageNum: number; pageSize: number }>) {
    const { recommendSub = '', studentName, parentName, parentContact, pageNum: page, pageSize: size } = call.body;
    const rows = recommendationsOf(call).filter(
      (form) =>
        (form.parentContact === parentContact || (form.studentName === studentName && form.parentName === parentName)) &&
        form.submitter.some(({ name }) => name.includes(recommendSub)),
    );
    const { total, data } = pageOf(rows, { page, size });
    return {
      total,
      data: data.map(({ recommendId, recommendNo, referrer, submitter }): RecommendForm => ({
        recommendId,
        recommendNo,
        referrer,
        submitter,
      })),
    };
  },
};

import type { ComponentType } from 'react';
import type { TemplateItem } from '../../template/settings';
import { FormComponentName as Kind } from '../FormComponentName';
import { textOf } from '../shapes';
import type { StoredItem } from '../storedValues';
import { RecommendationShowView, RefundApproveShowView, StudentLeaveShowView } from './customerViews';
import { LibraryShowView } from './LibraryShowView';
import { AmountShowView, AnnexShowView, ImagesShowView, LocationShowView } from './mediaViews';
import { AdjustmentShowView, EntryShowView, LeaveShowView, ResignationShowView, TravelShowView } from './personnelViews';
import * as simple from './simpleViews';
import { SplitLineShowView } from './SplitLine';

/** An entry of a record, with the template item that it was filled from. */
export interface ContentEntry extends Partial<StoredItem> {
  setting: Partial<TemplateItem>;
}

const views: Record<Kind, ComponentType<any>> = {
  [Kind.PROC_ID]: simple.ProcIdShowView,
  [Kind.INPUT]: simple.InputShowView,
  [Kind.TEXTAREA]: simple.TextareaShowView,
  [Kind.NUMBER_INPUT]: simple.NumberInputShowView,
  [Kind.SELECT]: simple.SelectShowView,
  [Kind.MULTI_SELECT]: simple.MultiSelectShowView,
  [Kind.DROP_DOWN]: simple.DropDownShowView,
  [Kind.CONTACT]: simple.ContactShowView,
  [Kind.DEPARTMENT]: simple.DepartmentShowView,
  [Kind.CALCULATE]: simple.CalculateShowView,
  [Kind.DATE_PICKER]: simple.DateShowView,
  [Kind.DATE_RANGE_PICKER]: simple.DateRangeShowView,
  [Kind.ADDRESS]: simple.AddressShowView,
  [Kind.IMAGE_PICKER]: ImagesShowView,
  [Kind.DESCRIPTION]: simple.DescriptionShowView,
  [Kind.AMOUNT]: AmountShowView,
  [Kind.ANNEX]: AnnexShowView,
  [Kind.SPLIT_LINE]: SplitLineShowView,
  [Kind.LOCATION]: LocationShowView,
  [Kind.ENTRY]: EntryShowView,
  [Kind.ADJUSTMENT]: AdjustmentShowView,
  [Kind.LEAVE]: LeaveShowView,
  [Kind.RESIGNATION]: ResignationShowView,
  [Kind.TRAVEL]: TravelShowView,
  [Kind.REFUND_APPROVE]: RefundApproveShowView,
  [Kind.RECOMMENDATION]: RecommendationShowView,
  [Kind.STUDENT_LEAVE]: StudentLeaveShowView,
  [Kind.LECTURE]: LibraryShowView,
};

/** The props that a view takes besides label and value. */
const furtherProps: { [kind in Kind]?: (setting: Partial<TemplateItem>, formId: string) => object } = {
  [Kind.DATE_PICKER]: ({ props }) => ({ timeType: props?.type }),
  [Kind.DATE_RANGE_PICKER]: (setting) => ({ setting, label: setting.props?.label }),
  [Kind.TRAVEL]: (settings) => ({ settings }),
  [Kind.RECOMMENDATION]: (settings, formId) => ({ settings, formId }),
  [Kind.REFUND_APPROVE]: (_, formId) => ({ formId }),
};

/** The read-only view of one entry; a kind that records don't know draws nothing. */
export function ContentItem({ item: { setting, value }, formId }: { item: ContentEntry; formId: string }) {
  const kind = setting.componentName as Kind;
  if (!Object.hasOwn(views, kind)) return null;
  const View = views[kind];
  return <View label={textOf(setting.props?.label)} value={value} {...furtherProps[kind]?.(setting, formId)} />;
}

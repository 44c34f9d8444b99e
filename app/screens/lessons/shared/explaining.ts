import { sendAndClose } from '../../../navigation/sendAndClose';
import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { CourseApi } from '../../../services/timetables/CourseApi';
import { CourseStatus } from '../../../services/timetables/CourseStatus';

const { LeaveClass, AbnormalEndedClass, AbnormalWaitEndClass } = CourseStatus;

interface Explanation {
  scheduleId: string;
  reasonType: number;
  reason: string;
}

/**
 * Makes the function with which a form sends why a lesson does not go as planned, and returns to the lessons of the day. If a reply got lost,
 * the lesson's record tells whether the explanation has arrived: sent again, it would be refused.
 */
export function explaining<Said extends Explanation>(submit: (said: Said) => Promise<unknown>, outcomeOf: (said: Said) => CourseStatus) {
  const sending = new SentOnce({
    submit,
    list: async ({ scheduleId }) => {
      const { status } = (await CourseApi.getClassDetail(scheduleId)).scheduleInfo;
      if (![LeaveClass, AbnormalEndedClass, AbnormalWaitEndClass].includes(status)) return [];
      return [{ ...(await CourseApi.getExceptionRecordDetail(scheduleId)), status }];
    },
    isSame: (record, said: Said) => says(record, { reason: said.reason, reasonType: said.reasonType, status: outcomeOf(said) }),
  });
  return (said: Said, texts: { working: string; done?: string }) =>
    sendAndClose({
      ...texts,
      send: ({ endAt }) => sending.send(said, () => endAt('DailyScheduleListScreen')),
      close: ({ endAt }) => endAt('DailyScheduleListScreen'),
    });
}

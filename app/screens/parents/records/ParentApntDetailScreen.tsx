import { observer } from 'mobx-react';
import { endAppointment } from '../../../crm/visits/currentVisit';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { type ParentVisitRecord, VisitListType } from '../../../services/visits/VisitRecord';
import { DetailsView } from '../../../ui/details/DetailsView';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { BLUE_GRADIENT } from '../../../ui/views/LGButton';
import { Loaded } from '../../../ui/views/Loaded';
import { ParentVisitStore } from './ParentVisitStore';
import { PhoneToCall } from './PhoneToCall';
import { visitRows } from './visitRows';

interface ApntDetailParams {
  data: ParentVisitRecord;
  disableEdit?: boolean;
  parentId?: string;
}

const GREY = ['#ccc', '#ccc'] as const;
const RED = ['#FF415A', '#FF8181'] as const;

const [FILLED, DISABLED] = [1, 3];

@observer
export class ParentApntDetailScreen extends BaseScreen<ApntDetailParams> {
  store = new ParentVisitStore(this.params.data.id);

  change = () => navigate('UpdateVisitApntScreen', { data: this.store.data!, parentId: this.params.parentId });

  /** A notice may open another screen over the question: that one stays. */
  askAboutAbsence = () => {
    const { goBack } = screenInFront();
    ModalAlert({ content: '确定此客户爽约么？', onPress: () => void this.markAbsent(goBack) });
  };

  async markAbsent(close: () => void) {
    const isDone = await endAppointment(this.params.data.id, MyVisitApi.failMyVisit);
    emitAppEvent('ParentVisitNoti');
    if (isDone) close();
    // A colleague may have been quicker.
    else void this.store.load();
  }

  render() {
    const { store } = this;
    const [mayChange, mayBeAbsent] = [store.data?.visibleRevisit === 1, store.data?.visibleAbsent === 1];
    return (
      <Loaded data={store.data} load={store.load} loadsOnFocus>
        {(visit) => (
          <DetailsView
            detailsData={visitRows(visit, store.planForms, <PhoneToCall visit={visit} />)}
            isGoRouter={!this.params.disableEdit && visit.status === VisitListType.reservation}
            buttonText={['改约', '爽约']}
            buttonType={[mayChange ? FILLED : DISABLED, mayBeAbsent ? FILLED : DISABLED]}
            leftButtonColor={mayChange ? BLUE_GRADIENT : GREY}
            buttonColor={mayBeAbsent ? RED : GREY}
            leftOnPress={this.change}
            rightOnPress={this.askAboutAbsence}
          />
        )}
      </Loaded>
    );
  }
}

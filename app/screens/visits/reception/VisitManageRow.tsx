import { EscortType, VisitPurpose, type VisitRecord } from '../../../services/visits/VisitRecord';
import { isTimeNull } from '../../../ui/details/formatters';
import { CardButton, ChildFacts, ContactLine, Fact, FactLine, NOTHING, VisitCard, VisitCount } from '../lists/VisitCard';
import { APPOINTMENTS, NO_SHOWS, VISITS } from '../lists/VisitFilters';
import type { VisitManageListStore } from './VisitManageListStore';

/** The front desk tells parents apart by a part of their number. */
const masked = (phone = '') => `${phone.slice(0, 3)}****${phone.slice(7)}`;

interface VisitManageRowProps {
  visit: VisitRecord;
  store: VisitManageListStore;
}

function Actions({ visit, store }: VisitManageRowProps) {
  const { receptionist = '' } = visit;
  return (
    <>
      {store.tab === APPOINTMENTS ? (
        <CardButton title="确认到访" icon="duihao" onPress={() => store.confirmArrival(visit)} />
      ) : (
        <CardButton title="撤销到访" icon="revocation" disabled={!store.mayBeCancelled(visit)} onPress={() => store.askToCancel(visit)} />
      )}
      <CardButton title={`接待人:${receptionist}`} icon="tianjiahaoyou1" iconLast onPress={() => store.pickReceptionist(visit)} />
    </>
  );
}

/** A visit as the front desk sees it. */
export function VisitManageRow({ visit, store }: VisitManageRowProps) {
  const { tab } = store;
  const isVisit = tab === VISITS;
  return (
    <VisitCard visit={visit} showsSign={isVisit} actions={tab !== NO_SHOWS && <Actions visit={visit} store={store} />}>
      <ContactLine visit={visit} phone={masked(visit.phone)} />
      <ChildFacts visit={visit} />
      <FactLine>
        <Fact label="渠道">{visit.channel}</Fact>
        <Fact label="邀约人员">{visit.inviter || NOTHING}</Fact>
      </FactLine>
      <FactLine>
        <Fact label="随行人员类型">{EscortType[visit.escortType!]}</Fact>
        <Fact label="到访目的">{VisitPurpose[visit.visitingPurpose!] ?? NOTHING}</Fact>
      </FactLine>
      {isVisit && (
        <>
          <FactLine>
            <Fact label="到访时间">{isTimeNull(visit.arrivedDateTime, NOTHING)}</Fact>
          </FactLine>
          <FactLine>
            <VisitCount visit={visit} />
          </FactLine>
        </>
      )}
      {tab === APPOINTMENTS && (
        <FactLine>
          <Fact label="添加时间">{isTimeNull(visit.createdAt, NOTHING)}</Fact>
        </FactLine>
      )}
    </VisitCard>
  );
}

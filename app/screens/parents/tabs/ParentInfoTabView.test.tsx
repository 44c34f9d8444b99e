import { render, screen } from '@testing-library/react';
import type { ParentDetail } from '../../../services/parents/ParentRecord';
import { ParentCard } from './ParentCard';
import { ParentInfoTabView } from './ParentInfoTabView';

test('a parent of whom hardly anything is known can be looked at', () => {
  const unknown = { backPhones: null, consultationIntention: { intentionSubjects: null, coachingPurposes: null }, note: null };
  const detail = { family: { id: 'f1', name: '李建军', phone: null, ...unknown }, owner: null, sharer: null };
  const { family } = detail as unknown as ParentDetail;
  render(
    <>
      <ParentCard detail={detail as unknown as ParentDetail} />
      <ParentInfoTabView tabLabel="家长信息" id="f1" parentDetail={family} />
    </>,
  );
  expect(screen.getAllByText('李建军')).toHaveLength(2);
});

import { CustomerRecordRoute, type FollowRecordType } from '../../../services/parents/customerRecords';

/** "跟进" or "咨询", as texts about the records of this kind begin. */
export const followRecordName = (type?: FollowRecordType) => (type === CustomerRecordRoute.MyCustomerTrackRecord ? '跟进' : '咨询');

export const followRecordFilter = (id: string, type: FollowRecordType) => ({
  funcSecondId: 'MyCustomer',
  funcSubId: type,
  recordId: id,
});

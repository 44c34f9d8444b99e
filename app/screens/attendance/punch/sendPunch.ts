import type { PunchEntry } from '../PunchCardApi';
import { CardType, type SignType } from '../records';
import type { SignLocation } from './PhonePlace';

/** How a punch went: stored, refused with a message that was shown, or not done. */
export enum SendResult {
  sent,
  refused,
  notDone,
}

export type SendPunch = (remark?: string, photos?: string[]) => Promise<SendResult>;

/** What a field punch has to come with. */
export interface RemarkNeeds {
  enableFieldPhoto: boolean;
  enableFieldRemark: boolean;
}

/** A punch as the platform takes it; it stamps the time itself. */
export function entryOf(
  type: SignType,
  { locationPoi, locationLong, locationLat }: SignLocation,
  remark: string,
  photo: string[],
): PunchEntry {
  return {
    cardType: locationPoi ? CardType[type] : undefined,
    longitude: locationLong,
    latitude: locationLat,
    poi: locationLong === undefined ? '' : locationPoi,
    photo,
    remark,
  };
}

import type { PeriodType } from '../../../services/orders/PeriodCardRecord';
import type { BonusRule } from './Commodity';

/** Where the hours come from. */
export enum TransferKind {
  order = 1,
  stock,
}

export interface TransferQuery {
  /** The order; or the stock-hours record for the detail, and its period card for the list. */
  id: string;
  type: TransferKind;
}

export interface TransferCard {
  id: string;
  configPeriodCardId: string;
  configPeriodCardVersion: number;
  name: string;
  /** The card's number. */
  sn: string;
  subject?: string;
  avatar?: string;
  periodType: PeriodType;
  /** The most hours that can leave it. */
  totalRollOut?: number;
  /** Hours leave it in multiples of it; 1 where it is missing. */
  consumeUnit?: number;
  presentPeriods?: BonusRule[];
  buyPeriod?: number;
  refundLockedPeriod?: number;
  refundedPeriod?: number;
  rolledOut?: number;
  totalWalkThrough?: number;
  walkThrough?: number;
}

export interface TransferDetail {
  configOrdersId: string;
  configOrdersVersion: number;
  transferPeriodCards?: TransferCard[];
}

interface CardPart {
  configPeriodCardId: string;
  configPeriodCardVersion: number;
  period: number;
}

export interface TransferRequest {
  configOrdersId: string;
  configOrdersVersion: number;
  studentId: string;
  rollOutPeriodCard: (CardPart & { id: string })[];
  rollInPeriodCard: CardPart & { presentPeriod: number };
}

export interface TransferRecord {
  id: string;
  type: 'rollOut' | 'rollIn';
  createdAt: string;
  rollOutPeriodCardName: string;
  rollOutSubject?: string;
  rollOutPeriod: number;
  rollInPeriodCardName: string;
  rollInSubject?: string;
  rollInPeriod: number;
  presentPeriod?: number;
  /** The person who made the transfer. */
  userName: string;
}

/** A card that can receive hours. */
export interface RollInCard {
  id: string;
  version: number;
  name: string;
  subject?: string;
  avatar?: string;
  consumeUnit?: number;
}

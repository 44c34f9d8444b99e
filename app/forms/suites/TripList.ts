import Big from 'big.js';
import { action, observable } from 'mobx';
import { constant } from '../template/constant';
import type { TimeSpan } from './DurationRange';
import { isWhole } from './suite';

export interface Place {
  province: string;
  city: string;
  prefecture: string;
}

export interface Trip extends TimeSpan {
  transportation: number;
  travelType: string;
  departure: Place;
  destination: Place;
}

const nowhere: Place = { province: '', city: '', prefecture: '' };

const blank: Trip = {
  transportation: constant.TRANSPORTATION_TYPE.PLANE,
  travelType: constant.TRAVEL_TYPE.ONE_WAY,
  departure: nowhere,
  destination: nowhere,
  startTime: '',
  endTime: '',
  duration: undefined,
};

const isComplete = (trip: Trip) => isWhole(trip) && !!trip.departure.province && !!trip.destination.province;

/** The trips of one journey while they are filled in. */
export class TripList {
  /** Each row is known by its key, so that the others keep what was picked when one is deleted. */
  @observable.ref accessor entries: { key: number; trip: Trip }[];
  /** How long all trips took together when they were last complete. */
  @observable accessor total: number | undefined;

  private lastKey: number;
  isEdited = false;

  constructor(trips: Trip[] = []) {
    this.entries = (trips.length ? trips : [blank]).map((trip, key) => ({ key, trip }));
    this.lastKey = this.entries.length;
    this.finish();
  }

  @action.bound add() {
    this.isEdited = true;
    this.entries = [...this.entries, { key: ++this.lastKey, trip: blank }];
  }

  @action.bound remove(key: number) {
    this.isEdited = true;
    this.entries = this.entries.filter((entry) => entry.key !== key);
  }

  @action.bound change(key: number, part: Partial<Trip>) {
    this.isEdited = true;
    this.entries = this.entries.map((entry) => (entry.key === key ? { key, trip: { ...entry.trip, ...part } } : entry));
  }

  get trips() {
    return this.entries.map(({ trip }) => trip);
  }

  /** The trips with their exact total, unless one of them lacks something. */
  @action.bound finish() {
    const { trips } = this;
    if (!trips.every(isComplete)) return;
    this.total = trips.reduce((total, { duration }) => total.plus(duration!), new Big(0)).toNumber();
    return { trips, total: this.total };
  }
}

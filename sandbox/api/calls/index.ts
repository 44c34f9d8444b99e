import { calls as outboundCalls } from './outboundCalls';

export const calls = [outboundCalls];

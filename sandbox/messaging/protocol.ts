import * as realtime from 'leancloud-realtime/im';

const { GenericCommand, CommandType, OpType, LogsCommand } = (realtime as any).Protocols;

/** A command of the realtime protocol; `i` pairs a reply with its request. Times are milliseconds. */
export interface Command {
  cmd: string;
  op?: string;
  i?: number;
  appId?: string;
  peerId?: string;
  serverTs?: number;
  /** 1 marks commands that a phone asks for again after it was offline. */
  notificationType?: number;
  sessionMessage?: any;
  convMessage?: any;
  directMessage?: any;
  ackMessage?: any;
  rcpMessage?: any;
  readMessage?: any;
  unreadMessage?: any;
  logsMessage?: any;
  patchMessage?: any;
  blacklistMessage?: any;
  errorMessage?: { code: number; reason: string };
}

const namesOf = (ids: Record<string, number>) => new Map(Object.entries(ids).map(([name, id]) => [id, name]));
const commandNames = namesOf(CommandType);
const opNames = namesOf(OpType);

export const OLDER_TO_NEWER: number = LogsCommand.QueryDirection.NEW;

/** Removes unset fields and turns 64-bit integers into numbers. */
function plain(value: any): any {
  if (value === null || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map(plain);
  if (typeof value.toNumber === 'function') return value.toNumber();
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, item]) => item !== null && item !== undefined)
      .map(([key, item]) => [key, plain(item)]),
  );
}

export const encode = (command: Command): ArrayBuffer => new GenericCommand(command).toArrayBuffer();

export function decode(data: ArrayBuffer): Command {
  const command = plain(GenericCommand.decode(data));
  return { ...command, cmd: commandNames.get(command.cmd), op: opNames.get(command.op) };
}

/** A refusal of the service. */
export class ServiceError extends Error {
  constructor(
    readonly code: number,
    readonly reason: string,
  ) {
    super(reason);
  }
}

export const serviceErrors = {
  tooManyRequests: () => new ServiceError(429, 'Too many requests.'),
  conditionFailed: () => new ServiceError(305, 'No effect on updating/deleting a document.'),
  appNotAvailable: () => new ServiceError(4100, 'APP_NOT_AVAILABLE'),
  sessionRequired: () => new ServiceError(4105, 'SESSION_REQUIRED'),
  sessionTokenExpired: () => new ServiceError(4112, 'SESSION_TOKEN_EXPIRED'),
  conversationNotFound: () => new ServiceError(4303, 'CONVERSATION_NOT_FOUND'),
  conversationFull: () => new ServiceError(4304, 'CONVERSATION_FULL'),
  rejectedByApp: () => new ServiceError(4305, 'CONVERSATION_REJECTED_BY_APP'),
  updateRejected: () => new ServiceError(4309, 'CONVERSATION_UPDATE_REJECTED'),
  logRejected: () => new ServiceError(4312, 'CONVERSATION_LOG_REJECTED'),
  blacklisted: () => new ServiceError(4315, 'CONVERSATION_BLACKLISTED'),
  membershipRequired: () => new ServiceError(4317, 'CONVERSATION_MEMBERSHIP_REQUIRED'),
  invalidTarget: () => new ServiceError(4401, 'INVALID_MESSAGING_TARGET'),
  messageRejected: () => new ServiceError(4402, 'MESSAGE_REJECTED_BY_APP'),
  ownershipRequired: () => new ServiceError(4403, 'MESSAGE_OWNERSHIP_REQUIRED'),
  messageNotFound: () => new ServiceError(4404, 'MESSAGE_NOT_FOUND'),
};

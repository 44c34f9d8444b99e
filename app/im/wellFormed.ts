import type { Plugin } from 'leancloud-realtime/im';
import { ATTRIBUTES } from './ConversationFields';
import * as shape from './shapes';

/** The fields of a conversation that the service keeps itself, under its own names. */
const SERVICE_FIELDS = [
  ...['objectId', 'c', 'm', 'mu', 'muted', 'sys', 'tr', 'unique', 'createdAt', 'updatedAt', 'lm'],
  ...['msg', 'bin', 'msg_from', 'msg_mid', 'msg_timestamp', 'patch_timestamp'],
];

const APP_FIELDS = { ...ATTRIBUTES, isInverted: shape.flag };

const DOCUMENT = { ...Object.fromEntries(SERVICE_FIELDS.map((field) => [field, (value: unknown) => value])), ...APP_FIELDS };

/** Phones parse no JSON with more than 500 levels, and one such conversation would cost all others. What lies deeper than ours becomes null. */
function parse(json: string) {
  try {
    return JSON.parse(json);
  } catch {
    let depth = 0;
    const flat = json.replace(/"(?:[^"\\]|\\.)*"|[^"[\]{}]+|[[\]{}]/g, (piece) => {
      const [opens, closes] = ['[{'.includes(piece), ']}'.includes(piece)];
      if (opens) depth += 1;
      const kept = depth <= shape.DEEPEST ? piece : opens && depth === shape.DEEPEST + 1 ? 'null' : '';
      if (closes) depth -= 1;
      return kept;
    });
    return JSON.parse(flat);
  }
}

/**
 * Takes only what is known of a conversation, and leaves out one that can't be read. All members can write its attributes, with programs of
 * their own too; the SDK would take some for fields of the service, and fail for all conversations if one is malformed.
 */
export const wellFormed: Plugin = {
  name: 'well-formed',
  onIMClientCreate(client: any) {
    client._handleQueryResults = async ({ convMessage }: any) => {
      const documents: object[] = parse(convMessage.results.data);
      const found = await Promise.allSettled(
        documents.map((document) => client._parseConversationFromRawData(shape.shaped(document, DOCUMENT))),
      );
      return found.flatMap((result) => (result.status === 'fulfilled' ? client._upsertConversationToCache(result.value) : []));
    };
    const dispatch = client._dispatchConvMessage.bind(client);
    client._dispatchConvMessage = (command: any) => {
      const { attr } = command.convMessage;
      if (attr) attr.data = JSON.stringify(shape.shaped(parse(attr.data), APP_FIELDS));
      return dispatch(command);
    };
  },
};

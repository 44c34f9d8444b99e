import { visitChannels } from '../../school/visits/channels';
import { Refused } from '../endpoint';

/** The id of a channel that can still be chosen. */
export function channelOf(id: string) {
  if (!visitChannels.some((channel) => channel.id === id && channel.isVisible)) throw new Refused('该渠道已停用，请重新选择');
  return id;
}
